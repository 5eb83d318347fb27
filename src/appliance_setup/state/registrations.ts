import { client } from "@/api/client";
import type { InfraredSignal } from "@/api/infraredSignal";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { JsonValue } from "@/model/json";
import { createOnce } from "@/store/actions/createOnce";
import { updateAppliance, updateSignal } from "@/store/actions/editing";
import { asFormStep } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import type { RootState } from "@/store/rootState";
import { filterAppliances } from "@/store/selectors";

/**
 * The tries to register what was found outlast the screen: after a failure the user may go back and save it under
 * another name.
 */
function keptFor<Once>(create: () => Once) {
  const kept = new WeakMap<object, Once>();
  return (found: object): Once => {
    const once = kept.get(found) ?? create();
    kept.set(found, once);
    return once;
  };
}

/** Whatever the cloud is asked to create an appliance with, these fields are among it. */
interface Registration {
  model_type: string;
  device?: string;
  nickname: string;
  image?: string;
  /** This is the place on the home network of an appliance that was found there. */
  echonetlite?: { identifier?: JsonValue; instance?: JsonValue };
}

export const appliancesIn = ({ account }: RootState): (ApplianceBase | ApplianceGroupBase)[] =>
  account.homes.flatMap(({ dashboard }) => filterAppliances(dashboard.controls));

const toRegistration = (appliance: ApplianceBase | ApplianceGroupBase) => ({
  ...("echonetlite" in appliance && { echonetlite: appliance.echonetlite }),
  id: appliance.id,
  model_type: appliance.type,
  device: appliance.device.id,
  nickname: appliance.nickname,
  image: appliance.image,
});

/** Creating an appliance can be tried again without making a second one. */
export const applianceOnceFor = keptFor(() => {
  const once = createOnce<Registration, ReturnType<typeof toRegistration>>({
    fetch: fetchDashboard,
    select: (state) => appliancesIn(state).map(toRegistration),
    contentOf: ({ model_type, device, nickname, image, echonetlite }) =>
      JSON.stringify([model_type, device, nickname, image, echonetlite?.identifier, echonetlite?.instance]),
  });
  return <Body extends Registration, Answer>(body: Body, request: (body: Body) => Promise<Answer>) =>
    once(
      body,
      () => asFormStep(request(body)),
      ({ id, model_type }) => updateAppliance({ id, type: model_type }, body.nickname, body.image ?? ""),
    );
});

interface LearnedButton {
  id?: string;
  appliance: string;
  name?: string;
  image?: string;
}

export const learnedButtonsIn = (state: RootState): LearnedButton[] =>
  appliancesIn(state).flatMap((appliance) =>
    "signals" in appliance ? appliance.signals.map((signal) => ({ ...signal, appliance: appliance.id })) : [],
  );

/** Saving a learned button can be tried again without making a second one. */
export const signalOnceFor = keptFor(() => {
  const once = createOnce<LearnedButton, LearnedButton>({
    fetch: fetchDashboard,
    select: learnedButtonsIn,
    contentOf: ({ appliance, name, image }) => JSON.stringify([appliance, name, image]),
  });
  return (appliance: string, name: string, image: string, signal: InfraredSignal) =>
    once(
      { appliance, name, image },
      () => asFormStep(client.CreateSignal(appliance, name, image, signal)),
      ({ id = "" }) => updateSignal(id, name, image),
    );
});
