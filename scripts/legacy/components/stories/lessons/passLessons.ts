import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { BattlePassTasksWindowLayoutComponent } from '#scripts/meta/windows/battle-pass/BattlePassTasksWindowLayoutComponent';
import { openPass, PASS_TUTORIAL_COMPLETED } from '#scripts/meta/windows/battle-pass/openPass';
import { userStorage } from '../../saved-data/userStorage';
import { wait } from '../cues';
import { leadTo } from '../lead';
import type { Cue, DialogOrCue } from '../Story';
import { type Goal, openWindow, promptTap, say, teach } from './lesson';

const topWindow = () => service('WindowsHelper').getCurrentWindow();
const tasks = () => topWindow()?.getLayout('tasksContent', BattlePassTasksWindowLayoutComponent);

// Targets in the window of the pass, with the ids that the lessons give them.
const dailyTask: Goal = { id: 1000, find: () => tasks()?._dailyTasksLayout?.children[0], timeout: 5 };
const rewardsTab = { id: 1001, find: () => openPass.frame()?._rewardsTabOff?.parent };
const freeReward = (id: number, index: number) => ({ id, find: () => openPass.freeReward(index) });
const buyButton = (id: number) => ({ id, find: openPass.buyButton });

/**
 * Explains the player's first pass from its tasks to its rewards. For later ones, it only points out the
 * button that buys the pass. Nothing is explained unless the first free reward is waiting to be taken.
 */
async function launchBattlePassTutorialChain(eventGameName: string, onEnd?: () => void): Promise<void> {
  const pass = service('EventGameManager').getEventByName<BattlePassEventGame>(eventGameName);
  if (pass?.isRewardAvailable(0)) {
    const hadLesson = userStorage.getParam(PASS_TUTORIAL_COMPLETED) === true;
    const tab = hadLesson ? 'rewards' : 'tasks';
    const first: readonly DialogOrCue[] = [
      promptTap('dialog_spring_battlepass_part_1', dailyTask),
      promptTap('dialog_spring_battlepass_part_2', rewardsTab),
      promptTap('dialog_spring_battlepass_part_3', freeReward(1002, 0), { width: 900, anchor: 1 }),
    ];
    // By now the player has normally taken the free reward, as the lesson asks. If the lesson couldn't point
    // at the reward, it is still available, and the offer opens.
    const offer: Cue = () =>
      pass.isRewardAvailable(0) ? openWindow(ACTIONS.SHOW_BATTLE_PASS_OFFER, { eventGameName })() : undefined;
    await teach(
      openWindow(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, { eventGameName, tab, scrollTo: 0 }),
      ...(hadLesson ? [] : first),
      ...(pass.hasBattlePass() ? [] : [promptTap('dialog_spring_battlepass_part_4', buyButton(1003))]),
      ...(pass.hasBattlePass() || hadLesson ? [] : [offer]),
    );
    userStorage.setParam(PASS_TUTORIAL_COMPLETED, true);
  } else {
    // Teaches nothing, but brings back the interface, which the caller has hidden.
    await teach();
  }
  onEnd?.();
}

/** Seconds for the reward to be handed over. */
const REWARD_TIMEOUT = 5;

const untilTaken =
  (pass: BattlePassEventGame, index: number): Cue =>
  async () => {
    for (let waited = 0; waited < REWARD_TIMEOUT && pass.isRewardAvailable(index) && topWindow(); waited++)
      await wait(1);
  };

/** Target id of the New Year pass's button in the room. */
const NEW_YEAR_PASS_BUTTON = 1000;

/** The reward for level 1, which the player has just reached. Index 0 is the one for level 0. */
const NEW_YEAR_REWARD = 1;

/**
 * The lesson about the New Year battle pass. The story of that event waits for it. Players who have already
 * taken the pass's first reward know how it works, and get none.
 */
async function launchNewYearBattlePassTutorialChain(pass: BattlePassEventGame | null): Promise<void> {
  if (!pass?.isRewardAvailable(0)) return;
  const { eventName: eventGameName } = pass;
  await teach(
    say('dialog_ny_battlepass_part_1', { afterLine: { 1: leadTo('offers', NEW_YEAR_PASS_BUTTON) } }),
    openWindow(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, {
      eventGameName,
      tab: 'rewards',
      hideLayouts: ['character'],
      scrollTo: NEW_YEAR_REWARD,
    }),
    promptTap('dialog_ny_battlepass_part_2', freeReward(1001, NEW_YEAR_REWARD), { width: 1100, anchor: 1 }),
    untilTaken(pass, NEW_YEAR_REWARD),
    ...(pass.hasBattlePass() ? [] : [promptTap('dialog_ny_battlepass_part_3', buyButton(1002))]),
  );
  await service('ActionManager').run(ACTIONS.WAIT_CLOSE_WINDOWS);
}

export const passLessons = { launchBattlePassTutorialChain, launchNewYearBattlePassTutorialChain };
