export { NotYetStack as default } from "@/app/shared/NotYetStack";
