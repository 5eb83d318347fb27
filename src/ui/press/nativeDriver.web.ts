/** The browser has no second thread for animations, and warns when one is asked for. */
export const nativeDriver = false;
