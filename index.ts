import "@expo/metro-runtime";
import { registerRootComponent } from "expo";

import "@/platform/sharedCode";
import { Root } from "@/app/Root";

registerRootComponent(Root);
