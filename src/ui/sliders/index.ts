export { Slider, type SliderProps, SliderWithGesture } from "./Slider";
export { SliderWithoutGesture } from "./SliderWithoutGesture";
export { SliderWithTick } from "./SliderWithTick";
