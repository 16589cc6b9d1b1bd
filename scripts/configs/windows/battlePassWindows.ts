import type { Subject } from '#assets/locales/TextKey';
import type { WindowKey } from '../constants/WindowConstants';
import { type SeasonTone, seasons } from './emblems';
import { eventPage, lastRewards, notice, over, passReward, start } from './families';
import type { GameWindow } from './GameWindow';
import { button, controls, layout, seasonFrame, type WindowRows } from './parts';
import { offerGroup, sale, saleInColour } from './shopParts';
import { mustBeAnswered } from './templates';

/** A level's rewards are shown by the first layout that has room for all of them. */
const rewardIcons = {
  resourceLayouts: [
    layout('battle-pass/common/single-resource', { maxItems: 1, resource: passReward }),
    layout('battle-pass/common/resources', { maxItems: 2, resource: passReward }),
  ],
};

/**
 * The strip of levels, each with a free reward and one for owners of the pass. `folder` has the parts that name
 * the pass.
 */
const rewardsTab = (folder = 'battle-pass/rewards') =>
  layout('battle-pass/rewards/content', {
    pointers: layout(`${folder}/pointers`),
    rewards: layout('battle-pass/rewards/level', {
      defaultReward: layout('battle-pass/rewards/default-reward', rewardIcons),
      extraReward: layout('battle-pass/rewards/extra-reward', rewardIcons),
    }),
    delimiter: layout('battle-pass/rewards/delimiter'),
    // The strongbox after the last level.
    safe: layout(`${folder}/safe`),
    ticket: layout(`${folder}/ticket`),
  });

const task = layout('battle-pass/tasks/task', { reward: passReward });
const tasksTab = layout('battle-pass/tasks/content', { permanentTask: task, dailyTask: task });

const frame = (tone: SeasonTone): GameWindow => ({
  parent: 'battlePass',
  prefab: `resources/prefabs/windows/templates/battle-pass/${tone}`,
});

const main = (
  subject: Subject<'Title'>,
  tone: SeasonTone,
  { hasTasks }: { hasTasks: boolean },
): GameWindow => ({
  ...frame(tone),
  layouts: {
    header: { title: `${subject}Title` },
    content: layout(`battle-pass/main/${hasTasks ? 'content' : 'content-without-tasks'}`),
    rewardsContent: rewardsTab(),
    ...(hasTasks && { tasksContent: tasksTab }),
  },
});

const boardGame = (tone: SeasonTone): GameWindow => ({
  ...frame(tone),
  layouts: {
    header: { title: 'boardGameTitle' },
    content: layout('board-game-battle-pass/content'),
    rewardsContent: rewardsTab('board-game-battle-pass'),
  },
});

const offer = (
  subject: Subject<'Title'>,
  tone: SeasonTone,
  ticket = layout('battle-pass/offer/ticket'),
): GameWindow => ({
  ...seasonFrame(tone),
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('battle-pass/offer/content', {
      contentLayouts: {
        ticket,
        // Contains more than the pass. Some passes don't have it.
        extraTicket: layout('battle-pass/offer/rich-ticket'),
      },
    }),
  },
});

/** A single card with everything that the player would still get from the pass. */
const lastChanceCards = layout('battle-pass/last-chance/row', {
  defaultCard: layout('battle-pass/last-chance/card', {
    layout: layout('battle-pass/last-chance/items', {
      item: layout('battle-pass/last-chance/item'),
      // Only seen while it flies to the player's things.
      animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
    }),
    buyButton: layout('shop/offer-cards/buy-button-lg'),
    buyButtonStyles: { default: 'green', free: 'blue' },
  }),
});

/** Sells the pass of the dice board event, on a single card. */
const passOffer = (tone: SeasonTone): GameWindow => ({
  ...saleInColour('boardGamePass', tone),
  width: 1000,
});

/** A season whose battle pass has all the windows of `season`. */
type PassSeason = WindowKey extends infer Key
  ? Key extends `${infer Name}_BATTLE_PASS_LAST_CHANCE`
    ? Name
    : never
  : never;
