import { createStackNavigator } from "@react-navigation/stack";
import type { ComponentType } from "react";

import { NotYetStack } from "@/app/shared/NotYetStack";
import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import type { ApplianceBase } from "@/model/appliance";
import { useAppSelector } from "@/store/hooks";
import { actionableAppliances } from "@/store/selectors";
import { getNavigationDefaultsHeaders, getNavigationOptions } from "@/ui/header";
import { ModalContextProviderForStackNavigator, SafeAreaView } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { useRemoteHeader, useRemoteRoute } from "./useRemoteHeader";

const Stack = createStackNavigator<Record<string, object | undefined>>();

interface Remote<Type extends ApplianceBase["type"]> {
  type: Type;
  name: string;
  /** Gets the appliance as it is now stored. */
  screen: ComponentType<{ appliance: Extract<ApplianceBase, { type: Type }> }>;
  /** The route on which the appliance learns a further button. */
  learning?: string;
}

/** Deleted elsewhere, or the home has changed: there is nothing to operate, but a way out. */
function NoAppliance() {
  useRemoteHeader();
  return null;
}

/** The stack of one kind of remote control. */
export function remoteStack<Type extends ApplianceBase["type"]>({
  type,
  name,
  screen: Remote,
  learning,
}: Remote<Type>): ComponentType {
  function RemoteScreen() {
    const { applianceId } = useRemoteRoute().params;
    const { background } = useTheme().themeColors.surface;
    const appliance = useAppSelector((state) =>
      actionableAppliances(state).find(({ id }) => id === applianceId),
    );
    return (
      <SafeAreaView edges={["bottom", "left", "right"]} style={{ flex: 1, backgroundColor: background }}>
        <ErrorBoundary name={name}>
          {appliance?.type === type ? (
            <Remote appliance={appliance as Extract<ApplianceBase, { type: Type }>} />
          ) : (
            <NoAppliance />
          )}
        </ErrorBoundary>
      </SafeAreaView>
    );
  }

  return function RemoteStackScreen() {
    const { currentTheme } = useTheme();
    return (
      <ModalContextProviderForStackNavigator>
        <Stack.Navigator screenOptions={getNavigationOptions(currentTheme)}>
          <Stack.Screen
            component={RemoteScreen}
            name={name}
            options={getNavigationDefaultsHeaders("CloseButton")}
          />
          {learning && (
            <Stack.Screen component={NotYetStack} name={learning} options={{ headerShown: false }} />
          )}
        </Stack.Navigator>
      </ModalContextProviderForStackNavigator>
    );
  };
}
