import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

/** The main window of an event. Subclasses show its state in `setContent(eventGame, eventOptions)`. */
@component('DefaultEventLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/DefaultEventLayoutComponent',
})
export class DefaultEventLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INFO = 'eventButtonInfo';
  static readonly PLAY_MERGE = 'eventButtonPlay';

  override setContent(_eventGame: unknown, _eventOptions?: unknown): void {
    throw new Error('Method not implemented');
  }

  onInfoButtonClick(): void {
    this.tellWindow(DefaultEventLayoutComponent.EVENT_INFO);
  }
  onPlayButtonClick(): void {
    this.tellWindow(DefaultEventLayoutComponent.PLAY_MERGE);
  }
}
