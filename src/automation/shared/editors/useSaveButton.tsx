import { SaveButton } from "@/ui/header";
import { useHeader } from "@/ui/stack/useHeader";

/** This button serves editors where a press only changes the draft. */
export function useSaveButton(save: () => void, disabled = false): void {
  useHeader({ right: <SaveButton disabled={disabled} onPress={save} /> });
}
