import { type Node, node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { picture } from './pictures';
import { rewardIcon } from './rewardIcon';

/** The size of a gift, and the distance from the middle of one to the next. */
export const GIFT = { size: 230, step: 270 };

/** The pictures have a margin, which lies outside the gift. */
const PICTURE = 296;

/** A reward that is celebrated: large, with a shadow below it. */
export function gift(): Node {
  const icon = rewardIcon(GIFT.size);
  const look = icon.getComponent(ResourceIconComponent)!;
  look._simpleNumberForResources = true;
  Object.assign(look._pictureNode!, { width: PICTURE, height: PICTURE });
  const shadow = node({ name: 'shadow', y: 8 - GIFT.size / 2, components: [picture('backdrop/foot')] });
  icon.insertChild(shadow, 0);
  return icon;
}
