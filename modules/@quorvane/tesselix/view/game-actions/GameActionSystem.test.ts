import { errorHook } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ComponentKeys, PipelineProcessSystem, type State } from '../../engine';
import { boardFrom } from '../../engine/testing';
import { Animation, DummyAnimation, FunctionAnimation, GroupAnimation } from '../animations';
import {
  AnimationComponent,
  AnimationData,
  GameActionBuilder,
  type GameActionPipeline,
  GameActionSystem,
} from '.';

/** Logs when it starts, and ends when the test says so. */
class Step extends Animation {
  constructor(private readonly _name: string) {
    super();
  }

  override run(): Promise<void> {
    log.push(this._name);
    return super.run();
  }
}

/** Plays the groups that the state carries. */
class GroupsOfState extends GameActionBuilder {
  override build(...states: (State<AnimationData[][]> | null)[]): AnimationData[][] {
    return states.flatMap((state) => state?.data ?? []);
  }
}

const groupsOfState = new GroupsOfState();
const PIPELINE: GameActionPipeline = [
  [
    { state: 'first', builder: groupsOfState },
    { state: 'beside', builder: groupsOfState },
  ],
  [{ state: 'second', builder: groupsOfState }],
  [{ state: 'patient', builder: groupsOfState, type: 'settled' }],
  [{ state: 'vital', builder: groupsOfState, skippable: false }],
];

let log: string[];
let stage: TestStage;
let faults: unknown[];
let stopListening: () => void;
beforeEach(() => {
  log = [];
  faults = [];
  stage = createStage();
  stopListening = errorHook.on((error) => faults.push(error));
});
afterEach(() => {
  stopListening();
  stage.destroy();
});

const soon = () => new Promise((resolve) => setImmediate(resolve));

/**
 * A board with a cup, a pot, and dust that can't be animated. The system is between two rules that can be
 * made to act or to fail.
 */
const show = (pipeline = PIPELINE) => {
  const thing = { components: { animation: {} } };
  let system!: GameActionSystem;
  const acts: { before?: () => boolean; after?: () => boolean } = {};
  const rule = (name: 'before' | 'after') =>
    Object.assign(new PipelineProcessSystem(), { process: () => acts[name]?.() ?? false });
  const board = boardFrom('cup pot dust', {
    components: { animation: AnimationComponent },
    entities: { cup: thing, pot: thing },
    rules: ({ world }) => {
      system = new GameActionSystem(world, pipeline);
      return [rule('before'), system, rule('after')];
    },
  });
  system.events.on('end', () => log.push('end'));
  const [cup, pot, dust] = [0, 1, 2].map((col) => board.at(0, col));
  /** One run of the board with these states. */
  const run = (states: Record<string, AnimationData[][]>): void => {
    for (const [key, groups] of Object.entries(states)) board.world.setState(key, groups);
    board.run();
  };
  const isLocked = (): boolean => !board.world.getComponent(ComponentKeys.input)!.enable;
  return { board, system, cup, pot, dust, run, isLocked, acts };
};

const moves = (target: AnimationData['target'], animation: Animation, tag?: string) =>
  new AnimationData(target, animation, tag);

test('stages play in turn with the input locked', async () => {
  const { cup, pot, run, isLocked, system } = show();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Step(name));
  run({ second: [[moves(cup, c)]], first: [[moves(cup, a), moves(pot, b)]] });
  expect(isLocked()).toBe(true);
  await soon();
  expect(log).toEqual(['a', 'b']);
  a.stop();
  await soon();
  expect(log).toEqual(['a', 'b']);
  b.stop();
  await soon();
  expect([log, isLocked(), system.hasActiveAnimationPipeline()]).toEqual([['a', 'b', 'c'], true, true]);
  c.stop();
  await soon();
  expect([log.at(-1), isLocked(), system.hasActiveAnimationPipeline()]).toEqual(['end', false, false]);
});

