export { NotYetStack as ControlStackScreen } from "@/app/shared/NotYetStack";
