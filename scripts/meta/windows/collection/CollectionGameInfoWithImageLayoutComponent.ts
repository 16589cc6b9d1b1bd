import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { type FormatData, showText } from '../common/showText';

interface Options extends LayoutOptions {
  /** A locale key, or the text itself. */
  label?: string;
  formatData?: FormatData;
  image?: LayoutOptions;
}

/** A picture and its text. */
@component('CollectionGameInfoWithImageLayoutComponent')
export class CollectionGameInfoWithImageLayoutComponent extends WindowLayoutComponent {
  _imageRoot: Node | null = null;
  _messageLabel: LocalisedLabel | null = null;

  override setContent(): void {
    const { label = '', formatData, image } = this.getOptions() as Options;
    if (this._messageLabel) this.setLabelString(label, this._messageLabel, formatData);
    if (image && this._imageRoot) this._instantiateLayout(this._imageRoot, image);
  }

  setLabelString(text: string, label: LocalisedLabel, formatData?: FormatData): void {
    showText(label, text, formatData);
  }
}