test('the animations of a later pass come after all those of an earlier one', async () => {
  const { cup, pot, board, run, acts } = show();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Step(name));
  // Each will be over as soon as it starts.
  for (const step of [a, b, c]) step.stop();
  let pass = 0;
  acts.before = () => {
    if (++pass === 2) board.world.setState('first', [[moves(pot, c)]]);
    return pass === 1;
  };
  run({ first: [[moves(cup, a)]], second: [[moves(cup, b)]] });
  await soon();
  expect(log).toEqual(['a', 'b', 'c', 'end']);
});

test('runs overlap, but each item moves in order and the input stays locked until the last one ends', async () => {
  const { cup, pot, run, isLocked } = show();
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((name) => new Step(name));
  run({ first: [[moves(cup, a)]], second: [[moves(cup, b)]] });
  run({ first: [[moves(pot, c)], [moves(cup, d)]] });
  await soon();
  expect(log).toEqual(['a', 'c']);
  a.stop();
  await soon();
  expect(log).toEqual(['a', 'c', 'b']);
  b.stop();
  await soon();
  expect(log).toEqual(['a', 'c', 'b', 'd']);
  expect(isLocked()).toBe(true);
  c.stop();
  d.stop();
  await soon();
  expect([log, isLocked()]).toEqual([['a', 'c', 'b', 'd', 'end'], false]);
});

test('the groups of an entry animate an item together, and two entries take turns', async () => {
  const { cup, run } = show();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Step(name));
  run({ first: [[moves(cup, a)], [moves(cup, b)]], beside: [[moves(cup, c)]] });
  await soon();
  expect(log).toEqual(['a', 'b']);
  // The next entry only waits for the item's latest animation, so `a` needn't have ended.
  b.stop();
  await soon();
  expect(log).toEqual(['a', 'b', 'c']);
});

test('the next animation does not wait for a detached one, but `settled` does', async () => {
  const { cup, run } = show();
  const [flight, next] = [new Step('flight'), new Step('next')];
  run({ first: [[moves(cup, new GroupAnimation([new DummyAnimation(), flight], true), 'fly')]] });
  run({ first: [[moves(cup, next)]] });
  const animations = cup.getComponent(AnimationComponent.KEY)!;
  animations.settled.then(() => log.push('settled'));
  await soon();
  next.stop();
  await soon();
  expect(log).toEqual(['flight', 'next', 'end']);
  expect(animations.getAnimationsByTag('fly')).toHaveLength(1);
  flight.stop();
  await soon();
  expect(log.at(-1)).toBe('settled');
  expect([animations.animations, animations.getAnimationsByTag('fly')]).toEqual([[], []]);
});

test('a "settled" group waits until the groups before it have settled', async () => {
  const { cup, pot, run } = show();
  const [flight, last] = [new Step('flight'), new Step('last')];
  const quick = new GroupAnimation([new DummyAnimation(), flight], true);
  run({ patient: [[moves(cup, quick)], [moves(pot, last)]] });
  await soon();
  expect(log).toEqual(['flight']);
  flight.stop();
  await soon();
  expect(log).toEqual(['flight', 'last']);
});

test('with nothing to show, the end is announced right after the run, without a lock', async () => {
  const { run, isLocked, system } = show();
  run({});
  expect([log, isLocked()]).toEqual([[], false]);
  await null;
  expect(log).toEqual(['end']);
  // `true` suppresses the end event.
  system.animate(true);
  await soon();
  expect(log).toEqual(['end']);
  // An empty group counts as something to show.
  run({ first: [[]] });
  expect(isLocked()).toBe(true);
  await soon();
  expect([log, isLocked()]).toEqual([['end', 'end'], false]);
});

