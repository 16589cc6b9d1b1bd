/** Base class: subclasses return the text for the key of a speech in a tutorial. */
export class TranslationHandler {
  translate(_key: string): string {
    throw new Error('Not implemented');
  }
}
