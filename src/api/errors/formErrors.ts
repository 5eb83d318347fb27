import { i18n } from "@/i18n";

/** A form's submit handler throws this to show errors; `_error` stands for the form as a whole. */
export class FormSubmissionError extends Error {
  override name = "FormSubmissionError";

  constructor(
    readonly errors: Record<string, string>,
    message = errors._error ?? "Submit validation failed",
  ) {
    super(message);
  }
}

/** The message of this error is fit to be shown to the user, in a form or an alert. */
export class MyError extends FormSubmissionError {
  override name = "MyError";

  constructor(text: string) {
    super({ _error: text }, text);
  }
}

export class HasAccountError extends MyError {
  override name = "HasAccountError";

  constructor() {
    super(i18n.t("You have an account, please login"));
  }
}

export class InvalidEmailError extends MyError {
  override name = "InvalidEmailError";

  constructor(address: string) {
    super(i18n.t("{{address}} looks invalid, please check again", { address }));
  }
}

export class UpdateEmailIsSameAsCurrentError extends MyError {
  override name = "UpdateEmailIsSameAsCurrentError";
}

export class InvalidNameError extends MyError {
  override name = "InvalidNameError";
}

/** The user chose not to go on without a Wi-Fi password. This is a cancellation, so it is never shown. */
export class DenyWiFiEmptyPasswordError extends MyError {
  override name = "DenyWiFiEmptyPasswordError";

  constructor() {
    super("User deny empty password");
  }
}

export class UpdateGeofenceFailError extends MyError {
  override name = "UpdateGeofenceFailError";

  constructor(readonly error: unknown) {
    super(i18n.t("Failed to register location"));
  }
}
