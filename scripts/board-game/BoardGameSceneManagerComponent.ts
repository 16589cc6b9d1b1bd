import { component, globals } from '@quorvane/stage';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';
import '#scripts/meta/actions/actionNotes';

/** Keeps the scene of the dice board going. A new level of its pass is looked after first. */
@component('BoardGameSceneManagerComponent', { menu: 'Merge/MergeManager' })
export class BoardGameSceneManagerComponent extends EventSceneManagerComponent {
  override canCheck(): boolean {
    return super.canCheck() && !globals.isEventLevelUpAvailable;
  }

  override updateState(): void {
    globals.isEventLevelUpAvailable = false;
    super.updateState();
  }
}
