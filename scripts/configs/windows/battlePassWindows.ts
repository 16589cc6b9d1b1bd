import type { WindowOptions } from '@quorvane/playrig';
import type { WindowKey } from '../constants/WindowConstants';
import { page, start } from './families';
import { button, controls, layout, resource, type WindowRows } from './parts';
import { sale } from './shopParts';

const rewardIcons = { resourceLayouts: [layout('battle-pass/common/resources', { maxItems: 2, resource })] };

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

const task = layout('battle-pass/tasks/task', { reward: resource });
const tasksTab = layout('battle-pass/tasks/content', { permanentTask: task, dailyTask: task });

const main = (subject: string, tabs: WindowOptions['layouts'] = { rewardsContent: rewardsTab }) => ({
  parent: 'battlePass',
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('battle-pass/main/content'),
    ...tabs,
  },
});

const endRewards = (subject: string): WindowOptions => ({
  parent: 'fullscreenWithHeader',
  buttonClose: false,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('battle-pass/end-rewards', { resource }),
    footer: controls({ okay: button('continue') }),
  },
});

type Season = WindowKey extends infer Key
  ? Key extends `${infer Name}_BATTLE_PASS_LAST_CHANCE`
    ? Name
    : never
  : never;
type SeasonKey<Name extends Season> = Extract<WindowKey, `${Name}_BATTLE_PASS_${string}`>;

/** All seasons have the same windows and differ in their words. */
function season<Name extends Season>(name: Name, subject: string): Record<SeasonKey<Name>, WindowOptions> {
  const rows: Record<`${Season}_BATTLE_PASS_${string}`, WindowOptions> = {
    [`${name}_BATTLE_PASS_MAIN`]: main(subject, { rewardsContent: rewardsTab, tasksContent: tasksTab }),
    [`${name}_BATTLE_PASS_INFO`]: page('battlePass'),
    [`${name}_BATTLE_PASS_OFFER`]: sale(subject),
    [`${name}_BATTLE_PASS_START`]: start(subject),
    [`${name}_BATTLE_PASS_END`]: page(subject, 'End'),
    [`${name}_BATTLE_PASS_END_REWARDS`]: endRewards(subject),
    [`${name}_BATTLE_PASS_LAST_CHANCE`]: sale(subject),
  };
  return rows as Record<SeasonKey<Name>, WindowOptions>;
}

export const battlePassWindows = {
  ...season('SPRING', 'springBattlePass'),
  ...season('SUMMER', 'summerBattlePass'),
  ...season('AUTUMN', 'autumnBattlePass'),
  ...season('WINTER', 'winterBattlePass'),
  ...season('MID_SEASON', 'midSeasonBattlePass'),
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

  NEW_YEAR_BATTLE_PASS_MAIN: main('newYear', { rewardsContent: rewardsTab, tasksContent: tasksTab }),
  NEW_YEAR_BATTLE_PASS_INFO: page('newYear'),
  NEW_YEAR_BATTLE_PASS_OFFER: sale('newYear'),
  NEW_YEAR_BATTLE_PASS_END_REWARDS: endRewards('newYear'),

  BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame'),
  SPRING_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame'),
  SUMMER_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame'),
  AUTUMN_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame'),
  WINTER_BOARD_GAME_BATTLE_PASS_MAIN: main('boardGame'),
  BOARD_GAME_BATTLE_PASS_INFO: page('boardGamePass'),
  BOARD_GAME_BATTLE_PASS_END: endRewards('boardGame'),
  BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  SPRING_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  SUMMER_BOARD_GAME_BATTLE_PASS_OFFER: {
    parent: 'summerBoardGameBattlePassOfferTemplate',
    layouts: { ...sale('boardGamePass').layouts, header: { title: 'boardGamePassTitle' } },
  },
  AUTUMN_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
  WINTER_BOARD_GAME_BATTLE_PASS_OFFER: sale('boardGamePass'),
} satisfies WindowRows;
