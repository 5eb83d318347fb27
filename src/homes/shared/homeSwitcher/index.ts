export { HomeSwitcher } from "./HomeSwitcher";
