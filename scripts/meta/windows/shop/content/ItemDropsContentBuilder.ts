import type { ActionId } from '@quorvane/playrig';
import { config } from '#scripts/configs/config';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';
import type { EventGame } from '../../../modules/events/EventGame';
import type { ShopContext } from './ShopContext';
import type { ItemDropsContent } from './ShopWindowContent';

/** An event whose cards come in packs. */
interface CardCollection {
  isPackMergeItem?(itemName: string): boolean;
  getPackByMergeItem?(itemName: string): object;
  getConfig?(): { showInfoWindowAction?: ActionId };
}

/** Tells what the player may get out of an item. */
export class ItemDropsContentBuilder {
  constructor(
    private readonly mergeHelper: Pick<MergeHelper, 'getMergeItemAfterChanging' | 'getMergeItemConfig'>,
  ) {}

  build(
    reward: ShopReward | undefined,
    event?: EventGame | null,
    context?: ShopContext,
  ): ItemDropsContent | undefined {
    if (reward?.mergeItemId === undefined) return undefined;
    return this.getGenerated(reward.mergeItemId) ?? getCards(reward.mergeItemId, event, context);
  }

  getGenerated(itemId: number): ItemDropsContent | undefined {
    const { mergeHelper } = this;
    // A closed chest shows what it makes once it is open.
    const opened = mergeHelper.getMergeItemAfterChanging(itemId);
    const item = (opened && mergeHelper.getMergeItemConfig(opened)) || mergeHelper.getMergeItemConfig(itemId);
    const outputs = Object.keys(item?.generator?.entities ?? {});
    if (outputs.length === 0) return undefined;
    return { drop: outputs.map((id) => ({ id })), maxCount: item?.generator?.maxGenerationCount };
  }
}

function getCards(
  itemId: number,
  event?: EventGame | null,
  context?: ShopContext,
): ItemDropsContent | undefined {
  // `event` only sells the packs. The cards are collected in its parent event.
  const parent = event?.config?.parentEventName;
  const events = context?.shopManager.eventGameManager;
  const collection = parent && (events?.getEventByName(parent) as CardCollection | null | undefined);
  const name = String(config.merge.items[itemId]);
  if (!collection?.isPackMergeItem?.(name) || !collection.getPackByMergeItem) return undefined;
  const { showInfoWindowAction } = collection.getConfig?.() ?? {};
  return { showInfoWindowAction, pack: collection.getPackByMergeItem(name) };
}
