import { EmptyCellRetriever, type StateKey, type World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { gridOf } from '../../presentation/toolkit/boardPlaces';
import type { InventoryPopUpComponent } from './InventoryPopUpComponent';

export interface InventoryPopUpAnimationOptions {
  world: World;
  inventoryPopUp: InventoryPopUpComponent;
  /** States that lead to an offer only if they have filled the board. */
  gridCheckStates: readonly StateKey<unknown>[];
}

/** Offers an inventory slot when the player needs one. The board doesn't wait for the offer. */
export class InventoryPopUpAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: InventoryPopUpAnimationOptions) {
    super();
  }

  override build(): AnimationData[][] {
    if (!service('userStorage').isAvailablePlaceInInventory() && !this._hasRoomOnBoard()) {
      void this._options.inventoryPopUp.show();
    }
    return [];
  }

  /** Always false after states that aren't in `gridCheckStates`: then a full inventory is reason enough. */
  private _hasRoomOnBoard(): boolean {
    const { world, gridCheckStates } = this._options;
    const grid = gridOf(world);
    if (!grid || !gridCheckStates.some((key) => world.hasState(key))) return false;
    return new EmptyCellRetriever({ limit: 1 }).retrieve(grid).flat().length > 0;
  }
}
