import "@expo/metro-runtime";
import { registerRootComponent } from "expo";

import { launch } from "@/app/start/launch";
import { Root } from "@/app/Root";

launch(() => registerRootComponent(Root));
