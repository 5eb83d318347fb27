/** A phone asks the views who gets a touch; there is nothing to hold. */
export function useTouchHold(_view: unknown, _isEnabled: boolean, _isHeld: () => boolean): void {}
