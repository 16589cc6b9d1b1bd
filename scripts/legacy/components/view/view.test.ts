import { Inject } from '@quorvane/corebits';
import {
  type Component,
  director,
  globalEvents,
  globals,
  input,
  make,
  node,
  ProgressBar,
  Scene,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PointerRequest } from '#scripts/common/DialogEvents';
import { config } from '#scripts/configs/config';
import { adaptiveWithSpriteComponent, SpritesConfig } from './adaptiveWithSpriteComponent';
import { AdjustBy, autoAdjust } from './autoAdjust';
import { cursorPointer } from './cursorPointer';
import { disabledOnPlatform } from './disabledOnPlatform';
import { disabledOnScene } from './disabledOnScene';
import { mathForAnimations } from './mathForAnimations';
import { onFirstLoad } from './onFirstLoad';
import { persistNode } from './persistNode';
import { scaleSpriteByHoverComponent } from './scaleSpriteByHoverComponent';
import { settingsPanel } from './settingsPanel';
import { spinnerComponent } from './spinnerComponent';
import { tutorialArrow } from './tutorialArrow';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
  for (const flag of ['_isLoaded', 'windowIsOpen', 'checkingTutorial', 'isDialogManagerActive'])
    delete globals[flag];
  stage.destroy();
});

const add = (...components: Component[]) => {
  const made = node({ width: 100, height: 100, components });
  stage.canvas.addChild(made);
  return made;
};

type Fields = Parameters<typeof make<autoAdjust>>[1];
type Own = Parameters<typeof node>[0];

test.each<[what: string, reference: [number, number], fields: Fields, own: Own, scales: [number, number]]>([
  ['covers the reference', [300, 200], { scaleByFitSize: true }, {}, [3, 3]],
  [
    'stays mirrored if it was mirrored',
    [200, 200],
    { scaleByFitSize: true },
    { scaleX: -0.5, scaleY: 0.5 },
    [-2, 2],
  ],
  [
    'is scaled by the smaller ratio if both sides count',
    [300, 200],
    { scaleByWidth: true, scaleByHeight: true },
    { scale: 0.5 },
    [1, 1],
  ],
  ['is scaled by the width alone', [300, 200], { scaleByWidth: true }, { scaleX: 1, scaleY: 2 }, [3, 6]],
  ['is scaled by the shorter side', [2000, 1000], { scaleByMinSize: true }, { height: 500 }, [2, 2]],
  [
    'keeps its scale in a square reference',
    [1000, 1000],
    { scaleByMinSize: true },
    { scaleX: -1, scaleY: 1 },
    [-1, 1],
  ],
  ['shrinks if it is too wide', [50, 400], { scaleIfWidthMoreTargetWidth: true }, {}, [0.5, 0.5]],
  ['can be made smaller', [200, 200], { scaleByFitSize: true, scaleModificatorPercent: -10 }, {}, [1.8, 1.8]],
  [
    'keeps its size on the screen in a reference of scale 2',
    [200, 200],
    { steadyScale: true },
    { scale: 3 },
    [1.5, 1.5],
  ],
])('a fitted node %s', (_, [width, height], fields, own, scales) => {
  const child = node({ width: 100, height: 100, ...own, components: [make(autoAdjust, fields)] });
  const reference = node({ width, height, scale: 2, children: [child] });
  stage.canvas.addChild(reference);
  expect([child.scaleX, child.scaleY]).toEqual(scales.map((scale) => expect.closeTo(scale, 6)));
  // Fitting starts from the node's original size again.
  globalEvents.emit('game:resized');
  expect(child.scaleX).toBeCloseTo(scales[0], 6);
});

test.each<[width: number, fields: Fields, isShown: boolean]>([
  [1050, { hideIfWidthEqualHeight: true, admissionSizePercent: 10 }, false],
  [1200, { hideIfWidthEqualHeight: true, admissionSizePercent: 10 }, true],
  [999, { hideIfHeightMoreWidth: true }, false],
  [1000, { hideIfHeightMoreWidth: true }, true],
  [1001, { hideIfWidthMoreHeight: true }, false],
])('in a parent 1000 units high and %i wide, a node with %o is shown: %s', (width, fields, isShown) => {
  const child = node({ components: [make(autoAdjust, fields)] });
  const reference = node({ width, height: 1000, children: [child] });
  stage.canvas.addChild(reference);
  expect(child.active).toBe(isShown);
  // A hidden node stays hidden, even where it would be shown otherwise.
  reference.width = 5000;
  expect(child.active).toBe(isShown);
});

test('a node that outlives its scene follows the next canvas once it is enabled again', () => {
  const fields = { adjustBy: AdjustBy.Canvas, width: true, height: true };
  const lasting = node({ scale: 2, components: [make(persistNode), make(autoAdjust, fields)] });
  stage.scene.addChild(lasting);
  expect([lasting.width, lasting.height]).toEqual([960, 540]);
  director.runScene(new Scene('next'));
  lasting.active = false;
  lasting.active = true;
  director.resize(1000, 500);
  expect([lasting.width, lasting.height, lasting.isLive]).toEqual([500, 250, true]);
});

