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
 * A navigator stores its first state after its screens' mount effects, which undoes any navigation in them.
 * This hook restores that navigation. Call it in the component around the navigator and pass the result as
 * `layout`.
 */
export function useEarlyNavigation() {
  const restoreRef = useRef(() => {});
  useEffect(() => restoreRef.current(), []);
  return (props: LayoutProps) => <StateKeeper {...props} restoreRef={restoreRef} />;
}
