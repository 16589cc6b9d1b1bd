import { Component, component, type Layout, type Node, type Skeleton } from '@quorvane/stage';
import { playTween } from '#scripts/animations/NodeAnimation';
import { DelayAnimation } from '#scripts/animations/sequences';
import { NodeMathPathMove } from '../../components/animation/NodeMathPathMove';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';
import { untilPlayed } from './untilPlayed';

export interface GameBirthdayRewardEntry {
  /** Its place in the row. */
  targetNode: Node;
  moveController: NodeMathPathMove;
  iconLayout: ResourceIconLayoutComponent;
}

/** Seconds from when the present begins to open until the rewards fly out. */
const RELEASE_DELAY = 0.8;
/** Milliseconds after which the rewards have left the row, and it can be hidden. */
const TAKE_OFF_TIME = 250;

/** Returns each reward's turn to arrive, from 0 on. Two share a turn, beginning in the middle. */
export function arrivalOrder(count: number): number[] {
  const middle = Math.floor(count / 2);
  return Array.from({ length: count }, (_, index) => (index <= middle ? middle - index : index - middle - 1));
}

/** A present whose rewards fly into a row. */
@component('GameBirthdayPart2Component', { menu: 'Windows/GameBirthday/GameBirthdayPart2Component' })
export class GameBirthdayPart2Component extends Component {
  _presentSpine: Skeleton | null = null;
  _spawnNode: Node | null = null;
  _targetsLayout: Layout | null = null;
  readonly rewards: GameBirthdayRewardEntry[] = [];

  override onLoad(): void {
    if (this._presentSpine) this._presentSpine.node.active = false;
  }

  setLayoutSpacing(spacing: number): void {
    if (this._targetsLayout) this._targetsLayout.spacingX = spacing;
  }

  addReward(iconLayout: ResourceIconLayoutComponent, targetNode: Node): void {
    targetNode.setParent(this._targetsLayout?.node ?? null);
    targetNode.setPosition(0, 0);
    this._targetsLayout?.refresh();
    const icon = iconLayout.node;
    const moveController = icon.addComponent(NodeMathPathMove);
    icon.opacity = 0;
    if (this._spawnNode) icon.position = this._spawnNode.position;
    this.rewards.push({ targetNode, moveController, iconLayout });
  }

  async runRewardAnimation(): Promise<void> {
    const present = this._presentSpine;
    if (present) present.node.active = true;
    await untilPlayed(present, 'start');
    await Promise.all([untilPlayed(present, 'open', 'idleOpen'), this.#release()]);
  }

  hideRewardsContainer(): void {
    const row = this._targetsLayout?.node;
    setTimeout(() => {
      if (row?.isValid) row.active = false;
    }, TAKE_OFF_TIME);
  }

  async #release(): Promise<void> {
    await new DelayAnimation({ targetNode: this.node, duration: RELEASE_DELAY }).run();
    if (!this.isValid) return;
    const turns = arrivalOrder(this.rewards.length);
    await Promise.all(this.rewards.map((reward, index) => fly(reward, turns[index]!)));
  }
}

async function fly({ targetNode, moveController, iconLayout }: GameBirthdayRewardEntry, turn: number) {
  const icon = iconLayout.node;
  const place = targetNode.parent?.toWorld(targetNode.position);
  moveController.setParams({
    animationTime: 0.6 + 0.1 * turn,
    bendingIntensity: 2 + 0.5 * turn,
    targetPosition: place && icon.parent?.toLocal(place),
  });
  icon.scale = 0;
  const grow = playTween(icon, (motion) =>
    motion
      .to(0.4 + 0.1 * turn, { scaleX: 0.9, scaleY: 1.1 })
      .to(0.1, { scaleX: 1.03, scaleY: 0.97 })
      .to(0.1, { scaleX: 1, scaleY: 1 }),
  );
  const appear = playTween(icon, (motion) => motion.to(0.1, { opacity: 255 }));
  await Promise.all([moveController.run(), grow, appear]);
}
