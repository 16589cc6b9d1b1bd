/** Fills in a part of a text's key when the text is requested, such as `${season}` in `menu.${season}`. */
export class TranslationSegmentProvider {
  getSegment(): string {
    return '';
  }
}
