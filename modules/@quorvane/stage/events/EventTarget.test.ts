import { beforeEach, expect, test, vi } from 'vitest';
import { errorHook } from '../frame';
import { EventTarget } from './EventTarget';

let target: EventTarget;
let heard: string[];
const hear = (name: string) => () => heard.push(name);

beforeEach(() => {
  target = new EventTarget();
  heard = [];
});

test('listeners are called synchronously, in the order they were added, with the arguments unchanged', () => {
  const question = { answers: [] as string[] };
  target.on('ask', (q: typeof question) => q.answers.push('first'));
  target.once('ask', (q: typeof question) => q.answers.push('second'));
  target.emit('ask', question);
  expect(question.answers).toEqual(['first', 'second']);
  target.emit('ask', question);
  expect(question.answers).toEqual(['first', 'second', 'first']);
});

test('listeners that are removed or added during an emit are not called by it', () => {
  const late = hear('late');
  const removed = hear('removed');
  target.on('go', () => {
    target.off('go', removed);
    target.on('go', late);
  });
  target.on('go', removed);
  target.on('go', hear('last'));
  target.emit('go');
  expect(heard).toEqual(['last']);
  target.emit('go');
  expect(heard).toEqual(['last', 'last', 'late']);
});

test('a once listener that emits the same event again is not called twice', () => {
  target.once('go', () => {
    heard.push('once');
    target.emit('go');
  });
  target.emit('go');
  expect(heard).toEqual(['once']);
});

test('listeners are removed by handler and owner, by event, or all of one owner', () => {
  const [anna, ben] = [{ name: 'anna' }, { name: 'ben' }];
  function shared(this: { name: string }) {
    heard.push(this.name);
  }
  for (const owner of [anna, ben]) target.on('go', shared, owner).on('stop', shared, owner);
  target.off('go', shared, anna).emit('go');
  expect(heard).toEqual(['ben']);
  target.offOwner(ben).emit('go');
  target.emit('stop');
  expect(heard).toEqual(['ben', 'anna']);
  target.off('stop');
  expect(target.hasListener('stop')).toBe(false);
});

test("a listener's error is reported, and the other listeners are still called", () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  const fault = new Error('broken listener');
  target.on('go', () => {
    throw fault;
  });
  target.on('go', hear('other'));
  target.emit('go');
  unhook();
  expect(faults).toEqual([fault]);
  expect(heard).toEqual(['other']);
});

test('listeners of a destroyed owner are no longer called', () => {
  const owner = { isValid: true };
  target.on('go', hear('owned'), owner);
  owner.isValid = false;
  expect(target.hasListener('go')).toBe(false);
  target.emit('go');
  expect(heard).toEqual([]);
});

test('a listener added with both `on` and `once` is called every time, whichever came first', () => {
  const onceThenOn = hear('once, on');
  target.once('go', onceThenOn).on('go', onceThenOn);
  const onThenOnce = hear('on, once');
  target.on('go', onThenOnce).once('go', onThenOnce);
  target.emit('go');
  target.emit('go');
  expect(heard).toEqual(['once, on', 'on, once', 'once, on', 'on, once']);
});

test('listeners of destroyed owners do not pile up under an event that never comes', () => {
  let isValid = true;
  let validityChecks = 0;
  const owner = {
    get isValid() {
      validityChecks++;
      return isValid;
    },
  };
  target.on('rare', hear('old scene'), owner);
  isValid = false;
  target.on('rare', hear('new scene'));
  validityChecks = 0;
  // This would check the old owner again if its listener was still there.
  target.emit('rare');
  expect([validityChecks, heard]).toEqual([0, ['new scene']]);
});

test('a failing error hook does not stop the other listeners, and its own error is not lost', () => {
  // The hook's own error is thrown in a microtask, so that it counts as uncaught.
  const surfaced = vi.spyOn(globalThis, 'queueMicrotask').mockImplementation(() => {});
  const unhook = errorHook.on(() => {
    throw new Error('broken hook');
  });
  target.on('go', () => {
    throw new Error('broken listener');
  });
  target.on('go', hear('other'));
  target.emit('go');
  unhook();
  const [[surface]] = surfaced.mock.calls;
  surfaced.mockRestore();
  expect(heard).toEqual(['other']);
  expect(surface).toThrow('broken hook');
});
