import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '../../../common/LocalisedLabel';
import { service } from '../../../common/services';

export interface HeaderContent {
  /** A locale key, or the text itself. */
  title?: string;
  /** What fills the text's places. */
  formatData?: string | number | readonly (string | number)[];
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

  setTitle(title = '', formatData?: HeaderContent['formatData']): void {
    if (this._title) this.setLabelString(title, this._title, formatData);
  }

  setLabelString(text: string, label: LocalisedLabel, formatData?: HeaderContent['formatData']): void {
    if (service('languageHelper').get(text)) label.setString(text, formatData ?? '');
    else if (formatData === undefined) showRaw(label, text);
    else label.setString('raw', formatData);
  }
}
