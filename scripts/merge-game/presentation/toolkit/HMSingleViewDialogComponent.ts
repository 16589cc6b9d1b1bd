import { SingleViewDialogComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '../../../common/LocalisedLabel';

/** With a label of its own, a speech is there at once. */
@component('HMSingleViewDialogComponent')
export class HMSingleViewDialogComponent extends SingleViewDialogComponent {
  _label: LocalisedLabel | null = null;

  override async setSpeech(text: string): Promise<void> {
    if (this._label) showRaw(this._label, text);
    else await super.setSpeech(text);
  }

  override skipSpeech(): void {
    if (!this._label) super.skipSpeech();
  }
}