type SeasonKey<Name extends PassSeason> = Extract<WindowKey, `${Name}_BATTLE_PASS_${string}`>;

/** All seasons have the same windows, in colours and mostly with texts of their own. */
function season<Name extends PassSeason>(
  name: Name,
  subject: Extract<keyof typeof seasons, `${string}BattlePass`>,
): Record<SeasonKey<Name>, GameWindow> {
  const tone = seasons[subject];
  const rows: Record<`${PassSeason}_BATTLE_PASS_${string}`, GameWindow> = {
    [`${name}_BATTLE_PASS_MAIN`]: main(subject, tone, { hasTasks: true }),
    [`${name}_BATTLE_PASS_INFO`]: eventPage(subject, 'battlePassInfoText'),
    [`${name}_BATTLE_PASS_OFFER`]: offer(subject, tone),
    [`${name}_BATTLE_PASS_START`]: start(subject),
    [`${name}_BATTLE_PASS_END`]: over(subject),
    [`${name}_BATTLE_PASS_END_REWARDS`]: lastRewards(subject),
    [`${name}_BATTLE_PASS_LAST_CHANCE`]: saleInColour(subject, tone, offerGroup(lastChanceCards)),
  };
  return rows as Record<SeasonKey<Name>, GameWindow>;
}

export const battlePassWindows = {
  ...season('SPRING', 'springBattlePass'),
  ...season('SUMMER', 'summerBattlePass'),
  ...season('AUTUMN', 'autumnBattlePass'),
  ...season('WINTER', 'winterBattlePass'),
  ...season('MID_SEASON', 'midSeasonBattlePass'),
  /** Asks for confirmation when the player declines the last chance to buy the pass. */
  LAST_CHANCE_REJECT: {
    ...notice(
      'lastChanceReject',
      controls({ stay: button('stay'), leave: button('leave', 'confirmExit', { style: 'blue' }) }),
      'hourglass',
    ),
    ...mustBeAnswered,
  },

  NEW_YEAR_BATTLE_PASS_MAIN: main('newYear', 'blue', { hasTasks: false }),
  NEW_YEAR_BATTLE_PASS_INFO: eventPage('newYear'),
  NEW_YEAR_BATTLE_PASS_OFFER: offer('newYear', 'blue', layout('battle-pass/offer/fair-ticket')),
  NEW_YEAR_BATTLE_PASS_END_REWARDS: lastRewards('newYear'),

  BOARD_GAME_BATTLE_PASS_MAIN: boardGame('red'),
  SPRING_BOARD_GAME_BATTLE_PASS_MAIN: boardGame('pink'),
  SUMMER_BOARD_GAME_BATTLE_PASS_MAIN: boardGame('yellow'),
  AUTUMN_BOARD_GAME_BATTLE_PASS_MAIN: boardGame('orange'),
  WINTER_BOARD_GAME_BATTLE_PASS_MAIN: boardGame('blue'),
  BOARD_GAME_BATTLE_PASS_INFO: eventPage('boardGame', 'boardGamePassInfoText'),
  BOARD_GAME_BATTLE_PASS_END: lastRewards('boardGame'),
  BOARD_GAME_BATTLE_PASS_OFFER: passOffer('red'),
  SPRING_BOARD_GAME_BATTLE_PASS_OFFER: passOffer('pink'),
  // Looks like `passOffer('yellow')`, but has a template of its own.
  SUMMER_BOARD_GAME_BATTLE_PASS_OFFER: {
    parent: 'summerBoardGameBattlePassOfferTemplate',
    width: 1000,
    layouts: sale('boardGamePass').layouts,
  },
  AUTUMN_BOARD_GAME_BATTLE_PASS_OFFER: passOffer('orange'),
  WINTER_BOARD_GAME_BATTLE_PASS_OFFER: passOffer('blue'),
} satisfies WindowRows;
