/*
 * Maps household names to the functions that build their worlds on demand.
 */
import type { World } from "../world";
import { crowd } from "./crowd";
import { family } from "./family";
import { guest } from "./guest";
import { newcomer } from "./newcomer";

export const households: Record<string, () => World> = { family, newcomer, guest, crowd };
