import {
  type Asset,
  type AssetType,
  type Bundle,
  bundles,
  globals,
  instantiate,
  type LoadProgress,
  type Node,
  Prefab,
  splitAddress,
} from '@quorvane/stage';
import { sheetsReady } from '#scripts/common/picturesReady';
import { config } from '#scripts/configs/config';
import * as assetNames from './assetNames';
import { MainResources } from './MainResources';

type Prefabs = Record<number, Prefab | null>;
type LoadOne = (roomId: number, itemId: number, progress?: LoadProgress) => Promise<Prefab>;

/** Returns a function that makes a callback for each of several loads. `progress` gets their sums. */
function shared(progress?: LoadProgress): () => LoadProgress {
  const parts: [current: number, target: number][] = [];
  return () => {
    const part = parts.push([0, 0]) - 1;
    return (current, target) => {
      parts[part] = [current, target];
      const sum = (index: 0 | 1): number => parts.reduce((total, counts) => total + counts[index], 0);
      progress?.(sum(0), sum(1));
    };
  };
}

/**
 * Rooms and what stands in them: an item's prefab has its behaviour, its view the pictures. They stay loaded
 * until their room is released, and the views of characters even longer.
 */
export class RoomAssets extends MainResources {
  readonly getRoomBundleName = assetNames.getRoomBundleName;
  readonly getItemPath = assetNames.getItemPath;
  readonly getItemViewPath = assetNames.getItemViewPath;

  readonly loaded = {
    bundles: [] as string[],
    roomsPrefabs: {} as Prefabs,
    itemsPrefabs: {} as Prefabs,
    itemsViewsPrefabs: {} as Prefabs,
  };

  async loadRoomBundle(roomId: number, progress?: LoadProgress): Promise<Bundle> {
    const name = assetNames.getRoomBundleName(roomId);
    const cached = bundles.get(name);
    if (cached) return cached;
    try {
      const bundle = await bundles.load(name);
      if (!this.loaded.bundles.includes(name)) this.loaded.bundles.push(name);
      progress?.(1, 1);
      return bundle;
    } catch (error) {
      throw new Error(`error load bundle ${error}`, { cause: error });
    }
  }

  async loadResourceFromBundle<T extends Asset>(
    bundle: Bundle,
    type: AssetType<T>,
    path: string,
    progress?: LoadProgress,
  ): Promise<T> {
    try {
      return await bundle.load(path, progress, type);
    } catch (error) {
      throw new Error(`error load resource ${error}`, { cause: error });
    }
  }

  loadRoom(roomId: number, progress?: LoadProgress): Promise<Prefab> {
    return this.loadCached(this.loaded.roomsPrefabs, roomId, roomId, 'room', progress);
  }

  /** Loads the room together with its scenery, which would otherwise load when it is first shown. */
  async fetchRoom(roomId: number): Promise<void> {
    await this.loadRoom(roomId);
    await bundles.get(assetNames.getRoomBundleName(roomId))?.fetchPictures('room');
  }

  loadItem(roomId: number, itemId: number, progress?: LoadProgress): Promise<Prefab> {
    const path = assetNames.getItemPath(itemId);
    return this.loadCached(this.loaded.itemsPrefabs, itemId, roomId, path, progress);
  }

  loadItemView(roomId: number, itemId: number, progress?: LoadProgress): Promise<Prefab> {
    const path = assetNames.getItemViewPath(itemId);
    return this.loadCached(this.loaded.itemsViewsPrefabs, itemId, roomId, path, progress);
  }

  /** Loads an item's view, and waits until the item can be drawn as soon as it is placed. */
  async preloadItemView(roomId: number, itemId: number): Promise<void> {
    const { uuid } = await this.loadItemView(roomId, itemId);
    const [bundle, path] = splitAddress(uuid);
    await sheetsReady((await bundles.get(bundle)?.sheetsOf(path)) ?? []);
  }

