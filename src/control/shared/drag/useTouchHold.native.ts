/** On a phone the scroll views around the drag stand still instead. */
export function useTouchHold(_view: unknown, _isEnabled: boolean, _isHeld: () => boolean): void {}
