export { Slider } from "./Slider";
export { SliderWithTick } from "./SliderWithTick";
