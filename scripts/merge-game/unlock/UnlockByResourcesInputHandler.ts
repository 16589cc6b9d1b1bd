import {
  type Input,
  InputHandler,
  type InputType,
  LockComponent,
  type UnlockResource,
  type World,
} from '@quorvane/tesselix/engine';
import { UnlockByResourcesComponent } from './UnlockByResourcesComponent';
import { UnlockByResourcesSystem } from './UnlockByResourcesSystem';

/** The player wants to pay for a lock that has a price. */
export class UnlockByResourcesInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'unlockByResources';

  override handle({ type, data }: Input, previous: Input | null, world: World): boolean {
    if (type !== UnlockByResourcesInputHandler.INPUT_TYPE) return false;
    const source = data.grid && data.cell ? data : (previous?.data ?? data);
    const { grid, cell } = source;
    const entity = cell?.getEntity();
    const lock = entity?.getEnabledComponent(LockComponent.KEY);
    const prices = entity?.getEnabledComponent(UnlockByResourcesComponent.KEY);
    if (!grid || !cell || !entity || !lock || !prices?.getUnlockResource(lock.type)) return false;
    // Of several prices the player has chosen one, so the input names what is to be paid.
    const resource = source['resource'] as UnlockResource | undefined;
    world.setState(UnlockByResourcesSystem.STATE_DO_UNLOCK_BY_RESOURCE, { grid, cell, entity, resource });
    return true;
  }
}
