export interface PhoneLocale {
  languageTag: string;
  languageCode: string | null;
  countryCode: string | null;
}

export interface Locales {
  /** The preferred locales, most wanted first; may be empty. */
  getLocales(): PhoneLocale[];
  /** The language changed while the application runs. The returned function ends the subscription. */
  onUpdateLocale(listener: (event: { locale: string }) => void): () => void;
}
