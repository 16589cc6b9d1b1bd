import type { SystemKey } from '../keys';
import { System } from '../systems/pipeline-system/PipelineSystem';

/** One running board game: its systems by key. */
export class Engine {
  private readonly _systems = new Map<SystemKey, System>();

  getSystem<Type extends System = System>(key: SystemKey<Type>): Type | null {
    return (this._systems.get(key) as Type | undefined) ?? null;
  }

  addSystem(key: SystemKey, system: System): void {
    // The compiler takes any `EventObject` for a system.
    if (system instanceof System) this._systems.set(key, system);
    else console.warn(`Can't add system: ${String(key)}`);
  }
}
