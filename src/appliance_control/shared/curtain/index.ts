export { ControlZarovuRoru } from "./ControlZarovuRoru";
