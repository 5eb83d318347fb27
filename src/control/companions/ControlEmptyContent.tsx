export function ControlEmptyContent(_props: { openSelectOvraModal: () => void }) {
  return null;
}
