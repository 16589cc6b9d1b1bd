import { DI, EventObject } from '@quorvane/corebits';
import { bundles, definePrefab, globalEvents, make, memorySource, node } from '@quorvane/stage';
import type { RewardSpillCollectAnimationCreator } from '@quorvane/tesselix/view';
import { expect, it, vi } from 'vitest';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from './helpers/kit.fixture';
import { ResourceIconComponent } from './ResourceIconComponent';
import { ResourceIconNode } from './ResourceIconNode';
import { ViewKitDIConfig } from './ViewKitDIConfig';

it('the container creates every service, and money from the board flies to its counter', async () => {
  const kit = createTestScene();
  const [counter, cell] = [node({ x: 500 }), node({ x: -500 })];
  kit.stage.canvas.addChild(counter).addChild(cell);
  const money = resourcesEnum.money;
  const icon = definePrefab(() => {
    const coin = node();
    const look = new ResourceIconNode({ resource: money, node: coin });
    return node({
      components: [make(ResourceIconComponent, { _resourceIconNodes: [look] })],
      children: [coin],
    });
  });
  bundles.setSource(memorySource({ resources: { 'merge/prefabs/collectableItems': icon } }));
  await (await bundles.load('resources')).loadFolder('');
  const others = {
    metaHelper: { getResourceInterfaceItemNode: () => counter },
    mergeHelper: {},
    MergeGameManager: {},
    WindowManager: {},
    ActionManager: new EventObject(),
  };
  const table = Object.entries(others).map(([key, service]) => [key, DI.value(service)]);
  const di = new DI({ ...ViewKitDIConfig, ...Object.fromEntries(table) });
  for (const key of Object.keys(ViewKitDIConfig)) {
    expect(di.create(key), key).toBeTruthy();
  }

  const paused = vi.fn();
  globalEvents.on('interface:resources:pauseUpdate', paused, paused);
  const spill = di.create<RewardSpillCollectAnimationCreator>('RewardSpillCollectAnimationCreator');
  await spill.create({ resources: [{ type: money, amount: 5, source: cell }] }).run();
  // The counter, the cell and two coins, which stand for the amount of 5.
  expect(kit.stage.canvas.children.length).toBe(4);
  await kit.stage.play(1);
  expect([kit.stage.canvas.children.length, paused.mock.calls]).toEqual([2, [[true], [false]]]);
  // Fails unless the container's table has an animation of this name.
  const shown = di.create<AnimationManager>('AnimationManager').run('Show', { target: cell });
  await kit.stage.play(0.4);
  await shown;
  globalEvents.offOwner(paused);
  kit.close();
});
