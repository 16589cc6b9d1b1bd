import { fadeIn, type Node } from '@quorvane/stage';
import type { MergeRecord, State } from '../../engine';
import {
  ActionAnimation,
  type Animation,
  ChainAnimation,
  DummyAnimation,
  EntityTransformAnimation,
  FunctionAnimation,
  GroupAnimation,
} from '../animations';
import { SpriteEntityViewComponent } from '../entity-views';
import { AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

export interface MergeSpawnAnimationOptions {
  duration?: number;
  /** Holds up nothing that comes after. */
  async?: boolean;
  scaleFrom?: number;
  scaleTo?: number;
  /** How far down the picture's pivot goes, as a share of its height: it grows out of the ground. */
  anchorShift?: number;
}

/** Lets the result of a merge appear with a bounce. */
export class MergeSpawnAnimationBuilder extends GameActionBuilder {
  private readonly _options: Required<MergeSpawnAnimationOptions>;

  constructor(options: MergeSpawnAnimationOptions = {}) {
    super({});
    this._options = {
      duration: 0.1,
      async: false,
      scaleFrom: 0.8,
      scaleTo: 1,
      anchorShift: 0.25,
      ...options,
    };
  }

  override build(state: State<Partial<MergeRecord>> | null): AnimationData[][] {
    const { cell, entity } = state?.data ?? {};
    const cellNode = cell && viewNodeOf(cell);
    const node = entity && viewNodeOf(entity);
    if (!cellNode || !entity || !node) return [[]];
    node.zIndex += 1;
    node.position = cellNode.position;
    const picture = node.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
    return picture ? [[new AnimationData(entity, this._appear(node, picture))]] : [[]];
  }

  private _appear(node: Node, picture: Node): Animation {
    const { duration, async, scaleFrom, scaleTo, anchorShift } = this._options;
    const shift = picture.height * anchorShift;
    const movePivot = (direction: 1 | -1): void => {
      picture.anchorY += direction * anchorShift;
      picture.y += direction * shift;
    };
    picture.scale = scaleFrom;
    movePivot(-1);
    node.opacity = 0;
    const bounce = new EntityTransformAnimation(picture, {
      duration,
      bounceScale: scaleTo,
      delayFactor: 0.5,
    });
    const appearance = new GroupAnimation([new ActionAnimation(fadeIn(duration), node), bounce]);
    const end = new FunctionAnimation(() => movePivot(1));
    return new GroupAnimation([new DummyAnimation(), new ChainAnimation([appearance, end])], async);
  }
}
