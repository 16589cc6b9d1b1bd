import { component, type Node } from '@quorvane/stage';
import type { Entity, World } from '@quorvane/tesselix/engine';
import { PopUpMessageComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { TextKey } from '#assets/locales/TextKey';
import { hint, refuse, shake } from '#scripts/common/refuse';
import { service } from '#scripts/common/services';
import { SimilarNotTaskMergeHelpStrategy } from '../../hints/SimilarNotTaskMergeHelpStrategy';
import { CustomMergeStrategy } from '../../merging/CustomMergeStrategy';
import { SimilarMergeHelpAnimationBuilder } from '../../presentation/flights/SimilarMergeHelpAnimationBuilder';
import { playSound } from '../../presentation/toolkit/sounds';
import { isSellingUnlocked, isStuck } from '../item-info/selling';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';

const BOARD_FULL = 'pop-up-field-full';
const merging = new CustomMergeStrategy();
const mergeHint = new SimilarMergeHelpAnimationBuilder();

/** What to do on a full board. Players who can't both merge and sell don't get the usual message. */
function adviceFor(world?: World | null): TextKey {
  if (!world) return BOARD_FULL;
  if (isStuck(world)) return 'pop-up-only-remove';
  return isSellingUnlocked(world) ? BOARD_FULL : 'pop-up-only-merge';
}

/** Shows why the board did nothing, next to the thing concerned, or a hint about what to do next. */
@component('DividedPopUpMessageComponent', { menu: 'MergeGame/DividedPopUpMessageComponent' })
export class DividedPopUpMessageComponent extends PopUpMessageComponent {
  sceneLayoutController: MergeGameSceneLayoutController | null = null;

  /**
   * `type` says where the message appears: "storage" and "inventory" at these buttons, "field" at the item in
   * `data`. A "hint" appears there, too, but doesn't refuse anything.
   */
  show(message: TextKey, type: string, data?: unknown): void {
    const { entity } = (data ?? {}) as { entity?: Entity };
    const thing = this.#thingFor(type, entity) ?? this.node;
    if (type === 'hint') {
      // A touch leaves the sound to its message.
      playSound('select');
      hint(thing, message);
      return;
    }
    if (message === BOARD_FULL) this.#refuseOnFullBoard(thing, type === 'field', entity);
    else refuse(thing, message);
  }

  /** Suggests a merge before the bag, which fills up, and a sale, which loses something. */
  #refuseOnFullBoard(thing: Node, isOnBoard: boolean, tapped?: Entity): void {
    const world = service('MergeGameManager').getCurrentGame()?.getWorld();
    // One of the two may be under a web.
    const pair =
      world && new SimilarNotTaskMergeHelpStrategy({ world, mergeSystem: merging }).getHelp(tapped);
    if (pair) {
      refuse(thing, 'pop-up-only-merge');
      mergeHint.show(pair);
      return;
    }
    // The bag doesn't help an item that can't be taken out of it. The storage looks like a bag itself.
    const bag = isOnBoard ? this.#bagWithRoom() : null;
    refuse(thing, bag ? 'pop-up-use-bag' : adviceFor(world));
    if (bag) shake(bag);
  }

  /** The inventory, which helps with a full board as long as it has room. */
  #bagWithRoom(): Node | null {
    const bag = this.sceneLayoutController?.getInventorySlot();
    const hasRoom = bag?.isInventoryEnabled() && service('userStorage').isAvailablePlaceInInventory();
    return hasRoom ? bag!.node : null;
  }

  #thingFor(type: string, entity?: Entity): Node | null | undefined {
    if (type === 'storage') return this.sceneLayoutController?.getStorage()?.node;
    if (type === 'inventory') return this.sceneLayoutController?.getInventorySlot()?.node;
    return entity && viewNodeOf(entity);
  }
}
