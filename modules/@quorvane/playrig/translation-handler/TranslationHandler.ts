/** Gives the text of a speech key. */
export class TranslationHandler {
  translate(_key: string): string {
    throw new Error('Not implemented');
  }
}
