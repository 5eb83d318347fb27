import { type ReactNode, useEffect, useState } from "react";

import type { Persistor } from "@/store/persistence/createPersistence";

interface Props {
  loading: ReactNode;
  persistor: Persistor;
  startupFunc: () => Promise<void>;
  children: ReactNode;
}

/** Shows `loading` until the stored state is read and the start-up has succeeded or failed. */
export function StartupGate({ loading, persistor, startupFunc, children }: Props) {
  const [finished, setFinished] = useState(false);

  useEffect(() => {
    let started = false;
    const check = () => {
      if (started || !persistor.isRestored()) return;
      started = true;
      void startupFunc().then(() => setFinished(true));
    };
    const unsubscribe = persistor.subscribe(check);
    check();
    return unsubscribe;
    // The effect runs once per mount, because the persistor and the start-up function never change.
  }, []); // eslint-disable-line react-hooks/exhaustive-deps

  return finished ? children : loading;
}
