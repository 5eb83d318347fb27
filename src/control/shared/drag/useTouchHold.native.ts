/** On a phone the responder system already keeps the scroll view from taking the touch. */
export function useTouchHold(_view: unknown, _isEnabled: boolean, _isHeld: () => boolean): void {}
