import { type ComponentProps, useState } from "react";

import { Switch } from "@/ui/fields/Switch";

import { useRequest } from "./useRequest";

/**
 * The value is saved as soon as it is changed. The hook shows the wanted value while the write runs and the
 * stored value afterwards, so `write` must have stored the new one by the time it resolves.
 */
function useLiveValue<Value>(
  stored: Value,
  write: (wanted: Value) => Promise<unknown>,
  options?: Parameters<typeof useRequest>[0],
): [shown: Value, change: (wanted: Value) => void] {
  const { run, busy } = useRequest({ ...options });
  const [wish, setWish] = useState(stored);
  const change = (wanted: Value) =>
    void run({
      write: () => {
        setWish(wanted);
        return write(wanted);
      },
    });
  return [busy ? wish : stored, change];
}

interface LiveSwitchProps extends Omit<ComponentProps<typeof Switch>, "value" | "onValueChange"> {
  value: boolean;
  write: (wanted: boolean) => Promise<unknown>;
  request?: Parameters<typeof useRequest>[0];
}

/** This switch saves at once, and returns to the stored value when that fails. */
export function LiveSwitch({ value, write, request, ...props }: LiveSwitchProps) {
  const [shown, change] = useLiveValue(value, write, request);
  return <Switch {...props} onValueChange={change} value={shown} />;
}
