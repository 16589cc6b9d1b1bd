import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Component, component, make, node } from '../nodes';
import { director, Scene } from '../scenes';
import { createStage } from '../testing';
import type { BundleIndex } from './BundleSource';
import { bundles } from './bundles';
import { getAsset, getAssetFrom, instantiateFrom, loadAsset, scenesFrom } from './loadAsset';
import { JsonAsset } from './media';
import { memorySource } from './memorySource';
import { definePrefab, defineScene, instantiate, Prefab } from './Prefab';
import { SpriteFrame } from './SpriteFrame';
import { Texture } from './Texture';

@component('TestPicture')
class TestPicture extends Component {
  frame: SpriteFrame | null = null;
  loads = 0;
  override onLoad(): void {
    this.loads++;
  }
}

const picture = (): SpriteFrame => new SpriteFrame(new Texture(4, 4));
const shows = (address: string) => make(TestPicture, { frame: getAsset(SpriteFrame, address) });

beforeEach(() => {
  bundles.setSource(
    memorySource({
      art: { 'items/cup': picture(), 'items/tea/pot': picture(), items: picture(), itemsBig: picture() },
      windows: {
        shop: definePrefab(() => node({ children: [instantiateFrom('windows/card')] })),
        card: definePrefab(() => node({ name: 'card', components: [shows('art/items/cup')] })),
        lost: definePrefab(() => node({ components: [shows('art/never-drawn')] })),
        chicken: definePrefab(() =>
          node({ components: [make(TestPicture)], name: getAsset(Prefab, 'windows/egg')?.name }),
        ),
        egg: definePrefab(() => node({ name: getAsset(Prefab, 'windows/chicken')?.name })),
        texts: { hello: 'Hello' },
        scene: defineScene(() => new Scene()),
      },
    }),
  );
});
afterEach(() => bundles.setSource(null));

test('look-ups find what is loaded and never load', async () => {
  expect(getAsset('art/items/cup')).toBeNull();
  expect(() => getAssetFrom('art/items/cup')).toThrow('Bundle "art" not found');
  const cup = await loadAsset<SpriteFrame>('art/items/cup');
  expect(getAsset('art/items/cup')).toBe(cup);
  expect(getAssetFrom('art', 'items/cup')).toBe(cup);
  expect([cup.name, cup.uuid]).toEqual(['cup', 'art/items/cup']);
  expect(() => getAssetFrom('art/items/tea/pot')).toThrow(
    'Resource "items/tea/pot" in bundle "art" not found',
  );
  // The cup is no prefab.
  expect(() => instantiateFrom('art/items/cup')).toThrow('not found');
  expect(await loadAsset('art/items/cup')).toBe(cup);
});

test('one address serves the picture and its texture, nothing else', async () => {
  const cup = await loadAsset(SpriteFrame, 'art', 'items/cup');
  expect(getAsset(Texture, 'art/items/cup')).toBe(cup.texture);
  expect(bundles.get('art')!.has('items/cup', Prefab)).toBe(false);
  await expect(loadAsset(Prefab, 'art/items/cup')).rejects.toThrow('not found');
});

test('a folder includes its subfolders and the asset at exactly its path; each asset can be released', async () => {
  const art = await bundles.load('art');
  expect(await bundles.load('art')).toBe(art);
  expect(art.paths('items')).toEqual(['items/cup', 'items/tea/pot', 'items']);
  const progress = vi.fn();
  expect(await art.loadFolder('items', progress)).toHaveLength(3);
  expect(progress.mock.calls).toEqual([
    [1, 3],
    [2, 3],
    [3, 3],
  ]);
  expect(art.has('itemsBig')).toBe(false);
  art.release('items/cup');
  expect([art.has('items/cup'), art.has('items')]).toEqual([false, true]);
  art.releaseAll();
  expect(art.has('items')).toBe(false);
});

test('a prefab comes with everything that it and the prefabs within it show', async () => {
  const windows = await bundles.load('windows');
  await windows.load('shop');
  const shop = instantiateFrom('windows/shop');
  const shown = shop.getComponentInChildren(TestPicture)!;
  expect(shown.frame).toBe(getAsset('art/items/cup'));
  // No component loads before its tree joins the stage.
  expect([shown.loads, shop.parent]).toEqual([0, null]);
  expect(windows.dependencies('shop').sort()).toEqual(['art/items/cup', 'windows/card', 'windows/shop']);
  expect(instantiate(shop).getComponentInChildren(TestPicture)).not.toBe(shown);
});

