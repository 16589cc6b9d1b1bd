import type { ActionManager } from '@quorvane/playrig';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { at, type OldRecord, type Steps } from './oldRecord';

const { experienceLevel, experiencePoint, freeUnlock } = resourcesEnum;
/** The highest level when step 11 was written. */
const lastLevelThen = 35;

/** What step 91 uses of the `ActivityTracker`. */
interface Activity {
  getActivity(): object | null;
  init(activity: object, now?: number): void;
}

/** Returns the level that a player with so many points has reached. */
function levelOf(points: number): number {
  let level = 1;
  let left = points;
  for (const { needExperiencePointsForNextLevel: need } of Object.values(config.general.experienceLevels)) {
    if (!need) continue;
    left -= need;
    if (left < 0) break;
    level++;
  }
  return level;
}

function removeShopCategories(record: OldRecord, ...categories: string[]): void {
  for (const category of categories) record.resetShopCategory(category, false);
}

/** Steps for resources, the shop, the account and the like, by the record version that they convert. */
export const paramSteps: Steps = {
  7: (record) => record.setParam('shopState', {}),
  11: (record) => {
    if (record.getResource(experienceLevel) > lastLevelThen) {
      record.setResource(experienceLevel, lastLevelThen, false);
    }
  },
  25: (record) => {
    if (record.getResource(experienceLevel)) return;
    record.giveResource(experienceLevel, levelOf(record.getResource(experiencePoint)), {}, false);
  },
  36: (record) => removeShopCategories(record, 'limitedTime', 'eventPacks'),
  43: (record) => removeShopCategories(record, 'limitedTime'),
  50: ({ data }) => {
    data._appPlatform = config.currentAppPlatform;
  },
  68: ({ data }) => {
    if (!Array.isArray(data.auth)) data.auth = [];
    if (!Array.isArray(data.mergedIds)) data.mergedIds = [];
  },
  69: (record) => {
    // A player who has ever bought the first starter pack can't buy it again.
    const offer = at(record.getParam('shopState'), 'starterPacks', 'offers', 'starteroffer1', 'data');
    if (offer?.['totalPurchasedCount']) offer['purchasedCount'] = offer['totalPurchasedCount'];
  },
  70: (record) => {
    const isMissing = (record.getResources()[freeUnlock] ?? null) === null;
    if (!isMissing || record.getResource(experienceLevel) >= config.general.freeUnlockMaxLevel) return;
    record.setResource(freeUnlock, config.general.initialResources[freeUnlock] ?? 0);
  },
  78: (record) => record.setParam('isAdDisabled', false),
  91: (record) => {
    // An unknown time counts as long ago. It can't be 0, which would mean that there was no session.
    const prevSessionStartedAt = record.getParam('beforeLastActivity') ?? 1;
    record.removeParam('beforeLastActivity');
    const tracker = record.getDI()?.create<Activity>('ActivityTracker');
    const activity = tracker?.getActivity();
    if (activity) tracker?.init({ ...activity, prevSessionStartedAt, sessionStartedAt: Date.now() });
    const count = record.getParam('welcomeBackCount');
    record.removeParam('welcomeBackCount');
    record.setParam('welcomeBack', { count });
  },
  94: (record) => {
    const tracker = record.getParam<{ watchCount: number }>('rewardedAdWatchTracker') ?? { watchCount: 0 };
    if (record.hasParam('adWatchedCount'))
      tracker.watchCount = Number(record.getParam('adWatchedCount')) || 0;
    record.removeParam('adWatchedCount');
    record.setParam('rewardedAdWatchTracker', tracker);
  },
  102: (record) => {
    record.setParam('isAppRated', false);
    const actions = record.getDI()?.create<ActionManager>('ActionManager');
    actions
      ?.run(ACTIONS.RESET_GAME_TASK, { taskId: TaskIds.SHOW_RATE_WINDOW })
      .catch((error: unknown) => console.error('Cannot reset the request for a rating:', error));
  },
};
