import { useScreenNavigation } from "@/navigation/go";
import type { AppAction } from "@/store/action";
import { useAppDispatch } from "@/store/hooks";

const FORMS = new Set(["AutomationNew", "AutomationUpdate", "AutomationShared"]);

/** Changes the working copy and returns to its form, past any list that has led to this screen. */
export function useWriteToForm(): (change: AppAction) => void {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  return (change) => {
    // A second press while the screen slides away would write twice.
    if (!navigation.isFocused()) return;
    dispatch(change);
    const { routes, index } = navigation.getState();
    navigation.pop(index - routes.findLastIndex(({ name }) => FORMS.has(name)));
  };
}
