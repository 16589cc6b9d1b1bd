import { component, type Label, reportError } from '@quorvane/stage';
import { ClipboardUtil } from '#scripts/clipboard/ClipboardUtil';
import { TapInteractionComponent } from '../../components/interaction/TapInteractionComponent';
import type { TemporaryVisibleComponent } from '../../components/interface/TemporaryVisibleComponent';

/** A tap copies the text of a label. */
@component('TapCopyTextClipboardComponent', { menu: 'Ruzid/Clipboard/TapCopyTextClipboardComponent' })
export class TapCopyTextClipboardComponent extends TapInteractionComponent {
  _label: Label | null = null;
  /** Says that the text has been copied. */
  _confirmation: TemporaryVisibleComponent | null = null;

  protected override _handleTap(): void {
    this.#copy().catch(reportError);
  }

  async #copy(): Promise<void> {
    if (!this._label) return;
    if (await ClipboardUtil.copyText(this._label.string)) await this._confirmation?.show();
  }
}
