/** This ID and password open a smart meter's Route B. They keep the letter case that the user typed. */
export interface RouteBCredential {
  id: string;
  password: string;
}

/**
 * iOS and Android each support two of these operations on their credential store, and reject the other two.
 */
export interface RouteBStore {
  /** This call is for iOS. */
  setValue(credential: RouteBCredential, key: string): Promise<void>;
  /** On iOS this gives the stored pairs by their keys. */
  entries(): Promise<Record<string, RouteBCredential>>;
  /** This call is for Android. */
  saveCredential(credential: RouteBCredential): Promise<void>;
  /** This call is for Android, and rejects when nothing is stored. */
  getCredential(): Promise<RouteBCredential>;
}

/** The pairs are kept in a vault that may hold other entries, too. */
export interface Vault {
  keys(): Promise<string[]>;
  read(key: string): Promise<RouteBCredential | undefined>;
  write(key: string, credential: RouteBCredential): Promise<void>;
}
