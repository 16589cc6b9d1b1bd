import { Component, component } from '@quorvane/stage';

/** A hero's figure. Subclasses override what they can show. Dialogs only call `setEmotion` so far. */
@component('SpeakerComponent', { menu: 'UI-Kit/Dialogs/SpeakerComponent' })
export class SpeakerComponent extends Component {
  async show(): Promise<void> {}

  async hide(): Promise<void> {}

  /** The dialog waits for the returned promise. */
  async setEmotion(_emotion: string): Promise<void> {}
}
