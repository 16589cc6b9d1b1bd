import { ease, globalEvents, scaleTo } from '@quorvane/stage';
import type { CellRecord, State } from '@quorvane/tesselix/engine';
import { ActionAnimation, AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { HudEvents } from '#scripts/common/HudEvents';
import { itemNode } from '../toolkit/itemViews';

/** An item that was bought back grows into its cell. */
export class UndoSaleAnimationBuilder extends GameActionBuilder {
  override build(state: State<Partial<CellRecord>> | null): AnimationData[][] {
    const { cell, entity } = state?.data ?? {};
    const node = itemNode(entity);
    const place = itemNode(cell);
    if (!node || !place) return [[]];
    const { scale } = node;
    node.scale = 0;
    node.position = place.position;
    globalEvents.emit(HudEvents.UPDATE_COUNTERS);
    return [[new AnimationData(entity, new ActionAnimation(ease(scaleTo(0.15, scale), 'sineIn'), node))]];
  }
}
