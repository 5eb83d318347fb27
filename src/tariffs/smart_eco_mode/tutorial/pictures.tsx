/*
 * Draws the tutorial's pictures as vector sketches, so their labels can be translated and their
 * appliance swapped. Each picture is laid out on the same canvas of 256 by 198 units, either bare
 * or inside the sketched screen that Page frames. Later elements paint over earlier ones, so the
 * order of the elements is part of each drawing.
 */
import type { ComponentProps, ReactNode } from "react";
import { Circle, G, Path, Rect, Text } from "react-native-svg";

import { AirConditioner, Glyph, pictureColors, Plant, StorageBattery } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";

type Subject = "airConditioner" | "battery";

// The tutorial stands on sand in either theme.
const colors = pictureColors("light");

/**
 * The canvas fills whatever box it gets, while the coordinates of the children stay in these fixed
 * units.
 */
const Picture = ({ children }: { children: ReactNode }) => (
  <Canvas height="100%" size={[256, 198]} width="100%">
    {children}
  </Canvas>
);

/**
 * The caller's props come last, so they can replace the default fill, font or size as well as set
 * the place.
 */
const Words = ({ children, ...place }: ComponentProps<typeof Text>) => (
  <Text fill={colors.ink} fontFamily="Roboto, sans-serif" fontSize={12} {...place}>
    {children}
  </Text>
);

/** The sketch shows the upper part of one of this application's screens, which rises from behind a shelf. */
const Page = ({ children }: { children: ReactNode }) => (
  <Picture>
    <Path d="M12 194V30A26 26 0 0 1 38 4H218A26 26 0 0 1 244 30V194Z" fill={colors.ink} />
    <Path d="M20 194V32A20 20 0 0 1 40 12H216A20 20 0 0 1 236 32V194Z" fill={colors.paper} />
    <Rect fill={colors.shade} height={8} rx={4} width={72} x={92} y={36} />
    {children}
    <Path d="M3 195H253" stroke={colors.wood} strokeLinecap="round" strokeWidth={5} />
  </Picture>
);

/**
 * The two drawings differ in size, so each has its own position, and the air conditioner is
 * enlarged 1.6 times.
 */
const Appliance = ({ subject }: { subject: Subject }) =>
  subject === "battery" ? (
    <StorageBattery colors={colors} x={100} y={106} />
  ) : (
    <AirConditioner colors={colors} scale={1.6} x={56} y={118} />
  );

/**
 * The leaf is centred on the coin by hand: 164 - 72 / 2 = 128 and 109 - 72 / 2 = 73. Resizing it
 * means moving it too.
 */
export const PointImage = () => (
  <Picture>
    {[166, 148, 130].map((y) => (
      <Rect fill={colors.sun} height={15} key={y} rx={7.5} width={70} x={20} y={y} />
    ))}
    <Circle cx={164} cy={109} fill={colors.sun} r={72} />
    <Circle cx={164} cy={109} fill="none" r={57} stroke={colors.paper} strokeWidth={4} />
    <Glyph color={colors.ink} name={IconName.ControlsModeEco} size={72} x={128} y={73} />
  </Picture>
);

export const LeafImage = ({ subject }: { subject: Subject }) => (
  <Page>
    <Circle cx={204} cy={42} fill={colors.aqua} opacity={0.25} r={27} />
    <Circle cx={204} cy={42} fill={colors.paper} r={19} stroke={colors.aqua} strokeWidth={3} />
    <Glyph color={colors.leaf} name={IconName.ControlsModeEco} size={26} x={191} y={29} />
    <Appliance subject={subject} />
  </Page>
);

/**
 * The rows start at 68 and 68 + 58 = 126. The switch and the value are placed on the page and not
 * inside the rows, so they must move with them: the switch's centre 92 is 68 + 48 / 2, and the
 * value's baseline 154 is 126 + 28. The labels are also the keys and must differ. The 30 % is
 * fixed text and does not follow DEFAULT_RESERVE.
 */
export function SettingImage({ subject }: { subject: Subject }) {
  const isBattery = subject === "battery";
  const rows = [i18n.t("Enable this mode"), i18n.t(isBattery ? "Reserve Capacity" : "Action")];
  return (
    <Page>
      {rows.map((label, row) => (
        <G key={label} transform={`translate(28 ${68 + 58 * row})`}>
          <Rect fill={colors.wall} height={48} rx={10} width={200} />
          <Words x={10} y={28}>
            {label}
          </Words>
        </G>
      ))}
      <Rect fill={colors.leaf} height={22} rx={11} width={38} x={182} y={81} />
      <Circle cx={209} cy={92} fill={colors.paper} r={8.5} />
      <Words fontWeight="bold" textAnchor="end" x={218} y={154}>
        {isBattery ? "30 %" : i18n.t("adjust by 2°")}
      </Words>
    </Page>
  );
}

/**
 * The banner spans the sketched screen's paper exactly, from 20 to 20 + 216 = 236.
 */
export const BannerImage = ({ subject }: { subject: Subject }) => (
  <Page>
    <Rect fill={colors.leaf} height={32} width={216} x={20} y={60} />
    <Words fontWeight="bold" textAnchor="middle" x={128} y={80}>
      {i18n.t("Tavelo Smart Eco Mode")}
    </Words>
    <Appliance subject={subject} />
  </Page>
);

/**
 * The roof is stroked after the walls, so its thick line covers their slanted upper edges.
 */
export const CompleteImage = () => (
  <Picture>
    <Circle cx={214} cy={40} fill={colors.sun} r={22} />
    <Path d="M40 186V98L104 46L168 98V186Z" fill={colors.paper} />
    <Path
      d="M28 104L104 42L180 104"
      fill="none"
      stroke={colors.ink}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={10}
    />
    <Glyph color={colors.leaf} name={IconName.ControlsModeEco} size={68} x={70} y={96} />
    <Plant colors={colors} x={188} y={110} />
    <Path d="M16 188H244" stroke={colors.wood} strokeLinecap="round" strokeWidth={5} />
  </Picture>
);
