import type { Node } from '@quorvane/stage';
import { metaHelper } from '../../services/metaHelper';
import { itemViewMetaComponent } from './itemViewMetaComponent';

/** Returns what cards show of an item, or null if its view has no picture for them. */
export async function cardPicture(roomId: number, itemId: number): Promise<Node | null> {
  const view = await metaHelper.getItemView(roomId, itemId);
  const picture = view.getComponent(itemViewMetaComponent)?.shop ?? null;
  if (picture) {
    picture.removeFromParent();
    picture.active = true;
  } else console.error('Invalid itemView for itemConfigId', itemId);
  view.destroy();
  return picture;
}
