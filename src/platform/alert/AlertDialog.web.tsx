import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";

import type { AlertButton } from "./contract";
import type { Dialog } from "./queue";

/** This is react-native-web's system font, so that dialogs look like the screens behind them. */
const FONT = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';

// `light-dark` follows the scheme that platform/colorScheme sets on the page.
const styles = {
  dialog: {
    boxSizing: "border-box",
    width: "min(320px, calc(100vw - 48px))",
    padding: 24,
    // In the dark theme the dialog has nearly the colour of the cells behind it.
    border: "1px solid light-dark(transparent, #545458)",
    outline: "none",
    borderRadius: 16,
    background: "light-dark(#FFFFFF, #2C2C2E)",
    color: "light-dark(#1C1C1E, #F2F2F7)",
    boxShadow: "0 8px 32px rgba(0, 0, 0, 0.3)",
    font: `15px/22px ${FONT}`,
    overflowWrap: "anywhere",
    whiteSpace: "pre-line",
  },
  title: { margin: 0, font: `600 17px/24px ${FONT}` },
  message: { margin: "8px 0 0" },
  buttons: {
    display: "flex",
    justifyContent: "flex-end",
    flexWrap: "wrap",
    gap: 8,
    margin: "20px -8px -8px 0",
  },
  column: { flexDirection: "column", alignItems: "stretch" },
  button: {
    minWidth: 64,
    minHeight: 44,
    padding: "8px 12px",
    border: "none",
    borderRadius: 8,
    background: "transparent",
    color: "light-dark(#0A5FD6, #6CB2FF)",
    font: `600 15px/20px ${FONT}`,
    cursor: "pointer",
  },
  destructive: { color: "light-dark(#C62828, #FF7B72)" },
  cancel: { fontWeight: 400 },
} satisfies Record<string, CSSProperties>;

const lookOf = ({ style }: AlertButton): CSSProperties =>
  style === "destructive" || style === "cancel" ? { ...styles.button, ...styles[style] } : styles.button;

export function AlertDialog({
  title,
  message,
  buttons,
  cancelable,
  onDismiss,
  onClose,
}: Dialog & { onClose: () => void }) {
  const element = useRef<HTMLDialogElement>(null);

  const press = (button?: AlertButton) => {
    onClose();
    (button ? button.onPress : onDismiss)?.();
  };

  /**
   * Escape and the back key press "Cancel", or the only button, because a caller may be waiting for an
   * answer.
   */
  const dismiss = useEffectEvent(() => {
    if (cancelable === false) return;
    press(buttons.find(({ style }) => style === "cancel") ?? (buttons.length === 1 ? buttons[0] : undefined));
  });

  useLayoutEffect(() => {
    const dialog = element.current;
    dialog?.showModal();
    // The dialog takes the focus, or its first button would be outlined as if it were chosen.
    dialog?.focus();
    return () => dialog?.close();
  }, []);

  useEffect(() => {
    // The key is caught in the capture phase, so that neither a sheet below nor the router reacts to it as
    // well.
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.preventDefault();
      event.stopImmediatePropagation();
      if (event.type === "keyup") dismiss();
    };
    window.addEventListener("keydown", onKey, true);
    window.addEventListener("keyup", onKey, true);
    return () => {
      window.removeEventListener("keydown", onKey, true);
      window.removeEventListener("keyup", onKey, true);
    };
  }, []);

  return (
    <dialog
      ref={element}
      role="alertdialog"
      tabIndex={-1}
      aria-label={title || message}
      style={styles.dialog}
      onCancel={(event) => event.preventDefault()}
    >
      {title ? <h2 style={styles.title}>{title}</h2> : null}
      {message ? <p style={styles.message}>{message}</p> : null}
      <div style={buttons.length > 2 ? { ...styles.buttons, ...styles.column } : styles.buttons}>
        {buttons.map((button) => (
          <button key={button.text} type="button" style={lookOf(button)} onClick={() => press(button)}>
            {button.text}
          </button>
        ))}
      </div>
    </dialog>
  );
}
