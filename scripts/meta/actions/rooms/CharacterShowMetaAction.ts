import { Action, type ActionOptions } from '@quorvane/playrig';
import { askScene } from '#scripts/common/waits';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';

export interface CharacterShowMetaActionOptions extends ActionOptions {
  /** The character's id in `config.meta.items`. */
  characterId: number;
  /** True to show, false to hide. */
  state?: boolean;
  /** Skips the movement with which the character arrives. */
  withoutAnimation?: boolean;
  /** Without it, a character whose `isAlwaysHidden` is set stays as it is. */
  isForced?: boolean;
  /** Doesn't fade the character in or out. */
  isInstant?: boolean;
}

/** Shows or hides one character of the room. Not used yet. */
export class CharacterShowMetaAction extends Action<CharacterShowMetaActionOptions> {
  /** Has no slots. */
  override readonly caller = null;

  override async run(): Promise<void> {
    const { characterId, state = false } = this.options;
    const { withoutAnimation = false, isForced = false, isInstant = false } = this.options;
    const options = { specificCharacters: [characterId], withoutAnimation, isForced, isInstant };
    await askScene(RoomEvents.SHOW_CHARACTERS, (done) => [state, options, done]);
  }
}
