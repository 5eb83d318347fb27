import type { Widget } from "@/model/home";

export const widgetKey = (widget: Widget, index: number): string =>
  widget.type === "ovra" ? (widget.payload.device.id ?? String(index)) : widget.type;
