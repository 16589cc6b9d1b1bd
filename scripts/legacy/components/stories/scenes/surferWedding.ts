import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { at } from '../actors';
import { forcedOnSpots, hide, hideAtOnce, place } from '../cues';
import { hideHud } from '../hud';
import type { Cue } from '../Story';
import { clearStage, type Launcher, taskScene, throughWindow } from '../taskScene';

const { CafeBazaar, Myket } = config.general.appPlatforms;

/** Left out in the versions for these two stores. */
const kiss: Cue = () =>
  [CafeBazaar, Myket].includes(config.currentAppPlatform as never)
    ? undefined
    : throughWindow(ACTIONS.SHOW_SURFER_WEDDING_KISS_WINDOW)();

const wedding = taskScene(
  hideAtOnce(),
  clearStage,
  place({ Doravi: at(-107, -88, 1.53, 1), Robin: at(102, -71, 1.52, -1) }, forcedOnSpots),
  'dialog_surfer_wedding_love_part1',
  kiss,
  // The window may have brought the interface back.
  hideHud,
  'dialog_surfer_wedding_love_part2',
);

/** Everybody leaves when the task is done. */
const launchWeddingKissChain: Launcher = (onEnd) =>
  wedding(() => {
    onEnd?.();
    hide()();
  });

export const weddingScenes = { launchWeddingKissChain };
