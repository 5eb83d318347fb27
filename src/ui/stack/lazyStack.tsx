import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useScreenNavigation } from "@/navigation/go";
import { Spinner } from "@/ui/screen/Spinner";
import { useTheme } from "@/ui/theme";
import { fetchAhead } from "@/ui/utils/fetchAhead";

import { toLeftButton } from "./headerParts";

interface LazyOptions {
  /** The code is prefetched, for screens that must appear at once when they are opened. */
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

/** The stack's code is loaded when it is first opened. A header and a spinner are shown meanwhile. */
export const lazyStack = (load: () => Promise<{ default: ComponentType }>, options: LazyOptions = {}) =>
  onDemand<object>(async () => (await load()).default, WaitingStack, options);

/** The screen's code is loaded when it is first shown. A spinner is shown under its header meanwhile. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  options: LazyOptions = {},
) => onDemand(load, Spinner, options);

/** The view's code is loaded when it is first rendered. Nothing is shown meanwhile. */
export const lazyView = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  onDemand(load, () => null, {});
