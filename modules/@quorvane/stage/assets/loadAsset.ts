import { Node } from '../nodes';
import type { SceneSource } from '../scenes';
import type { Asset, AssetType } from './Asset';
import type { Bundle } from './Bundle';
import { bundleNotFound, resourceNotFound, splitAddress } from './BundleSource';
import { buildQuietly } from './buildQuietly';
import { bundles } from './bundles';
import { isDryRun, noteLookUp } from './needs';
import { instantiate, Prefab, SceneAsset } from './Prefab';

/** A bundle or its name. */
type Place = string | Bundle;

/** Loads an asset, and its bundle if needed. */
export async function loadAsset<T extends Asset = Asset>(address: string): Promise<T>;
export async function loadAsset<T extends Asset>(type: AssetType<T>, address: string): Promise<T>;
export async function loadAsset<T extends Asset>(type: AssetType<T>, bundle: Place, path: string): Promise<T>;
export async function loadAsset(...args: LookUp): Promise<Asset> {
  const { type, bundle, path } = read(args);
  if (typeof path !== 'string') throw new Error('Not supported argument type');
  // Callers may rely on finishing their own work first, even if the asset is loaded already.
  await new Promise<void>((resolve) => setTimeout(resolve));
  const from = typeof bundle === 'string' ? await bundles.load(bundle) : bundle;
  // Runs even if the asset is loaded: something that it needs may have been released since.
  return from.load(path, undefined, type);
}

/** Returns a loaded asset or null. Never loads. */
export function getAsset<T extends Asset = Asset>(address: string): T | null;
export function getAsset<T extends Asset>(type: AssetType<T>, address: string): T | null;
export function getAsset<T extends Asset>(type: AssetType<T>, bundle: Place, path: string): T | null;
export function getAsset(...args: LookUp): Asset | null {
  const { type, bundle, path } = read(args);
  if (typeof path !== 'string') return null;
  const name = typeof bundle === 'string' ? bundle : bundle.name;
  const from = typeof bundle === 'string' ? bundles.get(bundle) : bundle;
  const asset = from?.get(path, type) ?? null;
  noteLookUp(`${name}/${path}`, asset !== null);
  return asset;
}

/** Returns a loaded asset or throws an error that says what is missing. Never loads. */
export function getAssetFrom<T extends Asset = Asset>(address: string, type?: AssetType<T>): T;
export function getAssetFrom<T extends Asset = Asset>(bundle: string, path: string): T;
export function getAssetFrom<T extends Asset>(address: string, second?: AssetType<T> | string): T {
  const [name, path] = typeof second === 'string' ? [address, second] : splitAddress(address);
  const bundle = bundles.get(name);
  const asset = bundle?.get(path, typeof second === 'string' ? undefined : second);
  noteLookUp(`${name}/${path}`, !!asset);
  // A tree that is built only to find out its needs goes on without the asset, to report all of them at once.
  if (asset || isDryRun()) return asset as T;
  throw bundle ? resourceNotFound(path, name) : bundleNotFound(name);
}

/** Returns an independent tree. A prefab given by its address must have been loaded before. */
export function instantiateFrom(original: Prefab | Node | string): Node {
  if (typeof original !== 'string') return instantiate(original);
  if (isDryRun() && !getAsset(Prefab, original)) return new Node();
  return instantiate(getAssetFrom(original, Prefab));
}

/** Lets the director find scenes among the bundles. */
export function scenesFrom(addressOf: (name: string) => string): SceneSource {
  return {
    async load(name, progress) {
      const [bundle, path] = splitAddress(addressOf(name));
      const from = await bundles.load(bundle);
      const scene = await from.load(path, progress, SceneAsset, 'scene');
      await buildQuietly([scene]);
      return () => scene.build();
    },
  };
}

type LookUp =
  [address: string] | [type: AssetType, address: string] | [type: AssetType, bundle: Place, path: string];

function read(args: LookUp): { type?: AssetType; bundle: Place; path: unknown } {
  if (args.length === 3) return { type: args[0], bundle: args[1], path: args[2] };
  const [type, address] = args.length === 2 ? args : [undefined, args[0]];
  if (typeof address !== 'string') return { type, bundle: '', path: address };
  const [bundle, path] = splitAddress(address);
  return { type, bundle, path };
}
