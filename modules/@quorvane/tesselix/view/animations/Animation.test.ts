import { errorHook } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Animation, ChainAnimation, DummyAnimation, FunctionAnimation, GroupAnimation } from '.';

/** Logs its name when it starts, and ends when the test stops it. */
class Step extends Animation {
  constructor(readonly name: string) {
    super();
  }

  override run(): Promise<void> {
    log.push(this.name);
    return super.run();
  }
}

let log: string[];
let faults: unknown[];
let stopListening: () => void;
beforeEach(() => {
  log = [];
  faults = [];
  stopListening = errorHook.on((error) => faults.push(error));
});
afterEach(() => stopListening());

const soon = () => new Promise((resolve) => setImmediate(resolve));

/** Returns which of the animation's promises have resolved: "wait settled", "wait", "settled" or "". */
const reached = async (animation: Animation): Promise<string> => {
  const found: string[] = [];
  animation.wait.then(() => found.push('wait'));
  animation.settled.then(() => found.push('settled'));
  await soon();
  return found.sort().reverse().join(' ');
};

test('a chain plays its animations one after another, a group all at once', async () => {
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Step(name));
  const chain = new ChainAnimation([a, new GroupAnimation([b, c])]);
  chain.run();
  expect(log).toEqual([]);
  await soon();
  expect(log).toEqual(['a']);
  a.stop();
  await soon();
  expect(log).toEqual(['a', 'b', 'c']);
  b.stop();
  expect(await reached(chain)).toBe('');
  c.stop();
  expect(await reached(chain)).toBe('wait settled');
});

test('a group with `resolveAny` ends with its first animation, but settles with its last', async () => {
  const long = new Step('long');
  const group = new GroupAnimation([new DummyAnimation(), long], true);
  group.run();
  expect(await reached(group)).toBe('wait');
  long.stop();
  expect(await reached(group)).toBe('wait settled');
});

test.each([
  ['chain', new ChainAnimation()],
  ['group', new GroupAnimation()],
  ['group that ends with its first member', new GroupAnimation([], true)],
])('an empty %s is over at once', async (_name, animation) => {
  animation.run();
  expect(await reached(animation)).toBe('wait settled');
});

test('a function animation starts once its caller is done, and ends when the function resolves', async () => {
  let end = (): void => {};
  const animation = new FunctionAnimation(() => {
    log.push('called');
    return new Promise<void>((resolve) => {
      end = resolve;
    });
  });
  animation.run();
  log.push('caller');
  expect(await reached(animation)).toBe('');
  expect(log).toEqual(['caller', 'called']);
  end();
  expect(await reached(animation)).toBe('wait settled');
});

test('skipping a chain ends the wait but not its steps, and stopping a group can stop its members', async () => {
  const [a, b] = [new Step('a'), new Step('b')];
  const chain = new ChainAnimation([a, b]);
  chain.run();
  chain.skip();
  expect(await reached(chain)).toBe('wait');
  a.stop();
  await soon();
  expect(log).toEqual(['a', 'b']);
  const group = new GroupAnimation([new Step('c'), new Step('d')]);
  group.stop();
  expect(await reached(group)).toBe('wait');
  group.stop(true);
  expect(await reached(group)).toBe('wait settled');
});

test('broken steps are reported and do not keep the others from playing', async () => {
  class Broken extends Animation {
    override run(): Promise<void> {
      throw new Error('no picture');
    }
  }
  const chain = new ChainAnimation([
    new FunctionAnimation(() => Promise.reject(new Error('no sound'))),
    new GroupAnimation([new Broken(), new DummyAnimation()]),
    new FunctionAnimation(() => log.push('last')),
  ]);
  chain.run();
  expect(await reached(chain)).toBe('wait settled');
  expect(log).toEqual(['last']);
  expect(faults).toEqual([new Error('no sound'), new Error('no picture')]);
});
