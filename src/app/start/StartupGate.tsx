import { Activity, type ReactNode, useEffect, useState } from "react";

import type { Persistor } from "@/store/persistence/createPersistence";

interface Props {
  loading: ReactNode;
  persistor: Persistor;
  startupFunc: () => Promise<void>;
  children: ReactNode;
}

/** Shows `loading` until the stored state is read and the start-up has ended, well or not. */
export function StartupGate({ loading, persistor, startupFunc, children }: Props) {
  const [phase, setPhase] = useState("reading");

  useEffect(() => {
    let started = false;
    const check = () => {
      if (started || !persistor.isRestored()) return;
      started = true;
      setPhase("starting");
      const start = startupFunc();
      persistor.writeAfter(start);
      void start.then(() => setPhase("finished"));
    };
    const unsubscribe = persistor.subscribe(check);
    check();
    return unsubscribe;
    // Once per mount: what starts the application doesn't change.
  }, []); // eslint-disable-line react-hooks/exhaustive-deps

  return (
    <>
      {phase !== "finished" && loading}
      {phase !== "reading" && (
        <Activity mode={phase === "finished" ? "visible" : "hidden"}>{children}</Activity>
      )}
    </>
  );
}
