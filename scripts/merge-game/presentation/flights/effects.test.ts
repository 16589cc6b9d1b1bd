import { Inject } from '@quorvane/corebits';
import { Clip, Label, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  AnimationControllerComponent,
  AnimationFactoryComponent,
  AnimationItem,
  ClipAnimationItem,
} from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SCALE, showBoard } from '../board.fixture';
import { SpineEntityViewComponent } from '../items/effects';
import { DecoratorCloneAnimationBuilder } from './DecoratorCloneAnimationBuilder';
import { GlowAnimationBuilder } from './GlowAnimationBuilder';
import {
  CollectResourcePrefabAnimationConfigurator,
  LabelPrefabAnimationViewComponent,
  PrefabAnimationBuilder,
  PrefabAnimationBuilderHandler,
  PrefabAnimationCreator,
} from './prefabs';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
  const stylePreferences = { collectResourceLabelEnabled: true };
  Inject.setRegistry({ getInject: () => stylePreferences });
});
afterEach(() => stage.destroy());

const skeletonData = new SkeletonData(
  {
    bones: [],
    slots: [],
    skins: { default: {} },
    animations: { animation: { length: 0.5 }, timer: { length: 0.5 } },
  } as never,
  () => null,
);
const effect = () => {
  const _spine = make(Skeleton, { skeletonData });
  return node({ active: false, components: [_spine, make(SpineEntityViewComponent, { _spine })] });
};
const openBoard = () =>
  showBoard(stage, 'mill . mill', {
    items: {
      mill: { multipleResources: { resources: { a: { type: 2, amount: 30 }, b: { type: 1, amount: 5 } } } },
    },
    marks: { findEntityGlowAnim: effect, timerSkipAnim: effect },
  });
const stateOf = (data: unknown) => ({ type: 'any', data }) as never;

test('an effect plays on a copy above all items, which is removed afterwards', async () => {
  const { board, view } = openBoard();
  const options = { animationName: 'timer', decoratorName: 'timerSkipAnim', instantRun: true };
  const builder = new DecoratorCloneAnimationBuilder(options);
  expect(builder.build(stateOf([{ entity: board.at(0, 2) }]))).toEqual([]);
  const copy = view.entities.children.at(-1)!;
  expect([view.entities.children.length, copy.zIndex, copy.active]).toEqual([3, 999, true]);
  await stage.play(0.6);
  expect(view.entities.children.length).toBe(2);
  // An item without such a decorator has nothing to copy.
  const none = new DecoratorCloneAnimationBuilder({ ...options, decoratorName: 'none' });
  none.build(stateOf({ entity: board.at(0, 2) }));
  expect(view.entities.children.length).toBe(2);
});

test('the generators found by a search shine, and pulse twice', async () => {
  const { board, nodeAt } = openBoard();
  const entities = [board.at(0, 0), board.at(0, 2)];
  const builder = new GlowAnimationBuilder();
  expect(builder.build(stateOf({ type: 'other', entities }))).toEqual([]);
  const groups = builder.build(stateOf({ type: GlowAnimationBuilder.TYPE, entities }));
  let ended = 0;
  for (const [{ animation }] of groups) animation.run().then(() => ended++);
  await stage.play(0.15);
  expect([nodeAt(0, 0).scale > SCALE, nodeAt(0, 2).scale > SCALE]).toEqual([true, true]);
  // The two pulses and the pause between them take almost 4 seconds.
  await stage.play(3.7);
  expect(ended).toBe(0);
  await stage.play(0.3);
  expect([ended, nodeAt(0, 0).scale]).toEqual([2, SCALE]);
});

test('the amount in a collected pack appears over its cell, without holding up the board', async () => {
  const { board, placeOf, view } = openBoard();
  const label = make(Label);
  const prefab = node({
    components: [
      make(AnimationControllerComponent),
      make(AnimationFactoryComponent),
      label,
      make(LabelPrefabAnimationViewComponent, { _label: label }),
    ],
  });
  const _animationItem = new ClipAnimationItem({ _clip: new Clip('rise', { length: 0.5 }) });
  const item = new AnimationItem({ _key: 'highlight', _targetNode: prefab, _animationItem });
  prefab.getComponent(AnimationFactoryComponent)!._items = [item];
  const animationCreator = new PrefabAnimationCreator({
    prefab,
    animationKey: 'highlight',
    prefabConfigurator: new CollectResourcePrefabAnimationConfigurator(),
  });
  const builder = new PrefabAnimationBuilder(new PrefabAnimationBuilderHandler({ animationCreator }), {
    get: () => view.node,
  });
  const record = { cell: board.cell(0, 2), entity: board.at(0, 2) };
  const [[{ animation }]] = builder.build(stateOf([record]));
  await animation.run();
  const shown = view.node.children.at(-1)!;
  // Only the first of the mill's two resources.
  expect([shown.position, shown.getComponent(Label)!.string]).toEqual([placeOf(0, 2).position, '+30']);
  await stage.play(0.6);
  expect(shown.isValid).toBe(false);
});
