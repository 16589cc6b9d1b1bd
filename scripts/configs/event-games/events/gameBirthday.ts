import { DI } from '@quorvane/corebits';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { ExecutedBeforeStartDate } from '#scripts/meta/conditions/taskGames';
import { config } from '../../config';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { all, isFreeInRoom } from '../conditions';
import { EventNames } from '../EventNames';
import { showWindow } from '../hooks/hookKit';
import { offerGift } from '../hooks/taskHooks';
import type { EventPage } from '../recipes/event';
import { sale } from '../recipes/offer';
import { DAY } from '../recipes/record';
import { isActive, task } from '../recipes/scene';

const { GAME_BIRTHDAY_2025_OFFERS } = EventNames;

const availableAfter = '2025-07-25T12:00:00';

/** The game gives presents, and then shows what it sells. */
export const gameBirthday = {
  ...sale({
    name: GAME_BIRTHDAY_2025_OFFERS,
    window: ACTIONS.SHOW_BIRTHDAY_2025_OFFER_WINDOW,
    opens: packs(WINDOWS.GAME_BIRTHDAY_OFFER, 'eventPacksGameBirthday2025', GAME_BIRTHDAY_2025_OFFERS),
    level: 8,
    days: 3,
    restingVisits: 4,
    record: {
      availableAfter,
      availableBefore: '2025-07-30T12:00:00',
      restartDelayAfterEnded: 15 * DAY,
      // The first time, the offer follows the presents.
      skipShowOfferOnStart: true,
      boughtOffersCountToComplete: 1,
    },
  }),
  tasks: {
    presents: task(
      TaskIds.SHOW_GAME_BIRTHDAY_WINDOW,
      all(isFreeInRoom(), isActive(GAME_BIRTHDAY_2025_OFFERS)),
      {
        onBeforeExecute: async (actions, self) => {
          const refusal = await offerGift(actions, self, ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW, {
            rewards: config.general.gameBirthdayRewards,
            rewardSource: 'gameBirthday2025',
          });
          if (!refusal) await showWindow(actions, ACTIONS.SHOW_BIRTHDAY_2025_OFFER_WINDOW);
          return refusal;
        },
        resetCondition: DI.instance(ExecutedBeforeStartDate, DI.raw(new Date(availableAfter))),
      },
    ),
  },
} satisfies EventPage;
