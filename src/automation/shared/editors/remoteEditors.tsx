/*
 * Provides the editors in which a press on a remote button, a learned signal or a macro button
 * completes the action. Each builds a draft with `draftOf` and hands it straight to `onSave`. The
 * TV and light editors share one layout, which puts their remote first and the learned signals
 * after it.
 */
import type { ReactNode } from "react";

import { DraggableGridLayout } from "@/appliance_control/shared/buttonGrid";
import { draftOf } from "@/automation/shared/actions";
import { HorizontalScrollView } from "@/control/shared/paged";
import {
  type ApplianceWithSignals,
  ControlLightProjectorView,
  ControlLightView,
  ControlTVView,
  RemotePage,
  SignalsGridView,
  SignalsPage,
} from "@/control/shared/remotes";
import type {
  ApplianceBlePrivate,
  ApplianceIr,
  ApplianceLight,
  ApplianceLightProjector,
  ApplianceTV,
  LayoutButton,
} from "@/model/appliance";

import type { ActionEditorProps } from "./editorContract";

// Here the first press is the choice: there is nothing to save afterwards.

export const IrActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceWithSignals>) => (
  <SignalsPage>
    <SignalsGridView
      appliance={appliance}
      onPressSignal={(signal) => onSave(draftOf("signal", appliance, { signal }))}
    />
  </SignalsPage>
);

/**
 * An `ApplianceIr` is left out here. The other appliances with signals bring a remote of their
 * own, passed as `children`.
 */
type WithRemote = ActionEditorProps<Exclude<ApplianceWithSignals, ApplianceIr>> & { children: ReactNode };

/**
 * `children` is split off so that the remaining props can go to `IrActionEditor` unchanged. An
 * appliance without learned signals gets the remote's page alone; one signal is enough to add the
 * second page.
 */
const RemoteAndSignals = ({ children, ...props }: WithRemote) => (
  <HorizontalScrollView>
    <RemotePage>{children}</RemotePage>
    {props.appliance.signals.length > 0 && <IrActionEditor {...props} />}
  </HorizontalScrollView>
);

/**
 * The page decides the kind of action: a button on the remote gives "tv" with its name in
 * `params`, and a press on the signals page gives "signal" with the signal itself.
 */
export const TVActionEditor = (props: ActionEditorProps<ApplianceTV>) => (
  <RemoteAndSignals {...props}>
    <ControlTVView
      appliance={props.appliance}
      onButtonPressed={({ name: button }) =>
        props.onSave(draftOf("tv", props.appliance, { params: { button } }))
      }
    />
  </RemoteAndSignals>
);

export const LightActionEditor = (props: ActionEditorProps<ApplianceLight>) => (
  <RemoteAndSignals {...props}>
    <ControlLightView
      appliance={props.appliance}
      onButtonPressed={({ name: button }) =>
        props.onSave(draftOf("light", props.appliance, { params: { button } }))
      }
    />
  </RemoteAndSignals>
);

/**
 * This editor has no signals page, so it does without `RemoteAndSignals`.
 */
export const LightProjectorActionEditor = ({
  appliance,
  onSave,
}: ActionEditorProps<ApplianceLightProjector>) => (
  <ControlLightProjectorView
    appliance={appliance}
    onPress={({ name: button }) => onSave(draftOf("light_projector", appliance, { params: { button } }))}
  />
);

/** The buttons that the grid has room for, as far as there is a macro to run. */
const macroButtons = ({ ble }: ApplianceBlePrivate): LayoutButton[] =>
  ble.layout.templates.filter(
    (node) => node.type === "button" && node.x_size === 1 && node.y_size === 1 && ble.macros[node.uuid ?? ""],
  ) as LayoutButton[];

/**
 * A button doesn't carry its macro, so the id is looked up at the press, under the uuid by which
 * `macroButtons` let the button through.
 */
export const BlePrivateActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceBlePrivate>) => (
  <SignalsPage>
    <DraggableGridLayout
      buttons={macroButtons(appliance)}
      onPressButton={({ uuid = "" }) =>
        onSave(
          draftOf("ble_private_macro", appliance, {
            ble_private_macro: { id: appliance.ble.macros[uuid]?.id },
          }),
        )
      }
    />
  </SignalsPage>
);
