// Dialog boxes on the board.

import { DialogComponent, SingleViewDialogComponent, type TypableTextComponent } from '@quorvane/playrig';
import { component, findNode, NodeEvent } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

/** A dialog box with a text but no speaker. Not used yet. */
@component('SimpleDialogComponent', { menu: 'MergeGame/SimpleDialogComponent' })
export class SimpleDialogComponent extends DialogComponent {
  _text: TypableTextComponent | null = null;
  _label: LocalisedLabel | null = null;

  override onLoad(): void {
    super.onLoad();
    // `true`: before anything that is touched can stop the event.
    findNode('Canvas')?.on(NodeEvent.TOUCH_START, this.skipSpeech, this, true);
  }

  override async show(): Promise<void> {
    this.node.active = true;
  }

  override async hide(): Promise<void> {
    this.stopSkipping();
    this.node.active = false;
  }

  override async setSpeech(text: string): Promise<void> {
    if (this._text) await this._text.type(text);
    else showRaw(this._label, text);
  }

  override skipSpeech(): void {
    if (this._text?.isTyping()) this._text.skip();
  }
}

/** A dialog that doesn't type its speech but shows it at once, if it has a `_label`. */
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
