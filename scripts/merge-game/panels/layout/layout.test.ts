import { make, node, view } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { beforeEach, expect, test } from 'vitest';
import type { InventorySlotViewComponent } from '../inventory/InventorySlotViewComponent';
import { LayoutSortComponent } from './LayoutSortComponent';
import { LayoutSortElementComponent } from './LayoutSortElementComponent';
import { MergeGameSceneLayoutController } from './MergeGameSceneLayoutController';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

const bag = (y: number) => ({ node: node({ y }) }) as InventorySlotViewComponent;

function openScene(width: number, height: number) {
  view.setFrame(width, height);
  const block = (name: string, w: number, h: number) => node({ name, width: w, height: h });
  const grid = node({ name: 'grid', scale: 0.5 });
  const parts = {
    _center: block('center', 1200, 900).addChild(grid),
    _rightBlock: block('right', 300, 900),
    _bottomBlock: block('bottom', 1500, 200),
    _topBlock: block('top', 1920, 100),
    _leftBlock: block('left', 420, 900),
    _gridBlock: block('gridBlock', 1500, 900),
    _mask: block('mask', 420, 0),
    _infoBlock: block('info', 420, 180),
    _waysOut: [{ node: node(), right: { x: 0, y: 260 }, bottom: { x: 600, y: 0 } }],
    _rightInventorySlot: bag(-300),
    _bottomInventorySlot: bag(0),
  };
  parts._gridBlock.addChild(parts._center);
  parts._rightBlock.addChild(parts._rightInventorySlot.node);
  parts._bottomBlock.addChild(parts._bottomInventorySlot.node);
  stage.canvas.addChild(parts._rightBlock).addChild(parts._bottomBlock);
  const controller = make(MergeGameSceneLayoutController, parts);
  stage.canvas.addChild(node({ components: [controller] }));
  // The answer for any screen until the first layout has measured it.
  expect(controller.getProportions()).toBe('default');
  controller.checkLayout();
  return { ...parts, grid, controller, shape: controller.getProportions() };
}

test.each([
  [1024, 768, 'squareScreen'],
  [1000, 700, 'squareScreen'],
  [1920, 1080, 'default'],
  [2000, 1000, 'default'],
  [844, 390, 'longLandscape'],
])(
  'a screen of %i × %i has the proportions "%s"; only square ones use the block at the bottom',
  (width, height, shape) => {
    const scene = openScene(width, height);
    expect(scene.shape).toBe(shape);
    expect(scene._bottomBlock.active).toBe(shape === 'squareScreen');
    expect(scene._rightBlock.active).toBe(shape !== 'squareScreen');
    expect(scene._waysOut[0]!.node.activeInHierarchy).toBe(true);
  },
);

test('on a square screen, the board also takes the space of the hidden right block', () => {
  const { _center, _topBlock, _mask, grid } = openScene(1920, 1440);
  expect([_center.width, _center.height, grid.scale]).toEqual([1500, 1125, 0.625]);
  // 240 units of height are left over. Half of them are above the board, less 40, as the board grows downwards.
  expect(_topBlock.height).toBe(100 + 120 - 40);
  // The column beside the board grows by the same factor.
  expect(_mask.height).toBe((1440 - 100 - 180 - 240) * 1.25);
});

test('a long screen gives half of what is left over to each side', () => {
  const { _gridBlock, _leftBlock, _rightBlock, _mask } = openScene(2400, 1080);
  expect([_gridBlock.width, _leftBlock.width, _rightBlock.width]).toEqual([1740, 660, 540]);
  expect(_mask.height).toBe(800);
});

test.each<[what: string, before: [number, number], after: [number, number]]>([
  ['a phone that is unfolded', [2400, 1080], [1920, 1440]],
  ['a phone that is folded', [1920, 1440], [2400, 1080]],
  ['a browser window that is made wider', [1920, 1080], [2400, 1080]],
])('%s gives the same layout as a fresh start, and keeps the inventory slot', (_what, before, after) => {
  const lookOf = ({ _center, _rightBlock, _topBlock, _leftBlock, _gridBlock, _mask, grid }: typeof scene) =>
    [_center, _rightBlock, _topBlock, _leftBlock, _gridBlock, _mask, grid].map(({ width, height, scale }) => [
      width,
      height,
      scale,
    ]);
  const scene = openScene(...before);
  const { node: slot } = scene.controller.getInventorySlot()!;
  view.setFrame(...after);
  scene.controller.checkLayout();
  const fresh = openScene(...after);
  expect(lookOf(scene)).toEqual(lookOf(fresh));
  expect(scene.controller.getInventorySlot()!.node).toBe(slot);
  expect([slot.activeInHierarchy, slot.y]).toEqual([true, fresh.controller.getInventorySlot()!.node.y]);
});

test.each([
  ['c', 'a', 'c a b'],
  ['a', 'c', 'b a c'],
  ['a', 'nobody', 'a b c'],
])('moving "%s" to the place of "%s" gives the order "%s"', (name, other, order) => {
  const children = ['a', 'b', 'c'].map((each, startIndex) =>
    node({ name: each, components: [make(LayoutSortElementComponent, { startIndex })] }),
  );
  const sorter = make(LayoutSortComponent);
  const column = node({ components: [sorter], children: [...children].reverse() });
  sorter._layout = column;
  stage.canvas.addChild(column);
  sorter.init();
  sorter.changeElementIndex(name, other);
  expect(column.children.map((child) => child.name).join(' ')).toBe(order);
  // A child added later is put in its place too.
  column.addChild(
    node({ name: 'first', components: [make(LayoutSortElementComponent, { startIndex: -1 })] }),
  );
  expect(column.children[0].name).toBe('first');
});
