import "@expo/metro-runtime";
import { registerRootComponent } from "expo";

import { started } from "@/app/start/launch";
import { Root } from "@/app/Root";

const show = () => registerRootComponent(Root);

// A phone asks for the views at once; in the browser they are loaded while the cloud answers.
if (globalThis.document) void started.then(() => setTimeout(show));
else show();
