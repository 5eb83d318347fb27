import { createStack } from "@/ui/stack";

import { AgreementsScreen } from "./AgreementsScreen";
import { CreateAccountEmailSentScreen } from "./CreateAccountEmailSentScreen";
import { CreateAccountScreen } from "./CreateAccountScreen";
import { LoginEmailSentScreen } from "./LoginEmailSentScreen";
import { LoginScreen } from "./LoginScreen";
import { WelcomeScreen } from "./WelcomeScreen";

/** A user who is not signed in sees only this stack. */
export default createStack(
  {
    Welcome: { screen: WelcomeScreen, header: "none" },
    Login: { screen: LoginScreen, title: "Login" },
    Agreements: { screen: AgreementsScreen, title: "Agreements" },
    LoginEmailSent: { screen: LoginEmailSentScreen, title: "Email Sent" },
    CreateAccount: { screen: CreateAccountScreen, title: "Create Account" },
    CreateAccountEmailSent: { screen: CreateAccountEmailSentScreen, title: "Email Sent" },
  },
  { kind: "card" },
);
