/*
 * Binds the shared power test to four kinds of appliance by choosing a control, a header and a
 * client call for each. The AC and light screens pass the wanted state on to the client, while the
 * TV and projector screens send the same command on each press.
 */
import { client } from "@/api/client";
import { i18n, type TextKey } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";

import type { ModelUnderTest } from "../params";
import { CheckAppliance } from "./CheckAppliance";

/**
 * A model picked from a list arrives without isDetected and is shown by its own name; a detected
 * one is introduced by its manufacturer.
 */
const headerOf = ({ model, isDetected }: ModelUnderTest, found: TextKey) =>
  isDetected ? i18n.t(found, { manufacturer: model.manufacturer }) : model.name;

export const CheckApplianceScreen = ({ params }: ScreenProps<"CheckAppliance">) => (
  <CheckAppliance
    control="switch"
    header={headerOf(params, "Found a {{manufacturer}} AC")}
    model={params.model}
    send={(hub, isOn) => client.CreateACPowerAction(hub, params.model, isOn)}
  />
);

export const CheckTVApplianceScreen = ({ params }: ScreenProps<"CheckTVAppliance">) => (
  <CheckAppliance
    control="button"
    header={headerOf(params, "Found a {{manufacturer}} TV")}
    model={params.model}
    send={(hub) => client.CreateTVAction(hub, params.model, "power-on")}
  />
);

export const CheckLightApplianceScreen = ({ params }: ScreenProps<"CheckLightAppliance">) => (
  <CheckAppliance
    control="switch"
    header={headerOf(params, "Found a {{manufacturer}} Light")}
    model={params.model}
    send={(hub, isOn) => client.CreateLightAction(hub, params.model, isOn ? "on" : "off")}
  />
);

/**
 * The header joins manufacturer and name in either case, so isDetected has no effect here.
 */
export const CheckLightProjectorApplianceScreen = ({
  params: { model },
}: ScreenProps<"CheckLightProjectorAppliance">) => (
  <CheckAppliance
    control="button"
    header={`${model.manufacturer} ${model.name}`}
    model={model}
    send={(hub) => client.CreateLightProjectorAction(hub, model, "io")}
  />
);
