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

/** What the host may think of a choice. No choice is wrong. */
const moods = ['happy', 'love', 'wink'] as const;
const FADE_SECONDS = 0.25;
/** How far below its final place the host starts to appear. */
const RISE = 80;
/** How far the host is above the lower edge of the screen. Below 0, the edge hides where the picture ends. */
const BOTTOM_OFFSET = -40;

/** The owner of the room, who watches what the player chooses for it. */
@component('MiniShopHost')
export class MiniShopHost extends Component {
  _view: CharacterSpriteViewComponent | null = null;
  _motion: BustMotion | null = null;
  /** Width of the part of the screen that the host takes up. */
  width = 0;

  /** Shows the host in a lower corner, facing inwards. */
  appear(isLeft: boolean): void {
    const { node, width } = this;
    const { width: parentWidth = 0, height = 0 } = node.parent ?? {};
    const x = ((parentWidth - width) / 2) * (isLeft ? -1 : 1);
    const y = BOTTOM_OFFSET - height / 2;
    Object.assign(node, { active: true, opacity: 0, x, y: y - RISE, scaleX: isLeft ? 1 : -1 });
    stopAction(node, 'host');
    this.#feel('happy');
    const rise = parallel(fadeTo(FADE_SECONDS, 255), moveTo(FADE_SECONDS, { x, y }));
    void run(node, ease(rise, 'sineOut'), 'host');
  }

  leave(): void {
    const { node } = this;
    if (!node.active) return;
    stopAction(node, 'host');
    void run(node, fadeTo(FADE_SECONDS, 0), 'host').then(() => {
      if (node.isValid) node.active = false;
    });
  }

  /** Reacts to a variant. The same variant always gets the same reaction. */
  react(itemId: number): void {
    this.#feel(moods[itemId % moods.length]!);
  }

  #feel(mood: (typeof moods)[number]): void {
    const { character } = ownerOf(globals.currentRoom?.configId);
    this._view?.setCharacter(character, mood).catch(reportError);
    this._motion?.feel(mood);
  }
}