test('a builder gets null for a missing state, and is called in every pass if its entry has no state', () => {
  const seen: unknown[][] = [];
  class Curious extends GameActionBuilder {
    override build(...states: (State | null)[]): AnimationData[][] {
      seen.push(states.map((state) => state?.data ?? null));
      return [];
    }
  }
  const builder = new Curious();
  const { run, system } = show([[{ state: ['first', 'second'], builder }]]);
  run({ second: [] });
  run({});
  expect(seen).toEqual([[null, []]]);
  system.setPipeline([[{ builder }]]);
  run({});
  // One pass, and once more after it, when the states of the pass are gone.
  expect(seen.slice(1)).toEqual([[], []]);
});

test('a failing or never-ending animation does not lock the input forever, and its item settles all the same', async () => {
  const { cup, pot, run, isLocked } = show();
  const broken = new Step('broken');
  broken.run = () => Promise.reject(new Error('no skeleton'));
  run({
    first: [[moves(cup, broken), moves(pot, new Step('endless'))]],
    second: [[moves(pot, new Step('next'))]],
  });
  pot.getComponent(AnimationComponent.KEY)!.settled.then(() => log.push('pot settled'));
  await stage.play(29, 0.1);
  expect([log, faults, isLocked()]).toEqual([['endless'], [new Error('no skeleton')], true]);
  await stage.play(2, 0.1);
  expect(log).toEqual(['endless', 'next']);
  expect(String(faults[1])).toContain('Step did not end within 30 s');
  await stage.play(31, 0.1);
  expect([log, isLocked()]).toEqual([['endless', 'next', 'end', 'pot settled'], false]);
});

test('an animation that waits for the player has no time limit', async () => {
  const { run, isLocked } = show();
  let close = (): void => {};
  const dialogue = (): Promise<void> =>
    new Promise((resolve) => {
      close = resolve;
    });
  const reading = new FunctionAnimation(dialogue, Number.POSITIVE_INFINITY);
  run({ first: [[moves(null, new GroupAnimation([reading]))]] });
  await stage.play(100, 0.1);
  expect([isLocked(), faults]).toEqual([true, []]);
  close();
  await soon();
  expect(isLocked()).toBe(false);
});

test('after a failed build the earlier animations still play, and the input is unlocked', async () => {
  const { cup, dust, run, isLocked } = show();
  const [a, b] = [new Step('a'), new Step('b')];
  expect(() =>
    run({ first: [[moves(cup, a)]], second: [[moves(cup, b), moves(dust, new Step('c'))]] }),
  ).toThrow('Target must has AnimationComponent');
  await soon();
  a.stop();
  await soon();
  expect([log, isLocked()]).toEqual([['a', 'end'], false]);
  run({ first: [[moves(cup, b)]] });
  await soon();
  expect(log).toEqual(['a', 'end', 'b']);
});

test('the animations of a run in which another rule failed play with the next run', async () => {
  const { cup, run, acts } = show();
  acts.after = () => {
    throw new Error('no such item');
  };
  expect(() => run({ first: [[moves(cup, new Step('a'))]] })).toThrow('no such item');
  acts.after = undefined;
  run({});
  await soon();
  expect(log).toContain('a');
});

test('skipping plays the vital animations and drops the others, with as many unlocks as locks', async () => {
  const { cup, pot, run, isLocked, system, board } = show();
  const [a, b, vital] = ['a', 'b', 'vital'].map((name) => new Step(name));
  run({ first: [[moves(cup, a)]], second: [[moves(cup, b)]], vital: [[moves(pot, vital)]] });
  // Another lock, which must outlast those of the animations.
  board.world.lockInput();
  await soon();
  system.skipAnimations();
  await soon();
  expect(log).toEqual(['a', 'vital']);
  a.stop();
  vital.stop();
  await soon();
  expect(log).toEqual(['a', 'vital', 'end']);
  expect(cup.getComponent(AnimationComponent.KEY)!.animations).toEqual([]);
  expect(isLocked()).toBe(true);
  board.world.unlockInput();
  // After a skip, all later runs are skipped, too.
  run({ first: [[moves(cup, new Step('late'))]] });
  expect([log.at(-1), isLocked()]).toEqual(['end', false]);
});
