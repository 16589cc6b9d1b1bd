import { Action, type ActionOptions } from '@quorvane/playrig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { eventFollowUps } from '#scripts/configs/constants/eventFollowUps';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { generalConfig } from '#scripts/configs/general/generalConfig';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { pay, payItem } from '#scripts/configs/general/rewardRecord';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import { createEvent, Records } from '#scripts/meta/modules/events/events.fixture';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';

const HOUR = 3_600_000;
const ago = (hours: number): string => new Date(Date.now() - hours * HOUR).toISOString();
const running: EventRecord = {
  active: true,
  startedAt: ago(30),
  params: { pointsBeforeNewLevel: 200, pointsNeededForNextLevel: 150 },
};

/** Stored records of the makeovers' episodes, which some windows list. */
export const eventRecords: Readonly<Partial<Record<EventName, EventRecord>>> = {
  [EventNames.MAKEOVER_1]: { completed: true, ended: true },
  [EventNames.MAKEOVER_2]: { ended: true },
  [EventNames.MAKEOVER_3]: { completed: true, ended: true },
  [EventNames.MAKEOVER_RUDUR_1]: { completed: true },
  [EventNames.MAKEOVER_RUDUR_2]: { completed: true },
  [EventNames.MAKEOVER_RUDUR_3]: { completed: true },
};

/** The player's levels and points in events. */
export const eventResources = {
  [resourcesEnum.halloweenLevel]: 3,
  [resourcesEnum.halloweenPoint]: 290,
  [resourcesEnum.xmasLevel]: 2,
  [resourcesEnum.xmasPoint]: 240,
  [resourcesEnum.swimDayLevel]: 6,
  [resourcesEnum.swimDayPoint]: 300,
  [resourcesEnum.makeover1Level]: 1,
  [resourcesEnum.newYearLevel]: 4,
  [resourcesEnum.newYearPoint]: 215,
};

const cashDash: BaseEventGameConfig = { startDate: new Date(Date.now() + 26 * HOUR) };

/** Returns all events. They began 30 hours ago, except for Cash Dash: its teaser counts down to the start. */
export function createEvents(): EventGame[] {
  const records = new Records();
  return Object.values(EventNames).map((name) => {
    const isComing = name === EventNames.CASH_DASH;
    records.events[name] = isComing ? {} : structuredClone(running);
    const config = (EventConfig as Partial<Record<EventName, object>>)[name] ?? {};
    const event = createEvent(name, { config: isComing ? cashDash : config }, records);
    event.init();
    return event;
  });
}

const prize = [pay('crystal', 30), pay('energy', 100), payItem('chest-1')];

/**
 * Returns the options for event windows. A paid reward adds "paid" to `heard`, and the callback with which a
 * window ends adds "taken".
 */
export function eventRequests(heard: string[]): Readonly<Record<string, object>> {
  const reward = {
    reward: prize,
    // In the game, `onPaid` saves the reward, together with the mark that it is paid.
    save: false,
    onPaid: () => heard.push('paid'),
    cb: () => heard.push('taken'),
  };
  const gifts = Object.values(ACTIONS).filter((id) =>
    /(Intro|Win|Complete|Stage|LongOrderEnd|Reward|Photo)\w*Window$/.test(id),
  );
  const fails = [...Object.values(ACTIONS), ...Object.values(eventFollowUps)].filter((id) =>
    /(Easter|Final|Rudur\d|^event:.*)Fail/.test(id),
  );
  const series = {
    ...reward,
    rewards: generalConfig.finalMakeoverCrystalReward,
    eventsNames: [EventNames.MAKEOVER_1, EventNames.MAKEOVER_2, EventNames.MAKEOVER_3],
  };
  const stages = Object.fromEntries([1, 2, 3, 4, 5, 6].map((stage) => [stage, { rewards: prize }]));
  return {
    ...Object.fromEntries(gifts.map((id) => [id, reward])),
    ...Object.fromEntries(fails.map((id) => [id, { cb: reward.cb }])),
    [ACTIONS.SHOW_MAKEOVER_COMPLETED_WINDOW]: series,
    [ACTIONS.SHOW_MAKEOVER_RUDUR_COMPLETED_WINDOW]: {
      ...series,
      eventsNames: [EventNames.MAKEOVER_RUDUR_1, EventNames.MAKEOVER_RUDUR_2, EventNames.MAKEOVER_RUDUR_3],
    },
    [ACTIONS.SHOW_WINTER_BATTLE_PASS_START_WINDOW]: { eventGame: { timeLeftForEnd: 480 * HOUR } },
    [ACTIONS.SHOW_EVENT_TEASER_WINDOW]: { eventName: EventNames.CASH_DASH },
    [eventFollowUps.ASK_BEFORE_END]: { eventName: EventNames.GARDEN_PARTY },
    // The caller of this window pays the gift, and passes no `onPaid`.
    [eventFollowUps.SHOW_WELCOME_BACK]: { reward: prize, cb: reward.cb },
    [eventFollowUps.SHOW_SWIM_DAY_NEW_LEVEL]: reward,
    [ACTIONS.SHOW_COMPENSATION_WINDOW]: {
      ...reward,
      textsConfig: {
        header: 'authCompensationWindowHeader',
        message: 'authCompensationWindowText',
        rewardsLabel: 'rewardWindowRewardsLabel',
      },
    },
    [ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW]: {
      rewards: prize,
      rewardSource: 'gameBirthday2025',
      onPaid: reward.onPaid,
      callback: reward.cb,
    },
    [ACTIONS.SHOW_REWARDS_LIST_WINDOW]: {
      window: WINDOWS.GARDEN_PARTY_REWARDS,
      rewardsList: stages,
      currentStage: 2,
      lastReward: prize,
    },
    [ACTIONS.SHOW_ART_GALLERY_2025_TIMER_INFO_WINDOW]: {
      rewardsList: stages,
      currentStage: 3,
      lastReward: prize,
      headers: [
        { beforeIndex: 1, title: 'artGalleryTitle' },
        { beforeIndex: 4, title: 'photoGalleryTitle' },
      ],
    },
  };
}

/** Actions that lead the player to another place. */
export const placesToGo = [
  ACTIONS.BACK_TO_LAST_ROOM,
  SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE,
] as const;

/** Adds the place to `heard` instead of leading the player there. */
export class GoAction extends Action<ActionOptions & { heard: string[]; place: string }> {
  override async run(): Promise<void> {
    this.options.heard.push(this.options.place);
  }
}
