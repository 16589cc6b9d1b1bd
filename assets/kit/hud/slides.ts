import { make } from '@quorvane/stage';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import {
  type ItemWindowSettings,
  interfaceItemWindowComponent,
} from '#scripts/legacy/components/interface/items/interfaceItemWindowComponent';
import { at } from '../place';

type Where = Partial<
  Pick<
    interfaceItemComponent,
    | 'availableInRooms'
    | 'unavailableInRooms'
    | 'availableOnEvents'
    | 'availableOnScenes'
    | 'unavailableOnScenes'
  >
> & { showWithWindows?: ItemWindowSettings[] };

/** The distance of a hidden item from the edge: so far outside that none can be seen beside a notch. */
const HIDDEN_OFFSET = -560;

/**
 * Returns the components that slide an item of the interface in from one side, up to `offset` from it.
 * `others` are its distances from other sides.
 */
export function slides(
  id: string,
  side: 'left' | 'top' | 'right' | 'bottom',
  offset: number,
  { showWithWindows, ...where }: Where = {},
  others: Parameters<typeof at>[0] = {},
) {
  const options = {
    id,
    percentage: false,
    [side]: true,
    [`${side}ShowPosition`]: offset,
    [`${side}HidePosition`]: HIDDEN_OFFSET,
    ...where,
  };
  const item = showWithWindows
    ? make(interfaceItemWindowComponent, { ...options, showWithWindows })
    : make(interfaceItemComponent, options);
  return [at({ ...others, [side]: HIDDEN_OFFSET }), item];
}
