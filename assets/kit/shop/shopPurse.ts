import { make, type Node } from '@quorvane/stage';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { purseRow, steadyCounter } from '../hud/counter';

/** Counters that stay in sight in the shop, keyed by the interface items to which bought resources fly. */
export const shopPurse = (counters: Readonly<Record<string, ResourceName>>): Node =>
  purseRow(
    ...Object.entries(counters).map(([id, resource]) =>
      steadyCounter(resource).attach(make(interfaceItemComponent, { id, highlightOnly: true })),
    ),
  );
