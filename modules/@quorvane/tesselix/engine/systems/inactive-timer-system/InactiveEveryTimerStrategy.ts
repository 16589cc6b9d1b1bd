import type { World } from '../../entities/World';
import { InactiveTimerComponent } from './InactiveTimerComponent';
import { InactiveTimerStrategy } from './InactiveTimerStrategy';

export interface InactiveEveryTimerOptions {
  world: World;
  /** 0 never reports. */
  inactiveEverySeconds: number;
}

/** Reports again and again while the player stays idle. */
export class InactiveEveryTimerStrategy extends InactiveTimerStrategy {
  private readonly _world: World;
  private readonly _inactiveEverySeconds: number;

  constructor({ world, inactiveEverySeconds }: InactiveEveryTimerOptions) {
    super();
    this._world = world;
    this._inactiveEverySeconds = inactiveEverySeconds;
  }

  override getState(): object | null {
    const seconds = this._world.getComponent(InactiveTimerComponent.KEY)?.inactiveSeconds;
    return seconds && seconds % this._inactiveEverySeconds === 0 ? {} : null;
  }
}
