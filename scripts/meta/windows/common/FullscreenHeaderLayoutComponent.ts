import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { HeaderWindowLayoutComponent } from './HeaderWindowLayoutComponent';

/** A title with copies of its text, for example as its shadow. Not used yet. */
@component('FullscreenHeaderLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/FullscreenHeaderLayoutComponent',
})
export class FullscreenHeaderLayoutComponent extends HeaderWindowLayoutComponent {
  /** A single copy; several are in `_titleCopies`. */
  _titleCopy: LocalisedLabel | null = null;
  _titleCopies: LocalisedLabel[] = [];

  /** Takes no format data, unlike the base class: these titles have no placeholders. */
  override setTitle(title = ''): void {
    super.setTitle(title);
    for (const copy of [...this._titleCopies, this._titleCopy]) if (copy) this.setLabelString(title, copy);
  }
}
