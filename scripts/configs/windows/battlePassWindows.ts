import type { WindowOptions } from '@quorvane/playrig';
import type { WindowKey } from '../constants/WindowConstants';
import { page, start } from './families';
import { button, controls, layout, type WindowRows } from './parts';
import { buyButton, sale } from './shopParts';

const icon = layout('battle-pass/common/resource', { labelOutlineColor: '#5a3015' });
const rewardIcons = {
  resourceLayouts: [
    layout('battle-pass/common/single-resource', { maxItems: 1, resource: icon }),
    layout('battle-pass/common/resources', { maxItems: 2, resource: icon }),
  ],
};

/** The strip of levels, each with a free reward and one for owners of the pass. */
const rewardsTab = layout('battle-pass/rewards/content', {
  pointers: layout('battle-pass/rewards/pointers'),
  rewards: layout('battle-pass/rewards/level', {
    defaultReward: layout('battle-pass/rewards/default-reward', rewardIcons),
    extraReward: layout('battle-pass/rewards/extra-reward', rewardIcons),
  }),
  delimiter: layout('battle-pass/rewards/delimiter'),
  safe: layout('battle-pass/rewards/safe'),
  ticket: layout('battle-pass/rewards/ticket'),
});

const task = layout('battle-pass/tasks/task', { reward: icon });
const tasksTab = layout('battle-pass/tasks/content', { permanentTask: task, dailyTask: task });

/** Every pass has its colours. */
type Tone = 'pink' | 'yellow' | 'orange' | 'blue' | 'purple' | 'green' | 'red';
const frame = (tone: Tone): WindowOptions => ({
  parent: 'battlePass',
  prefab: `resources/prefabs/windows/templates/battle-pass/${tone}`,
});

const main = (subject: string, tone: Tone, hasTasks = true): WindowOptions => ({
  ...frame(tone),
  layouts: {
    header: { title: `${subject}Title` },
    content: layout(`battle-pass/main/${hasTasks ? 'content' : 'content-without-tasks'}`),
    rewardsContent: rewardsTab,
    ...(hasTasks && { tasksContent: tasksTab }),
  },
});

const offer = (subject: string, tone: Tone): WindowOptions => ({
  ...frame(tone),
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('battle-pass/offer/content', {
      contentLayouts: {
        ticket: layout('battle-pass/offer/ticket'),
        extraTicket: layout('battle-pass/offer/rich-ticket'),
      },
    }),
  },
});

const endRewards = (subject: string, tone: Tone): WindowOptions => ({
  ...frame(tone),
  buttonClose: false,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('battle-pass/end-rewards', { resource: icon }),
    footer: controls({ okay: button('continue') }),
  },
});

/** One card with everything in it. */
const lastChanceCards = layout('shop/horizontal', {
  defaultCard: layout('battle-pass/last-chance/card', {
    layout: layout('battle-pass/last-chance/items', {
      item: layout('battle-pass/last-chance/item'),
      animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
    }),
    buyButton,
    buyButtonStyles: { default: 'green', free: 'blue' },
  }),
});

type Season = WindowKey extends infer Key
  ? Key extends `${infer Name}_BATTLE_PASS_LAST_CHANCE`
    ? Name
    : never
  : never;
type SeasonKey<Name extends Season> = Extract<WindowKey, `${Name}_BATTLE_PASS_${string}`>;

/** All seasons have the same windows and differ in their words. */
function season<Name extends Season>(
  name: Name,
  subject: string,
  tone: Tone,
): Record<SeasonKey<Name>, WindowOptions> {
  const rows: Record<`${Season}_BATTLE_PASS_${string}`, WindowOptions> = {
    [`${name}_BATTLE_PASS_MAIN`]: main(subject, tone),
    [`${name}_BATTLE_PASS_INFO`]: page('battlePass'),
    [`${name}_BATTLE_PASS_OFFER`]: offer(subject, tone),
    [`${name}_BATTLE_PASS_START`]: start(subject),
    [`${name}_BATTLE_PASS_END`]: page(subject, 'End'),
    [`${name}_BATTLE_PASS_END_REWARDS`]: endRewards(subject, tone),
    [`${name}_BATTLE_PASS_LAST_CHANCE`]: sale(subject, lastChanceCards),
  };
  return rows as Record<SeasonKey<Name>, WindowOptions>;
}

export const battlePassWindows = {
  ...season('SPRING', 'springBattlePass', 'pink'),
  ...season('SUMMER', 'summerBattlePass', 'yellow'),
  ...season('AUTUMN', 'autumnBattlePass', 'orange'),
  ...season('WINTER', 'winterBattlePass', 'blue'),
  ...season('MID_SEASON', 'midSeasonBattlePass', 'purple'),
  /** Asks before the last chance to buy the pass goes by. */
  LAST_CHANCE_REJECT: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'lastChanceRejectTitle' },
      content: layout('text', { text: 'lastChanceRejectText' }),
      footer: controls({
        stay: button('stay'),
        leave: button('leave', 'confirmExit', { style: 'blue' }),
      }),
    },
  },

  NEW_YEAR_BATTLE_PASS_MAIN: main('newYear', 'blue', false),
  NEW_YEAR_BATTLE_PASS_INFO: page('newYear'),
  NEW_YEAR_BATTLE_PASS_OFFER: offer('newYear', 'blue'),
  NEW_YEAR_BATTLE_PASS_END_REWARDS: endRewards('newYear', 'blue'),

  BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame', 'red', false),
  SPRING_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame', 'pink', false),
  SUMMER_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame', 'yellow', false),
  AUTUMN_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame', 'orange', false),
  WINTER_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame', 'blue', false),
  BOARD_GAME_BATTLE_PASS_INFO: page('boardGamePass'),
  BOARD_GAME_BATTLE_PASS_END: endRewards('boardGame', 'red'),
  BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  SPRING_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  SUMMER_BOARD_GAME_BATTLE_PASS_OFFER: {
    parent: 'summerBoardGameBattlePassOfferTemplate',
    layouts: { ...sale('boardGamePass').layouts, header: { title: 'boardGamePassTitle' } },
  },
  AUTUMN_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  WINTER_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
} satisfies WindowRows;
