import type { ScrollView, ScrollViewProps } from "react-native";

import { edgeStep } from "../gridCells";

/** During a drag the scroll view keeps scrolling while the finger is near its upper or lower edge. */
export interface EdgeScroll {
  /** The drag reports the finger's distance from the top of the window here. */
  fingerAt: (pageY: number) => void;
  /** Tells how far the view has scrolled since the drag began. */
  scrolled: () => number;
  end: () => void;
}

/** A grid reads its scroll view's position through this, so that scrolling causes no render. */
export interface ScrollWatch {
  viewProps: ScrollViewProps & { ref: (view: ScrollView | null) => void };
  y: () => number;
  subscribe: (listener: () => void) => () => void;
  beginDrag: (onScrolled: () => void) => EdgeScroll;
}

export function createScrollWatch(): ScrollWatch {
  const listeners = new Set<() => void>();
  let view: ScrollView | null = null;
  let contentHeight = 0;
  let at = 0;

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  function beginDrag(onScrolled: () => void): EdgeScroll {
    const from = at;
    let finger: number | undefined;
    let place: { top: number; height: number } | undefined;
    view?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => (place = { top, height }));
    const step = () => {
      frame = requestAnimationFrame(step);
      if (!place || finger === undefined) return;
      const distance = edgeStep(finger - place.top, place.height);
      const room = distance < 0 ? at : contentHeight - place.height - at;
      if (distance !== 0 && room > 0)
        view?.scrollTo({ y: at + Math.sign(distance) * Math.min(Math.abs(distance), room), animated: false });
    };
    let frame = requestAnimationFrame(step);
    const unsubscribe = subscribe(onScrolled);
    return {
      fingerAt: (pageY) => void (finger = pageY),
      scrolled: () => at - from,
      end() {
        cancelAnimationFrame(frame);
        unsubscribe();
      },
    };
  }

  return {
    viewProps: {
      ref: (attached) => void (view = attached),
      onContentSizeChange: (_width, height) => void (contentHeight = height),
      onScroll({ nativeEvent }) {
        at = nativeEvent.contentOffset.y;
        for (const listener of listeners) listener();
      },
      scrollEventThrottle: 16,
    },
    y: () => at,
    subscribe,
    beginDrag,
  };
}
