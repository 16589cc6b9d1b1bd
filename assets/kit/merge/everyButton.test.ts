import {
  Button,
  bundles,
  director,
  instantiate,
  loadAsset,
  memorySource,
  type Node,
  node,
  Prefab,
  Scene,
  SceneAsset,
} from '@quorvane/stage';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { returnFromEventInterfaceMetaComponent } from '#scripts/legacy/components/interface/buttons/returnFromEventInterfaceMetaComponent';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { getInterfaceItemName } from '#scripts/legacy/components/services/interfaceItems';
import { MakeOverStatusMetaComponent } from '#scripts/meta/components/interface/MakeOverStatusMetaComponent';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { diceBoardModules } from '../dice-board/seasonPrefabs';
import { devTools } from '../hud/devTools';
import { resourceModules } from '../hud/resourceModules';

/** The prefabs and scenes with a file of their own. `beforeAll` adds those that are made from tables. */
const written = import.meta.glob<{ default?: unknown }>(
  ['./resources/**/*.ts', './event-collection-game/**/*.ts', '!**/*.test.ts'],
  { base: '../../', eager: true },
);
const content: Record<string, Record<string, Prefab | SceneAsset>> = {};

beforeAll(async () => {
  const modules: Record<string, { default?: unknown }> = { ...written };
  for (const [file, load] of Object.entries({ ...diceBoardModules, ...resourceModules }))
    modules[file] = (await load()) as { default?: unknown };
  for (const [file, { default: made }] of Object.entries(modules)) {
    const [, bundle = '', path = ''] = file.match(/^\.\/([^/]+)\/(.+)\.ts$/) ?? [];
    if (!(made instanceof Prefab || made instanceof SceneAsset)) continue;
    content[bundle] ??= {};
    content[bundle][path] = made;
  }
  // Pictures can't be loaded here.
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  bundles.setSource(memorySource(content));
});
afterAll(() => {
  bundles.setSource(null);
  vi.restoreAllMocks();
});

function* nodesOf(node: Node): Generator<Node> {
  yield node;
  for (const child of node.children) yield* nodesOf(child);
}

test('every button calls a method that exists on its component', async () => {
  const dead: string[] = [];
  let count = 0;
  const all = Object.entries(content).flatMap(([bundle, made]) =>
    Object.entries(made).map(([path, one]) => [`${bundle}/${path}`, one] as const),
  );
  for (const [path, made] of all) {
    await loadAsset(path);
    const root = made instanceof Prefab ? instantiate(made) : made.build();
    for (const node of nodesOf(root)) {
      for (const { target, component, handler } of node.getComponent(Button)?.clickEvents ?? []) {
        count++;
        const receiver = target?.getComponent(component) as Record<string, unknown> | null | undefined;
        if (typeof receiver?.[handler] !== 'function')
          dead.push(`${path}: ${node.name} → ${component}.${handler}`);
      }
    }
  }
  expect(dead).toEqual([]);
  expect(count).toBeGreaterThan(100);
});

test('at the board, rewards without a counter have a place to fly to', async () => {
  const scene = (await loadAsset<SceneAsset>('resources/scenes/merge')).build();
  // Where a reward flies to depends on the name of the running scene.
  director.runScene(new Scene(SceneName.Merge));
  const withoutCounter = [resourcesEnum.mergeItem, resourcesEnum.inventorySlot, resourcesEnum.trophy];
  const places = scene.getComponentsInChildren(interfaceItemComponent).map(({ id }) => id);
  expect(places).toEqual(
    expect.arrayContaining(withoutCounter.map((resource) => getInterfaceItemName(resource))),
  );
});

test('the team can open its console on both boards', async () => {
  const console = () => node({ name: 'console' });
  Object.assign(devTools, { board: console, diceBoard: console });
  for (const name of ['merge', 'board-game']) {
    const { canvas } = (await loadAsset<SceneAsset>(`resources/scenes/${name}`)).build();
    expect(canvas.children.map((part) => part.name)).toContain('console');
  }
  Object.assign(devTools, { board: undefined, diceBoard: undefined });
});

test('from the room of every event, a button leads home', async () => {
  const hud = instantiate(await loadAsset<Prefab>('resources/prefabs/interface/room-hud'));
  const buttons = hud
    .getComponentsInChildren(returnFromEventInterfaceMetaComponent)
    .map(({ node, event }) => [event, node.getComponent(interfaceItemComponent)?.availableInRooms]);
  const ids: Readonly<Record<string, number>> = EventIds;
  const events = Object.entries(EventConfig).filter(([, { leaveEventRoomAction }]) => leaveEventRoomAction);
  expect(buttons).toEqual(
    expect.arrayContaining(
      events.map(([name, { relatedRoomConfigId }]) => [ids[name], [relatedRoomConfigId]]),
    ),
  );
});

test('in the rooms of both makeovers, a button shows how their own series stands', async () => {
  const hud = instantiate(await loadAsset<Prefab>('resources/prefabs/interface/room-hud'));
  const shown = hud.getComponentsInChildren(MakeOverStatusMetaComponent).flatMap(({ node, _eventsNames }) => {
    const rooms = node.getComponent(interfaceItemComponent)!.availableInRooms;
    return _eventsNames.map((name, episode) => [name, rooms[episode]]);
  });
  const episodes = Object.entries(EventConfig).filter(([name]) => /^makeover(Rudur)?\d$/.test(name));
  expect(Object.fromEntries(shown)).toEqual(
    Object.fromEntries(episodes.map(([name, { relatedRoomConfigId }]) => [name, relatedRoomConfigId])),
  );
});
