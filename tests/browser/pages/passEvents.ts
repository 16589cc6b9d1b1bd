import { DI } from '@quorvane/corebits';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { CashDashBattlePassEventGameConfig } from '#scripts/configs/event-games/events/cashDash';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { AnyCondition } from '#scripts/meta/conditions/CompositeCondition';
import { IsOfferBoughtCondition } from '#scripts/meta/conditions/shop';
import { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import {
  type BattlePassConfig,
  BattlePassEventGame,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { ResourceBattlePassLevelProvider } from '#scripts/meta/modules/events/event-games/battlePassProviders';

const { energy, money } = resourcesEnum;

const passes = {
  [EventNames.MID_SEASON_BATTLE_PASS]: EventConfig[EventNames.MID_SEASON_BATTLE_PASS],
  [EventNames.SPRING_BATTLE_PASS]: EventConfig[EventNames.SPRING_BATTLE_PASS],
  // `EventConfig` doesn't have this one.
  [EventNames.CASH_DASH_BATTLE_PASS]: CashDashBattlePassEventGameConfig,
} as Readonly<Record<string, BattlePassConfig>>;

const common = {
  storageAdapter: DI.cfg('EventGameStorageAdapter'),
  actionManager: DI.cfg('ActionManager'),
  enabled: true,
};
const userStorage = DI.cfg('userStorage');

/** Three passes and two chains of offers. `passRecord` has their dates and what the player has reached. */
export const passEvents = DI.singleton(EventGameManager, {
  events: [
    ...Object.entries(passes).map(([eventName, config]) => {
      const { offerId = '', extraOfferId = '', levelResourceType = 0 } = config;
      const bought = [offerId, extraOfferId].map((id) =>
        DI.instance(IsOfferBoughtCondition, { offerId: id }),
      );
      const resource = levelResourceType;
      return DI.instance(BattlePassEventGame, {
        ...common,
        eventName,
        config: DI.raw(config),
        di: DI.self(),
        levelProvider: DI.instance(ResourceBattlePassLevelProvider, { userStorage, resource }),
        progressProvider: DI.value({ getNextLevelProgress: () => ({ value: 22, goal: 60 }) }),
        hasBattlePassCondition: DI.instance(AnyCondition, { conditions: bought }),
      });
    }),
    ...[EventNames.ENDLESS_ADVENTURE, EventNames.ADS_CINEMA].map((eventName) =>
      DI.instance(EventGame, {
        ...common,
        eventName,
        config: DI.raw(EventConfig[eventName]),
      }),
    ),
  ],
});

const inTwoDays = new Date(Date.now() + 2 * 86_400_000).toISOString();
const running = {
  active: true,
  startedAt: new Date(Date.now() - 3_600_000).toISOString(),
  endDate: inTwoDays,
};

const points = [{ type: resourcesEnum.midSeasonPassPoint, amount: 90 }];
const today = { startDate: Date.now(), isComplete: false, reward: points };
/** The same for each pass. Their rewards are points of the mid-season pass. */
const tasks = {
  permanent: [
    { ...today, trackingName: 'mergeCount', startCount: 0, count: 100 },
    { ...today, trackingName: 'spendCount', trackingData: [energy], startCount: { [energy]: 0 }, count: 100 },
  ],
  daily: [
    { ...today, trackingName: 'login', startCount: 0, count: 1, reward: [], isComplete: true },
    {
      ...today,
      trackingName: 'createCount',
      trackingData: ['design-tool-8'],
      count: 1,
      startCount: { 'design-tool-8': 0 },
    },
    { ...today, trackingName: 'tasksCompleteCount', startCount: 0, count: 7 },
    {
      ...today,
      trackingName: 'earnCount',
      trackingData: [money],
      startCount: { [money]: 0 },
      count: 500,
      isPremiumTask: true,
    },
  ],
};

/**
 * Returns parts of a record in which the player is at this level of every pass, and has begun its tasks. The
 * chains of offers run even if the passes are over.
 */
export const passRecord = (level: number, isOver: boolean) => {
  const record = isOver ? { ...running, active: false, ended: true } : running;
  return {
    params: {
      progressTracking: {
        mergeCount: 34,
        spendCount: { [energy]: 80 },
        tasksCompleteCount: 3,
        earnCount: { [money]: 210 },
      },
    },
    resources: {
      [resourcesEnum.midSeasonPassLevel]: level,
      [resourcesEnum.springPassLevel]: level,
      [resourcesEnum.cashDashLevel]: level,
    },
    events: Object.fromEntries([
      ...Object.entries(passes).map(([name, { rewards = [] }]) => [
        name,
        {
          ...record,
          params: {
            tasks,
            rewardsState: rewards.map(() => ({ default: false, extra: false })),
            safesConsumed: 0,
          },
        },
      ]),
      ...[EventNames.ENDLESS_ADVENTURE, EventNames.ADS_CINEMA].map((name) => [
        name,
        { ...running, params: {} },
      ]),
    ]),
  };
};
