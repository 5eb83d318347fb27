/*
 * Models appliances that are worked by learned signals or by named buttons. Constructors turn the
 * received lists into signals with checked icons, and toJson reverses that, so a read and a write
 * must stay a matching pair. A TV and a light share the panel helpers, which convert the buttons
 * and pass the other fields through. The projector has a tree of buttons instead, which is
 * flattened on demand and cached.
 */
import { type JsonObject, type JsonOf, toObject } from "../../json";
import { ApplianceModel } from "../ApplianceModel";
import { ApplianceRecord } from "../ApplianceRecord";
import {
  type ButtonLayout,
  buttonsOf,
  type LayoutButton,
  rootTemplateJsonToRootTemplate,
  rootTemplateToRootTemplateJson,
} from "../buttonLayout";
import { type Signal, signalToJson, toSignals } from "../readers";

export class ApplianceIr extends ApplianceRecord {
  override readonly type = "IR";
  readonly signals: Signal[];

  constructor(json: JsonObject) {
    super(json);
    this.signals = toSignals(json.signals, "signals");
  }

  override toJson(): JsonOf<ApplianceIr> {
    return { ...super.toJson(), signals: this.signals.map(signalToJson) };
  }
}

/** Besides the buttons, a panel keeps whatever other fields the cloud sent. */
type ButtonPanel = { buttons: Signal[] };

/**
 * The converted buttons must come after the spread, or the raw list would win. Only the panel and
 * its button list are checked, and a missing one throws an error that contains the name. The cast
 * vouches for the rest, such as a TV's layout or a light's state.
 */
const toButtonPanel = <T extends ButtonPanel>(value: unknown, name: string): T => {
  const panel = toObject(value, name);
  return { ...panel, buttons: toSignals(panel.buttons, `${name} buttons`) } as unknown as T;
};

/**
 * A button without an icon is written with an empty image string, because signalToJson fills it
 * in.
 */
const buttonPanelToJson = (panel: ButtonPanel): JsonObject => ({
  ...panel,
  buttons: panel.buttons.map(signalToJson),
});

/**
 * Both fields are optional because rows are taken over unchecked from the received panel.
 */
export type TVRow = { type?: "column3" | "column4" | "controls"; buttons?: string[] };
export type TVPanel = ButtonPanel & { layout?: TVRow[] };

export class ApplianceTV extends ApplianceRecord {
  override readonly type = "TV";
  readonly signals: Signal[];
  readonly model: ApplianceModel;
  readonly tv: TVPanel;

  constructor(json: JsonObject) {
    super(json);
    this.signals = toSignals(json.signals, "signals");
    this.model = new ApplianceModel(json.model);
    this.tv = toButtonPanel(json.tv, "tv");
  }

  override toJson(): JsonOf<ApplianceTV> {
    return {
      ...super.toJson(),
      model: this.model.toJson(),
      tv: buttonPanelToJson(this.tv),
      signals: this.signals.map(signalToJson),
    };
  }
}

/** The state is kept as received; the application reads only "power". */
export type LightState = JsonObject & { power?: "on" | "off" };
export type LightPanel = ButtonPanel & { state?: LightState };

export class ApplianceLight extends ApplianceRecord {
  override readonly type = "LIGHT";
  readonly signals: Signal[];
  readonly model: ApplianceModel;
  readonly light: LightPanel;

  constructor(json: JsonObject) {
    super(json);
    this.signals = toSignals(json.signals, "signals");
    this.model = new ApplianceModel(json.model);
    this.light = toButtonPanel(json.light, "light");
  }

  /** A light's state is known only if it has separate "on" and "off" buttons instead of a toggle. */
  get powerIndicatorSupport(): boolean {
    // Both names must occur, in any order and among any others: "on", "night" and "off" give true,
    // but a single "on-off" gives false.
    return ["on", "off"].every((name) => this.light.buttons.some((button) => button.name === name));
  }

  /**
   * The getter is worked out from the buttons, so the type argument exempts it from the fields
   * that must be written.
   */
  override toJson(): JsonOf<ApplianceLight, "powerIndicatorSupport"> {
    return {
      ...super.toJson(),
      model: this.model.toJson(),
      light: buttonPanelToJson(this.light),
      signals: this.signals.map(signalToJson),
    };
  }
}

// The lists are cached by layout, so that a changed copy of an appliance finds the list of its shared layout.
const buttonLists = new WeakMap<ButtonLayout, LayoutButton[]>();

export class ApplianceLightProjector extends ApplianceRecord {
  override readonly type = "LIGHT_PROJECTOR";
  readonly model: ApplianceModel;
  readonly light_projector: { layout: ButtonLayout };

  constructor(json: JsonObject) {
    super(json);
    this.model = new ApplianceModel(json.model);
    const { layout } = toObject(json.light_projector, "light_projector");
    // A missing layout throws here, so the other methods can rely on having a tree.
    this.light_projector = { layout: rootTemplateJsonToRootTemplate(layout) };
  }

  /**
   * The list follows the order of the tree. It is shared by all callers and found by the identity
   * of the layout object, so neither the list nor the layout may be changed in place: a changed
   * layout would still give the old list.
   */
  buttons(): LayoutButton[] {
    const { layout } = this.light_projector;
    const buttons = buttonLists.get(layout) ?? buttonsOf(layout);
    buttonLists.set(layout, buttons);
    return buttons;
  }

  /**
   * Writing also restores icon names that the reader had set aside in unknownImage.
   */
  override toJson(): JsonOf<ApplianceLightProjector> {
    return {
      ...super.toJson(),
      model: this.model.toJson(),
      light_projector: { layout: rootTemplateToRootTemplateJson(this.light_projector.layout) },
    };
  }
}
