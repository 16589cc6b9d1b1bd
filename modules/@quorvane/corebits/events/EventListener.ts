import type { AnyFunction, EventKey } from '../types';
import type { EventEmitter } from './EventEmitter';

/** Added by `EventListener`: the component remembers its targets and stops listening when destroyed. */
export interface ListeningMembers {
  listenTo<A extends unknown[]>(target: EventEmitter, key: EventKey, callback: (...args: A) => unknown): void;
  /** Without a target, stops listening to everything. */
  stopListen(target?: EventEmitter | null, key?: EventKey | null, callback?: AnyFunction | null): void;
  onDestroy(): void;
}

interface Destroyable {
  onDestroy?(): void;
}

/** Mix-in for components: `class Scene extends EventListener(SceneComponent)`. */
export function EventListener<T extends object>(
  Base: abstract new () => T,
): abstract new () => T & ListeningMembers {
  abstract class Listening extends (Base as abstract new () => Destroyable) implements ListeningMembers {
    private targets: Set<EventEmitter> | null = null;

    listenTo<A extends unknown[]>(
      target: EventEmitter,
      key: EventKey,
      callback: (...args: A) => unknown,
    ): void {
      this.targets ??= new Set();
      this.targets.add(target);
      target.on(key, callback, this);
    }

    stopListen(target?: EventEmitter | null, key?: EventKey | null, callback?: AnyFunction | null): void {
      if (target) {
        target.remove(key, callback, this);
        return;
      }
      for (const remembered of this.targets ?? []) remembered.remove(null, null, this);
      this.targets = null;
    }

    override onDestroy(): void {
      super.onDestroy?.();
      this.stopListen();
    }
  }
  return Listening as unknown as abstract new () => T & ListeningMembers;
}
