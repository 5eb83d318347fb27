import { homeRows } from "@/homes/settingsRows";
import { leaveUnasked } from "@/navigation/go";
import { settingsRows } from "@/settings/settingsRows";
import { CloseButton } from "@/ui/header";
import { createStack } from "@/ui/stack";

import { SetupTutorialScreen } from "../tutorial/SetupTutorialScreen";
import { UpdateEmailScreen, UpdateEmailSentScreen } from "../update_email";

/** The gear button on the tabs opens this stack as a sheet. */
export default createStack({
  ...settingsRows,
  ...homeRows,
  SetupTutorial: { screen: SetupTutorialScreen, header: "sand", left: "close" },
  UpdateEmail: { screen: UpdateEmailScreen, title: "Edit Email" },
  UpdateEmailSent: {
    screen: UpdateEmailSentScreen,
    title: "Email Sent",
    // This also closes the form and the account screen, whose unsaved changes are given up.
    left: ({ navigation }) => <CloseButton onPress={() => leaveUnasked(() => navigation.pop(3))} />,
  },
});
