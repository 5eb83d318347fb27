import { beforeEach, expect, it, vi } from "vitest";

import { GlobalNav } from "@/navigation/globalNav";
import { askToLeave } from "@/ui/hooks";

import { askToConfirm } from ".";

const shown = vi.hoisted(() => vi.fn());
vi.mock("@/platform/alert", () => ({ Alert: { alert: shown }, showAlertNow: shown }));

const standOn = (key: string) =>
  vi.spyOn(GlobalNav.navigationRef, "current", "get").mockReturnValue({
    getCurrentRoute: () => ({ key, name: "EditAppliance" }),
  } as never);

const remove = () => askToConfirm({ title: "Delete Desk lamp?" }, () => {});

beforeEach(() => {
  vi.useFakeTimers();
  shown.mockReset();
  standOn("editor");
});

it("asks once, and only after the second tap of a double tap", () => {
  remove();
  vi.advanceTimersByTime(400);
  remove();
  vi.advanceTimersByTime(400);
  expect(shown).not.toHaveBeenCalled();
  vi.runAllTimers();
  expect(shown).toHaveBeenCalledTimes(1);
});

it("asks nothing once the user has left the screen", () => {
  remove();
  standOn("tabs");
  vi.runAllTimers();
  expect(shown).not.toHaveBeenCalled();
});

it("asks nothing once the user is asked whether to leave", () => {
  remove();
  askToLeave(() => {});
  vi.runAllTimers();
  expect(shown).toHaveBeenCalledTimes(1);
});
