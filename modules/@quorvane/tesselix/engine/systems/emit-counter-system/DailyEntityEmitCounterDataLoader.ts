import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import { DataLoader } from '../load-system/DataLoader';
import type {
  DailyEntityEmitCounterComponent,
  DailyEntityEmitCounterOptions,
} from './DailyEntityEmitCounterComponent';

export class DailyEntityEmitCounterDataLoader extends DataLoader {
  private readonly _world: World;

  constructor({ world }: { world: World }) {
    super();
    this._world = world;
  }

  override load(
    key: ComponentKey<DailyEntityEmitCounterComponent>,
    data: DailyEntityEmitCounterOptions | null,
  ): void {
    const component = this._world.getEnabledComponent(key);
    if (!component || !data) return;
    component.nextRefreshDate = data.nextRefreshDate ?? 0;
    if (data.counters) component.counters = data.counters;
  }
}
