import {
  Component,
  type ComponentKey,
  ComponentKeys,
  type SavedTaskCollection,
} from '@quorvane/tesselix/engine';
import type { MergeGameManager } from '../game/MergeGameManager';
import type { GroupLimitTaskCollectionComponent } from './GroupLimitTaskCollectionComponent';

export interface TaskCollectionConfig {
  /** Maximum number of orders shown at once. */
  limit?: number;
  /** Whether the first group follows the last one. */
  loop?: boolean;
  /** Number of groups in a loop. */
  maxGroup?: number;
}

export interface TaskCollectionManagerOptions {
  /** Keyed by room or event. */
  collections?: Readonly<Record<string, TaskCollectionConfig>>;
}

export interface SavedTaskCollections {
  current: string;
  collections: Record<string, SavedTaskCollection>;
}

/** A collection of orders for each room and event, so that each of them keeps its own progress. */
export class TaskCollectionManagerComponent extends Component {
  static override readonly KEY: ComponentKey<TaskCollectionManagerComponent> = ComponentKeys.tasks;

  private readonly _configs: Readonly<Record<string, TaskCollectionConfig>>;
  private readonly _collections = new Map<string, GroupLimitTaskCollectionComponent>();
  private _mergeGameManager: MergeGameManager | null = null;

  constructor({ collections = {} }: TaskCollectionManagerOptions = {}) {
    super();
    this._configs = collections;
  }

  setMergeGameManager(manager: MergeGameManager): void {
    this._mergeGameManager = manager;
  }

  setTaskCollection(key: string, collection: GroupLimitTaskCollectionComponent): void {
    if (!this.getTaskCollectionConfig(key)) throw new Error(`Unknown task collection "${key}"`);
    this._collections.set(key, collection);
  }

  getTaskCollection(key: string): GroupLimitTaskCollectionComponent | null {
    return this._collections.get(key) ?? null;
  }

  getTaskCollectionConfig(key: string): TaskCollectionConfig | null {
    return Object.hasOwn(this._configs, key) ? this._configs[key] : null;
  }

  getTaskCollectionConfigs(): Readonly<Record<string, TaskCollectionConfig>> {
    return this._configs;
  }

  /** Depends on the open room and the running events. */
  getCurrentGameTasksKey(): string {
    return this._mergeGameManager?.getCurrentGameTasksKey() ?? '';
  }

  getCurrentTaskCollection(): GroupLimitTaskCollectionComponent {
    const key = this.getCurrentGameTasksKey();
    if (!key) throw new Error('Current task collection name is empty');
    const collection = this.getTaskCollection(key);
    if (!collection) throw new Error(`Unknown task collection "${key}"`);
    return collection;
  }

  override serialize(): SavedTaskCollections {
    const saved = [...this._collections].map(([key, collection]) => [key, collection.serialize()] as const);
    return { current: this.getCurrentGameTasksKey(), collections: Object.fromEntries(saved) };
  }
}
