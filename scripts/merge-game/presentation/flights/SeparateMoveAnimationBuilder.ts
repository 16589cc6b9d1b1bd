import type { State, World } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  ChainAnimation,
  DummyAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import type { SeparateRecord } from '../../boosters/SeparateSystem';
import type { SpitOutOptions } from '../toolkit/ActionUtils';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';
import { gridOf } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';
import { bounceOnce } from '../touch/bounceOnce';
import { spitOutItem } from './spitOutItem';

type Separation = Partial<SeparateRecord>;

/** A booster has made two items of one: the first bounces in its place, the second jumps out of it. */
export class SeparateMoveAnimationBuilder extends GameActionBuilder {
  static readonly ACTION_TAG = 1237;

  constructor(
    private readonly _world: World,
    private readonly _options: Pick<SpitOutOptions, 'duration' | 'scaleCoef' | 'shift'> = {},
  ) {
    super({});
  }

  override build(state: State<readonly Separation[]> | null): AnimationData[][] {
    return [(state?.data ?? []).flatMap((record) => [...this._bounce(record), ...this._fly(record)])];
  }

  private _bounce({ currentCell, entity, soundName }: Separation): AnimationData[] {
    const node = itemNode(entity);
    const place = itemNode(currentCell);
    if (!node || !place) return [];
    node.position = place.position;
    const sound = soundName ? [AudioEffectsHelper.create(soundName)] : [];
    const bounce = new FunctionAnimation(() => bounceOnce(node));
    return [new AnimationData(entity, new ChainAnimation([...sound, bounce]))];
  }

  private _fly({ targetCell: cell, newEntity: item, emitterEntity: emitter }: Separation): AnimationData[] {
    const grid = gridOf(this._world);
    if (!grid || !cell || !item || !emitter) return [];
    const tag = SeparateMoveAnimationBuilder.ACTION_TAG;
    const flight = spitOutItem({ grid, item, emitter, cell, options: this._options, tag });
    return [new AnimationData(item, new GroupAnimation([...flight, new DummyAnimation()], true))];
  }
}
