import { definePrefab } from '@quorvane/stage';
import { EventIds } from '#scripts/meta/modules/events/EventIds';
import { counter } from '../../../../kit/hud/counter';

export default definePrefab(() =>
  counter('winterdices', 'winterBoardGameDiceRoll', {
    where: { availableOnEvents: [EventIds.winterBoardGame] },
  }),
);
