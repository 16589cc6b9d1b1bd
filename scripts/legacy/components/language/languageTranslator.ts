import {
  type Atlas,
  BitmapFont,
  Component,
  component,
  type Font,
  globalEvents,
  Label,
  LabelOutline,
  NodeEvent,
  RichText,
  storage,
  system,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { LabelText, LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';
import { localeSettings } from '#scripts/configs/general/localeSettings';
import { format } from '#scripts/utils/helpers';
import type { ColorsProperties } from './ColorsProperties';
import { languageHelper } from './languageHelper';
import { isolate, outlined, paintSpans, showPictures, withoutSpan } from './textMarks';

/** Languages whose bitmap letters stand at the right height. */
const ALIGNED_FONT_LOCALES = ['ja', 'ko', 'zh', 'zh-Hans', 'zh-Hant', 'el'];
/** How far the bitmap letters of all other languages are moved up, because they hang too low. */
const BITMAP_LIFT = 6;
/** Factor for the line height of these letters, in labels that can have several lines. */
const BITMAP_LINE = 1.6;
const SYSTEM_FONT = 'sans-serif';

/** Shows a text in the player's language, in the label on the same node. */
@component('languageTranslator', { menu: 'Ruzid/Common/LanguageTranslator' })
export class languageTranslator extends Component implements LocalisedLabel {
  /** The key of the text. */
  field: TextKey | '' = '';
  /** What fills "{0}", "{1}" and so on: a list, or the only value. */
  formatData: unknown = '';
  /** Never uses a bitmap font, except in the native game for Windows. */
  onlyTTF = false;
  /** Always uses the bitmap font. */
  onlyBMP = false;
  /** Never switches to rich text, even where the text needs it. */
  noRichText = false;
  /** The text holds "{P}" marks, each for one picture. */
  imagesInText = false;
  imageAtlas: Atlas | null = null;
  /** Names of the pictures in `imageAtlas`, in the order of the marks. */
  picturesArray: string[] = [];
  /** The text holds "{C}..{/C}" spans, each with a style. */
  coloredText = false;
  colorStyles: ColorsProperties[] = [];

  /** Name of this label's settings in the table `localeSettings`. */
  localeSettings = '';

  // What the label was like, and what has been changed on it. Copies of the node get these fields, too.

  /** Replaces the label where the text has pictures, colours or another direction. */
  richText: RichText | null = null;
  defaultFontSize = 0;
  startLineHeight = 0;
  startWidth = 0;
  startHeight = 0;
  /** How far `moveBy` has moved the label. */
  labelOffset: Vec2 = vec2();
  isBitmapFont = false;
  isCheckedIfBitmap = false;
  forceSystemFont = false;
  /** Whether the rich text may still shrink: it does so once, if it has more than `estimatedMaxLines`. */
  needShrink = false;
  estimatedMaxLines = 0;

  // Has no `onDestroy`: the next label that listens here drops the destroyed ones, all at once.
  override onLoad(): void {
    globalEvents.on(GameEvents.CHANGE_LANGUAGE, this.updateState, this);
    globalEvents.on(InterfaceEvents.LANGUAGES_READY, this.updateState, this);
  }
  override onEnable(): void {
    this.updateState();
  }
  override start(): void {
    // Again, as the first update may have overruled `onlyBMP`: see `detectBitmapFont`.
    this.updateState();
  }

  /** `settings` names an entry in the table `localeSettings`. Without a key, the label keeps its text. */
  setString(key: TextKey | '', values?: unknown, settings = ''): void {
    if (typeof key !== 'string') return;
    this.field = key;
    this.formatData = values;
    this.localeSettings = settings;
    this.updateState();
  }

  setFormatData(values: unknown): void {
    this.formatData = values;
    this.updateState();
  }

  setStringFromConfig(text: LabelText): void {
    if (typeof text === 'string') {
      this.setString(text);
      return;
    }
    const [key, ...values] = text;
    if (key) this.setString(key, values);
    else this.setFormatData(values);
  }

  getLabel(): Label | RichText | null {
    return this.richText ?? this.node?.getComponent(Label) ?? null;
  }

  setFontSize(size: number): void {
    const label = this.getLabel();
    if (label) label.fontSize = size;
  }

  updateState(): void {
    if (!this.node || !this.isValid) return;
    this.setDefaults();
    const label = this.getLabel();
    if (!label) return;
    this.dress(label);
    const text = languageHelper.get(this.field, '');
    if (text) label.string = this.markUp(format(text, ...[this.formatData].flat()));
    else if (this.field && languageHelper.isLocalesLoaded())
      console.warn('[Error]: No translation field', this.field);
    // Waits for the caller's other changes, as each of them lays the text out anew.
    if (this.richText && this.isRightToLeft) this.scheduleOnce(this.updateRichText, 0.1);
  }

  /** Marks each piece of a right-to-left text as such, and shrinks the text if it has too many pieces. */
  updateRichText(): void {
    const { richText } = this;
    if (!richText?.pieces.length || this.noRichText || !this.isRightToLeft) return;
    const excess = richText.pieces.length - this.estimatedMaxLines;
    if (this.needShrink && excess > 0) {
      this.needShrink = false;
      this.defaultFontSize -= 5 * excess;
      richText.fontSize = this.defaultFontSize;
    }
    for (const piece of richText.pieces) piece.string = isolate(piece.string);
  }

  private get locale(): string {
    return languageHelper.getCurrentLocale() ?? languageHelper.getLanguage();
  }

  private get isRightToLeft(): boolean {
    return config.general.rightToLeftLanguagesLocales.includes(this.locale);
  }

  private get outline(): LabelOutline | null {
    const outline = this.getComponent(LabelOutline);
    return outline?.enabled ? outline : null;
  }

  /** Stores the label's original state, and switches to rich text where the text needs it. */
  private setDefaults(): void {
    const label = this.getComponent(Label);
    if (!label) return;
    const settings = localeSettings[this.locale]?.[this.field]?.[this.localeSettings];
    this.defaultFontSize = settings?.fontSize ?? (this.defaultFontSize || label.fontSize);
    this.startLineHeight ||= label.lineHeight;
    if (this.isRightToLeft) {
      const size = this.defaultFontSize;
      // Lines of bitmap letters may overlap a little; others need some space between them.
      this.startLineHeight = this.onlyBMP ? size - 10 : Math.max(this.startLineHeight, size + 5);
    }
    this.startWidth ||= this.node.width;
    this.startHeight ||= this.node.height;
    if (this.isRightToLeft || this.imagesInText || this.coloredText) this.switchToRichText(label);
    else this.detectBitmapFont(label);
  }

  private switchToRichText(label: Label): void {
    if (this.richText || this.noRichText) return;
    label.enabled = false;
    const richText = this.node.addComponent(RichText);
    this.richText = richText;
    richText.lineHeight = this.startLineHeight;
    richText.bold = label.bold;
    richText.atlas = this.imageAtlas;
    // Right-to-left text begins on the right. In other languages, text with colours or pictures
    // is put there, too.
    richText.align = label.align === 'center' ? 'center' : 'right';
    if (label.overflow === 'shrink' || label.overflow === 'resizeHeight') richText.maxWidth = this.startWidth;
    if (label.overflow === 'shrink') {
      this.needShrink = true;
      this.estimatedMaxLines = Math.max(1, Math.floor(this.startHeight / this.startLineHeight));
    }
    if (this.onlyBMP) this.isBitmapFont = true;
    this.node.on(NodeEvent.SIZE_CHANGED, this.updateRichText, this);
  }

  private detectBitmapFont({ font }: Label): void {
    // The native game for Windows uses bitmap fonts everywhere, except for Greek.
    if (system.isNative && system.os === 'windows') {
      this.isBitmapFont = true;
      this.onlyTTF = false;
      this.forceSystemFont = this.locale === 'el';
    }
    // Nothing in the game sets the key "forceUseBMPfont"; testers can set it by hand.
    if (this.onlyBMP || storage.get('forceUseBMPfont') === 'true') this.isBitmapFont = true;
    if (!font || this.isCheckedIfBitmap) return;
    // The first look at the font overrules the lines above. They count from the next update on.
    this.isCheckedIfBitmap = true;
    this.isBitmapFont = font instanceof BitmapFont;
  }

  private dress(label: Label | RichText): void {
    const isLifted =
      this.isBitmapFont && !this.forceSystemFont && !ALIGNED_FONT_LOCALES.includes(this.locale);
    const isWrapped = this.needShrink || (label instanceof Label && label.wrap);
    const lineHeight = this.startLineHeight * (isLifted && isWrapped ? BITMAP_LINE : 1);
    const font = this.forceSystemFont ? SYSTEM_FONT : this.chooseFont();
    this.moveBy(isLifted ? BITMAP_LIFT : 0);
    label.fontSize = this.defaultFontSize;
    // A line height that follows the font size keeps doing so.
    if (label.lineHeight !== lineHeight) label.lineHeight = lineHeight;
    if (font) label.font = font;
  }

  private chooseFont(): Font | null {
    const usesBitmap = this.isBitmapFont && !this.onlyTTF && languageHelper.getCurrentBMPFont();
    if (!usesBitmap) return languageHelper.getCurrentFont();
    return this.outline ? languageHelper.getCurrentBMPOutlineFont() : languageHelper.getCurrentBMPFont();
  }

  /** Moves the label, replacing the previous offset. */
  private moveBy(y: number): void {
    if (y === this.labelOffset.y) return;
    this.node.y += y - this.labelOffset.y;
    this.labelOffset = vec2(0, y);
  }

  private markUp(plain: string): string {
    const { isRightToLeft, outline } = this;
    let text = isRightToLeft ? isolate(plain) : plain;
    if (this.imagesInText) {
      text = showPictures(text, {
        names: this.picturesArray,
        frameOf: (name) => this.imageAtlas?.frame(name),
        fontSize: this.defaultFontSize,
        withSize: this.isBitmapFont,
        isRightToLeft,
      });
    }
    if (!this.coloredText) return text;
    if (isRightToLeft) return withoutSpan(text);
    const painted = paintSpans(text, this.colorStyles);
    return outline ? outlined(painted, outline) : painted;
  }
}
