import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { type FormatData, showText } from './showText';

export interface HeaderContent {
  /** A locale key, or the text itself. */
  title?: string;
  /** Values for the text's placeholders. */
  formatData?: FormatData;
}

/** The title of a window. */
@component('HeaderWindowLayoutComponent', { menu: 'Windows/Common/HeaderWindowLayoutComponent' })
export class HeaderWindowLayoutComponent extends WindowLayoutComponent {
  _title: LocalisedLabel | null = null;

  override initialize(options: LayoutOptions & HeaderContent = {}): void {
    super.initialize(options);
    this.setTitle(options.title, options.formatData);
  }

  override setContent({ title, formatData }: HeaderContent): void {
    this.setTitle(title, formatData);
  }

  setTitle(title = '', formatData?: FormatData): void {
    if (this._title) this.setLabelString(title, this._title, formatData);
  }

  setLabelString(text: string, label: LocalisedLabel, formatData?: FormatData): void {
    showText(label, text, formatData);
  }
}
