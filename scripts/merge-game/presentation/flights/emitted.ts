// Animations of new items that come out of others.

import { delay, fadeIn, fadeOut, type Node } from '@quorvane/stage';
import type { Cell, EmitRecord, Entity, Grid, State, World } from '@quorvane/tesselix/engine';
import {
  type Animation,
  AnimationData,
  ChainAnimation,
  DummyAnimation,
  EmitAnimationCreator,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { DelayAnimation } from '#scripts/animations/sequences';
import { RelativeMoveAnimation } from '#scripts/animations/simpleMotions';
import type { SeparateRecord } from '../../boosters/SeparateSystem';
import { showLanding } from '../items/effects';
import { EmitChargeBarViewComponent } from '../marks/chargeBar';
import { BOX_OPENING, WebViewComponent } from '../marks/web';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { ActionUtils, type SpitOutOptions } from '../toolkit/ActionUtils';
import { gridOf, raisedOrder, restingScale } from '../toolkit/boardPlaces';
import { itemNode, itemView, lockTypeOf, markOf, motionOf, pictureNode } from '../toolkit/itemViews';
import { AudioEffectsHelper } from '../toolkit/sounds';
import { bounceOnce } from '../touch';
import { putDown, recover } from './hand';

export interface Launch {
  grid: Grid;
  item: Entity;
  /** The item that `item` comes out of. */
  emitter: Entity;
  /** Where `item` lands. */
  cell: Cell;
  options: SpitOutOptions;
  /** Tag by which the flight can be stopped. */
  tag: number;
}

/** Height above the emitter's centre at which the flight begins. */
const RISE = 40;
const START_SCALE = 0.3;

/**
 * Makes an item jump out of another one onto its cell. It stays hidden until the returned animations play,
 * which have to start together.
 */
function spitOutItem({ grid, item, emitter, cell, options, tag }: Launch): Animation[] {
  const [node, source, place] = [item, emitter, cell].map(itemNode);
  if (!node || !source || !place) return [];
  const from = source.position;
  const flight = ActionUtils.spitOutAdaptive(from, place.position, {
    ...options,
    normalScale: restingScale(node),
    uponLanding: () => showLanding(item),
  });
  node.zIndex = raisedOrder(grid);
  node.scale = START_SCALE * node.scale;
  node.opacity = 0;
  const begin = (): void => {
    // Until it lands, quick taps are meant for the generator, not for the new item.
    node.pauseInput();
    place.pauseInput();
    node.position = { x: from.x, y: from.y + RISE };
  };
  const end = (): void => {
    putDown(item, grid, cell);
    node.resumeInput();
    place.resumeInput();
  };
  return [
    new FunctionAnimation(begin),
    new ChainAnimation([
      ActionAnimationController.stoppableAction(node, flight, tag, () => recover(node)),
      new FunctionAnimation(end),
    ]),
  ];
}

/** Makes a new item jump out of the one that gave it: after a tap, after a merge, or without either. */
export class EmitOnTapAnimationCreator extends EmitAnimationCreator {
  /** Tag of the flight; an arbitrary number. */
  static readonly ACTION_TAG = 1238;

  constructor(
    private readonly _world: World,
    private readonly _options: SpitOutOptions = {},
  ) {
    super();
  }

  override create({ emitterEntity, newEntity, targetCell }: EmitRecord): AnimationData[] {
    markOf(emitterEntity, 'emitChargeBar', EmitChargeBarViewComponent)?.updateState(emitterEntity);
    const grid = gridOf(this._world);
    if (!grid) return [];
    const flight = spitOutItem({
      grid,
      item: newEntity,
      emitter: emitterEntity,
      cell: targetCell,
      options: this._options,
      tag: EmitOnTapAnimationCreator.ACTION_TAG,
    });
    if (flight.length === 0) return [];
    // The `DummyAnimation` ends at once and, with `true`, so does the group: nothing waits for the flight.
    const steps = [...flight, AudioEffectsHelper.create('emitEntity'), new DummyAnimation()];
    return [new AnimationData(newEntity, new GroupAnimation(steps, true))];
  }
}

/** Fades an item that leaves the board into the one that replaces it. */
export class EmitOnRemoveAnimationCreator extends EmitAnimationCreator {
  /**
   * Seconds to wait first for each decorator that the old item's view has, shown or not, keyed by name. They
   * add up.
   */
  constructor(private readonly _delays: Readonly<Record<string, number>> = {}) {
    super();
  }

  override create({ emitterEntity, newEntity, targetCell }: EmitRecord): AnimationData[] {
    const [old, node, place] = [emitterEntity, newEntity, targetCell].map(itemNode);
    if (!node || !place) return [];
    const view = itemView(emitterEntity);
    const delays = Object.entries(this._delays).filter(([name]) => view?.getDecorator(name));
    node.opacity = 0;
    node.zIndex = (old ?? node).zIndex - 1;
    node.position = place.position;
    const chain = new ChainAnimation([
      ...delays.map(([, seconds]) => motionOf(node, delay(seconds))),
      new GroupAnimation([motionOf(old, fadeOut(0.25)), motionOf(node, fadeIn(0.125))]),
    ]);
    return [new AnimationData(emitterEntity, chain)];
  }
}

/** Height from which an item drops out of its box. */
const DROP = 10;

/** Shows a box breaking open, and the item from it dropping into a web. */
export class EmitOnRemoveWebAnimationCreator extends EmitAnimationCreator {
  override create({ newEntity }: EmitRecord): AnimationData[] {
    if (lockTypeOf(newEntity) !== 'web') return [];
    const breakOpen = (): void => {
      const picture = pictureNode(newEntity);
      if (picture) dropIn(picture);
      markOf(newEntity, 'web', WebViewComponent)?.appearAnimation();
    };
    return [new AnimationData(newEntity, new FunctionAnimation(breakOpen))];
  }
}

async function dropIn(picture: Node): Promise<void> {
  picture.active = false;
  await new DelayAnimation({ targetNode: picture, duration: BOX_OPENING }).run();
  if (!picture.isValid) return;
  picture.active = true;
  picture.y += DROP;
  await new RelativeMoveAnimation({ targetNode: picture, duration: 0.13, y: -DROP }).run();
}

type Separation = Partial<SeparateRecord>;

/** Shows a booster splitting an item in two: the first bounces in its place, the second jumps out of it. */
export class SeparateMoveAnimationBuilder extends GameActionBuilder {
  /** Tag of the second item's flight; an arbitrary number. */
  static readonly ACTION_TAG = 1237;

  constructor(
    private readonly _world: World,
    private readonly _options: Pick<SpitOutOptions, 'duration' | 'scaleCoef' | 'shift'> = {},
  ) {
    super();
  }

  override build(state: State<readonly Separation[]> | null): AnimationData[][] {
    return [(state?.data ?? []).flatMap((record) => [...this._bounce(record), ...this._fly(record)])];
  }

  private _bounce({ currentCell, entity, soundName }: Separation): AnimationData[] {
    const node = itemNode(entity);
    const place = itemNode(currentCell);
    if (!node || !place) return [];
    node.position = place.position;
    const grid = gridOf(this._world);
    if (grid && entity && currentCell) putDown(entity, grid, currentCell);
    const sound = soundName ? [AudioEffectsHelper.create(soundName)] : [];
    const bounce = new FunctionAnimation(() => bounceOnce(node));
    return [new AnimationData(entity, new ChainAnimation([...sound, bounce]))];
  }

  private _fly({ targetCell: cell, newEntity: item, emitterEntity: emitter }: Separation): AnimationData[] {
    const grid = gridOf(this._world);
    if (!grid || !cell || !item || !emitter) return [];
    const tag = SeparateMoveAnimationBuilder.ACTION_TAG;
    const flight = spitOutItem({ grid, item, emitter, cell, options: this._options, tag });
    // As in `EmitOnTapAnimationCreator`, nothing waits for the flight.
    return [new AnimationData(item, new GroupAnimation([...flight, new DummyAnimation()], true))];
  }
}
