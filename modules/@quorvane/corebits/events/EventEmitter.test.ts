import { beforeEach, expect, test } from 'vitest';
import { EventEmitter } from './EventEmitter';
import { EventListener } from './EventListener';

let emitter: EventEmitter;
let heard: string[];
const hear = (name: string) => () => void heard.push(name);

beforeEach(() => {
  emitter = new EventEmitter();
  heard = [];
});

test('listeners of higher priority come first, equal ones in the order they were added', () => {
  for (const [name, priority] of [
    ['a', 0],
    ['b', 5],
    ['c', 0],
    ['d', 5],
  ] as const) {
    emitter.on('go', hear(name), null, priority);
  }
  emitter.emit('go');
  expect(heard).toEqual(['b', 'd', 'a', 'c']);
});

test('emit resolves with all results, or fails with the first failure after calling every listener', async () => {
  emitter.on('ask', async (n: number) => n + 1);
  emitter.on('ask', (n: number) => n + 2);
  expect(await emitter.emit('ask', 1)).toEqual([2, 3]);
  expect(await emitter.emit('nobody')).toEqual([]);

  emitter.on('ask', async () => Promise.reject(new Error('no')), null, 1);
  emitter.on('ask', hear('still called'));
  await expect(emitter.emit('ask', 1)).rejects.toThrow('no');
  expect(heard).toEqual(['still called']);
});

test('a listener that throws synchronously stops the later ones, and emit throws its error', () => {
  emitter.on('go', () => {
    throw new Error('broken');
  });
  emitter.on('go', hear('late'));
  expect(() => emitter.emit('go')).toThrow('broken');
  expect(heard).toEqual([]);
});

test('a `once` listener that emits its event runs once, and is removed by its context, not its callback', () => {
  const owner = {};
  const callback = () => {
    heard.push('once');
    emitter.emit('go');
  };
  emitter.once('go', callback, owner);
  emitter.remove('go', callback);
  emitter.emit('go');
  emitter.emit('go');
  expect(heard).toEqual(['once']);
  emitter.once('go', callback, owner);
  emitter.remove(null, null, owner);
  emitter.emit('go');
  expect(heard).toEqual(['once']);
});

test('a listener added or removed during an emit affects only the next emit', () => {
  const leaving = hear('leaving');
  emitter.once('go', () => {
    emitter.remove('go', leaving);
    emitter.on('go', hear('new'));
  });
  emitter.on('go', leaving);
  emitter.emit('go');
  expect(heard).toEqual(['leaving']);
  emitter.emit('go');
  expect(heard).toEqual(['leaving', 'new']);
});

test('the event 1 and the event "1" are the same, two symbols of the same name are not', () => {
  emitter.on('1', hear('one'));
  emitter.on(Symbol('same'), hear('token'));
  emitter.emit(1);
  emitter.emit(Symbol('same'));
  expect(heard).toEqual(['one']);
});

test('a destroyed component no longer hears events', () => {
  abstract class Component {
    onDestroy(): void {
      heard.push('base');
    }
  }
  class Scene extends EventListener(Component) {
    private readonly name = 'scene';
    listen(): void {
      this.listenTo(emitter, 'go', this.hear);
      this.listenTo(emitter, 'stop', this.hear);
    }
    hear(): void {
      heard.push(this.name);
    }
  }
  const scene = new Scene();
  scene.listen();
  emitter.on('go', hear('other'));
  scene.stopListen(emitter, 'stop');
  emitter.emit('stop');
  emitter.emit('go');
  expect(heard).toEqual(['scene', 'other']);
  scene.onDestroy();
  emitter.emit('go');
  expect(heard).toEqual(['scene', 'other', 'base', 'other']);
});
