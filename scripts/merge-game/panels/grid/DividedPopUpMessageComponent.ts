import { component, type Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PopUpMessageComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { refuse } from '../../../common/refuse';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';

/** Says why the board did nothing, at the thing that was asked for it. */
@component('DividedPopUpMessageComponent', { menu: 'MergeGame/DividedPopUpMessageComponent' })
export class DividedPopUpMessageComponent extends PopUpMessageComponent {
  sceneLayoutController: MergeGameSceneLayoutController | null = null;

  show(message: string, type: string, data?: unknown): void {
    refuse(this.#thingFor(type, data) ?? this.node, message);
  }

  #thingFor(type: string, data: unknown): Node | null | undefined {
    if (type === 'storage') return this.sceneLayoutController?.getStorage()?.node;
    if (type === 'inventory') return this.sceneLayoutController?.getInventorySlot()?.node;
    const { entity } = (data ?? {}) as { entity?: Entity };
    return entity && viewNodeOf(entity);
  }
}
