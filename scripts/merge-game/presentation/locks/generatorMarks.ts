import type { Entity } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from '../items/SpineEntityViewComponent';
import { spendsOnEmit } from '../marks/decorators/spendsOnEmit';
import { markOf } from '../toolkit/itemViews';

/** Decorators that say: this gives something. */
const MARKS = ['lightning', 'autogenerator', 'autogeneratorAnim', 'closedChest', 'generatorAnim'];

const marksOf = (item: Entity) =>
  MARKS.flatMap((name) => {
    const view = markOf(item, name, SpineEntityViewComponent);
    return view ? [{ name, view }] : [];
  });

/** A closed generator looks asleep. */
export const hideGeneratorMarks = (item: Entity): AnimationData[] =>
  marksOf(item).map(({ view }) => new AnimationData(item, new FunctionAnimation(() => view.hide())));

/** One that costs no energy has never had a flash. */
export const showGeneratorMarks = (item: Entity): AnimationData[] =>
  marksOf(item)
    .filter(({ name }) => name !== 'lightning' || spendsOnEmit(item))
    .map(({ view }) => new AnimationData(item, new FunctionAnimation(() => view.show())));
