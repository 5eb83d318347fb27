import { useRef, useState } from "react";

import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { LoadingOverlay } from "@/ui/sheets/LoadingOverlay";

/** Most work is done sooner, and a screen that turns dark for a moment only startles. */
const SHOWN_AFTER = 300;

/** A spinner over everything while something takes its time; `during` also shows the failure. */
export function useLoading() {
  const [visible, setVisible] = useState(false);
  const callOff = useRef(() => {});
  const start = () => {
    callOff.current();
    callOff.current = clock.after(SHOWN_AFTER, () => setVisible(true));
  };
  const end = () => {
    callOff.current();
    setVisible(false);
  };
  const during = async (work: () => Promise<unknown>): Promise<void> => {
    start();
    await work().catch((error: unknown) => showAPIAlert(error));
    end();
  };
  return { overlay: <LoadingOverlay visible={visible} />, start, end, during };
}
