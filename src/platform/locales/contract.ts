export interface PhoneLocale {
  languageTag: string;
  languageCode: string | null;
  countryCode: string | null;
}

export interface Locales {
  /** The preferred locales come most wanted first. The list may be empty. */
  getLocales(): PhoneLocale[];
  /**
   * The listener is called when the language changes while the application runs. The returned function
   * unsubscribes.
   */
  onUpdateLocale(listener: (event: { locale: string }) => void): () => void;
}
