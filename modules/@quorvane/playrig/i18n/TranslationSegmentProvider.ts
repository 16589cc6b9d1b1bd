/** Chooses a segment of a key when its text is requested. */
export class TranslationSegmentProvider {
  getSegment(): string {
    return '';
  }
}
