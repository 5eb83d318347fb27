import { MAX_RADIUS, MIN_RADIUS } from "@/automation/shared/map/geometry";
import { AutomationTriggerLocation } from "@/model/automationTrigger";
import { clamp } from "@/model/values";

import { idIfSameType } from "../triggerEditor";

/** The radius is in metres. */
export const NEW_TRIGGER_RADIUS = 300;

export interface Circle {
  latitude: number;
  longitude: number;
  radius: number;
}

const typeOf = (isArriving: boolean) => (isArriving ? "location_enter" : "location_exit");

export const clampRadius = (radius: number): number => clamp(radius, MIN_RADIUS, MAX_RADIUS);

export const canZoomIn = (radius: number): boolean => Math.round(radius) > MIN_RADIUS;
export const canZoomOut = (radius: number): boolean => Math.round(radius) < MAX_RADIUS;

/** A map reports its region a little inexactly, so tiny changes are ignored, or the circle would drift. */
export function followMap(circle: Circle, shown: Circle): Circle {
  const radius =
    Math.abs(shown.radius / circle.radius - 1) < 0.02 ? circle.radius : clampRadius(shown.radius);
  const degreesMoved = Math.hypot(shown.latitude - circle.latitude, shown.longitude - circle.longitude);
  const isStill = degreesMoved < circle.radius * 2e-7;
  if (isStill) return radius === circle.radius ? circle : { ...circle, radius };
  return { latitude: shown.latitude, longitude: shown.longitude, radius };
}

/** A circle that was placed on the map is a new geofence, with an identifier of its own. */
export function toPlacedTrigger(
  { latitude, longitude, radius }: Circle,
  isArriving: boolean,
  identifier: string,
  loaded?: AutomationTriggerLocation,
): AutomationTriggerLocation {
  const type = typeOf(isArriving);
  return new AutomationTriggerLocation({
    id: idIfSameType(loaded, type),
    type,
    trigger: { latitude, longitude, radius, identifier, users: loaded?.trigger.users ?? [] },
  });
}

/** If the user's last edit only changed the direction, the trigger keeps its id and its geofence. */
export const toTurnedTrigger = (circle: Circle, isArriving: boolean, loaded: AutomationTriggerLocation) =>
  toPlacedTrigger(circle, isArriving, loaded.trigger.identifier, loaded).with({ id: loaded.id });
