// Marks which show that an item gives something.

import type { Node } from '@quorvane/stage';
import {
  type Entity,
  ReduceResourceByTriggerOnEmitComponent,
  ReduceResourceOnEmitComponent,
} from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '../items/effects';
import { lockTypeOf, markOf } from '../toolkit/itemViews';
import { LightningViewComponent, letBodyPulse } from './pulsing';

/** Whether the generator costs something each time it gives. */
const spendsOnEmit = (entity: Entity): boolean =>
  entity.hasEnabledComponent(ReduceResourceOnEmitComponent.KEY) ||
  entity.hasEnabledComponent(ReduceResourceByTriggerOnEmitComponent.KEY);

/** Marks a generator, and makes its picture pulse with the mark. */
export class GeneratorRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(LightningViewComponent);
    if (!view) return;
    letBodyPulse(view, entityNode);
    this._prepareIcon(view, entity);
  }

  protected _prepareIcon(_view: LightningViewComponent, _entity: Entity): void {}
}

const ALWAYS_SHOWN = /^(energy-bar|friend-chest)/;

/**
 * Shows lightning on generators that cost energy, on energy bars and friends' chests, and on all items in a
 * `bubble`. Not used yet.
 */
export class LightningRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareIcon({ icon }: LightningViewComponent, entity: Entity): void {
    const isShown = spendsOnEmit(entity) || ALWAYS_SHOWN.test(entity.type) || lockTypeOf(entity) === 'bubble';
    if (icon && !isShown) icon.node.active = false;
  }
}

/** Locks that the player has to open before the generator can give anything. */
const COVERING_LOCKS = ['web', 'bubble', 'bubbleAd', 'lockByEntity', 'lockByFuel'];

/**
 * Shows the mark of a generator, booster or chest, unless a lock covers it. If it only has to wait, its
 * lock's animation hides the mark right after.
 */
export class SpineGeneratorRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SpineEntityViewComponent);
    if (COVERING_LOCKS.includes(lockTypeOf(entity) ?? '')) view?.hide();
    else view?.show();
  }
}

/** Shows lightning on generators that cost energy, while they are unlocked. */
export class SpineLightningRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SpineEntityViewComponent);
    if (spendsOnEmit(entity) && lockTypeOf(entity) === null) view?.show();
    else view?.hide();
  }
}

/** Decorators which show that an item gives something. */
const MARKS = ['lightning', 'autogenerator', 'autogeneratorAnim', 'closedChest', 'generatorAnim'];

const marksOf = (item: Entity) =>
  MARKS.flatMap((name) => {
    const view = markOf(item, name, SpineEntityViewComponent);
    return view ? [{ name, view }] : [];
  });

/** Hides the marks of a locked generator, so that it looks asleep. */
export const hideGeneratorMarks = (item: Entity): AnimationData[] =>
  marksOf(item).map(({ view }) => new AnimationData(item, new FunctionAnimation(() => view.hide())));

/** Shows the marks again, but no lightning on a generator that costs no energy. */
export const showGeneratorMarks = (item: Entity): AnimationData[] =>
  marksOf(item)
    .filter(({ name }) => name !== 'lightning' || spendsOnEmit(item))
    .map(({ view }) => new AnimationData(item, new FunctionAnimation(() => view.show())));