test('a picture is chosen by the width of its target, and there is none if that is too narrow', () => {
  const [narrow, wide] = [1, 2].map(() => new SpriteFrame(new Texture(8, 8)));
  const _target = node({ width: 1000 });
  const _spritesConfig = [new SpritesConfig(narrow, 800), new SpritesConfig(wide, 1200)];
  const sprite = make(Sprite);
  add(sprite, make(adaptiveWithSpriteComponent, { _target, _spritesConfig }));
  const shown = [1000, 1200, 500].map((width) => {
    _target.width = width;
    return sprite.spriteFrame;
  });
  expect(shown).toEqual([narrow, wide, null]);
});

test('several pointers can be shown at once, and are hidden together', () => {
  const skeletonData = new SkeletonData({ animations: { tap: { length: 1 }, stat: { length: 1 } } });
  const visualNode = node({ components: [make(Skeleton, { skeletonData })] });
  const arrow = add(make(tutorialArrow, { visualNode }));
  arrow.addChild(visualNode);
  const show = (request: PointerRequest) => globalEvents.emit('showDialogPointer', request);
  const target = node();
  show({ state: true, position: { x: 0, y: 0 }, target });
  show({ state: true, position: { x: 0, y: 0 }, toPosition: { x: 100, y: 0 } });
  // The phone is turned.
  target.position = { x: 5, y: 5 };
  stage.advance(1.5);
  const [still, moving] = arrow.children.filter(({ active }) => active);
  expect([still!.x, still!.getComponent(Skeleton)!.animation]).toEqual([5, 'tap']);
  expect([Math.round(moving!.x / 10), moving!.getComponent(Skeleton)!.animation]).toEqual([5, 'stat']);
  show({ state: false });
  // Hiding them again does no harm.
  show({ state: false });
  expect(arrow.children).toEqual([visualNode]);
});

test('a picture grows under the mouse, and the cursor is a pointer while `cursorPointer` is enabled', () => {
  const pointer = make(cursorPointer);
  const picture = add(make(Sprite), pointer, make(scaleSpriteByHoverComponent));
  input.mouseMove(960, 540);
  expect([input.cursor, picture.scaleX]).toEqual(['pointer', 1.05]);
  pointer.enabled = false;
  expect(input.cursor).toBe('auto');
  input.mouseMove(5, 5);
  expect(picture.scaleX).toBe(1);
});

test('nodes are hidden on the platforms and in the scenes that their components name', () => {
  vi.spyOn(config, 'currentPlatform', 'get').mockReturnValue('vkontakte' as never);
  stage.scene.name = 'merge';
  expect([
    add(make(disabledOnPlatform, { vk: true })).active,
    add(make(disabledOnPlatform, { ok: true, fb: true })).active,
    add(make(disabledOnScene, { scenes: 'main,merge' })).active,
    // Spaces aren't allowed.
    add(make(disabledOnScene, { scenes: 'main, merge' })).active,
    add(make(disabledOnScene)).active,
  ]).toEqual([false, true, false, true, true]);
});

test('the spinner turns clockwise for ever, and the animation curves follow a sine', () => {
  const spinner = add(make(spinnerComponent, { duration: 0.5 }));
  stage.advance(1.125);
  expect(spinner.angle).toBeCloseTo(-90, 0);
  const { evaluateCurve, evaluateSinCurve } = mathForAnimations;
  expect([evaluateCurve(0.5), evaluateCurve(1), evaluateSinCurve(0.25), evaluateSinCurve(0.75)]).toEqual(
    [Math.SQRT1_2, 1, 1, 0].map((value) => expect.closeTo(value, 4)),
  );
});

test('between two reports the loading bar moves on slowly, up to the end of the reported range', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  Inject.setRegistry({ getInject: () => ({ platform: { hasLoadingProgress: () => true } }) });
  const bar = make(ProgressBar);
  add(bar, make(onFirstLoad, { bar }));
  globalEvents.emit('progress', 10, 12);
  stage.advance(0.55);
  expect(bar.progress).toBe(0.11);
  stage.advance(5);
  expect(bar.progress).toBe(0.12);
  globalEvents.emit('progress', 100);
  stage.advance(5);
  expect(bar.progress).toBe(1);
});

test('the settings open unless the game is busy; a dialog is no obstacle', () => {
  const run = vi.fn(async () => {});
  Inject.setRegistry({ getInject: () => ({ run }) });
  const panel = add(make(settingsPanel)).getComponent(settingsPanel)!;
  const opens = (flags: Record<string, boolean>) => {
    Object.assign(
      globals,
      { windowIsOpen: false, checkingTutorial: false, isDialogManagerActive: false },
      flags,
    );
    run.mockClear();
    panel.onMenuPressed();
    return run.mock.calls.length === 1;
  };
  // During a dialog, `checkingTutorial` is set as well, but the story only waits for taps.
  expect([
    opens({}),
    opens({ checkingTutorial: true }),
    opens({ checkingTutorial: true, isDialogManagerActive: true }),
    opens({ windowIsOpen: true, isDialogManagerActive: true }),
  ]).toEqual([true, false, true, false]);
});
