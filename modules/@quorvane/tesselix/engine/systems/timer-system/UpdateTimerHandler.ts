import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import type { TimerComponent } from './TimerComponent';

/** Keeps up to date what depends on the time left. True when it changed something. */
export class UpdateTimerHandler {
  handle(_timer: TimerComponent, _entity: Entity, _world: World): boolean {
    return false;
  }
}
