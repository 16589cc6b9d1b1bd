import type { BattlePassEventGame } from '#scripts/meta/modules/events/BattlePassEventGame';
import { blockInput } from '../meta/ask';
import { act, aside, enter, exit, perform } from './cues';
import { returnHud } from './hud';
import type { Beat } from './Story';
import { talk } from './talk';

type Launcher = (onEnd?: () => void) => Promise<void>;

/** The scene of a task, which ends with it, however it ends. Whoever starts it has hidden the interface. */
export const taskScene =
  (...beats: readonly Beat[]): Launcher =>
  async (onEnd) => {
    try {
      await perform(beats);
    } catch (error) {
      console.error('The scene of a task was broken off:', error);
    }
    await returnHud();
    blockInput(false);
    onEnd?.();
  };

/** What the tasks of the rooms start by name. */
export const launchers = {
  launchCaptainReedPaperTask: taskScene('dialog_captain_jetty_read_paper'),
  launchDestroyWallDialog: taskScene('dialog_artistgarret_destroy_wall'),
  launchFindEvidenceDialog: taskScene('dialog_room8_find_evidence'),
  launchFirstCleanDialog: taskScene(enter('Eve'), 'dialog_artistgarret_first_clean'),
  launchPartyLightEnableTask: taskScene(aside(act('Party_Office_Robin', 'approve')), 'dialog_party_light'),
  launchRunBathDialog: taskScene('dialog_room4_bath_scene_part_2'),
  launchPlaceCandlesDialog: taskScene('dialog_room4_bath_scene_part_3'),
  launchCallSurferMetaTaskDialog: taskScene(
    talk('dialog_surfer_island_call_surfer', { rows: { 1: enter('Surfer') } }),
    exit('William'),
  ),
  launchBonfireRestMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_bonfire_rest'),
  launchAboutCaptainMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_about_captain'),
  launchAboutSurferMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_about_surfer'),
  launchTalkTillMorningMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_talk_till_morning'),
  launchHeartToHeartMetaTaskDialog: taskScene(enter('Kiana'), 'dialog_surfer_treehouse_heart_to_heart'),
};

export type Launchers = typeof launchers & {
  /** There is none while the game has no battle pass. */
  launchNewYearBattlePassTutorialChain?(pass: BattlePassEventGame | null): unknown;
};
