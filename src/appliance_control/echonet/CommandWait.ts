import { ControlItemAppliance, ControlItemApplianceGroup } from "@/model/home";
import { afterAwake, type Clock, clock as realClock } from "@/platform/clock";
import type { EchonetLiteStateError, RootState } from "@/store/rootState";
import { getAccountDashboard } from "@/store/selectors";

import { type Properties, propertiesOf } from "./properties";

const CONFIRMATION_TIMEOUT = 60_000;

export interface Awaited {
  applianceId: string;
  isConfirmed: (before: Properties, now: Properties) => boolean;
  /** A refusal counts when it names one of these properties. */
  refusable: readonly string[];
}

interface Endings {
  onConfirmed?: (now: Properties) => void;
  onRefused: () => void;
  onTimeout?: () => void;
}

interface Store {
  getState(): RootState;
  subscribe(listener: () => void): () => void;
}

function findProperties(state: RootState, applianceId: string): Properties | undefined {
  const appliance = (getAccountDashboard(state)?.controls ?? [])
    .flatMap((item) => {
      if (item instanceof ControlItemApplianceGroup) return item.payload.appliances;
      return item instanceof ControlItemAppliance ? [item.payload] : [];
    })
    .find(({ id }) => id === applianceId);
  return appliance && "echonetlite" in appliance ? propertiesOf(appliance) : undefined;
}

const refuses = (error: EchonetLiteStateError, { applianceId, refusable }: Awaited) =>
  error.type === "set" &&
  error.applianceId === applianceId &&
  refusable.some((name) => error.props.includes(name));

/**
 * Waits until the store shows that an appliance has carried a command out, or has refused it. It listens to the
 * store itself: a render would miss a refusal that the next answer has already cleared.
 */
export class CommandWait {
  private seen: { properties?: Properties; error?: EchonetLiteStateError };
  private readonly stops: (() => void)[];

  constructor(
    private readonly store: Store,
    private readonly awaited: Awaited,
    private readonly endings: Endings,
    clock: Pick<Clock, "after"> = realClock,
  ) {
    this.seen = this.look();
    this.stops = [
      store.subscribe(() => this.compare()),
      afterAwake(clock, CONFIRMATION_TIMEOUT, () => {
        this.cancel();
        endings.onTimeout?.();
      }),
    ];
  }

  get isRunning(): boolean {
    return this.stops.length > 0;
  }

  cancel(): void {
    for (const stop of this.stops.splice(0)) stop();
  }

  private look() {
    const state = this.store.getState();
    return {
      properties: findProperties(state, this.awaited.applianceId),
      error: state.account.echonetLiteStateError,
    };
  }

  private compare(): void {
    const before = this.seen;
    const { properties, error } = (this.seen = this.look());
    if (!this.isRunning || !before.properties || !properties) return;
    const isConfirmed =
      properties !== before.properties && this.awaited.isConfirmed(before.properties, properties);
    const isRefused = error !== undefined && error !== before.error && refuses(error, this.awaited);
    if (isConfirmed || isRefused) this.cancel();
    if (isConfirmed) this.endings.onConfirmed?.(properties);
    if (isRefused) this.endings.onRefused();
  }
}
