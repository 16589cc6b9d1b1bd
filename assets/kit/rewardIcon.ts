import { isDryRun, make, type Node, node, Sprite } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { localText } from './localText';
import { frameOf } from './pictures';

const pictures = Object.keys(resourcesEnum).map((name) => `resources/${name}`);

/** The picture of any reward, with its amount in the corner. */
export function rewardIcon(size: number): Node {
  // Pictures that are looked up now are loaded with the icon, which may have to show any of them.
  if (isDryRun()) for (const path of pictures) frameOf(path);
  const shown = node({
    name: 'picture',
    width: size,
    height: size,
    active: false,
    components: [make(Sprite)],
  });
  const { node: amount, label } = localText('amount', {
    name: 'amount',
    x: size / 2 - 8,
    y: 20 - size / 2,
    anchorX: 1,
    label: { fontSize: Math.round(size / 3.4), wrap: false },
  });
  return node({
    name: 'reward',
    width: size,
    height: size,
    components: [make(ResourceIconComponent, { _pictureNode: shown, _amountLabel: label })],
    children: [shown, amount],
  });
}
