import { type Button, component, type Node, type Skeleton } from '@quorvane/stage';
import type { AwardsContent } from './AwardsContent';
import { AwardsWindowLayoutComponent } from './AwardsWindowLayoutComponent';
import { Entrance, keepTap, POP_TIME, play, type ScaleSteps } from './entrance';

const BOUNCE: ScaleSteps = [
  [1.1, POP_TIME],
  [0.9, POP_TIME],
  [1, POP_TIME],
];
/** The steps in which a prize box lights up. */
const LIGHT_UP: ScaleSteps = [
  [1.18, 0.13],
  [1, 0.1],
  [1.05, POP_TIME],
  [1, POP_TIME],
];
/** Seconds between two boxes. */
const BOX_INTERVAL = 0.2;

/** Celebrates that half or all of a room's tasks are done. */
@component('RoomProgressWindowLayoutComponent', { menu: 'Windows/Awards' })
export class RoomProgressWindowLayoutComponent extends AwardsWindowLayoutComponent {
  _fireworks: Skeleton[] = [];
  _headerNode: Node | null = null;
  _levelPicture: Node | null = null;
  _awardLabel: Node | null = null;
  _nextButton: Node | null = null;
  _shareMessage: Node | null = null;
  _shareIcon: Node | null = null;
  /** In the order of the prizes. */
  _boxes: Node[] = [];
  _boxesBG: Node[] = [];
  _shareButton: Button | null = null;

  override setContent(content: AwardsContent): void {
    super.setContent(content);
    const entrance = new Entrance(this.window);
    const character = this.window?.getLayout('character')?.node;
    if (character) Object.assign(character, { opacity: 0, scale: 0.68 });
    if (this._awardLabel) this._awardLabel.scale = 0;
    play(
      entrance.fadeIn(this._headerNode, 0, 0.2, [
        [0.9, 0.2],
        [1.1, 0.2],
        [1, 0.2],
      ]),
      entrance.fadeIn(character, 0, 0.27, [[0.8, 0.3]]),
      entrance.fadeIn(this._levelPicture, 0.27, 0.2, [
        [0.9, 0.2],
        [1.1, 0.2],
        [1, 0.2],
      ]),
      entrance.pop(this._awardLabel, 1.1, BOUNCE),
      bringIn(entrance, this._nextButton?.getComponent<Button>('Button'), this._nextButton, 1.76),
      bringIn(entrance, this._shareButton, this._buttonShareRootNode, 1.6),
      entrance.fadeIn(this._shareMessage, 1.93, POP_TIME, [[1, POP_TIME]]),
      entrance.fadeIn(this._shareIcon, 2.1, POP_TIME, [[0.68, POP_TIME]]),
    );
    entrance.dropRewards(this._rewards, 1.27);
    entrance.lightFireworks(this._fireworks, 0.73);
    this.#lightBoxes(entrance, content.prizeNumber ?? 0);
  }

  #lightBoxes(entrance: Entrance, count: number): void {
    for (const [index, background] of this._boxesBG.entries()) {
      play(entrance.fadeIn(background, 0.27, POP_TIME));
      if (index < count)
        play(entrance.pop(background, 0.53 + index * BOX_INTERVAL, [[1.5, POP_TIME], ...LIGHT_UP]));
    }
    for (const [index, box] of this._boxes.slice(0, count).entries())
      play(entrance.fadeIn(box, 0.67 + index * BOX_INTERVAL, POP_TIME, LIGHT_UP));
  }
}

/** A tap that was meant for the scene must not take the reward before the player has seen it. */
async function bringIn(
  entrance: Entrance,
  button: Button | null | undefined,
  node: Node | null,
  wait: number,
): Promise<void> {
  if (button) button.interactable = false;
  const press = keepTap(button);
  await entrance.pop(node, wait, BOUNCE);
  if (button?.isValid) button.interactable = true;
  press();
}
