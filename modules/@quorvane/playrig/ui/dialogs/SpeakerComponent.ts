import { Component, component } from '@quorvane/stage';

/** The figure of a hero. Those that can show what they feel override what they need. */
@component('SpeakerComponent', { menu: 'UI-Kit/Dialogs/SpeakerComponent' })
export class SpeakerComponent extends Component {
  async show(): Promise<void> {}

  async hide(): Promise<void> {}

  /** The dialog waits for it. */
  async setEmotion(_emotion: string): Promise<void> {}
}
