import { make, type Node } from '@quorvane/stage';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { purseRow, steadyCounter } from '../hud/counter';

/**
 * Stays in sight while the player buys one thing after the other. What is bought finds its counter by these
 * names.
 */
export const shopPurse = (counters: Readonly<Record<string, ResourceName>>): Node =>
  purseRow(
    ...Object.entries(counters).map(([id, resource]) =>
      steadyCounter(resource).attach(make(interfaceItemComponent, { id, highlightOnly: true })),
    ),
  );
