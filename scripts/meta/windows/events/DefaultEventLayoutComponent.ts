import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { tellWindow } from './tellWindow';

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
    tellWindow(this, DefaultEventLayoutComponent.EVENT_INFO);
  }
  onPlayButtonClick(): void {
    tellWindow(this, DefaultEventLayoutComponent.PLAY_MERGE);
  }
}
