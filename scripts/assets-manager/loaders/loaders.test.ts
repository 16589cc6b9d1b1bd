import { bundles, errorHook, type JsonAsset, memorySource, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AssetLoader } from './AssetLoader';
import { BundleAssetLoader } from './BundleAssetLoader';
import { ChainAssetLoader } from './ChainAssetLoader';
import { GroupAssetLoader } from './GroupAssetLoader';

const picture = () => new SpriteFrame(new Texture(1, 1));

beforeEach(() => {
  bundles.setSource(
    memorySource({ ui: { 'win/a': picture(), 'win/b': { x: 1 }, 'win/c': picture(), d: {} } }),
  );
});
afterEach(() => bundles.setSource(null));

const file = (path: string) => new BundleAssetLoader({ bundle: 'ui', path });
const names = (assets: readonly { name: string }[]) => assets.map(({ name }) => name).join(' ');

/** Records every event as text. */
function logOf(loader: AssetLoader): string[] {
  const log: string[] = [];
  loader.on(AssetLoader.EVENT_PROGRESS, (percent: number, done: number, total: number) =>
    log.push(`${percent}% ${done}/${total}`),
  );
  loader.on(AssetLoader.EVENT_COMPLETED, (error: unknown, assets: readonly JsonAsset[]) =>
    log.push(`${error ? 'failed' : 'done'}: ${names(assets)}`),
  );
  return log;
}

test('all assets of one type in a folder are loaded, found and released together', async () => {
  const folder = new BundleAssetLoader({ bundle: 'ui', path: 'win', isDir: true, type: SpriteFrame });
  // Until the bundle is there, nobody knows how many files the folder has.
  expect([folder.has(), folder.totalCount]).toEqual([false, 1]);
  expect(() => folder.get()).toThrow('bundle "ui" not found');
  const log = logOf(folder);
  expect(names(await folder.load())).toBe('a c');
  expect(log).toEqual(['50% 1/2', '100% 2/2', 'done: a c']);
  expect([folder.has(), names(folder.get()), folder.completed]).toEqual([true, 'a c', true]);
  expect(new BundleAssetLoader({ bundle: 'ui', path: 'win', isDir: true }).totalCount).toBe(3);
  folder.release();
  expect(folder.has()).toBe(false);
});

test('a group adds up the progress of its members, fails if one of them does, and may be empty', async () => {
  await bundles.load('ui');
  const group = new GroupAssetLoader({ loaders: [file('win/a'), file('win/b')] });
  const log = logOf(group);
  expect(names(await group.load())).toBe('a b');
  expect(log).toEqual(['50% 1/2', '100% 2/2', 'done: a b']);

  const broken = new GroupAssetLoader({ loaders: [file('win/a'), file('nowhere')] });
  const failures = logOf(broken);
  await expect(broken.load()).rejects.toThrow('nowhere');
  expect([failures.at(-1), broken.completed]).toEqual(['failed: ', true]);

  const empty = new GroupAssetLoader({ loaders: [] });
  expect([empty.has(), empty.progress, await empty.load()]).toEqual([true, 0, []]);
});

test('progress is not added up when there is no listener for it', async () => {
  const group = new GroupAssetLoader({ loaders: [file('win/a'), file('win/b')] });
  const count = vi.spyOn(group, 'totalCount', 'get');
  await group.load();
  expect(count).not.toHaveBeenCalled();
});

test('a chain stops at its first failure, and is described by the member that is loading', async () => {
  const first = new BundleAssetLoader({ bundle: 'ui', path: 'd', description: 'first' });
  const last = file('win/a');
  const chain = new ChainAssetLoader({ loaders: [first, file('nowhere'), last] });
  const log = logOf(chain);
  first.on(AssetLoader.EVENT_PROGRESS, () => log.push(`runs ${chain.description}`));
  await expect(chain.load()).rejects.toThrow('nowhere');
  expect(log).toEqual(['runs first', '33% 1/3', 'failed: d']);
  expect(last.has()).toBe(false);
});

test('a listener that fails does not fail the load', async () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  const loader = file('d');
  for (const event of [AssetLoader.EVENT_PROGRESS, AssetLoader.EVENT_COMPLETED]) {
    loader.on(event, () => {
      throw event;
    });
  }
  expect(await loader.load()).toHaveLength(1);
  unhook();
  expect(faults).toEqual(['progress', 'completed']);
});
