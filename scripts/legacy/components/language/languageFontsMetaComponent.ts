import { Component, component, type Font, globalEvents } from '@quorvane/stage';

/**
 * A scene's fonts for each writing system; `_bmp` marks bitmap fonts. Not used yet: `languageHelper` loads
 * the game's fonts.
 */
@component('languageFontsMetaComponent', { menu: 'Ruzid/Common/LanguageFonts' })
export class languageFontsMetaComponent extends Component {
  default: Font | null = null;
  default_bmp: Font | null = null;
  japanese: Font | null = null;
  japanese_bmp: Font | null = null;
  chineseTraditional: Font | null = null;
  chineseTraditional_bmp: Font | null = null;
  chineseSimplified: Font | null = null;
  chineseSimplified_bmp: Font | null = null;
  korean: Font | null = null;
  korean_bmp: Font | null = null;
  arabic: Font | null = null;
  arabic_bmp: Font | null = null;
  hindi: Font | null = null;
  hindi_bmp: Font | null = null;
  thai: Font | null = null;
  thai_bmp: Font | null = null;

  override onLoad(): void {
    // Announces the fonts to the scene's texts, none of which listens yet.
    globalEvents.emit('languageFontsLoaded', this);
  }
}
