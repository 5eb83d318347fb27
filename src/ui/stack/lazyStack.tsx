import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useScreenNavigation } from "@/navigation/go";
import { Spinner } from "@/ui/screen/Spinner";
import { useTheme } from "@/ui/theme";
import { fetchAhead } from "@/ui/utils/fetchAhead";

import { toLeftButton } from "./headerParts";

interface LazyOptions {
  /** Fetches the code before it is asked for, for screens that must stand at once when they are opened. */
  ahead?: boolean;
}

/** React's own `lazy` would hold the view back for 300 ms, however fast its code arrives, and never try again. */
function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType,
  { ahead }: LazyOptions,
): FunctionComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  const fetchCode = async () => (loaded = await load());
  const loadedNow = () => ({ Loaded: loaded });
  if (ahead) fetchAhead(fetchCode);

  return function OnDemand(props) {
    const [{ Loaded }, setCode] = useState(loadedNow);
    useEffect(() => {
      if (Loaded) return;
      fetchCode().then(
        (component) => setCode({ Loaded: component }),
        // An error that is thrown in an update reaches the error boundary.
        (error: unknown) =>
          setCode(() => {
            throw error;
          }),
      );
    }, [Loaded]);
    return Loaded ? <Loaded {...props} /> : <Waiting />;
  };
}

function WaitingStack() {
  const navigation = useScreenNavigation();
  const { surface } = useTheme().themeColors;
  const { top } = useSafeAreaInsets();
  const isTab = (navigation.getState().type as string) === "tab";
  return (
    <View style={{ flex: 1, backgroundColor: surface.background }}>
      {!isTab && navigation.canGoBack() && (
        <View style={{ paddingTop: top, paddingLeft: 16, backgroundColor: surface.default }}>
          <View style={{ height: 64, alignItems: "flex-start", justifyContent: "center" }}>
            {toLeftButton("close", navigation)}
          </View>
        </View>
      )}
      <Spinner />
    </View>
  );
}

/** A stack whose code is loaded when it is first opened. Meanwhile a header and a spinner stand there. */
export const lazyStack = (load: () => Promise<{ default: ComponentType }>, options: LazyOptions = {}) =>
  onDemand<object>(async () => (await load()).default, WaitingStack, options);

/** One screen whose code is loaded when it is first shown. Meanwhile a spinner stands under its header. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  options: LazyOptions = {},
) => onDemand(load, Spinner, options);

/** A part of a screen whose code is loaded when it is first rendered. Meanwhile nothing stands there. */
export const lazyView = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  onDemand(load, () => null, {});
