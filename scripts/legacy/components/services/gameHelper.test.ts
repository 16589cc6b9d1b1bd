import { bundles, Component, component, globals, memorySource, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { gameHelper } from './gameHelper';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  bundles.setSource(null);
  globals['_cacheResources'] = {};
});

test('steps run in turn and wait for each other', () => {
  const heard: string[] = [];
  const waiting: (() => void)[] = [];
  gameHelper.queueRun([]);
  gameHelper.queueRun([
    (next) => {
      heard.push('first');
      waiting.push(next);
    },
    () => heard.push('second'),
    () => heard.push('never'),
  ]);
  expect(heard).toEqual(['first']);
  waiting[0]();
  expect(heard).toEqual(['first', 'second']);
});

test('a resource is loaded once, a failed one tried again', async () => {
  const load = (path: string) =>
    new Promise((resolve) => gameHelper.getResource(path, (error, value) => resolve(error ?? value)));
  bundles.setSource(memorySource({ resources: {} }));
  expect(await load('meta/table')).toBeInstanceOf(Error);
  bundles.setSource(memorySource({ resources: { 'meta/table': { rows: 2 } } }));
  expect(await load('meta/table')).toEqual({ rows: 2 });
  bundles.setSource(null);
  const done = vi.fn();
  gameHelper.getResource('meta/table', done);
  expect(done).toHaveBeenCalledWith(null, { rows: 2 });
});

test('a conversation ends at the next one or at an empty row', () => {
  const row = (Conversation: string, Dialog_ID: string) => ({ Conversation, Dialog_ID });
  const rows = [
    row('a', '1'),
    row('', '2'),
    row('', ''),
    row('', '3'),
    row('b', '4'),
    row('', '5'),
    row('c', '6'),
  ];
  globals._dialogs = rows;
  expect(gameHelper.getDialog('a')).toEqual(rows.slice(0, 2));
  expect(gameHelper.getDialog('b')).toEqual(rows.slice(4, 6));
  expect(gameHelper.getDialog('c')).toEqual(rows.slice(6));
  expect(gameHelper.getDialog('none')).toEqual([]);
});

@component('TestReadiness')
class Readiness extends Component {
  static loads = 0;
  override onLoad(): void {
    Readiness.loads++;
  }
}

test('components below a hidden node are loaded once, and the nodes are hidden again', () => {
  const inner = node({ active: false, components: [new Readiness()] });
  const outer = node({ active: false, children: [inner] });
  stage.canvas.addChild(outer);
  gameHelper.activeRecursively(outer);
  expect([Readiness.loads, outer.active, inner.active]).toEqual([1, false, false]);
});

test('nodes return to their former state, and a position is converted from one node to another', () => {
  const lamp = node({ x: 5, y: 6, scaleX: 2, opacity: 100 });
  const reset = gameHelper.generateResetFunc([lamp]);
  Object.assign(lamp, { x: 50, scaleX: 1, opacity: 0, active: false });
  reset();
  expect(lamp).toMatchObject({ x: 5, y: 6, scaleX: 2, opacity: 100, active: true });
  stage.canvas.addChild(node({ x: 100, y: 0, children: [lamp] }));
  const desk = node({ x: 10, y: 1 });
  stage.canvas.addChild(desk);
  expect(gameHelper.convertPos(lamp, desk)).toEqual({ x: 95, y: 5 });
});
