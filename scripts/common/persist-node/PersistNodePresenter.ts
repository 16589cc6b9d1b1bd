import { EventObject } from '@quorvane/corebits';
import { type Node, NotFoundError, reportError } from '@quorvane/stage';
import type { AssetsManagerResource } from '#scripts/assets-manager/AssetsManagerResource';
import { pause } from '../waits';
import type { PersistNodeController } from './PersistNodeController';

/** Milliseconds until a prefab that could not be loaded is tried again. */
const RETRY_DELAY = 1000;

/** Puts prefabs on the node that outlives the scenes. */
export class PersistNodePresenter extends EventObject {
  static readonly EVENT_ON_READY = Symbol('onReady');
  private readonly config: readonly AssetsManagerResource[];
  private controller: PersistNodeController | null = null;
  private isEverythingPlaced = false;

  constructor({ config = [] }: { config?: readonly AssetsManagerResource[] } = {}) {
    super();
    this.config = config;
  }

  /** True when everything in the configuration is in place, apart from prefabs that don't exist. */
  get isReady(): boolean {
    return this.isEverythingPlaced;
  }

  async setPersistNodeController(controller: PersistNodeController): Promise<void> {
    this.controller = controller;
    await Promise.all(this.config.map((request) => this.placeWithRetries(request)));
    this.onReady();
  }

  async requirePrefabInstance(request: AssetsManagerResource): Promise<Node> {
    if (!this.controller) throw new ReferenceError('Persist node controller is not set');
    const instance = await this.controller.loadPrefab(request);
    console.log('[PersistNodePresenter] Loaded prefab instance:\n', request, instance);
    return instance;
  }

  onReady(): void {
    this.isEverythingPlaced = true;
    this.events.emit(PersistNodePresenter.EVENT_ON_READY);
  }

  /**
   * Tries again unless the prefab doesn't exist: the first scene waits for this, so a lost connection may
   * only delay it.
   */
  private async placeWithRetries(request: AssetsManagerResource): Promise<void> {
    for (;;) {
      try {
        await this.requirePrefabInstance(request);
        return;
      } catch (error) {
        reportError(error);
        if (error instanceof NotFoundError) return;
        await pause(RETRY_DELAY);
      }
    }
  }
}

declare module '#scripts/common/services' {
  interface Services {
    PersistNodePresenter: PersistNodePresenter;
  }
}
