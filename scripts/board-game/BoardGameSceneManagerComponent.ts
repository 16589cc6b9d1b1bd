import { Inject } from '@quorvane/corebits';
import { component, globals } from '@quorvane/stage';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';
import type { DiceBoardEvent } from './DiceBoardEvent';

/** Runs the checks of the dice board's scene. They start over while the battle pass has another level due. */
@component('BoardGameSceneManagerComponent', { menu: 'Merge/MergeManager' })
export class BoardGameSceneManagerComponent extends EventSceneManagerComponent {
  @Inject('BoardEventGameContext') private readonly _context!: EventGameContext<DiceBoardEvent>;

  /** When another level is due, the checks break off, and `updateState` starts them anew. */
  override canCheck(): boolean {
    return super.canCheck() && !globals.isEventLevelUpAvailable && this._allowsChecks();
  }

  override updateState(): void {
    globals.isEventLevelUpAvailable = false;
    super.updateState();
  }

  /** Makes the board run its rules, because a lesson may have been waiting for the checks to end. */
  protected override onChecked(): void {
    this._context.getGame()?.getBoardGame()?.updateMultiplier();
  }

  /** No checks during a move, nor after the event has ended: the room announces that. */
  private _allowsChecks(): boolean {
    const event = this._context.getGame();
    return event?.timeLeftForEnd !== 0 && event?.getBoardGame()?.isAtRest !== false;
  }
}
