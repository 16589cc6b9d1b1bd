/** The texts of the present language. */
export interface LanguageHelper {
  get(key: string, fallback?: string): string;
}
