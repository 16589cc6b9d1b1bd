import {
  director,
  globalEvents,
  Label,
  make,
  node,
  Scene,
  ScrollView,
  Sprite,
  SpriteFrame,
  setTextMeasurer,
  Texture,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { AlignNodeToContentSize } from './AlignNodeToContentSize';
import { MathPathHyperbole } from './animation/MathPathHyperbole';
import { NodeMathPathMove } from './animation/NodeMathPathMove';
import { CharacterSpriteViewComponent } from './characters/CharacterSpriteViewComponent';
import { GridLayout, GridLayoutAlignmentX, GridLayoutAlignmentY } from './GridLayout';
import { createTestScene } from './helpers/kit.fixture';
import { DisableNodeByConditions } from './interaction/DisableNodeByConditions';
import { LabelOverflowWidth } from './LabelOverflowWidth';
import { InteractiveScrollbarComponent } from './scroll/InteractiveScrollbarComponent';

let kit: ReturnType<typeof createTestScene>;
const loadAsset = vi.fn();
beforeEach(() => {
  kit = createTestScene({ AssetsManager: { loadAsset } });
});
afterEach(() => {
  vi.useRealTimers();
  kit.close();
});

describe('a grid', () => {
  function aGrid(sizes: readonly [number, number][], fields: Partial<GridLayout> = {}) {
    const children = sizes.map(([width, height]) => node({ width, height }));
    const grid = make(GridLayout, { _spacingX: 10, ...fields });
    node({ width: 300, height: 100, components: [grid], children });
    kit.add(grid);
    return { grid, places: () => children.map(({ x, y }) => [x, y]) };
  }

  it.each<[string, [number, number][], Partial<GridLayout>, [number, number][]]>([
    // A row may be wider than the grid by one gap.
    [
      'centred',
      [
        [145, 40],
        [150, 40],
      ],
      {},
      [
        [-80, 30],
        [77.5, 30],
      ],
    ],
    [
      'in rows',
      [
        [100, 40],
        [100, 40],
        [100, 40],
      ],
      { _alignX: GridLayoutAlignmentX.LEFT },
      [
        [-100, 30],
        [10, 30],
        [-100, -10],
      ],
    ],
    [
      'at the right, and at the bottom of their row',
      [
        [100, 40],
        [100, 60],
      ],
      { _alignX: GridLayoutAlignmentX.RIGHT, _alignY: GridLayoutAlignmentY.BOTTOM },
      [
        [-10, 10],
        [100, 20],
      ],
    ],
    [
      'in a row of their own if too wide',
      [
        [400, 20],
        [10, 20],
      ],
      { _alignX: GridLayoutAlignmentX.LEFT },
      [
        [50, 40],
        [-145, 20],
      ],
    ],
  ])('places its children %s', (_, sizes, fields, places) => {
    expect(aGrid(sizes, fields).places()).toEqual(places);
  });

  it('grows with its rows and leaves out what is hidden', () => {
    const { grid } = aGrid(
      [
        [250, 50],
        [250, 60],
        [250, 70],
      ],
      { _changeContainerHeight: true, _spacingY: 10 },
    );
    expect(grid.node.height).toBe(200);
    grid.updateSpacing({ y: 0 });
    expect([grid.node.height, grid._spacingX]).toEqual([180, 10]);
    grid.node.children[0]!.active = false;
    // Hiding a child alone doesn't lay out the grid again.
    grid.updateSpacing({});
    expect(grid.node.height).toBe(130);
  });
});

it('a node is as large as its largest child', () => {
  const [first, second] = [node({ width: 100, height: 40, scale: 2 }), node({ width: 150, height: 30 })];
  const frame = kit.add(new AlignNodeToContentSize(), first, second);
  expect(frame.node.size).toEqual({ width: 200, height: 80 });
  second.scale = 3;
  expect(frame.node.size).toEqual({ width: 450, height: 90 });
});

it('a long text stops growing and gets smaller letters', () => {
  setTextMeasurer({ measure: (text, _, size) => ({ width: text.length * size }) });
  const text = make(Label, { fontSize: 10, wrap: false });
  kit.add(make(LabelOverflowWidth, { _targetWidth: 100 }), text);
  text.string = 'short';
  expect(text.node.width).toBe(50);
  text.string = 'much too long';
  kit.stage.advance(0.02);
  expect([text.node.width, text.overflow, text.actualFontSize < 10]).toEqual([100, 'shrink', true]);
  setTextMeasurer(null);
});

it('dragging the strip beside a list moves the list much further than the finger', () => {
  const list = node({ width: 100, height: 2000 });
  const scroll = make(ScrollView, { content: list });
  node({
    width: 100,
    height: 200,
    components: [scroll],
    children: [node({ width: 100, height: 200, children: [list] })],
  });
  kit.add(scroll);
  scroll.scrollToTop();
  const strip = make(InteractiveScrollbarComponent, { _scrollView: scroll, _offsetY: 15 });
  node({ x: 300, width: 40, height: 400, components: [strip] });
  kit.add(strip);
  kit.stage.advance(0.02);
  const { x, y } = strip.node.toWorld({ x: 0, y: 0 });
  const finger = kit.stage.touch({ x, y }).move({ x, y: y - 10 });
  // `_offsetY` times as far.
  expect(scroll.scrolled.y).toBeCloseTo(150);
  finger.move({ x, y: y - 8 }).release();
  expect(scroll.scrolled.y).toBeCloseTo(120);
});

describe('a bent path', () => {
  it('leads to the target, and gets there even when the game stands still', async () => {
    expect([MathPathHyperbole(0, 3), MathPathHyperbole(1, 3)]).toEqual([1, 0]);
    const mover = kit.add(new NodeMathPathMove());
    // An intensity of 0 keeps the default, so the path is still bent.
    mover.setParams({ targetPosition: { x: 100, y: 50 }, animationTime: 0.4, bendingIntensity: 0 });
    const finished = vi.fn();
    mover.node.on(NodeMathPathMove.EVENT_FINISH, finished);
    const run = mover.run();
    await kit.stage.play(0.2);
    expect(mover.node.y / 50).toBeGreaterThan(mover.node.x / 100);
    await kit.stage.play(0.3);
    await run;
    expect([mover.node.position, finished.mock.calls.length]).toEqual([{ x: 100, y: 50 }, 1]);

    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    mover.setParams({ targetPosition: { x: -5, y: 0 } });
    const overtaken = mover.run();
    const stuck = mover.run();
    await overtaken;
    // Twice the `animationTime`.
    await vi.advanceTimersByTimeAsync(800);
    await stuck;
    expect([mover.node.position, error.mock.calls]).toEqual([
      { x: -5, y: 0 },
      [['Animation timed out! Force set pos for target']],
    ]);
    error.mockRestore();
  });
});

it('conditions that are switched on without a number of taps or an event each cause a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  kit.add(make(DisableNodeByConditions, { _clicksAffected: true, _clicksRequire: 0, _eventAffected: true }));
  expect(warn.mock.calls.map(([text]) => String(text).split('specify ')[1])).toEqual([
    'any clicks number. Please, ',
    'any events. Please, ',
  ]);
  warn.mockRestore();
});