test('loading a prefab again restores the pictures that were released meanwhile', async () => {
  await loadAsset('windows/card');
  // Uses up the tree that was built to find the needs, and that has its picture.
  instantiateFrom('windows/card');
  bundles.get('art')!.releaseAll();
  expect(instantiateFrom('windows/card').getComponent(TestPicture)!.frame).toBeNull();
  await loadAsset('windows/card');
  expect(instantiateFrom('windows/card').getComponent(TestPicture)!.frame).not.toBeNull();
});

test('the tree that is built to find what a prefab needs is the one that is shown next', async () => {
  const build = vi.fn(() => node({ children: [instantiateFrom('windows/card')] }));
  bundles.setSource(
    memorySource({ windows: { shop: definePrefab(build), card: definePrefab(() => node({})) } }),
  );
  const windows = await bundles.load('windows');
  await windows.load('card');
  for (const _ of [1, 2]) {
    await windows.load('shop');
    instantiateFrom('windows/shop');
  }
  expect(build).toHaveBeenCalledTimes(2);
});

test('a prefab is complete even if it arrives before the prefab within it', async () => {
  let bring = (): void => {};
  const late = new Promise<void>((resolve) => {
    bring = resolve;
  });
  const frame = definePrefab(() => node({ children: [instantiateFrom('windows/frame/glass')] }));
  const glass = definePrefab(() => node({ name: 'glass' }));
  const index: BundleIndex = new Map([
    ['frame', { type: Prefab, load: async () => frame }],
    ['frame/glass', { type: Prefab, load: () => late.then(() => glass) }],
  ]);
  bundles.setSource({ index: async () => index });
  const loading = (await bundles.load('windows')).loadFolder('frame');
  setTimeout(bring);
  await loading;
  expect(instantiateFrom('windows/frame').children.map(({ name }) => name)).toEqual(['glass']);
});

test('prefabs that need each other can be loaded side by side', async () => {
  const windows = await bundles.load('windows');
  await Promise.all([windows.load('egg'), windows.load('chicken')]);
  expect(instantiateFrom('windows/egg').name).toBe('chicken');
});

test('a missing picture leaves a gap in the window, and the window still opens', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadAsset('windows/lost');
  expect(instantiateFrom('windows/lost').getComponent(TestPicture)?.frame).toBeNull();
  expect(warn).toHaveBeenCalledExactlyOnceWith('Resource "never-drawn" in bundle "art" not found');
  warn.mockRestore();
});

test('a failed load throws the original error, makes nothing available, and can be repeated', async () => {
  let online = false;
  const load = async () => {
    if (!online) throw new Error('no network');
    return picture();
  };
  const index: BundleIndex = new Map([
    ['gem', { type: SpriteFrame, load }],
    [
      'window',
      { type: Prefab, load: async () => definePrefab(() => node({ components: [shows('far/gem')] })) },
    ],
  ]);
  bundles.setSource({
    index: async () => {
      if (!online) throw new Error('no network');
      return index;
    },
  });
  await expect(bundles.load('far')).rejects.toThrow('no network');
  online = true;
  const far = await bundles.load('far');
  online = false;
  await expect(far.load('window')).rejects.toThrow('no network');
  expect(far.has('window')).toBe(false);
  online = true;
  await far.load('window');
  expect([far.has('window'), far.has('gem')]).toEqual([true, true]);
});

test('a preloaded asset can be found only after it is loaded', async () => {
  const art = await bundles.load('art');
  await art.preload('items/cup');
  expect(art.has('items/cup')).toBe(false);
  await art.load('items/cup');
  expect(art.has('items/cup')).toBe(true);
});

test('plain data is served as JSON', async () => {
  const texts = await loadAsset<JsonAsset<Record<string, string>>>('windows/texts');
  expect(texts).toBeInstanceOf(JsonAsset);
  expect(texts.json['hello']).toBe('Hello');
});

test('the director finds its scenes in bundles', async () => {
  const stage = createStage();
  director.setSceneSource(scenesFrom((name) => `windows/${name}`));
  const done = vi.fn();
  director.loadScene('scene', done);
  director.loadScene('nowhere', done);
  await vi.waitFor(() => {
    stage.advance(0);
    expect(done).toHaveBeenCalledTimes(2);
  });
  expect(director.scene?.name).toBe('scene');
  expect(done.mock.lastCall?.[0]).toMatchObject({
    message: 'Resource "nowhere" in bundle "windows" not found',
  });
});
