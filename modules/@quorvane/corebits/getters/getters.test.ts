import { Component, component, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ComponentGetter } from './ComponentGetter';
import { NodeGetter } from './NodeGetter';

@component('GetterTestLamp')
class Lamp extends Component {}

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('a getter finds nodes and components that were added after it was made', () => {
  const board = new NodeGetter('Canvas/board');
  const lamp = new ComponentGetter(Lamp);
  expect(() => board.get()).toThrow("Not found Node by path 'Canvas/board'");
  expect(() => lamp.get()).toThrow('Not found Component by "GetterTestLamp"');

  const row = node({ name: 'row', components: [new Lamp()] });
  stage.canvas.addChild(node({ name: 'board', children: [row] }));
  expect(board.get().name).toBe('board');
  expect(lamp.get().node).toBe(row);
  expect(new ComponentGetter('GetterTestLamp', 'Canvas/board').get()).toBe(lamp.get());
  expect(new ComponentGetter(Lamp, row).get()).toBe(lamp.get());
  expect(() => new ComponentGetter(Lamp, 'Canvas/nowhere').get()).toThrow(
    'Not found Node by "Canvas/nowhere"',
  );
});
