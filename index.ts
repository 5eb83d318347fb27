import "@expo/metro-runtime";
import { registerRootComponent } from "expo";

// The set-up runs before any view, since a phone may start the process for a geofence alone.
import "@/platform/incomingLinks";
import "@/app/start/launch";
import { Root } from "@/app/Root";

registerRootComponent(Root);
