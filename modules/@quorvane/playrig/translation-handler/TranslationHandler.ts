/** Returns the text for a speech key. */
export class TranslationHandler {
  translate(_key: string): string {
    throw new Error('Not implemented');
  }
}
