import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { STARTER_PACK_SHOWN } from '#scripts/meta/actions/offers/TryShowStarterOfferAction';
import { UserDataRequireValueCondition } from '#scripts/meta/conditions/player';
import {
  AppRatedCondition,
  LastRoomRatingWindowShownCondition,
  RatingWindowAvailableCondition,
} from '#scripts/meta/conditions/rating';
import { RoomTasksHalfRewardReceivedCondition } from '#scripts/meta/conditions/roomTasks';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { rooms } from '../../meta/rooms';
import { all, any, hasLevel, inRoom, isFreeInRoom, not } from '../conditions';
import { showGift, showWindow } from '../hooks/hookKit';
import { notice, offerGift } from '../hooks/taskHooks';
import { crystals, gifts } from '../recipes/record';
import { before, task } from '../recipes/scene';

const userStorage = DI.cfg('userStorage');
const { general } = config;

/** The present for signing in. A room's checks try it early (`checkAuthReward`), and again with the rest. */
export const signInReward = task(
  TaskIds.GIVE_REWARD_BY_SIGN_IN,
  all(
    isFreeInRoom(),
    DI.instance(UserDataRequireValueCondition, userStorage, {
      _isLoginRewardCanReceive: true,
      _isLoginRewardReceived: false,
    }),
  ),
  {
    contextData: { userStorage, config: { rewards: gifts(crystals(20), 'energy-bar-1') } },
    onBeforeExecute: async (actions, { contextData }) => {
      const { userStorage: storage, config: settings } = contextData as {
        userStorage: UserStorage;
        config: { rewards: object[] };
      };
      const isTaken = await showGift(actions, ACTIONS.SHOW_AUTH_REWARDS_WINDOW, {
        reward: settings.rewards,
        rewardSource: 'userSignInReward',
        onPaid: () => storage.setParam('_isLoginRewardReceived', true),
      });
      return isTaken ? undefined : { preventTaskExecute: true };
    },
  },
);

export const earnRubies = task(
  TaskIds.SHOW_EARN_RUBIES_WINDOW,
  all(isFreeInRoom(), hasLevel(general.requiredLevelToGetStartBoosters)),
  before(notice(ACTIONS.SHOW_EARN_RUBIES_WINDOW)),
);

/** In the second room players know enough of the game to rate it. The others end the chapters. */
const roomsToRateIn = [
  rooms.officeStudio,
  rooms.captainJetty,
  rooms.surferWedding,
  rooms.rudurGallery,
  rooms.oldTheatre,
  rooms.musicBar,
  rooms.babiesRoom,
];

/**
 * Players who close the window or aren't satisfied enough to be sent to the store are asked again in the next
 * of these rooms.
 */
export const rating = task(
  TaskIds.SHOW_RATE_WINDOW,
  all(
    isFreeInRoom(),
    DI.instance(RatingWindowAvailableCondition, { rateConfig: DI.cfg('RateGameConfig') }),
    not(DI.instance(AppRatedCondition, { userStorage })),
    any(...roomsToRateIn.map(inRoom)),
    DI.instance(RoomTasksHalfRewardReceivedCondition, { userStorage, isCurrentRoom: true }),
    DI.instance(LastRoomRatingWindowShownCondition, { userStorage }),
    // After the offer of a starter pack, players aren't asked until they have been on the merge board again.
    not(
      DI.instance(UserDataRequireValueCondition, DI.cfg('UserSessionStorage'), {
        [STARTER_PACK_SHOWN]: true,
      }),
    ),
  ),
  before(async (actions) => {
    if (!(await showWindow(actions, ACTIONS.SHOW_RATING_WINDOW))) return { preventTaskExecute: true };
    const storage = service('userStorage');
    const room = storage.getParam('currentRoomConfigId');
    if (typeof room === 'number') storage.setParam('lastRoomRatingWindowShown', room);
    return storage.getParam('isAppRated') ? undefined : { preventTaskExecute: true };
  }),
);

/** A present for the player's work in the gallery, which has closed. */
export const compensation = task(
  TaskIds.SHOW_GALLERY_COMPENSATION_WINDOW,
  isFreeInRoom(),
  before(async (actions, self) => {
    const level = service('userStorage').getResource(general.resources.experienceLevel);
    // For beginners the task counts as done, so they don't get the present later either.
    if (level < general.requiredLevelToGalleryCompensation) return undefined;
    return offerGift(actions, self, ACTIONS.SHOW_COMPENSATION_WINDOW, {
      reward: general.galleryCompensation,
      textsConfig: {
        header: 'authCompensationWindowHeader',
        message: 'authCompensationWindowText',
        rewardsLabel: 'rewardWindowRewardsLabel',
      },
      messageWidth: 1750,
    });
  }),
);
