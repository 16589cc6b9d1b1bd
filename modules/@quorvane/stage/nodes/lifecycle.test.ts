import { afterEach, beforeEach, expect, test } from 'vitest';
import { errorHook } from '../frame';
import { createStage, type TestStage } from '../testing';
import { Component, component, make, type Node, node } from '.';

let stage: TestStage;
let log: string[];

beforeEach(() => {
  stage = createStage();
  log = [];
});
afterEach(() => stage.destroy());

/** Logs its lifecycle as "label:step", and calls the functions in `on` at their steps. */
@component('Diary')
class Diary extends Component {
  label = '';
  on: Partial<Record<string, () => void>> = {};
  private note(step: string): void {
    log.push(this.label ? `${this.label}:${step}` : step);
    this.on[step]?.();
  }
  override onLoad() {
    this.note('load');
  }
  override onEnable() {
    this.note('enable');
  }
  override start() {
    this.note('start');
  }
  override update() {
    this.note('update');
  }
  override onDisable() {
    this.note('disable');
  }
  override onDestroy() {
    this.note('destroy');
  }
}

function diary(label: string, on: Diary['on'] = {}, children: Node[] = [], active = true): Node {
  return node({ name: label, active, components: [make(Diary, { label, on })], children });
}

function takeLog(): string {
  const text = log.join(' ');
  log = [];
  return text;
}

test('a tree wakes inside the call that makes it live, node by node, and starts in the next frame', () => {
  const window = diary('a', {}, [diary('b'), diary('c', {}, [], false)]);
  window.attach(make(Diary, { label: 'a2' }));
  expect(takeLog()).toBe('');
  stage.canvas.addChild(window);
  expect(takeLog()).toBe('a:load a2:load a:enable a2:enable b:load b:enable');
  stage.advance(0);
  expect(takeLog()).toBe('a:start a2:start b:start a:update a2:update b:update');
  window.removeFromParent();
  stage.advance(0);
  expect(takeLog()).toBe('a:disable a2:disable b:disable');
  // Whatever was loaded and started before is only enabled again.
  stage.canvas.addChild(window);
  stage.advance(0);
  expect(takeLog()).toBe('a:enable a2:enable b:enable a:update a2:update b:update');
});

test('a component that switches itself on while it loads waits for the others to be loaded', () => {
  const wakes = make(Diary, { label: 'a', enabled: false });
  wakes.on.load = () => {
    wakes.enabled = true;
  };
  stage.canvas.addChild(node({ components: [wakes, make(Diary, { label: 'b' })] }));
  expect(takeLog()).toBe('a:load b:load a:enable b:enable');
});

test('a node may switch itself or a child off while it loads', () => {
  const child = diary('child');
  const hidesChild = diary(
    'hidesChild',
    {
      load: () => {
        child.active = false;
      },
    },
    [child],
  );
  const hidesItself: Node = diary(
    'hidesItself',
    {
      load: () => {
        hidesItself.active = false;
      },
    },
    [diary('deep')],
  );
  hidesItself.attach(make(Diary, { label: 'beside' }));
  stage.canvas.addChild(hidesChild).addChild(hidesItself);
  stage.advance(0);
  expect(takeLog()).toBe(
    'hidesChild:load hidesChild:enable hidesItself:load hidesChild:start hidesChild:update',
  );
  hidesItself.active = true;
  expect(takeLog()).toBe('beside:load hidesItself:enable beside:enable deep:load deep:enable');
});

test('a node that is switched on and off again within a frame loads, but does not start', () => {
  const pooled = diary('', {}, [], false);
  stage.canvas.addChild(pooled);
  pooled.active = true;
  pooled.active = false;
  stage.advance(0);
  expect(takeLog()).toBe('load enable disable');
  pooled.active = true;
  stage.advance(0);
  expect(takeLog()).toBe('enable start update');
});

test('a component runs only while both its own switch and its node are on', () => {
  const part = make(Diary, { enabled: false });
  stage.canvas.addChild(node({ components: [part] }));
  expect(takeLog()).toBe('load');
  part.enabled = true;
  part.node.active = false;
  part.enabled = false;
  part.node.active = true;
  expect(takeLog()).toBe('enable disable');
  part.enabled = true;
  expect([part.isRunning, takeLog()]).toEqual([true, 'enable']);
});

test('moving a node between two live parents neither disables nor enables it', () => {
  const [a, b] = [node(), node()];
  stage.canvas.addChild(a).addChild(b);
  const dragged = diary('');
  a.addChild(dragged);
  takeLog();
  b.addChild(dragged);
  expect(takeLog()).toBe('');
});

test('`destroy` ends a whole tree within the call, children first, and nothing in it runs afterwards', () => {
  const seen: unknown[] = [];
  const child: Node = diary('child', {
    destroy: () => seen.push(child.parent?.name, child.scene === stage.scene, child.isValid),
    update: () => list.destroy(),
  });
  const list = diary('list', {}, [child]);
  const part = child.getComponent(Diary)!;
  stage.canvas.addChild(list);
  list.on('heard', () => log.push('heard'));
  child.whenDestroyed(() => log.push('whenDestroyed'));
  part.scheduleOnce(() => log.push('schedule'));
  stage.advance(0);
  expect(takeLog().split(' ').slice(-5)).toEqual([
    'child:disable',
    'list:disable',
    'child:destroy',
    'whenDestroyed',
    'list:destroy',
  ]);
  // In `onDestroy`, a node still has its parent and its scene.
  expect(seen).toEqual(['list', true, false]);
  expect([child.isValid, part.isValid, stage.canvas.children.length]).toEqual([false, false, 0]);
  list.emit('heard');
  list.destroy();
  child.active = false;
  stage.advance(0.1);
  // Code that still holds a destroyed component can read its node and the node's parent.
  expect([takeLog(), part.node.name, child.parent?.name]).toEqual(['', 'child', 'list']);
});

test('`onDestroy` is called even in a tree that was never live', () => {
  diary('').destroy();
  expect(takeLog()).toBe('destroy');
});

test('a component can be destroyed without its node', () => {
  const both = diary('stays');
  const part = make(Diary, { label: 'goes' });
  stage.canvas.addChild(both.attach(part));
  takeLog();
  part.destroy();
  part.destroy();
  stage.advance(0);
  expect(takeLog()).toBe('goes:disable goes:destroy stays:start stays:update');
  expect(both.getComponents(Diary)).toHaveLength(1);
});

test('errors of a component, also asynchronous ones, are reported and do not stop the others', async () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  class Late extends Component {
    override async onLoad() {
      throw 'late';
    }
  }
  const fail = () => {
    throw 'now';
  };
  stage.canvas.addChild(
    node({ components: [make(Late), make(Diary, { on: { load: fail, update: fail } })] }),
  );
  stage.canvas.addChild(diary('next'));
  await stage.play(0);
  unhook();
  expect(faults.sort()).toEqual(['late', 'now', 'now']);
  expect(log).toContain('next:update');
});

test('a required component is added first, unless one is there', () => {
  // A subclass requires the same, and a subclass of the required component will do.
  class Picture extends Component {}
  class OwnPicture extends Picture {}
  @component('NeedsPicture', { requires: [Picture] })
  class NeedsPicture extends Component {}
  class AlsoNeeds extends NeedsPicture {}

  expect(node({ components: [make(AlsoNeeds)] }).components[0]).toBeInstanceOf(Picture);
  const given = node({ components: [make(NeedsPicture), make(OwnPicture)] });
  expect(given.components).toHaveLength(2);
});
