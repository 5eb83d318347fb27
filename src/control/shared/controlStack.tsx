import type { ComponentType, ReactNode } from "react";

import { i18n } from "@/i18n";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { ScreenName, ScreenParams, ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { HeaderTitle } from "@/ui/header";
import { Notice, Screen } from "@/ui/screen";
import { createStack, type HeaderLeft, type Rows, useHeader } from "@/ui/stack";

import { SignalStatusContainer } from "./SignalStatusContainer";

type Control = ApplianceBase | ApplianceGroupBase;
export type ControlOf<Type extends Control["type"]> = Extract<Control, { type: Type }>;

/** Reads an appliance or group of the current home from the store. Only its own changes render the caller again. */
const useHomeControl = <Type extends Control["type"]>(type: Type, id: string) =>
  useAppSelector((state) => {
    const item = getAccountDashboard(state).controls.find(({ payload }) => payload.id === id);
    return item && item.type !== "scene" && item.payload.type === type
      ? (item.payload as ControlOf<Type>)
      : undefined;
  });

/** The title gives way to the outcome of each command. */
export const ControlTitle = ({ title }: { title: string }) => (
  <SignalStatusContainer defaultView={<HeaderTitle buttonPlacement="1Left2RightControl" title={title} />} />
);

interface ControlParams {
  applianceId: string;
  applianceNickname?: string;
  nickname?: string;
}

type ControlName = {
  [Name in ScreenName]: ScreenParams[Name] extends ControlParams ? Name : never;
}[ScreenName];

export type ControlProps<Type extends Control["type"], Name extends ScreenName> = ScreenProps<Name> & {
  appliance: ControlOf<Type>;
};

interface ControlStackOptions<Type extends Control["type"], Name extends ControlName> {
  type: Type;
  name: Name;
  screen: ComponentType<ControlProps<Type, Name>>;
  /** This replaces the header's close button. */
  left?: HeaderLeft;
  /** These rows are the screens that open above the control screen. */
  rows?: Rows;
}

/** The appliance was deleted elsewhere, or the home has changed. */
function NoAppliance(): ReactNode {
  useHeader({ left: "close", right: null });
  return (
    <Screen>
      <Notice text={i18n.t("This is no longer in the home.")} />
    </Screen>
  );
}

/**
 * Builds the sheet for one kind of appliance. The header shows its name and a close button, and the screen
 * gets the stored appliance.
 */
export function controlStack<Type extends Control["type"], Name extends ControlName>({
  type,
  name,
  screen: ControlScreen,
  left,
  rows,
}: ControlStackOptions<Type, Name>): ComponentType {
  function WithAppliance(props: ScreenProps<Name>) {
    const appliance = useHomeControl(type, (props.params as ControlParams).applianceId);
    return appliance ? <ControlScreen {...props} appliance={appliance} /> : <NoAppliance />;
  }
  const title = ({ applianceNickname, nickname }: ControlParams) => (
    <ControlTitle title={applianceNickname ?? nickname ?? ""} />
  );
  return createStack({ [name]: { screen: WithAppliance, title, left }, ...rows });
}
