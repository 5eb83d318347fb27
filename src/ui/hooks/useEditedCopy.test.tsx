// @vitest-environment jsdom
import { act } from "react";
import { createRoot } from "react-dom/client";
import { expect, it, vi } from "vitest";

import { useEditedCopy } from "./useEditedCopy";

it("takes back what an unanswered save has stored, before and after that is read anew", () => {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  const root = createRoot(document.createElement("div"));
  let form!: ReturnType<typeof useEditedCopy<{ name: string; unit: string }>>;
  const Probe = ({ stored }: { stored: { name: string; unit: string } }) => {
    form = useEditedCopy(stored);
    return null;
  };
  const opened = { name: "Tokyo", unit: "c" };
  const newest = { name: "Kyoto", unit: "f" };
  act(() => root.render(<Probe stored={opened} />));
  act(() => form.change({ name: "Kyoto" }));
  act(() => void form.onto(opened));
  act(() => form.change({ name: "Tokyo" }));
  expect(form).toMatchObject({ isChanged: false, mustSave: true });
  act(() => expect(form.onto(newest)).toEqual({ name: "Tokyo", unit: "f" }));
  act(() => root.render(<Probe stored={newest} />));
  expect(form).toMatchObject({ copy: { name: "Tokyo", unit: "f" }, isChanged: true });
});
