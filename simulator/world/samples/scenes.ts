/*
 * Builds three sample scenes from the shared sample actions, which the scenes hold without copying
 * them.
 */
import type { Action, Scene } from "../records";
import { sceneActions } from "./actions";

/**
 * The id gets its prefix here, so "morning" becomes "scene-morning", and the actions keep the
 * order in which they are given.
 */
const scene = (id: string, name: string, actions: Action[]): Scene => ({
  id: `scene-${id}`,
  name,
  home: "home-tokyo",
  image: "ico_play",
  interval_level: 0,
  actions,
});

export const morning = scene("morning", "Good morning", [
  sceneActions.mornin_plus,
  sceneActions.light,
  sceneActions.sesame_bot,
  sceneActions.tv,
]);

export const movieNight = scene("movie-night", "Movie night", [
  sceneActions.tv_signal,
  sceneActions.light_projector,
  sceneActions.aircon,
]);

/** This scene holds one action of every type. */
export const everything = scene("everything", "Ready for guests", Object.values(sceneActions));
