/** Chooses a part of a key when the text is asked for. */
export class TranslationSegmentProvider {
  getSegment(): string {
    return '';
  }
}
