import type { SignalIconId } from "../iconKeys";
import { isObject, type JsonObject, toObject, toRequiredList } from "../json";
import { signalToJson, toSignal } from "./readers";

export type LayoutButton = {
  type: "button";
  uuid?: string;
  /** A press sends the signal or command of this name. */
  name?: string;
  label?: string;
  /** A screen reader says this text. */
  text?: string;
  image?: SignalIconId;
  /** The name of an icon that this version doesn't know is kept here, so that saving doesn't lose it. */
  unknownImage?: string;
  x_size?: number;
  y_size?: number;
};

/** The five buttons are top, left, centre, right and bottom. */
export type ControlButtons = {
  type: "control_buttons_1";
  uuid?: string;
  x_size?: number;
  y_size?: number;
  templates: LayoutButton[];
};

/** The upper button comes first, then the lower one. */
export type PlusMinusButtons = {
  type: "plus_minus_buttons_1";
  uuid?: string;
  label?: string;
  x_size?: number;
  y_size?: number;
  templates: LayoutButton[];
};

export type LayoutTemplate = {
  type: "template";
  x_size?: number;
  y_size?: number;
  templates: (LayoutButton | ControlButtons | PlusMinusButtons)[];
};

/**
 * A remote control's buttons form a tree. Nodes of a type that this version doesn't know stay in place so
 * that saving doesn't lose them, and code that walks the tree must skip them.
 */
export type ButtonLayout = {
  x_size?: number;
  templates: (LayoutButton | LayoutTemplate)[];
};

type Convert = (node: JsonObject) => JsonObject;

const convertTemplates = (parent: JsonObject, convert: Convert): JsonObject => ({
  ...parent,
  templates: toRequiredList(parent.templates, "templates").filter(isObject).map(convert),
});

function convertLayout(layout: JsonObject, convertButton: Convert): JsonObject {
  const convertChild = (child: JsonObject) => {
    if (child.type === "button") return convertButton(child);
    const hasButtons = child.type === "control_buttons_1" || child.type === "plus_minus_buttons_1";
    return hasButtons ? convertTemplates(child, convertButton) : child;
  };
  return convertTemplates(layout, (node) => {
    if (node.type === "button") return convertButton(node);
    return node.type === "template" ? convertTemplates(node, convertChild) : node;
  });
}

function toButton(json: JsonObject): JsonObject {
  const button = toSignal<JsonObject>(json);
  return !button.image && json.image ? { ...button, unknownImage: json.image } : button;
}

const buttonToJson = ({ unknownImage, ...button }: LayoutButton): JsonObject =>
  unknownImage && !button.image ? { ...button, image: unknownImage } : signalToJson(button);

export const rootTemplateJsonToRootTemplate = (json: unknown): ButtonLayout =>
  convertLayout(toObject(json, "layout"), toButton) as ButtonLayout;

export const rootTemplateToRootTemplateJson = (layout: ButtonLayout): JsonObject =>
  convertLayout(layout, (button) => buttonToJson(button as LayoutButton));

export function buttonsOf(layout: ButtonLayout): LayoutButton[] {
  return layout.templates.flatMap((node) => {
    if (node.type === "button") return [node];
    if (node.type !== "template") return [];
    return node.templates.flatMap((child) => {
      if (child.type === "button") return [child];
      const hasButtons = child.type === "control_buttons_1" || child.type === "plus_minus_buttons_1";
      return hasButtons ? child.templates : [];
    });
  });
}
