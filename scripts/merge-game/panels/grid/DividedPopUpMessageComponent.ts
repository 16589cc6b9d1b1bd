import { component, type Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PopUpMessageComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { TextKey } from '#assets/locales/TextKey';
import { hint, refuse, shake } from '../../../common/refuse';
import { service } from '../../../common/services';
import { isSellingKnown } from '../item-info/selling';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';

const FULL = 'pop-up-field-full';

/** A board can be full before the player has learnt to sell. */
function withoutSelling(message: TextKey): TextKey {
  if (message !== FULL) return message;
  const world = service('MergeGameManager').getCurrentGame()?.getWorld();
  return world && !isSellingKnown(world) ? 'pop-up-only-merge' : message;
}

/** Says why the board did nothing, at the thing that was asked for it, or what it wants next. */
@component('DividedPopUpMessageComponent', { menu: 'MergeGame/DividedPopUpMessageComponent' })
export class DividedPopUpMessageComponent extends PopUpMessageComponent {
  sceneLayoutController: MergeGameSceneLayoutController | null = null;

  show(message: TextKey, type: string, data?: unknown): void {
    const thing = this.#thingFor(type, data) ?? this.node;
    if (type === 'hint') {
      hint(thing, message);
      return;
    }
    const bag = message === FULL && type !== 'inventory' ? this.#bagWithRoom() : null;
    refuse(thing, bag ? 'pop-up-use-bag' : withoutSelling(message));
    if (bag) shake(bag);
  }

  /** What helps on a full board, as long as something fits in. */
  #bagWithRoom(): Node | null {
    const bag = this.sceneLayoutController?.getInventorySlot();
    const hasRoom = bag?.isInventoryEnabled() && service('userStorage').isAvailablePlaceInInventory();
    return hasRoom ? bag!.node : null;
  }

  #thingFor(type: string, data: unknown): Node | null | undefined {
    if (type === 'storage') return this.sceneLayoutController?.getStorage()?.node;
    if (type === 'inventory') return this.sceneLayoutController?.getInventorySlot()?.node;
    const { entity } = (data ?? {}) as { entity?: Entity };
    return entity && viewNodeOf(entity);
  }
}
