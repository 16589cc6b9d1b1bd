import { bundles, memorySource, SpriteFrame } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { createEvent } from '#scripts/meta/modules/events/events.fixture';
import { AssetsManager } from './AssetsManager';
import { AssetsManagerBundleResolver } from './AssetsManagerBundleResolver';
import type { AssetsManagerRequestGroup } from './AssetsManagerRequest';
import type { AssetsManagerResource } from './AssetsManagerResource';
import { ChainAssetLoader } from './loaders/ChainAssetLoader';
import { GroupAssetLoader } from './loaders/GroupAssetLoader';
import { AssetsManagerBundleStrategy } from './strategies/AssetsManagerBundleStrategy';
import { AssetsManagerCharactersStrategy } from './strategies/AssetsManagerCharactersStrategy';
import { AssetsManagerPreloadCharactersStrategy } from './strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadRoomPreviewStrategy } from './strategies/AssetsManagerPreloadRoomPreviewStrategy';
import { AssetsManagerPreloadWindowsStrategy } from './strategies/AssetsManagerPreloadWindowsStrategy';
import { AssetsManagerWindowStrategy } from './strategies/AssetsManagerWindowStrategy';

afterEach(() => bundles.setSource(null));

const manager = new AssetsManager({
  defaultResolverKey: 'bundle',
  defaultStrategyKey: 'bundle',
  resolvers: { bundle: new AssetsManagerBundleResolver() },
  strategies: { bundle: new AssetsManagerBundleStrategy(), nothing: { getResources: () => [] } },
});
const at = (path: string) => ({ options: { path } });
const paths = (resources: readonly AssetsManagerResource[]) =>
  resources.map(({ bundle, path, isDir }) => `${bundle}/${path}${isDir ? '/*' : ''}`);

test('a loaded asset can be found until it is released', async () => {
  bundles.setSource(memorySource({ resources: { 'a/b': {}, c: {} } }));
  expect(manager.hasAsset(at('resources/a/b'))).toBe(false);
  const heard: number[] = [];
  const request = { ...at('resources/a/b'), resourceLoadCallback: (percent: number) => heard.push(percent) };
  const asset = await manager.loadAsset(request);
  expect([asset?.uuid, heard, manager.getAsset(at('resources/a/b'))]).toEqual([
    'resources/a/b',
    [100],
    asset,
  ]);
  manager.releaseAsset(at('resources/a/b'));
  expect(manager.hasAsset(at('resources/a/b'))).toBe(false);
});

test('requests load in parallel, or one after another if one of several is a group', () => {
  const inner: AssetsManagerRequestGroup = [at('a/1'), at('a/2')];
  const kinds = [[at('a/1')], [at('a/1'), at('a/2')], [at('a/1'), inner], [inner], []].map(
    (requests) => manager.getLoaderByRequests(requests)?.constructor,
  );
  expect(kinds).toEqual([GroupAssetLoader, GroupAssetLoader, ChainAssetLoader, GroupAssetLoader, undefined]);
});

test('an empty list finds nothing and cannot be loaded; a request for nothing counts as loaded', async () => {
  expect([manager.hasAssets([]), manager.getAssets([])]).toEqual([false, []]);
  await expect(manager.loadAssets([])).rejects.toThrow();
  const nothing = { strategy: 'nothing' };
  expect([manager.hasAsset(nothing), await manager.loadAsset(nothing)]).toEqual([true, undefined]);
});

test('an error names unknown keys', async () => {
  expect(() => manager.hasAsset({ strategy: 'x' })).toThrow('assets resolver strategy "x" not found');
  await expect(manager.loadAsset({ resolver: 'y' })).rejects.toThrow('invalid assets resolver "y"');
});

const windows = {
  wood: { prefab: 'ui/wood', parent: 'base' },
  base: { prefab: 'ui/base' },
  shop: { prefab: 'ui/shop', parent: 'wood', layouts: { header: { prefab: 'parts/header' } } },
  gift: { prefab: 'ui/gift' },
  map: { prefab: 'ui/map' },
};
/** The player is in room 5. */
const userStorage = { getParam: <T>() => 5 as T };
const running = createEvent('xmas');
running.isActive = true;
const eventGameManager = new EventGameManager({
  events: [running, createEvent('halloween'), createEvent('easter', { enabled: false })],
});

