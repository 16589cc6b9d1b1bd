import { make, type Node, node, Sprite } from '@quorvane/stage';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconNode } from '#scripts/meta/components/ResourceIconNode';
import { localText } from './localText';
import { frameOf, picture } from './pictures';

/** Nobody gets these as a reward. */
const NEVER_GIVEN: readonly ResourceName[] = ['mergeItem', 'realMoney', 'advertising'];

/** Whatever the player is given, with its amount in the corner. */
export function rewardIcon(size: number): Node {
  const place = { width: size, height: size, active: false };
  const item = node({ name: 'mergeItem', ...place, components: [make(Sprite)] });
  const looks = [new ResourceIconNode({ resource: resourcesEnum.mergeItem, node: item })];
  for (const [name, resource] of Object.entries(resourcesEnum)) {
    if (NEVER_GIVEN.includes(name as ResourceName) || !frameOf(`resources/${name}`)) continue;
    const shown = node({ name, ...place, components: [picture(`resources/${name}`)] });
    looks.push(new ResourceIconNode({ resource, node: shown }));
  }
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
    components: [make(ResourceIconComponent, { _resourceIconNodes: looks, _amountLabel: label })],
    children: [...looks.map((look) => look.node!), amount],
  });
}
