import { CommonActions, type NavigationHelpers, type ParamListBase } from "@react-navigation/native";
import { type ReactNode, type RefObject, useEffect, useRef } from "react";

type StackNavigation = Pick<NavigationHelpers<ParamListBase>, "getState" | "dispatch">;

interface LayoutProps {
  navigation: StackNavigation;
  children: ReactNode;
}

/** This component's effect runs after those of the screens and before that of the navigator. */
function StateKeeper({
  navigation,
  children,
  restoreRef,
}: LayoutProps & { restoreRef: RefObject<() => void> }) {
  useEffect(() => {
    const state = navigation.getState();
    restoreRef.current = () => {
      if (navigation.getState() !== state)
        navigation.dispatch({ ...CommonActions.reset(state), target: state.key });
    };
  }, [navigation, restoreRef]);
  return children;
}

/**
 * A navigator stores its first state after the mount effects of its screens, and so undoes what they have navigated.
 * The component around the navigator calls this hook, which puts that back, and passes the result as `layout`.
 */
export function useEarlyNavigation() {
  const restoreRef = useRef(() => {});
  useEffect(() => restoreRef.current(), []);
  return (props: LayoutProps) => <StateKeeper {...props} restoreRef={restoreRef} />;
}
