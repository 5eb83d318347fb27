import "@expo/metro-runtime";
import { registerRootComponent } from "expo";

// After the toolkit, whose loading of code it extends, and before what is loaded on demand.
import "@/platform/sharedCode";
import { Root } from "@/app/Root";

registerRootComponent(Root);
