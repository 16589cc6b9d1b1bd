import {
  Component,
  component,
  ease,
  fadeTo,
  globals,
  moveTo,
  parallel,
  reportError,
  run,
  stopAction,
} from '@quorvane/stage';
import { ownerOf } from '#scripts/configs/meta/roomOwners';
import type { BustMotion } from '#scripts/meta/components/characters/BustMotion';
import type { CharacterSpriteViewComponent } from '#scripts/meta/components/characters/CharacterSpriteViewComponent';

/** What somebody may think of a choice. There is no wrong one. */
const moods = ['happy', 'love', 'wink'] as const;
const SECONDS = 0.25;
/** He comes up from so far below. */
const RISE = 80;
/** The edge of the screen hides where his picture ends. */
const SHOULDERS = -40;

/** Whoever gets the room looks at what the player chooses for it. */
@component('MiniShopHost')
export class MiniShopHost extends Component {
  _view: CharacterSpriteViewComponent | null = null;
  _motion: BustMotion | null = null;
  /** So much of the screen belongs to him. */
  width = 0;

  /** In a lower corner, looking in. */
  appear(isLeft: boolean): void {
    const { node, width } = this;
    const { width: room = 0, height = 0 } = node.parent ?? {};
    const x = ((room - width) / 2) * (isLeft ? -1 : 1);
    const y = SHOULDERS - height / 2;
    Object.assign(node, { active: true, opacity: 0, x, y: y - RISE, scaleX: isLeft ? 1 : -1 });
    stopAction(node, 'host');
    this.#feel('happy');
    const rise = parallel(fadeTo(SECONDS, 255), moveTo(SECONDS, { x, y }));
    void run(node, ease(rise, 'sineOut'), 'host');
  }

  leave(): void {
    const { node } = this;
    if (!node.active) return;
    stopAction(node, 'host');
    void run(node, fadeTo(SECONDS, 0), 'host').then(() => {
      if (node.isValid && node.opacity === 0) node.active = false;
    });
  }

  /** Each look of a thing has its own answer. */
  react(itemId: number): void {
    this.#feel(moods[itemId % moods.length]!);
  }

  #feel(mood: (typeof moods)[number]): void {
    const { character } = ownerOf(globals.currentRoom?.configId);
    this._view?.setCharacter(character, mood).catch(reportError);
    this._motion?.feel(mood);
  }
}
