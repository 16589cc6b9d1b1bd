import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { askScene } from '#scripts/common/waits';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';

export interface ToggleRoomCharactersActionOptions extends ActionOptions {
  show: boolean;
  await?: boolean;
}

/** Hides everybody in the room, or shows those again who were visible before. */
export class ToggleRoomCharactersAction extends Action<ToggleRoomCharactersActionOptions> {
  override async run(): Promise<void> {
    const { show, await: mustWait = true } = this.options;
    if (mustWait) await askScene(RoomEvents.HIDE_CHARACTERS, (done) => [!show, done]);
    else globalEvents.emit(RoomEvents.HIDE_CHARACTERS, !show);
  }
}
