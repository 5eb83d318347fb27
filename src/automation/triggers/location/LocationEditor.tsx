/*
 * Edits a trigger for arriving at a circle or leaving it, which the user places by moving and
 * zooming a map. LocationEditor owns the circle and the direction, while CircleMap draws the
 * circle it is given and reports a new one through onChange. The editor also remembers whether the
 * last edit was a turn or a move, since that decides which builder makes the trigger to save.
 */
import { useRef, useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import {
  calcRadius,
  CenterCircle,
  makeRegion,
  useMapSize,
  usePosition,
  ZOOM_RATIO,
  ZoomButtons,
} from "@/automation/shared/map";
import { i18n } from "@/i18n";
import { type AutomationTriggerLocation, roundTriggerLocationRadius } from "@/model/automationTrigger";
import { type MapHandle, MapView, type Region } from "@/platform/map";
import { random } from "@/platform/random";
import { useAppSelector } from "@/store/hooks";
import { getUserDistanceUnit } from "@/store/selectors";
import { OneLineCell } from "@/ui/cells";
import { Notice } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { EitherOr, Group, useSaveTrigger } from "../editorParts";
import { TimeAndDay } from "../time/TimeAndDay";
import type { TriggerEditorProps } from "../triggerEditor";
import {
  canZoomIn,
  canZoomOut,
  type Circle,
  clampRadius,
  followMap,
  NEW_TRIGGER_RADIUS,
  toPlacedTrigger,
  toTurnedTrigger,
} from "./placeChoice";

/**
 * Called from the state's initializer and from move, not while rendering, so the identifier stays
 * the same between edits. A stored radius is brought into range here as well.
 */
const placed = ({ latitude, longitude, radius }: Circle) => ({
  circle: { latitude, longitude, radius: clampRadius(radius) },
  identifier: random.uuid(),
});

/** This trigger fires on arriving at a chosen place or on leaving it. A new one starts where the phone is. */
export function LocationEditor({ loaded, onSave }: TriggerEditorProps<AutomationTriggerLocation>) {
  const unit = useAppSelector(({ account }) => getUserDistanceUnit(account));
  const [isArriving, setIsArriving] = useState(loaded?.type !== "location_exit");
  // It starts as false, so a stored trigger saved without an edit counts as placed: it keeps its
  // id, as the type is the same, but gets a new identifier.
  const [isTurnedLast, setIsTurnedLast] = useState(false);
  const [place, setPlace] = useState(() => loaded && placed(loaded.trigger));

  // Clearing the flag matters when a move follows a turn: the trigger is then a placed one again.
  const move = (circle: Circle) => {
    setPlace(placed(circle));
    setIsTurnedLast(false);
  };
  const turn = (toArriving: boolean) => {
    setIsArriving(toArriving);
    setIsTurnedLast(true);
  };
  // The first argument is true only until there is a circle, so a stored place isn't replaced by
  // the phone's position.
  const { isMissing } = usePosition(!place, (here) => move({ ...here, radius: NEW_TRIGGER_RADIUS }));
  // A turn needs a stored trigger to take the id and identifier from, so a new trigger is built as
  // a placed one whatever the last edit was.
  useSaveTrigger(
    place &&
      (loaded && isTurnedLast
        ? toTurnedTrigger(place.circle, isArriving, loaded)
        : toPlacedTrigger(place.circle, isArriving, place.identifier, loaded)),
    onSave,
  );

  const distance = roundTriggerLocationRadius(place?.circle.radius ?? NEW_TRIGGER_RADIUS, unit);
  return (
    <>
      <EitherOr
        first={{ label: i18n.t("Arriving"), itemId: GAScreenItemID.AutomationTrigger_LocationArriving_Cell }}
        isFirst={isArriving}
        onChange={turn}
        second={{ label: i18n.t("Leaving"), itemId: GAScreenItemID.AutomationTrigger_LocationLeaving_Cell }}
      />
      <Group>
        <OneLineCell
          label={i18n.t("Distance")}
          rightElement={<BodyText tone="action">{distance}</BodyText>}
        />
        {isMissing && <Notice text={i18n.t("Location is not available")} />}
        {place && <CircleMap circle={place.circle} onChange={move} />}
      </Group>
      <TimeAndDay />
    </>
  );
}

/** The circle on the screen keeps its size: its radius on the ground follows the map's scale. */
function CircleMap({ circle, onChange }: { circle: Circle; onChange: (circle: Circle) => void }) {
  const { width, height } = useMapSize();
  const map = useRef<MapHandle>(null);
  const [isZooming, setIsZooming] = useState(false);
  const regionOf = (radius: number) => makeRegion(circle.latitude, circle.longitude, radius, width, height);

  // The circle takes its new radius before the map has moved. The buttons stay disabled until the
  // map reports that it has come to rest, and follow then compares its region with the new circle.
  const zoom = (factor: number) => {
    const radius = clampRadius(circle.radius * factor);
    setIsZooming(true);
    onChange({ ...circle, radius });
    map.current?.animateToRegion(regionOf(radius));
  };
  const follow = (region: Region) => {
    const followed = followMap(circle, { ...region, radius: calcRadius(region, height) });
    // followMap returns the very same object when nothing really changed. Without this test, a map
    // that merely settles would count as a move, which renews the identifier and clears the turned
    // flag.
    if (followed !== circle) onChange(followed);
    setIsZooming(false);
  };

  return (
    <View>
      <MapView
        accessibilityLabel={i18n.t("Map")}
        initialRegion={regionOf(circle.radius)}
        onRegionChangeComplete={follow}
        ref={map}
        style={{ height }}
      />
      <CenterCircle />
      <ZoomButtons
        disabled={isZooming}
        onZoomInPressed={() => zoom(1 / ZOOM_RATIO)}
        onZoomOutPressed={() => zoom(ZOOM_RATIO)}
        zoomInEnable={canZoomIn(circle.radius)}
        zoomOutEnable={canZoomOut(circle.radius)}
      />
    </View>
  );
}