  loadItems(roomId: number, itemIds: readonly number[], progress?: LoadProgress): Promise<Prefabs> {
    return this.loadAll(this.loadItem, roomId, itemIds, progress);
  }

  loadItemsViews(roomId: number, itemIds: readonly number[], progress?: LoadProgress): Promise<Prefabs> {
    return this.loadAll(this.loadItemView, roomId, itemIds, progress);
  }

  async getRoom(roomId: number): Promise<Node> {
    const room = instantiate(await this.loadRoom(roomId));
    const component = room.getComponent('roomMetaComponent');
    // A room that uses the assets of another one also gets that one's prefab.
    if (component && assetNames.bundleRoomId(roomId) !== roomId)
      Object.assign(component, { roomConfig: roomId });
    return room;
  }

  async getItem(roomId: number, itemId: number, properties: object = {}): Promise<Node> {
    const item = instantiate(await this.loadItem(roomId, itemId));
    const component = item.getComponent('baseItemMetaComponent');
    if (component) Object.assign(component, { itemConfigId: itemId }, properties);
    return item;
  }

  async getItemView(roomId: number, itemId: number): Promise<Node> {
    return instantiate(await this.loadItemView(roomId, itemId));
  }

  getItems(roomId: number, itemIds: readonly number[]): Promise<Record<number, Node>> {
    return byId(itemIds, (itemId) => this.getItem(roomId, itemId));
  }

  getItemsViews(roomId: number, itemIds: readonly number[]): Promise<Record<number, Node>> {
    return byId(itemIds, (itemId) => this.getItemView(roomId, itemId));
  }

  async releaseRoom(roomId: number): Promise<void> {
    const items = Object.values(config.meta.itemsConfig).filter(({ rooms }) => rooms.includes(roomId));
    const itemIds = items.map(({ configId }) => configId);
    // For a furniture shop that keeps its contents here. The current one doesn't.
    globals['itemsShopCache'] = {};
    this.releaseItemsResources(itemIds);
    this.releaseItemsViewsResources(itemIds);
    this.releaseRoomResources(roomId);
  }

  releaseRoomResources(roomId: number): void {
    this.loaded.roomsPrefabs[roomId] = null;
    bundles.get(assetNames.getRoomBundleName(roomId))?.releaseAll();
  }

  releaseItemsResources(itemIds: readonly number[]): void {
    release(this.loaded.itemsPrefabs, itemIds);
  }

  /** Keeps the views of characters, who also appear in the next room. */
  releaseItemsViewsResources(itemIds: readonly number[]): void {
    const { itemGroups, itemsConfig } = config.meta;
    const furniture = itemIds.filter((id) => itemsConfig[id]?.group !== itemGroups.character);
    release(this.loaded.itemsViewsPrefabs, furniture);
  }

  private async loadCached(
    cache: Prefabs,
    id: number,
    roomId: number,
    path: string,
    progress?: LoadProgress,
  ): Promise<Prefab> {
    const known = cache[id];
    if (known) return known;
    const part = shared(progress);
    const bundle = await this.loadRoomBundle(roomId, part());
    const prefab = await this.loadResourceFromBundle(bundle, Prefab, path, part());
    cache[id] = prefab;
    return prefab;
  }

  private loadAll(
    load: LoadOne,
    roomId: number,
    itemIds: readonly number[],
    progress?: LoadProgress,
  ): Promise<Record<number, Prefab>> {
    const part = shared(progress);
    return byId(itemIds, (itemId) => load.call(this, roomId, itemId, part()));
  }
}

async function byId<T>(ids: readonly number[], load: (id: number) => Promise<T>): Promise<Record<number, T>> {
  return Object.fromEntries(await Promise.all(ids.map(async (id) => [id, await load(id)] as const)));
}

function release(cache: Prefabs, ids: readonly number[]): void {
  for (const id of ids) {
    const [bundle, path] = splitAddress(cache[id]?.uuid ?? '');
    bundles.get(bundle)?.release(path);
    cache[id] = null;
  }
}
