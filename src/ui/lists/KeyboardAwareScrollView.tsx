import { HeaderHeightContext } from "@react-navigation/elements";
import { type Ref, useContext } from "react";
import { KeyboardAvoidingView, type ScrollView, type ScrollViewProps } from "react-native";

import { phone } from "@/platform/phone";
import { SteadyScrollView } from "@/ui/press";

/** Keeps the focused text input above the keyboard; a tap on a button counts while the keyboard is up. */
export const KeyboardAwareScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  // An iPhone's scroll view makes room by itself; Android scrolls to the input once the view has shrunk.
  <KeyboardAvoidingView
    behavior="padding"
    enabled={phone.os === "android"}
    // The view knows its place under the header only, but the keyboard's place in the window.
    keyboardVerticalOffset={useContext(HeaderHeightContext)}
    style={{ flex: 1 }}
  >
    <SteadyScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
  </KeyboardAvoidingView>
);
