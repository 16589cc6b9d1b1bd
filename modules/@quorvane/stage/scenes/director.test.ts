import { afterEach, beforeEach, expect, test } from 'vitest';
import { errorHook } from '../frame';
import { Component, findNode, MAX_Z_INDEX, make, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { director, Scene } from '.';

let stage: TestStage;
let log: string[];

beforeEach(() => {
  stage = createStage();
  log = [];
});
afterEach(() => stage.destroy());

class Diary extends Component {
  name = '';
  override onLoad() {
    log.push(`${this.name} load in ${director.scene?.name}`);
  }
  override onDisable() {
    log.push(`${this.name} disable`);
  }
  override onDestroy() {
    log.push(`${this.name} destroy in ${director.scene?.name}`);
  }
}

const diary = (name: string) => node({ name, components: [make(Diary, { name })] });
const sceneWith = (name: string) => new Scene(name, node({ children: [diary(name)] }));

test('a scene changes between frames: the old one ends, the running scene switches, the new one loads', async () => {
  director.runScene(sceneWith('old'));
  log = [];
  director.setSceneSource({ load: async (name) => () => sceneWith(name) });
  director.loadScene('new', (error, scene) => log.push(`done ${error} ${scene?.name}`));
  for (let frame = 0; frame < 3; frame++) await stage.play(0);
  expect(log).toEqual(['old disable', 'old destroy in old', 'new load in new', 'done null new']);
});

test('a failed load returns its error and keeps the scene, and the next load waits for it', async () => {
  const failure = new Error('offline');
  let failNow = (_error: Error) => {};
  director.setSceneSource({
    load: (name) =>
      name === 'first'
        ? new Promise((_, reject) => {
            failNow = reject;
          })
        : Promise.resolve(() => sceneWith(name)),
  });
  const answers: unknown[] = [];
  director.loadScene('first', (error) => answers.push(error, director.scene));
  director.loadScene('second', (_, scene) => answers.push(scene!.name));
  await stage.play(0.1);
  expect(answers).toEqual([]);
  failNow(failure);
  await stage.play(0.1);
  expect(answers).toEqual([failure, stage.scene, 'second']);
});

test('a failed load without a callback goes to the error hook', async () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  director.loadScene('nowhere');
  await stage.play(0);
  unhook();
  expect(faults).toEqual([new Error('Cannot load the scene "nowhere": no scene source is set')]);
});

test('a persistent root is not restarted by a change of scene, and stands above the new "Canvas"', () => {
  class Stays extends Diary {
    override onLoad() {
      super.onLoad();
      director.addPersistentRoot(this.node);
    }
  }
  const curtain = node({ name: 'curtain', components: [make(Stays, { name: 'curtain' })] });
  stage.scene.addChild(curtain);
  stage.canvas.addChild(diary('old'));
  let fired = 0;
  curtain.components[0].scheduleOnce(() => fired++, 0.2);
  stage.advance(0.1);

  const next = new Scene('next');
  // The button that repeats a failed load must lie above the curtain.
  next.addChild(node({ name: 'retry' }), MAX_Z_INDEX);
  // Switching the curtain off and on as the old scene ends must not leave it asleep.
  stage.canvas.whenDestroyed(() => {
    curtain.active = false;
    curtain.active = true;
  });
  log = [];
  director.runScene(next);
  expect(log).toEqual(['old disable', 'old destroy in Test', 'curtain disable']);
  expect(next.children.map((child) => child.name)).toEqual(['Canvas', 'curtain', 'retry']);
  expect([findNode('curtain'), curtain.scene, curtain.isLive]).toEqual([curtain, next, true]);
  stage.advance(0.1);
  expect(fired).toBe(1);
});

test('a persistent root that ends with the old scene does not come back in the new one', () => {
  const music = node({ name: 'music' });
  director.addPersistentRoot(music);
  stage.canvas.whenDestroyed(() => music.destroy());
  director.runScene(new Scene());
  expect(director.scene!.children.map((child) => child.name)).toEqual(['Canvas']);
});

test('a pause also stops timers that are still due in the same frame, but not afterUpdate', () => {
  class Pauses extends Component {
    override update() {
      director.pause();
    }
  }
  const pauses = make(Pauses);
  pauses.schedule(() => log.push('late'));
  stage.canvas.addChild(node({ components: [pauses] }));
  director.afterUpdate(() => log.push('after'));
  stage.advance(0);
  expect(log).toEqual(['after']);
});

test('"Canvas" is as large as the visible area, with its origin in the middle', () => {
  const sizes: number[] = [];
  stage.canvas.on('size-changed', () => sizes.push(stage.canvas.width));
  director.resize(2400, 1080);
  expect([sizes, stage.canvas.position]).toEqual([[2400], { x: 1200, y: 540 }]);
  const next = new Scene();
  director.runScene(next);
  expect(next.canvas.size).toEqual({ width: 2400, height: 1080 });
});

test('afterUpdate calls back once, and a callback set inside it runs in the next frame', () => {
  const again = () => {
    log.push('after');
    director.afterUpdate(again);
  };
  director.afterUpdate(again);
  stage.advance(0);
  expect(log).toHaveLength(1);
  stage.advance(0);
  expect(log).toHaveLength(2);
});
