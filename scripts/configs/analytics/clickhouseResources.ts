import { config } from '../config';
import type { ResourceName } from '../general/resourcesEnum';
import { type AnalyticsData, isSet } from './AnalyticsEventMap';
import { idOf, type StatisticsRow, text } from './clickhouseRecord';

const reported: ResourceName[] = [
  'crystal',
  'money',
  'energy',
  'cup',
  'halloweenLevel',
  'christmasLevel',
  'valentineLevel',
  'officePartyLevel',
  'officePartyNewLevel',
  'cashDashLevel',
  'swimDayLevel',
  'gardenPartyLevel',
  'xmasLevel',
  'newYearLevel',
  'springPassLevel',
  'summerPassLevel',
  'makeover2Level',
  'makeover1Level',
  'makeover3Level',
  'makeover2AnnouncementLevel',
  'makeover3AnnouncementLevel',
  'autumnPassLevel',
  'winterPassLevel',
  'boardGameCrystal',
  'boardGameDiceRoll',
  'boardGamePremiumPlayer',
  'boardGamePassLevel',
  'boardGamePassPoint',
  'makeoverRudur1Level',
  'makeoverRudur2Level',
  'makeoverRudur3Level',
  'makeoverRudur2AnnouncementLevel',
  'makeoverRudur3AnnouncementLevel',
  'freeUnlock',
  'springBoardGameDiceRoll',
  'springBoardGamePremiumPlayer',
  'springBoardGamePassLevel',
  'springBoardGamePassPoint',
  'summerBoardGameDiceRoll',
  'summerBoardGamePremiumPlayer',
  'summerBoardGamePassLevel',
  'summerBoardGamePassPoint',
  'autumnBoardGameDiceRoll',
  'autumnBoardGamePremiumPlayer',
  'autumnBoardGamePassLevel',
  'autumnBoardGamePassPoint',
  'winterBoardGameDiceRoll',
  'winterBoardGamePremiumPlayer',
  'winterBoardGamePassLevel',
  'winterBoardGamePassPoint',
  'preciseThrowDarts',
  'preciseThrowLevel',
];
const reportedIds = new Set<unknown>(reported.map((name) => config.general.resources[name]));

const kinds: Record<string, string> = { give: 'earn', take: 'spend' };

/** A room task takes the place of the source, as the endpoint has no columns for both. */
function origin({ sourceId, taskId, tasksGroupId }: AnalyticsData): StatisticsRow['ints'] {
  if (typeof taskId === 'number') return [taskId, tasksGroupId];
  return [typeof sourceId === 'number' ? sourceId : idOf(config.merge.items, sourceId)];
}

export function resourceRows(data: AnalyticsData, extra: AnalyticsData): (StatisticsRow | false)[] {
  const { type = '', resourceId, resourceName, delta, source, sourceType } = data;
  const kind = Object.hasOwn(kinds, type) && reportedIds.has(resourceId) && kinds[type];
  return [
    Boolean(kind) && {
      name: `${kind}_virtual_currency_${resourceName}`,
      floats: [delta, extra.amountBefore],
      strings: [isSet(source) ? text(source) : undefined, isSet(sourceType) ? text(sourceType) : undefined],
      ints: origin(data),
    },
    type === 'give' && resourceId === config.general.resources.experienceLevel && { name: 'player_level_up' },
  ];
}
