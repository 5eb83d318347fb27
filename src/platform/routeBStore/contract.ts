/** This ID and password open a smart meter's Route B. They keep the letter case that the user typed. */
export interface RouteBCredential {
  id: string;
  password: string;
}

/** Each pair belongs to the user who saved it. Nobody else who signs in on this phone is offered it. */
export interface RouteBStore {
  setValue(credential: RouteBCredential, key: string, userId: string): Promise<void>;
  /** Resolves with the user's pairs by their keys. */
  entries(userId: string): Promise<Record<string, RouteBCredential>>;
  removeAll(userId: string): Promise<void>;
}

/** The vault keeps the pairs of all users. */
export interface Vault {
  keys(): Promise<string[]>;
  read(key: string): Promise<RouteBCredential | undefined>;
  write(key: string, credential: RouteBCredential): Promise<void>;
  remove(key: string): Promise<void>;
}
