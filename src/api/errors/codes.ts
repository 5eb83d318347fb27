export enum ServerErrorCode {
  /** Somebody tried to sign up with an e-mail address that already has an account. */
  SignupEmailFound = 400002,
}

export enum QrioError {
  /** The link to the Qrio account has to be made again. */
  NeedRelinking = 101,
}

export enum ELScanAppError {
  /** The hub's scan for the smart meter brought nothing after all its tries. */
  FW_MISSING_SCAN_FOUND = 1,
}
