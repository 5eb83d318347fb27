// @vitest-environment jsdom
import { act } from "react";
import { createRoot, type Root } from "react-dom/client";
import { Provider } from "react-redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";

import { MyError } from "@/api/errors";

import { createForm, FormScope, useField, useForm } from ".";
import { createTestStore } from "../testing";

interface Wifi {
  ssid: string;
  password: string;
}

const wifiForm = createForm<Wifi>("wifi");
const handlers = {
  onSubmit: vi.fn<(values: Wifi) => Promise<void>>(),
  onSubmitSuccess: vi.fn(),
  onSubmitFail: vi.fn(),
};
const drawn: unknown[] = [];

function PasswordField() {
  const { value, onChange } = useField("password");
  drawn.push(value);
  return <input value={value} onChange={(event) => onChange(event.target.value)} />;
}

function WifiScreen({ ssid }: { ssid: string }) {
  const { scope } = useForm(wifiForm, {
    initialValues: { ssid, password: "" },
    followsInitialValues: true,
    validate: (values) => (values.password.length < 8 ? { password: "short" } : {}) as Record<string, string>,
    ...handlers,
  });
  return (
    <FormScope scope={scope}>
      <PasswordField />
    </FormScope>
  );
}

let store: ReturnType<typeof createTestStore>["store"];
let root: Root;
const show = (ssid: string) =>
  act(async () =>
    root.render(
      <Provider store={store}>
        <WifiScreen ssid={ssid} />
      </Provider>,
    ),
  );

beforeEach(async () => {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  vi.resetAllMocks();
  drawn.length = 0;
  ({ store } = createTestStore());
  root = createRoot(document.createElement("div"));
  await show("home");
});
afterEach(() => act(async () => root.unmount()));

test("the values live with the screen and start over with new initial values", async () => {
  expect(drawn[0]).toBe("");
  await act(async () => store.dispatch(wifiForm.change("password", "12345678")));
  expect(drawn.at(-1)).toBe("12345678");
  await show("home");
  expect(wifiForm.values(store.getState())).toEqual({ ssid: "home", password: "12345678" });
  await show("office");
  expect(wifiForm.values(store.getState())).toEqual({ ssid: "office", password: "" });
  await act(async () => root.unmount());
  expect(store.getState().form).toEqual({});
  store.dispatch(wifiForm.change("password", "too late"));
  expect(store.getState().form).toEqual({});
});

describe("submitting by the form's name", () => {
  const submit = () => act(async () => store.dispatch(wifiForm.submit()));
  const type = (password: string) => act(async () => store.dispatch(wifiForm.change("password", password)));

  test("values that don't pass are not submitted", async () => {
    await submit();
    expect(handlers.onSubmit).not.toHaveBeenCalled();
    expect(handlers.onSubmitFail).toHaveBeenCalledWith({ password: "short" });
  });

  test("a second press while the first one runs does nothing", async () => {
    await type("12345678");
    let finish = () => {};
    handlers.onSubmit.mockImplementation(() => new Promise<void>((resolve) => (finish = resolve)));
    act(() => void store.dispatch(wifiForm.submit()));
    expect(wifiForm.isSubmitting(store.getState())).toBe(true);
    await submit();
    await act(async () => finish());
    expect(handlers.onSubmit.mock.calls).toEqual([[{ ssid: "home", password: "12345678" }]]);
    expect(handlers.onSubmitSuccess).toHaveBeenCalledOnce();
    expect(wifiForm.isSubmitting(store.getState())).toBe(false);
  });

  test("a refusal keeps the values and shows until the next change", async () => {
    await type("12345678");
    const refusal = new MyError("wrong password");
    handlers.onSubmit.mockRejectedValue(refusal);
    await submit();
    expect(handlers.onSubmitFail).toHaveBeenCalledWith({ _error: "wrong password" }, refusal);
    expect(wifiForm.submitErrors(store.getState())).toEqual({ _error: "wrong password" });
    await type("123456789");
    expect(wifiForm.submitErrors(store.getState())).toBeUndefined();
  });
});
