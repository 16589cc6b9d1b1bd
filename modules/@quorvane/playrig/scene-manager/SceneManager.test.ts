import { director, make, node, Scene } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SceneComponent } from './SceneComponent';
import { SceneHolder } from './SceneHolder';
import { SceneManager } from './SceneManager';
import { SceneLoaderStrategy, SceneLoaderStrategyFactory } from './strategies';

let stage: TestStage;
let log: string[];

class Room extends SceneComponent {
  title = '';
  override async init(options: Record<string, unknown>): Promise<void> {
    log.push(`init ${this.title} ${options['door']}`);
  }
  override async run(): Promise<void> {
    log.push(`run ${this.title}`);
  }
  override async release(): Promise<void> {
    log.push(`release ${this.title}`);
  }
}

class Curtain extends SceneLoaderStrategy {
  override async begin(): Promise<void> {
    await this.sceneLoader.load();
    log.push('curtain closed');
  }
  override async end(): Promise<void> {
    log.push('curtain open');
  }
}

function room(title: string): Scene {
  const scene = new Scene(title);
  scene.canvas.attach(make(Room, { title }));
  return scene;
}

beforeEach(() => {
  stage = createStage();
  log = [];
  director.runScene(room('hall'));
  director.setSceneSource({ load: async (name) => () => room(name) });
});
afterEach(() => stage.destroy());

function managerWith(strategy: typeof SceneLoaderStrategy): SceneManager {
  const factory = new SceneLoaderStrategyFactory({ transition: { class: strategy } });
  const manager = new SceneManager({ strategyFactory: factory });
  for (const event of Object.values(SceneManager.EVENTS)) {
    manager.on(event, (name?: string) => void log.push(name ? `${event} ${name}` : event));
  }
  return manager;
}

test('a scene change goes through all its steps in order', async () => {
  const change = managerWith(Curtain).loadScene('porch', { door: 'open' });
  await stage.play(0.2);
  expect((await change).node.scene?.name).toBe('porch');
  expect(log).toEqual([
    'scene.release',
    'release hall',
    'transition.begin',
    'preload.begin',
    'curtain closed',
    'preload.end',
    'scene.load porch',
    'init porch open',
    'scene.init porch',
    'curtain open',
    'transition.end',
    'run porch',
    'scene.run porch',
  ]);
});

test('a scene change fails if its strategy fails or is unknown, and the old scene stays', async () => {
  const manager = managerWith(SceneLoaderStrategy);
  await expect(manager.loadScene('porch')).rejects.toThrow("Method 'load' not overrided");
  expect(log.at(-1)).toBe('preload.begin');
  expect(director.scene?.name).toBe('hall');
  await expect(manager.loadScene('porch', {}, [], { strategyName: 'none' })).rejects.toThrow(
    'Not found class by type: none',
  );
});

test('a holder is found by its key; if two have the same one, the first is used', () => {
  const [money, other] = [node({ name: 'money' }), node()];
  const scene = make(SceneComponent, {
    _holders: [new SceneHolder('money', money), new SceneHolder('money', other)],
  });
  expect([scene.getHolder('money'), scene.getHolder('coin')]).toEqual([money, null]);
});
