import { make, node, ProgressBar } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { ChargeComponent, type ComponentConfigs, Entity, LockComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { EntityViewComponent, PrefabFactory, type PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SimpleEntityViewComponent, SpineEntityViewComponent } from '../items/effects';
import { ForeverActionComponent, ForeverActions } from '../toolkit/ForeverActionComponent';
import * as marks from '.';
import { OnGoldComponent } from './OnGoldComponent';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const itemOf = (type: string, components: ComponentConfigs) =>
  boardFrom(type, { entities: { [type]: { components } } }).at(0, 0);

const definitions = {
  cup: { entityType: 'base' },
  box: { entityType: 'box' },
  lantern: { entityType: 'base', hasEventInfoDecorator: true },
};
const energy = { reduceResourceOnEmit: { type: 3, amount: 1 } };
const lock = (type: string) => ({ lock: { type } });

type Maker = (options: { prefab: string; factory: PrefabFactory }) => PrefabRenderDecorator;
const generator: Maker = (options) => new marks.SpineGeneratorRenderDecorator(options);
const lightning: Maker = (options) => new marks.SpineLightningRenderDecorator(options);
const chargeable: Maker = (options) => new marks.ChargeableRenderDecorator(options);
const eventInfo: Maker = (options) =>
  new marks.EventInfoRenderDecorator({ ...options, entitiesConfig: definitions });
const maxLevel: Maker = (options) =>
  new marks.MaxLevelRenderDecorator({ ...options, entitiesConfig: definitions, entityTypeFilter: ['box'] });

test.each<[string, Maker, string, ComponentConfigs, boolean]>([
  ['a generator that only waits is marked', generator, 'cup', lock('timer'), true],
  ['a generator in a bubble is not marked', generator, 'cup', lock('bubbleAd'), false],
  ['a generator that costs energy has lightning', lightning, 'cup', energy, true],
  ['a waiting generator has no lightning', lightning, 'cup', { ...energy, ...lock('timer') }, false],
  ['a generator that costs nothing has no lightning', lightning, 'cup', {}, false],
  ['an item that needs fuel is marked', chargeable, 'cup', lock('lockByFuel'), true],
  ['an item that only waits is not marked', chargeable, 'cup', lock('timer'), false],
  ['an event’s item has an info mark', eventInfo, 'lantern', {}, true],
  ['other items have no info mark', eventInfo, 'cup', {}, false],
  ['the last item of a line is marked', maxLevel, 'cup', {}, true],
  ['an item that still merges is not marked', maxLevel, 'cup', { merge: { entityType: 'pot' } }, false],
  ['a box is not marked as the last item', maxLevel, 'box', {}, false],
  ['an unknown item is not marked', maxLevel, 'ghost', {}, false],
])('%s', (_name, maker, type, components, isShown) => {
  const factory = new PrefabFactory({
    mark: node({ components: [make(SpineEntityViewComponent), make(SimpleEntityViewComponent)] }),
  });
  const item = node({ components: [make(EntityViewComponent)] });
  maker({ prefab: 'mark', factory }).decorate('mark', itemOf(type, components), item);
  expect(item.getComponent(EntityViewComponent)!.getDecorator('mark')!.active).toBe(isShown);
});

test('a generator has a gold background as long as its mark is shown', () => {
  const gold = node({});
  const mark = node({ components: [make(OnGoldComponent, { gold })] });
  const item = node({ components: [make(EntityViewComponent)] });
  stage.canvas.addChild(item);
  item.getComponent(EntityViewComponent)!.addDecorator('lightning', mark);
  expect([gold.parent, gold.active]).toEqual([item, true]);
  mark.active = false;
  expect(gold.active).toBe(false);
  mark.active = true;
  expect(gold.active).toBe(true);
});

test('a charge bar shows what is left: full for a moment, and not at all if empty or locked', async () => {
  const _progressBar = make(ProgressBar);
  const bar = make(marks.EmitChargeBarViewComponent, { _progressBar });
  const track = node({ active: false, opacity: 0, components: [_progressBar, bar] });
  stage.canvas.addChild(track);
  const mill = itemOf('mill', { charge: { maxPartCount: 4 } });
  const charge = mill.getComponent(ChargeComponent.KEY)!;
  bar.updateState(mill);
  await stage.play(3);
  expect([track.active, track.opacity]).toEqual([true, 255]);
  // The moment begins anew.
  bar.updateState(mill);
  await stage.play(2.9);
  expect(track.opacity).toBe(255);
  await stage.play(0.4);
  expect(track.active).toBe(false);

  charge.currentPartCount = 3;
  bar.updateState(mill);
  await stage.play(10);
  expect([track.active, _progressBar.progress]).toEqual([true, 0.75]);
  charge.currentPartCount = 0;
  bar.updateState(mill);
  expect(track.active).toBe(false);
  charge.currentPartCount = 4;
  mill.addComponent(LockComponent.KEY, new LockComponent({ type: 'bubble' }));
  bar.updateState(mill);
  expect(track.active).toBe(false);
});

test('a caller that waits for a fade goes on when another fade interrupts it', async () => {
  const bar = make(marks.EmitChargeBarViewComponent);
  const track = node({ active: false, opacity: 0, components: [bar] });
  stage.canvas.addChild(track);
  const ended: string[] = [];
  bar.show(true).then(() => ended.push('show'));
  await stage.play(0.1);
  bar.hide(true).then(() => ended.push('hide'));
  await stage.play(0);
  expect([ended, track.active]).toEqual([['show'], true]);
  await stage.play(0.3);
  expect([ended, track.active, track.opacity]).toEqual([['show', 'hide'], false, 0]);
});

test('a bubble appears around its item, lets it bounce, and in the end leaves it as it was', async () => {
  const _viewNode = node({});
  const bubble = make(marks.BubbleTimerViewComponent, { _viewNode });
  const root = node({ active: false, components: [bubble], children: [_viewNode] });
  const item = node({ children: [root] });
  stage.canvas.addChild(item);
  bubble.setEntitySpriteNode(item);
  bubble.show();
  await stage.play(0.5);
  expect([root.active, _viewNode.scale, _viewNode.opacity]).toEqual([true, 1, 255]);
  await stage.play(0.3);
  expect(item.scale).toBeGreaterThan(1);
  bubble.stopTimer();
  await stage.play(0.5);
  expect([root.active, _viewNode.active, item.scale]).toEqual([false, false, 1]);
});

test('a glow grows gradually as the dragged item comes near, and shrinks as it moves away', async () => {
  const glow = node({ active: false });
  const picture = node({});
  const hint = make(marks.GlowMergeHintAnimComponent, { _spineAnim: glow });
  stage.canvas.addChild(node({ components: [hint], children: [glow, picture] }));
  hint.setEntityNode(picture);
  hint.setIntensity(1);
  await stage.play(0.15);
  expect([glow.scale, picture.scale]).toEqual([expect.closeTo(0.5, 1), expect.closeTo(1.1, 1)]);
  await stage.play(0.2);
  expect([glow.scale, glow.opacity, picture.scale]).toEqual([1, 200, 1.2]);
  hint.setIntensity(0);
  await stage.play(0.35);
  expect([glow.active, picture.scale]).toEqual([false, 1]);
});

test('looped animations start once, only on visible nodes, and leave nothing changed', async () => {
  const loop = make(ForeverActionComponent, { anims: [ForeverActions.bounce, ForeverActions.fuelIconBlink] });
  const icon = node({ active: false, components: [loop] });
  stage.canvas.addChild(icon);
  loop.runLoopAnim(1);
  expect(loop.actionLaunched).toBe(false);
  icon.active = true;
  loop.runLoopAnim(1);
  loop.runLoopAnim(0.1);
  // `bounce` is at its largest after half of its second, and `fuelIconBlink` at its faintest after all of it.
  await stage.play(0.52);
  expect(icon.scale).toBeCloseTo(1.04, 2);
  await stage.play(0.4);
  expect(icon.opacity).toBeLessThan(80);
  loop.stopLoopAnim();
  await stage.play(0.5);
  expect([icon.scale, icon.opacity]).toEqual([1, 255]);
});

test('an item that opens locked ones shows an icon for the line of the first of them', () => {
  const need = (type: string) => ({
    lock: {},
    unlockByEntity: { entitiesToUnlock: { [type]: { amount: 1 } } },
  });
  const board = boardFrom('cup oven stove', {
    entities: { oven: { components: need('cup') }, stove: { components: need('cup') } },
  });
  const icons = ['ovens', 'stoves'].map((entityLine) => ({ entityLine, icon: node({}) }));
  const _icons = icons.map((icon) => new marks.LockingEntityIcon(icon));
  const factory = new PrefabFactory({});
  // A prefab would be copied together with its icons, and the test couldn't see the copies.
  factory.createNode = () => node({ components: [make(marks.LockingEntityViewComponent, { _icons })] });
  const decorator = new marks.LockingEntityRenderDecorator({
    prefab: 'sign',
    factory,
    world: board.world,
    linesConfig: { oven: { entityLine: 'ovens' }, stove: { entityLine: 'stoves' } },
  });
  const draw = (entity: Entity) => {
    const item = node({ components: [make(EntityViewComponent)] });
    decorator.decorate('lockingEntity', entity, item);
    return item.getComponent(EntityViewComponent)!.getDecorator('lockingEntity')!.active;
  };
  expect([draw(board.at(0, 0)), draw(new Entity('pot'))]).toEqual([true, false]);
  expect(icons.map(({ icon }) => icon.active)).toEqual([true, false]);
});
