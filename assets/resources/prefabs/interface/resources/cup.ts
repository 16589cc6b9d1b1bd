import { definePrefab } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { counter } from '../../../../kit/hud/counter';

export default definePrefab(() =>
  counter('cup', 'cup', { where: { availableOnEvents: [EventIds.championship] } }),
);
