import "@expo/metro-runtime";
import "@/platform/sharedCode";
import { registerRootComponent } from "expo";

import { Root } from "@/app/Root";

registerRootComponent(Root);
