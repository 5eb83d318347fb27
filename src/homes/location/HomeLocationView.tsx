/*
 * Draws the map, the distance and the zoom buttons for a home's circle. It keeps no location of
 * its own: pans and zooms go out through onChange and come back as the edited circle. A pan
 * changes the centre and keeps the radius, while a zoom keeps the centre and changes the radius.
 */
import { useRef, useState } from "react";
import { View } from "react-native";

import { CenterCircle, makeRegion, useHomeLocation, useMapSize, ZoomButtons } from "@/automation/shared/map";
import { i18n } from "@/i18n";
import { roundTriggerLocationRadius } from "@/model/automationTrigger";
import type { HomeLocation } from "@/model/home";
import { type MapHandle, MapView, type Region } from "@/platform/map";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";
import { Notice } from "@/ui/screen";
import { CommonColors } from "@/ui/theme";

import { hasMoved, nextRadius, type Zoom } from "./circle";

interface HomeLocationViewProps {
  /**
   * Undefined when no location is saved; the edited circle is there in either case.
   */
  saved: HomeLocation | undefined;
  edited: HomeLocation;
  isOwner: boolean;
  onChange: (location: HomeLocation) => void;
}

/** The owner moves the map under a circle of a fixed size; the zoom decides what radius that circle spans. */
export function HomeLocationView({ saved, edited, isOwner, onChange }: HomeLocationViewProps) {
  const { width, height } = useMapSize();
  const map = useRef<MapHandle>(null);
  const [exhausted, setExhausted] = useState<Zoom>();
  // A region has no radius, so the current one is carried over.
  const moveTo = ({ latitude, longitude }: Region) =>
    onChange({ latitude, longitude, radius: edited.radius });
  const { currentRegion, distanceUnit, isMissing } = useHomeLocation(width, height, saved, moveTo);

  const zoom = (direction: Zoom) => {
    // Going in from 200 metres gives 100. Another press finds no smaller step, so the circle stays
    // as it is and the zoom-in button turns off; a later step out to 200 clears that again.
    const radius = nextRadius(edited.radius, direction);
    setExhausted(radius === undefined ? direction : undefined);
    if (radius === undefined) return;
    onChange({ ...edited, radius });
    map.current?.animateToRegion(makeRegion(edited.latitude, edited.longitude, radius, width, height));
  };

  const note = i18n.t(
    "Set the location of the home. It is necessary to create home automations based on when someone arrives or leave.",
  );
  return (
    <CellGroup note={isOwner && note} title={i18n.t("LOCATION")}>
      <OneLineWithRightTextCell
        label={i18n.t("Distance")}
        rightText={roundTriggerLocationRadius(edited.radius, distanceUnit)}
        rightTextColor={CommonColors.action}
      />
      {isMissing && <Notice text={i18n.t("Location is not available")} />}
      {currentRegion && (
        <View style={{ height, opacity: isOwner ? 1 : 0.3 }}>
          <MapView
            accessibilityLabel={i18n.t("Home location")}
            initialRegion={currentRegion}
            onRegionChangeComplete={(region) => {
              // The animation of a zoom is reported here as well. It aims at the edited centre, so
              // the map's small rounding isn't taken for a pan.
              if (isOwner && hasMoved(edited, region, { width, height })) moveTo(region);
            }}
            ref={map}
            scrollEnabled={isOwner}
            style={{ flex: 1 }}
          />
          <CenterCircle />
          {isOwner && (
            <ZoomButtons
              onZoomInPressed={() => zoom("in")}
              onZoomOutPressed={() => zoom("out")}
              zoomInEnable={exhausted !== "in"}
              zoomOutEnable={exhausted !== "out"}
            />
          )}
        </View>
      )}
    </CellGroup>
  );
}
