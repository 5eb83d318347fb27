import { expect, it } from "vitest";

import { rootTemplateJsonToRootTemplate, rootTemplateToRootTemplateJson } from "@/model/appliance";

import { shownButtons, withOrder } from "./layout";

const button = (uuid: string, more = {}) => ({
  type: "button",
  uuid,
  image: "ico_on",
  x_size: 1,
  y_size: 1,
  ...more,
});

it("re-orders the shown buttons and sends everything else back as it came", () => {
  const [first, wide, last] = [
    button("a", { image: "ico_of_next_year" }),
    button("b", { x_size: 2 }),
    button("c"),
  ];
  const slider = { type: "slider", steps: 5 };
  const layout = rootTemplateJsonToRootTemplate({ x_size: 3, templates: [first, slider, wide, last] });
  expect(rootTemplateToRootTemplateJson(withOrder(layout, shownButtons(layout).reverse()))).toEqual({
    x_size: 3,
    templates: [last, slider, wide, first],
  });
});

it("re-orders the buttons as they are now, although others have renamed, deleted and added some", () => {
  const layoutOf = (...templates: object[]) => rootTemplateJsonToRootTemplate({ templates });
  const dragged = shownButtons(layoutOf(button("c"), button("gone"), button("a")));
  const [renamed, last, added] = [button("a", { label: "Dusk" }), button("c"), button("new")];
  const newest = layoutOf(added, renamed, last);
  expect(withOrder(newest, dragged)).toEqual(layoutOf(last, renamed, added));
});
