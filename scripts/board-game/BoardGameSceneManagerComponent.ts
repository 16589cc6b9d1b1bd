import { Inject } from '@quorvane/corebits';
import { component, globals } from '@quorvane/stage';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';
import '#scripts/meta/actions/actionNotes';
import type { DiceBoardEvent } from './DiceBoardEvent';

/** Keeps the scene of the dice board going. A new level of its pass is looked after first. */
@component('BoardGameSceneManagerComponent', { menu: 'Merge/MergeManager' })
export class BoardGameSceneManagerComponent extends EventSceneManagerComponent {
  @Inject('BoardEventGameContext') private readonly _context!: EventGameContext<DiceBoardEvent>;

  override canCheck(): boolean {
    return super.canCheck() && !globals.isEventLevelUpAvailable && this._hasTime();
  }

  override updateState(): void {
    globals.isEventLevelUpAvailable = false;
    super.updateState();
  }

  /** A lesson may have waited for it. */
  protected override onChecked(): void {
    this._context.getGame()?.getBoardGame()?.updateMultiplier();
  }

  /** A move is played to its end, and the end of the event is told in the room. */
  private _hasTime(): boolean {
    const event = this._context.getGame();
    return event?.timeLeftForEnd !== 0 && event?.getBoardGame()?.isAtRest !== false;
  }
}
