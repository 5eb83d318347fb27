/** What opens a smart meter's Route B, in the letter case that the user typed. */
export interface RouteBCredential {
  id: string;
  password: string;
}

/** The phone's credential store. Each system has its own two operations and rejects the other two. */
export interface RouteBStore {
  /** iOS. */
  setValue(credential: RouteBCredential, key: string): Promise<void>;
  /** iOS: the stored pairs by their keys. */
  entries(): Promise<Record<string, RouteBCredential>>;
  /** Android. */
  saveCredential(credential: RouteBCredential): Promise<void>;
  /** Android: it rejects when nothing is stored. */
  getCredential(): Promise<RouteBCredential>;
}

/** Where the pairs lie, among whatever else is kept there. */
export interface Vault {
  keys(): Promise<string[]>;
  read(key: string): Promise<RouteBCredential | undefined>;
  write(key: string, credential: RouteBCredential): Promise<void>;
}
