/** The app store's own dialog asks the user for a review. */
export interface Review {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}
