/** The store's own question for a review. */
export interface Review {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}
