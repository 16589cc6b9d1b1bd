import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { errorHook } from '../frame';
import { make, type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { Clip, ClipPlayer } from '.';

const APPEAR = new Clip('appear', {
  length: 1,
  lines: [
    {
      field: 'opacity',
      keys: [
        [0, 0],
        [1, 200],
      ],
    },
    {
      node: 'icon/mark',
      field: 'active',
      keys: [
        [0, false],
        [0.5, true],
      ],
    },
    // Ignored, as the card has no such node.
    { node: 'missing', field: 'x', keys: [[0, 1]] },
  ],
});
const SWING = new Clip('swing', {
  length: 1,
  loop: true,
  lines: [
    {
      field: 'angle',
      keys: [
        [0, 0],
        [1, 40],
      ],
    },
  ],
});

let stage: TestStage;
let card: Node;
let player: ClipPlayer;

beforeEach(() => {
  stage = createStage();
  player = make(ClipPlayer, { clips: [APPEAR], defaultClip: SWING });
  card = node({
    components: [player],
    children: [node({ name: 'icon', children: [node({ name: 'mark' })] })],
  });
  stage.canvas.addChild(card);
});
afterEach(() => stage.destroy());

test('a clip changes fields of its node and of the nodes below, reports when it stops, and can be rewound', () => {
  const state = player.play('appear')!;
  const stopped = vi.fn();
  state.onStop = stopped;
  stage.advance(0.25, 0.25);
  expect([card.opacity, card.find('icon/mark')!.active]).toEqual([50, false]);
  stage.advance(0.5, 0.5);
  expect([card.opacity, card.find('icon/mark')!.active, stopped.mock.calls.length]).toEqual([150, true, 0]);
  stage.advance(1);
  expect([card.opacity, stopped.mock.calls.length, player.current]).toEqual([200, 1, state]);
  state.rewind();
  expect(card.opacity).toBe(0);
});

test('`play` stops the other clips, `playAdditive` does not, and an unknown name is ignored', () => {
  const swing = player.play()!;
  const stopped = vi.fn();
  swing.onStop = stopped;
  player.playAdditive('appear');
  stage.advance(1.5, 0.5);
  expect([card.angle, card.opacity]).toEqual([20, 200]);
  player.play('appear');
  expect([stopped.mock.calls.length, swing.isPlaying]).toEqual([1, false]);
  expect(player.play('unknown')).toBeNull();
});

test.each<[string, () => void]>([
  ['stopping the clip', () => player.stop()],
  ['playing it again', () => void player.play()],
  ['destroying its node', () => card.destroy()],
])('`onStop` is called once after %s', (_name, act) => {
  const stopped = vi.fn();
  player.play()!.onStop = stopped;
  act();
  expect(stopped).toHaveBeenCalledTimes(1);
});

test('a clip can be added under another name, and pauses while its node is hidden', () => {
  player.addClip(SWING, 'wave');
  player.play('wave');
  stage.advance(0.5, 0.5);
  card.active = false;
  stage.advance(0.25, 0.25);
  expect(card.angle).toBe(20);
});

test('a clip that fails is stopped, and the others play on', () => {
  const fault = new Error('no such angle');
  const broken = make(ClipPlayer);
  stage.canvas.addChild(node({ components: [broken] }));
  // Fails in the first frame, not when the clip starts, which sets 0.
  Object.defineProperty(broken.node, 'angle', {
    set(angle: number) {
      if (angle > 0) throw fault;
    },
  });
  const healthy = make(ClipPlayer);
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  const state = broken.addClip(SWING);
  state.onStop = vi.fn();
  broken.play('swing');
  stage.canvas.addChild(node({ components: [healthy] }));
  healthy.addClip(SWING);
  healthy.play('swing');
  stage.advance(0.5);
  unhook();
  expect(faults).toEqual([fault]);
  expect(state.onStop).toHaveBeenCalledOnce();
  expect(healthy.node.angle).toBeCloseTo(20);
});
