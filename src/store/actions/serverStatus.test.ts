import { beforeEach, describe, expect, test, vi } from "vitest";

import { APIClientUnknownError, APIClientUnsuccessfulResponseError } from "@/api/errors";
import { settings } from "@/api/settings";
import { getTaveloServerStatus } from "@/api/statusPage";
import { GlobalNav } from "@/navigation/globalNav";
import { Alert } from "@/platform/alert";
import { crashReporter } from "@/platform/crashReporter";

import { createTestStore } from "../testing";
import { toFormError } from "./failures";
import { captureTestUserError, checkServerStatus, reloadServerStatus, showAPIAlert } from "./serverStatus";

vi.mock("@/api/statusPage", () => ({ getTaveloServerStatus: vi.fn() }));
vi.mock("@/platform/alert", () => ({ Alert: { alert: vi.fn() } }));

const navigate = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, "log").mockImplementation(() => {});
  GlobalNav.makeReady();
  GlobalNav.navigationRef.current = { dispatch: navigate } as never;
  vi.mocked(getTaveloServerStatus).mockResolvedValue("operational");
});

test("the service's trouble brings up its message and keeps what failed", async () => {
  vi.useFakeTimers();
  const { store } = createTestStore();
  const failed = { type: "Restore" } as const;
  const onOperational = vi.fn();
  vi.mocked(getTaveloServerStatus).mockResolvedValueOnce("under_maintenance");
  await store.dispatch(checkServerStatus(failed, onOperational));
  vi.advanceTimersByTime(300);
  expect(navigate.mock.lastCall?.[0]).toMatchObject({ payload: { name: "RootServerMessage" } });
  expect(onOperational).not.toHaveBeenCalled();
  await store.dispatch(reloadServerStatus());
  expect(store.getState().serverStatus).toEqual({ status: "operational", action: failed });
  vi.useRealTimers();
});

test("a status page that can't be read counts as operational", async () => {
  vi.mocked(getTaveloServerStatus).mockRejectedValue(new Error("offline"));
  const onOperational = vi.fn();
  await createTestStore().store.dispatch(checkServerStatus(undefined, onOperational));
  expect(onOperational).toHaveBeenCalledOnce();
});

describe("what an alert says", () => {
  const refusal = (title: string, url: string) =>
    new APIClientUnsuccessfulResponseError(title, "Too many hubs", 1, 400, "Help", url);
  const noReply = new APIClientUnknownError(15, 4, true, true);

  test.each([
    [
      "a refusal with a link",
      refusal("Sorry", "https://help.example"),
      "Sorry",
      "Too many hubs",
      ["Help", "OK"],
    ],
    [
      "a refusal without a title, with a dangerous link",
      refusal("", "javascript:0"),
      "Default",
      "Too many hubs",
      ["OK"],
    ],
    ["no reply, wrapped for a form", toFormError(noReply), "Default", noReply.message, ["OK"]],
    ["a failure without words", new Error(""), "Default", "Fallback", ["OK"]],
    ["nothing", undefined, "Default", "Fallback", ["OK"]],
  ])("%s", (_, error, title, message, buttons) => {
    showAPIAlert(error, { title: "Default", fallbackMessage: "Fallback" });
    const [shownTitle, shownMessage, shownButtons] = vi.mocked(Alert.alert).mock.lastCall ?? [];
    expect([shownTitle, shownMessage, shownButtons?.map(({ text }) => text)]).toEqual([
      title,
      message,
      buttons,
    ]);
  });

  test("without a network the status page is asked, too", () => {
    showAPIAlert(toFormError(new APIClientUnknownError(15, 2, false, false)));
    expect(getTaveloServerStatus).toHaveBeenCalledOnce();
  });
});

test("only the testers' failures are reported", () => {
  const captureException = vi.spyOn(crashReporter, "captureException").mockReturnValue("id");
  const report = {
    kind: "HttpFailure",
    status: 500,
    isUnanswered: false,
    verb: "POST",
    path: "/1/emails/{token}",
  };
  for (const id of [undefined, "somebody", settings.tavelo_internal_user_ids[0]]) {
    vi.spyOn(crashReporter, "getUserId").mockReturnValue(id);
    captureTestUserError(report);
  }
  expect(captureException.mock.calls).toEqual([[new Error("HttpFailure 500 (POST /1/emails/{token})")]]);
});
