import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import { DataLoader } from '../load-system/DataLoader';
import type {
  RefreshEmitCountTimerComponent,
  RefreshEmitCountTimerOptions,
} from './RefreshEmitCountTimerComponent';

export class RefreshEmitCountTimerDataLoader extends DataLoader {
  constructor(private readonly _world: World) {
    super();
  }

  override load(
    key: ComponentKey<RefreshEmitCountTimerComponent>,
    data: RefreshEmitCountTimerOptions | null,
  ): void {
    const component = this._world.getEnabledComponent(key);
    if (component && data) component.nextRefreshDate = data.nextRefreshDate ?? 0;
  }
}
