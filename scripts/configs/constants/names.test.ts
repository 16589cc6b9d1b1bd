import { expect, test } from 'vitest';
import { EventIds } from '../event-games/EventIds';
import { EventNames } from '../event-games/EventNames';
import { ACTIONS } from './ActionConstants';
import { TaskIds } from './TaskIds';

const lowerCamel = (key: string) =>
  key.toLowerCase().replace(/_([a-z0-9])/g, (_, letter: string) => letter.toUpperCase());

test.each([
  ['action id', ACTIONS],
  ['task game id', TaskIds],
  ['event name', EventNames],
  ['event number', EventIds],
])('every %s is unique', (_, names) => {
  const ids = Object.values<string | number>(names);
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

test('task game ids are their keys in camel case, except 21 old ones that saved games contain', () => {
  const irregular = Object.entries(TaskIds).filter(([key, id]) => id !== lowerCamel(key));
  expect(Object.fromEntries(irregular)).toStrictEqual({
    SHOW_OFFICE_PARTY_INTRO_REWARD_WINDOW: 3,
    SHOW_OFFICE_PARTY_COMPLETION_WINDOW: 4,
    SHOW_OFFICE_PARTY_FAIL_WINDOW: 5,
    SHOW_CAPTAIN_JETTY_CHAPTER_COMPLETE_WINDOW: 6,
    SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW: 7,
    SHOW_BOOSTERS_RECEIVE_WINDOW: 12,
    GO_TO_TROPHY_ROOM: 13,
    SHOW_EARN_RUBIES_WINDOW: 14,
    SHOW_GARDEN_PARTY_INTRO_REWARD_WINDOW: 15,
    SHOW_GARDEN_PARTY_COMPLETION_WINDOW: 16,
    SHOW_GARDEN_PARTY_FAIL_WINDOW: 17,
    SHOW_GP_AUTH_COMPENSATION_WINDOW: 'showGPAuthCompensationWindow',
    SHOW_SPRING_BATTLE_PASS_END_WINDOW: 'showSpringBattleEndWindow',
    SHOW_SUMMER_BATTLE_PASS_END_WINDOW: 'showSummerBattleEndWindow',
    SHOW_AUTUMN_BATTLE_PASS_END_WINDOW: 'showAutumnBattleEndWindow',
    SHOW_WINTER_BATTLE_PASS_END_WINDOW: 'showWinterBattleEndWindow',
    SHOW_MID_SEASON_BATTLE_PASS_END_WINDOW: 'showMidSeasonBattleEndWindow',
    SHOW_MAKEOVER_1_FAIL_WINDOW: 'showMakeover1failWindow',
    SHOW_MAKEOVER_2_FAIL_WINDOW: 'showMakeover2failWindow',
    SHOW_MAKEOVER_RUDUR_1_FAIL_WINDOW: 'showMakeoverRudur1failWindow',
    SHOW_MAKEOVER_RUDUR_2_FAIL_WINDOW: 'showMakeoverRudur2failWindow',
  });
});
