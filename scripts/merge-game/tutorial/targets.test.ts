import { Component, component, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { RenderComponent } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import { TutorialTargetComponent } from './TutorialTargetComponent';
import {
  ActiveInHierarchyHolderNodesFilter,
  CurrentWindowTargetResolver,
  TargetComponentTargetResolver,
  TaskPartTargetResolver,
  TaskTargetResolver,
  TutorialTargetEntityResolver,
} from './targets';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const names = (nodes: readonly Node[]) => nodes.map(({ name }) => name);

test('targets are found for orders and their parts', () => {
  const card = (name: string) => ({
    node: node({ name }),
    getTaskParts: (type: string) => (type === 'cup' ? [{ node: node({ name: `cup of ${name}` }) }] : []),
  });
  const list = {
    getTaskViewByType: (type: string) => (type === 'task-1' ? card('first') : null),
    getTopVisibleTaskView: () => card('top'),
  } as unknown as TaskCollectionViewComponent;
  const orders = new TaskTargetResolver(list);
  const find = (target: object) => names(orders.resolveTarget({ type: 'task', ...target }));
  expect(find({ taskType: 'task-1', topVisible: true })).toEqual(['first']);
  expect(find({ taskType: 'task-9', topVisible: true })).toEqual(['top']);
  expect(find({ taskType: 'task-9' })).toEqual([]);
  expect(orders.resolveTarget({ type: 'grid', topVisible: true })).toEqual([]);

  const parts = new TaskPartTargetResolver(list);
  const findPart = (taskType: string, taskPart: string) =>
    names(parts.resolveTarget({ type: 'taskPart', taskType, taskPart }));
  expect(findPart('task-1', 'cup')).toEqual(['cup of first']);
  expect([findPart('task-1', 'pot'), findPart('task-9', 'cup')]).toEqual([[], []]);
});

test('targets are found for items by the name that a tutorial gave them', () => {
  const board = boardFrom('cup cup');
  // The first cup gets the default name, "target".
  for (const [col, name] of [undefined, 'mine'].entries()) {
    const entity = board.at(0, col);
    const render = new RenderComponent();
    render.node = node({ name: `cup ${col}` });
    entity.addComponent(RenderComponent.KEY, render);
    entity.addComponent(TutorialTargetComponent.KEY, new TutorialTargetComponent({ name }));
  }
  const resolver = new TutorialTargetEntityResolver(board.world);
  const find = (targetName: string, grid = 'tiles') =>
    names(resolver.resolveTarget({ type: 'tutorialTarget', grid, targetName }));
  expect([find('mine'), find('target'), find('other'), find('mine', 'no-such-grid')]).toEqual([
    ['cup 1'],
    ['cup 0'],
    [],
    [],
  ]);
});

/** Stands in for the game's `TargetComponent`, which is found by this name. */
@component('TargetComponent')
class Places extends Component {
  places: Record<string, Node> = {};

  getHolder(key: string): Node | null {
    return this.places[key] ?? null;
  }
}

test('targets are found for named places, the current window and visible nodes', () => {
  const [shown, hidden] = [node({ name: 'shown' }), node({ name: 'hidden', active: false })];
  stage.canvas.attach(make(Places, { places: { button: shown } }));
  stage.canvas.addChild(shown);
  stage.canvas.addChild(hidden);
  shown.attach(make(Places, { places: { button: hidden, bar: hidden } }));
  const places = new TargetComponentTargetResolver();
  const find = (holder: string) => names(places.resolveTarget({ type: 'targetComponent', holder }));
  expect([find('button'), find('bar'), find('lamp')]).toEqual([['shown'], ['hidden'], []]);

  let window: { node: Node } | null = { node: shown };
  const windows = new CurrentWindowTargetResolver({ getCurrentWindow: () => window as never });
  const front = () => names(windows.resolveTarget({ type: 'currentWindow' }));
  expect(front()).toEqual(['shown']);
  window = null;
  expect([front(), names(windows.resolveTarget(hidden))]).toEqual([[], ['hidden']]);

  expect(names(new ActiveInHierarchyHolderNodesFilter().filter([hidden, shown]))).toEqual(['shown']);
});
