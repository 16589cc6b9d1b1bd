import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { opensDuring } from '#scripts/common/opensDuring';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { shopLooks } from '#scripts/meta/actions/shop/shopLooks';
import { BaseWindowAction } from '#scripts/meta/actions/windows/BaseWindowAction';
import { endOfPass } from '#scripts/meta/actions/windows/battle-pass/BattlePassActionConfig';
import { SetEventGameContextAction } from '#scripts/meta/modules/events/SetEventGameContextAction';
import { SceneManagerChangeSceneAction } from '#scripts/scene-manager/actions/SceneManagerChangeSceneAction';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ShowBoardGameTaskRewardsWindowAction } from './task-reward/ShowBoardGameTaskRewardsWindowAction';

const play = (eventGameName: EventName): InstanceBuilderDI =>
  DI.from('SequenceAction', {
    builders: DI.raw([
      DI.instance(SetEventGameContextAction, {
        eventGameContext: DI.cfg('BoardEventGameContext'),
        eventGameManager: DI.cfg('EventGameManager'),
        eventGameName,
      }),
      DI.instance(SceneManagerChangeSceneAction, {
        sceneManager: DI.cfg('SceneManager'),
        sceneName: SceneName.BoardGame,
      }),
    ]),
  });

const show = (window: string, options: OptionsOf<typeof BaseWindowAction> = {}): InstanceBuilderDI =>
  DI.instance(BaseWindowAction, windowAction({ window, ...options }));

/** Says that a dice board and its pass are over, and pays the rewards of the pass that weren't taken. */
const end = (pass: EventName): InstanceBuilderDI =>
  endOfPass(
    pass,
    { window: WINDOWS.BOARD_GAME_BATTLE_PASS_END, emptyWindow: WINDOWS.BOARD_GAME_END },
    opensDuring.checks,
  );

/** Sells throws of the dice, or the pass with its premium piece. */
const sell = (key: string, event: EventName, options = shopLooks.event): InstanceBuilderDI =>
  packs(key, `eventPacks-${event}`, event, { ...opensDuring.checks, window: { key, options } });

const A = ACTIONS;
const E = EventNames;
const W = WINDOWS;

/** `ActionConfig` includes this table. */
export const BoardGameActionsConfig = {
  [A.START_BOARD_GAME]: play(E.BOARD_GAME),
  [A.START_SPRING_BOARD_GAME]: play(E.SPRING_BOARD_GAME),
  [A.START_SUMMER_BOARD_GAME]: play(E.SUMMER_BOARD_GAME),
  [A.START_AUTUMN_BOARD_GAME]: play(E.AUTUMN_BOARD_GAME),
  [A.START_WINTER_BOARD_GAME]: play(E.WINTER_BOARD_GAME),

  [A.SHOW_BOARD_GAME_INFO_WINDOW]: show(W.BOARD_GAME_INFO),
  [A.SHOW_BOARD_GAME_START_WINDOW]: show(W.BOARD_GAME_START_WINDOW),
  [A.SHOW_BOARD_GAME_NOT_FIRST_START_WINDOW]: show(W.BOARD_GAME_NOT_FIRST_START_WINDOW),
  // Nothing runs this one: `end` opens the same window itself when there is nothing to pay.
  [A.SHOW_BOARD_GAME_END_NO_REWARDS_WINDOW]: show(W.BOARD_GAME_END, opensDuring.checks),
  [A.SHOW_BOARD_GAME_END_WINDOW]: end(E.BOARD_GAME_BATTLE_PASS),
  [A.SHOW_SPRING_BOARD_GAME_END_WINDOW]: end(E.SPRING_BOARD_GAME_BATTLE_PASS),
  [A.SHOW_SUMMER_BOARD_GAME_END_WINDOW]: end(E.SUMMER_BOARD_GAME_BATTLE_PASS),
  [A.SHOW_AUTUMN_BOARD_GAME_END_WINDOW]: end(E.AUTUMN_BOARD_GAME_BATTLE_PASS),
  [A.SHOW_WINTER_BOARD_GAME_END_WINDOW]: end(E.WINTER_BOARD_GAME_BATTLE_PASS),
  [A.SHOW_BOARD_GAME_TASK_REWARD_WINDOW]: DI.instance(
    ShowBoardGameTaskRewardsWindowAction,
    windowAction({
      window: W.BOARD_GAME_TASK_REWARD,
      // The player leaves this window only by taking the reward.
      handleEventClose: false,
      caller: caller([
        [ShowBoardGameTaskRewardsWindowAction.CALLER_REWARD, A.GIVE_REWARD],
        [ShowBoardGameTaskRewardsWindowAction.CALLER_PLAY_SOUND, A.PLAY_SOUND],
      ]),
    }),
  ),

  [A.SHOW_BOARD_GAME_OFFER]: sell(W.BOARD_GAME_OFFER, E.BOARD_GAME, shopLooks.dice),
  [A.SHOW_SPRING_BOARD_GAME_OFFER]: sell(W.SPRING_BOARD_GAME_OFFER, E.SPRING_BOARD_GAME, shopLooks.dice),
  [A.SHOW_SUMMER_BOARD_GAME_OFFER]: sell(W.SUMMER_BOARD_GAME_OFFER, E.SUMMER_BOARD_GAME, shopLooks.dice),
  [A.SHOW_AUTUMN_BOARD_GAME_OFFER]: sell(W.AUTUMN_BOARD_GAME_OFFER, E.AUTUMN_BOARD_GAME, shopLooks.dice),
  [A.SHOW_WINTER_BOARD_GAME_OFFER]: sell(W.WINTER_BOARD_GAME_OFFER, E.WINTER_BOARD_GAME, shopLooks.dice),
  [A.SHOW_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW]: sell(
    W.BOARD_GAME_BATTLE_PASS_OFFER,
    E.BOARD_GAME_BATTLE_PASS,
  ),
  [A.SHOW_SPRING_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW]: sell(
    W.SPRING_BOARD_GAME_BATTLE_PASS_OFFER,
    E.SPRING_BOARD_GAME_BATTLE_PASS,
  ),
  [A.SHOW_SUMMER_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW]: sell(
    W.SUMMER_BOARD_GAME_BATTLE_PASS_OFFER,
    E.SUMMER_BOARD_GAME_BATTLE_PASS,
  ),
  [A.SHOW_AUTUMN_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW]: sell(
    W.AUTUMN_BOARD_GAME_BATTLE_PASS_OFFER,
    E.AUTUMN_BOARD_GAME_BATTLE_PASS,
  ),
  [A.SHOW_WINTER_BOARD_GAME_BATTLE_PASS_OFFER_WINDOW]: sell(
    W.WINTER_BOARD_GAME_BATTLE_PASS_OFFER,
    E.WINTER_BOARD_GAME_BATTLE_PASS,
  ),
};
