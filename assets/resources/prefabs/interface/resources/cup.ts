import { definePrefab } from '@quorvane/stage';
import { counter } from '#assets/kit/hud/counter';
import { EventIds } from '#scripts/configs/event-games/EventIds';

export default definePrefab(() =>
  counter('cup', 'cup', { where: { availableOnEvents: [EventIds.championship] } }),
);
