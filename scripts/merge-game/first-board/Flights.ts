/*
 * Lets pictures fly over the scene: coins from a reward to its counter, and items from the board
 * to a customer. Both kinds are made on one layer by _add, which turns world positions into those
 * of the layer. The promises settle when the flight is over, so callers can line up what comes
 * next.
 */
import { make, type Node, node, Sprite, type SpriteFrame, type Vec2, vec2 } from '@quorvane/stage';
import {
  FunctionAnimation,
  MoveToNodeAnimation,
  RewardAnimationCreator,
  type RewardResource,
  RewardSpillCollectAnimationCreator,
} from '@quorvane/tesselix/view';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { playSound, resourcePicture } from './art';
import type { Counters } from './Counters';

const COIN = 84;
const MOST_COINS = 8;

/** Pictures on their way over everything else. */
export class Flights {
  private readonly _rewards: RewardSpillCollectAnimationCreator;

  constructor(
    private readonly _layer: Node,
    counters: Counters,
  ) {
    this._rewards = new RewardSpillCollectAnimationCreator({
      rewardGenerator: { generate: (resources) => resources.flatMap((each) => this._spill(each)) },
      targetResolver: { resolveTarget: ({ type }) => [counters.targetOf(type)] },
      animationCreator: new RewardAnimationCreator({
        duration: 0.75,
        scaleMiddle: 1.25,
        slideAppearance: true,
      }),
      handler: {
        // Returns an animation and changes nothing yet. The counter moves and the sound plays when
        // that animation runs, not when pay is called.
        handle: ({ type }) =>
          new FunctionAnimation(() => {
            counters.update(type);
            playSound(type === resourcesEnum.experiencePoint ? 'earnExperience' : 'earnMoney');
          }),
      },
      rangeFactor: 30,
    });
  }

  pay(type: number, amount: number, source: Node): Promise<void> {
    return this._rewards.create({ resources: [{ type, amount, source }] }).run();
  }

  /**
   * The picture belongs to this call and is gone before the promise settles, so the caller has
   * nothing to remove.
   */
  async carry(picture: SpriteFrame | null, from: Vec2, to: Node): Promise<void> {
    const thing = this._add(picture, from, 116);
    await new MoveToNodeAnimation(thing, to, { duration: 0.38, easing: 'sineInOut', scaleMiddle: 1.2 }).run();
    thing.destroy();
  }

  /** A few coins say "much" better than many would. */
  private _spill(reward: RewardResource): { node: Node; reward: RewardResource }[] {
    // The root lets the number grow slowly: an amount of 12 gives 4 coins, 30 gives 6, and from 50
    // on it stays at 8. An amount of 0 gives none.
    const count = Math.min(Math.ceil(Math.sqrt(reward.amount)), MOST_COINS);
    // Taken in world space, because the source lies under another parent than the layer.
    const from = reward.source!.toWorld(vec2(0, 0));
    return Array.from({ length: count }, () => {
      const coin = this._add(resourcePicture(reward.type), from, COIN);
      // Starts unseen; making it visible is left to the animation.
      coin.opacity = 0;
      return { node: coin, reward };
    });
  }

  private _add(spriteFrame: SpriteFrame | null, from: Vec2, size: number): Node {
    const { x, y } = this._layer.toLocal(from);
    const picture = node({ x, y, width: size, height: size, components: [make(Sprite, { spriteFrame })] });
    this._layer.addChild(picture);
    return picture;
  }
}