it('the third tap or event hides a node, which stays hidden when its scene is loaded again', () => {
  const sceneWithHint = () => {
    const hint = make(DisableNodeByConditions, {
      _clicksAffected: true,
      _clicksRequire: 3,
      _isTargetSelf: false,
      _eventAffected: true,
      _targetEvents: ['seen'],
    });
    const panel = node({
      name: 'panel',
      width: 100,
      height: 100,
      children: [node({ name: 'hint', components: [hint] })],
    });
    const scene = new Scene('Room');
    scene.canvas.addChild(panel);
    director.runScene(scene);
    kit.stage.advance(0.02);
    return { hint, panel };
  };
  const { hint, panel } = sceneWithHint();
  kit.stage.tap(panel);
  globalEvents.emit('seen' as string);
  expect(hint.node.active).toBe(true);
  kit.stage.tap(panel);
  expect(hint.node.active).toBe(false);
  expect(sceneWithHint().hint.node.active).toBe(false);
});

it('the picture of a character is loaded for its mood, and removed if no mood is given', async () => {
  const calm = new SpriteFrame(new Texture(1, 1));
  loadAsset.mockResolvedValue(calm);
  const bust = make(CharacterSpriteViewComponent, { _sprite: make(Sprite) });
  kit.add(bust, bust._sprite!);
  await bust.setCharacter(dialogCharacters.Doravi, 'calm');
  expect([bust.sprite!.spriteFrame, loadAsset.mock.lastCall![0].options]).toEqual([
    calm,
    { type: 'sprite', character: dialogCharacters.Doravi, emotion: 'calm' },
  ]);
  await bust.setCharacter(dialogCharacters.Doravi, '');
  expect([bust.sprite!.spriteFrame, bust.character, loadAsset.mock.calls.length]).toEqual([null, '', 1]);
});
