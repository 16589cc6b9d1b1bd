import {
  bundles,
  Component,
  component,
  definePrefab,
  director,
  make,
  memorySource,
  type Node,
  node,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { MetaHelper } from './metaHelper';
import { storage } from './storage';

@component('interfaceItemComponent')
class Place extends Component {
  id = '';
}
@component('resourceInterfaceMetaComponent')
class Counter extends Component {
  icon: Node | null = null;
}
@component('resourceMetaComponent')
class Icon extends Component {
  mergeItemId = 0;
  picture: SpriteFrame | null = null;
  setMergeItemView(picture: SpriteFrame): void {
    this.picture = picture;
  }
}

const { money, mergeItem, energy, cashDashPoint, crystal, springBoardGameDiceRoll } = resourcesEnum;

let stage: TestStage;
let helper: MetaHelper;
beforeEach(() => {
  stage = createStage();
  helper = new MetaHelper();
});
afterEach(() => {
  stage.destroy();
  bundles.setSource(null);
});

test.each([
  ['merge', mergeItem, false, 'storageButton'],
  ['merge', mergeItem, true, 'backButton'],
  ['main', mergeItem, false, 'playMerge'],
  ['main', mergeItem, true, 'homeButton'],
  ['merge', energy, true, 'homeButton'],
  ['merge', money, true, 'money'],
  ['merge', springBoardGameDiceRoll, false, 'springdices'],
  ['board-game', springBoardGameDiceRoll, false, 'dices'],
  ['main', resourcesEnum.newYearLevel, false, 'newYearInfo'],
  ['merge', resourcesEnum.summerPassPoint, false, 'summerBattlePassEventInfo'],
  ['merge', resourcesEnum.trophy, false, 'backButton'],
  ['art-gallery', crystal, false, 'crystals'],
  ['art-gallery', money, false, 'backButton'],
])(
  'in the scene "%s", resource %i (for another board: %s) flies to "%s"',
  (scene, resource, isForOther, name) => {
    stage.scene.name = scene;
    expect(helper.getInterfaceItemName(resource, isForOther)).toBe(name);
  },
);

test('a resource flies to the icon of the counter that is shown', () => {
  const icon = node({ x: 10 });
  const place = (x: number, active: boolean) =>
    node({ x, active, components: [make(Place, { id: 'money' }), make(Counter, { icon })] });
  const shown = place(100, true);
  shown.addChild(icon);
  const flying = node({ name: 'coin' });
  for (const child of [shown, place(500, false), node({ x: 30, children: [flying] })])
    stage.canvas.addChild(child);
  const done = vi.fn();
  helper.getResourceEndPoint(money, flying, done);
  // The icon is at 110, and the coin's parent at 30.
  expect(done).toHaveBeenLastCalledWith({ x: 80, y: 0 });
  // Points of the cash dash never fly, and there is no counter for crystals here.
  for (const missing of [cashDashPoint, crystal]) {
    helper.getResourceEndPoint(missing, flying, done);
    expect(done).toHaveBeenLastCalledWith();
  }
});

test('icons of resources show the merge item that they stand for', async () => {
  const picture = new SpriteFrame(new Texture(4, 4));
  const id = config.merge.items['money-1'] as number;
  bundles.setSource(
    memorySource({
      resources: {
        'resources/mergeItem': definePrefab(() => node({ components: [new Icon()] })),
        'merge/sprites/money/money-1': picture,
      },
    }),
  );
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The pictures of the merge items aren't loaded yet.
  expect(await helper.getResourceAsync(mergeItem, { mergeItemId: id })).toMatchObject({ picture: null });
  expect(warn).toHaveBeenCalledOnce();
  await new Promise((resolve) => helper.loadMergeItemsViews(resolve));
  expect(await helper.getResourceAsync(mergeItem, { mergeItemId: id })).toMatchObject({
    mergeItemId: id,
    picture,
  });
  // The icon of this resource can't be loaded.
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await helper.getResourceAsync(money)).toBe(false);
  expect(error).toHaveBeenCalledOnce();
  vi.restoreAllMocks();
});

test('assets come in the order in which they were asked for', async () => {
  bundles.setSource(
    memorySource({ resources: { 'resources/money': definePrefab(() => node()), b: { b: 1 } } }),
  );
  const progress = vi.fn();
  const loaded = await new Promise((resolve) =>
    helper.loadResources(
      ['b', 'resources/money'],
      null,
      (error, assets) => resolve([error, assets]),
      progress,
    ),
  );
  expect(loaded).toMatchObject([false, [{ json: { b: 1 } }, { name: 'money' }]]);
  expect(progress.mock.calls).toMatchObject([
    [50, 1, 2, { json: { b: 1 } }],
    [100, 2, 2, { name: 'money' }],
  ]);
  const views = await new Promise((resolve) => helper.loadResourcesViews([money], resolve));
  expect(views).toMatchObject({ [money]: { name: 'money' } });
});

test('an icon wiggles once at a time and stands straight again', () => {
  const icon = node({ scaleX: 1, scaleY: 1 });
  stage.canvas.addChild(icon);
  expect(helper.wiggleIcon(icon, { duration: 1 })).toBeDefined();
  expect([helper.wiggleIcon(icon), helper.wiggleIcon(null)]).toEqual([undefined, undefined]);
  stage.advance(0.35);
  expect([icon.angle !== 0, icon.scaleX]).toEqual([true, 1.2]);
  stage.advance(1);
  expect([icon.angle, icon.scaleX]).toEqual([0, 1]);
});

test('the speed of the game is saved for the next start', () => {
  helper.setAnimationSpeed('2');
  expect([director.speed, storage.get('animation-speed')]).toEqual([2, 2]);
});
