import type { TextKey } from "@/i18n";
import type { IconName } from "@/model/iconNames";
import { HeaderIconButton } from "@/ui/header";

/** A header button that stands beside another one. It is large enough by itself, so their touch areas don't overlap. */
export const HeaderGlyph = (props: { iconName: IconName; label: TextKey; onPress: () => void }) => (
  <HeaderIconButton {...props} hitSlop={0} space={11} style={{ height: 44 }} />
);