test('a window loads with its templates, and the event and the room decide what is preloaded', () => {
  const config = windows;
  expect(paths(new AssetsManagerWindowStrategy({ config }).getResources({ windowKey: 'shop' }))).toEqual([
    'ui/shop',
    'parts/header',
    'ui/wood',
    'ui/base',
  ]);
  const options = {
    config,
    userStorage,
    eventGameManager,
    defaultPreloadConfig: ['base'],
    // Windows are only loaded for running events.
    eventsPreloadConfig: { xmas: ['gift'], halloween: ['shop'] },
    roomsPreloadConfig: { 4: ['shop'], 5: ['map'] },
  };
  const preloaded = new AssetsManagerPreloadWindowsStrategy(options);
  expect(paths(preloaded.getResources({}))).toEqual(['ui/base', 'ui/gift', 'ui/map']);
  const broken = new AssetsManagerPreloadWindowsStrategy({ ...options, defaultPreloadConfig: ['none'] });
  expect(() => broken.getResources({})).toThrow('window "none" not found');
});

const place = { bundle: 'resources', dir: 'characters', spritePath: 'sprite', iconsPath: 'icons' };
const [RIROV, DORAVI] = [0, 1];

test.each([
  [{ type: 'sprite', emotion: 'happy' }, 'sprite/Doravi_happy'],
  [{ type: 'sprite' }, 'sprite/*'],
  [{ type: 'icon', index: 2 }, 'icons/Doravi-2'],
  [{ type: 'icon', index: 2, eventName: 'xmas' }, 'icons/xmas-Doravi-2'],
  [{ type: 'icon', eventName: 'xmas' }, 'icons/*'],
])('the request %o for a character leads to "%s"', (request, path) => {
  const strategy = new AssetsManagerCharactersStrategy(place);
  const [resource] = strategy.getResources({ ...request, character: DORAVI });
  expect([paths([resource!]), resource!.type]).toEqual([
    [`resources/characters/Doravi/${path}`],
    SpriteFrame,
  ]);
});

test('characters and rooms of the journal are loaded when it can be opened, or on request', () => {
  let isReadable = false;
  const condition = { check: () => isReadable };
  const characters = new AssetsManagerPreloadCharactersStrategy({
    ...place,
    userStorage,
    eventGameManager,
    defaultPreloadConfig: { [DORAVI]: { icons: [1], sprite: true } },
    // An event that is available needs its characters, even before it runs. Easter isn't available.
    eventsPreloadConfig: { halloween: { [RIROV]: { icons: [3] } }, easter: { [RIROV]: { icons: true } } },
    roomsPreloadConfig: { 5: { [RIROV]: { sprite: ['sad'] } } },
    journalCharactersConfig: { a: { character: DORAVI, emotion: 'love' } },
    journalPreloadCondition: condition,
    roomPackCharactersConfig: { 7: { character: RIROV, emotion: 'wink' } },
    roomOffersModule: { getRoomPackWindowContent: () => ({ roomId: 7, offerId: '' }) },
  });
  const previews = new AssetsManagerPreloadRoomPreviewStrategy({
    bundle: 'resources',
    dir: 'room-preview',
    condition,
    config: { 10: 'late', 2: 'early' },
  });
  const always = [
    'Doravi/icons/Doravi-1',
    'Doravi/sprite/*',
    'Rirov/icons/halloween-Rirov-3',
    'Rirov/sprite/Rirov_sad',
    'Rirov/sprite/Rirov_wink',
  ].map((path) => `resources/characters/${path}`);
  expect([paths(characters.getResources({})), paths(previews.getResources({}))]).toEqual([always, []]);
  isReadable = true;
  expect(paths(characters.getResources({}))).toContain('resources/characters/Doravi/sprite/Doravi_love');
  isReadable = false;
  expect(paths(previews.getResources({ preload: true }))).toEqual([
    'resources/room-preview/early',
    'resources/room-preview/late',
  ]);
});
