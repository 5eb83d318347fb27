import { createContext, useContext } from "react";
import { Text, type TextProps as PlainTextProps } from "react-native";

import { plainFont } from "@/platform/fonts";
import { CommonColors } from "@/ui/theme/commonColors";
import { DarkColors, LightColors, type Palette } from "@/ui/theme/palettes";
import { ThemeContext } from "@/ui/theme/ThemeContext";

import { typeScale } from "./typeScale";

const tonesOf = ({ elements, brand }: Palette) => ({
  primary: { color: elements.primary.highEmphasis },
  secondary: { color: elements.primary.mediumEmphasis },
  disabled: { color: elements.primary.disabled },
  inverse: { color: elements.secondary.highEmphasis },
  link: { color: elements.link },
  action: { color: CommonColors.action },
  danger: { color: brand.red.red200 },
});

const TONES = { light: tonesOf(LightColors), dark: tonesOf(DarkColors) };

export type Tone = keyof typeof TONES.light;

export interface TextProps extends PlainTextProps {
  /** When absent, a text has the colour of the text around it, or else "primary". */
  tone?: Tone;
}

export type TextView = (props: TextProps) => React.JSX.Element;

const IsInsideText = createContext(false);

/** The size ignores the phone's font scaling. The caller's style comes last and wins. */
const textView = (name: keyof typeof typeScale): TextView =>
  function SizedText({ style, tone, ...props }) {
    const tones = TONES[useContext(ThemeContext).current];
    const inherits = useContext(IsInsideText) && !tone;
    const text = (
      <Text
        allowFontScaling={false}
        lineBreakStrategyIOS="standard"
        textBreakStrategy="highQuality"
        {...props}
        style={[plainFont, typeScale[name], !inherits && tones[tone ?? "primary"], style]}
      />
    );
    return typeof props.children === "object" ? <IsInsideText value>{text}</IsInsideText> : text;
  };

export const ExtraLargeText = textView("extraLarge");
export const LargeTitleText = textView("largeTitle");
export const LargeTitleBoldText = textView("largeTitleBold");
export const Title1Text = textView("title1");
export const Title1BoldText = textView("title1Bold");
export const Title2Text = textView("title2");
export const Title2BoldText = textView("title2Bold");
export const Title3Text = textView("title3");
export const Title3BoldText = textView("title3Bold");
export const HeaderTitleText = textView("headerTitle");
export const HeadlineText = textView("headline");
export const BodyText = textView("body");
export const BodyBoldText = textView("bodyBold");
export const CalloutText = textView("callout");
export const CalloutBoldText = textView("calloutBold");
export const SubheadlineText = textView("subheadline");
export const SubheadlineBoldText = textView("subheadlineBold");
export const DescriptionText = textView("description");
export const DescriptionBoldText = textView("descriptionBold");
export const Caption1Text = textView("caption1");
export const Caption1BoldText = textView("caption1Bold");
export const Caption2Text = textView("caption2");
export const Caption2BoldText = textView("caption2Bold");
export const Caption3Text = textView("caption3");
