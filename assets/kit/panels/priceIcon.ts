import { make, type Node, node } from '@quorvane/stage';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconNode } from '#scripts/meta/components/ResourceIconNode';
import { picture } from '../pictures';

/** What a tap on a button can cost or bring. */
const PRICES: readonly ResourceName[] = ['crystal', 'money', 'cup', 'energy', 'snowflake', 'advertising'];

/** The picture of one of these resources, or of one in `more`, without an amount. */
export function priceIcon(size: number, more: readonly ResourceName[] = []): Node {
  const place = { width: size, height: size };
  const looks = [...PRICES, ...more].map((name) => {
    const shown = node({ name, ...place, active: false, components: [picture(`resources/${name}`)] });
    return new ResourceIconNode({ resource: resourcesEnum[name], node: shown });
  });
  return node({
    name: 'icon',
    ...place,
    components: [make(ResourceIconComponent, { _resourceIconNodes: looks })],
    children: looks.map((look) => look.node!),
  });
}
