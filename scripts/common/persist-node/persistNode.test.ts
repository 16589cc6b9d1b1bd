import { DI, DIInjectRegistry, Inject } from '@quorvane/corebits';
import { bundles, director, errorHook, memorySource, node, Prefab, Scene } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerBundleStrategy } from '#scripts/assets-manager/strategies/AssetsManagerBundleStrategy';
import { AppInjectRegistry } from '../AppInjectRegistry';
import { PersistNodeController } from './PersistNodeController';
import { PersistNodePresenter } from './PersistNodePresenter';

const CURTAIN = { bundle: 'fader', path: 'curtain' };
let stage: TestStage;
let presenter: PersistNodePresenter;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  stage = createStage();
  bundles.setSource(memorySource({ fader: { curtain: new Prefab(() => node({ name: 'curtain' })) } }));
  presenter = new PersistNodePresenter({ config: [CURTAIN] });
  const assetsManager = new AssetsManager({
    defaultResolverKey: 'bundle',
    defaultStrategyKey: 'bundle',
    resolvers: { bundle: new AssetsManagerBundleResolver() },
    strategies: { bundle: new AssetsManagerBundleStrategy() },
  });
  const di = new DI({ PersistNodePresenter: DI.value(presenter), AssetsManager: DI.value(assetsManager) });
  Inject.setRegistry(
    new AppInjectRegistry({
      legacyGlobals: { sdks: 'older', none: null },
      registry: new DIInjectRegistry(di),
    }),
  );
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  Inject.setRegistry(null);
  bundles.setSource(null);
  stage.destroy();
});

function placeNode() {
  const lasting = node({ name: 'lasting', components: [new PersistNodeController()] });
  lasting.getComponent(PersistNodeController)!._startupPrefabs = [new Prefab(() => node({ name: 'early' }))];
  stage.scene.addChild(lasting);
  return lasting;
}
const names = (parent: ReturnType<typeof node>) => parent.children.map(({ name }) => name).join(' ');

test('prefabs on the persistent node outlive the scene, and each request gets its own instance', async () => {
  await expect(presenter.requirePrefabInstance(CURTAIN)).rejects.toThrow(
    new ReferenceError('Persist node controller is not set'),
  );
  const onReady = vi.fn();
  presenter.events.on(PersistNodePresenter.EVENT_ON_READY, onReady);
  const lasting = placeNode();
  expect([names(lasting), presenter.isReady]).toEqual(['early', false]);
  await stage.play(0.1);
  await presenter.requirePrefabInstance(CURTAIN);
  director.runScene(new Scene('next'));
  expect([names(lasting), lasting.isLive, presenter.isReady]).toEqual(['early curtain curtain', true, true]);
  expect(onReady).toHaveBeenCalledOnce();
});

test('a lost connection only delays the moment when everything is ready', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const load = vi.spyOn(PersistNodeController.prototype, 'loadPrefab').mockRejectedValueOnce('offline');
  const unhook = errorHook.on(() => {});
  placeNode();
  await stage.play(0.1);
  expect(presenter.isReady).toBe(false);
  vi.advanceTimersByTime(1000);
  await stage.play(0.1);
  unhook();
  expect([presenter.isReady, load.mock.calls.length]).toEqual([true, 2]);
});

test('older services are found by their names, everything else in the container', () => {
  const registry = Inject.getRegistry()!;
  expect([registry.getInject('sdks'), registry.getInject('PersistNodePresenter')]).toEqual([
    'older',
    presenter,
  ]);
  // Neither is a service: "none" is null, and "toString" is a method that every object inherits.
  expect(() => registry.getInject('none')).toThrow();
  expect(() => registry.getInject('toString')).toThrow();
});
