import { ChaletInsideSceneMetaComponent } from '#scripts/meta/components/rooms/ChaletInsideSceneMetaComponent';
import { find } from '../actors';
import { act, aside, forcedOnSpots, recover, scenery, show, think, unlock } from '../cues';
import type { Cue } from '../Story';
import { andThen, clearStage, quickTaskScene } from '../taskScene';

/** While hidden, Doravi couldn't play the animation that calms her. */
const showDoravi: Cue = () => {
  const doravi = find('Doravi');
  if (!doravi) return;
  doravi.node.active = true;
  doravi.updateState();
};

export const chaletScenes = {
  launchChaletInsideMonsterScene: andThen(
    quickTaskScene(
      clearStage,
      show(['Robin'], forcedOnSpots),
      think('Robin'),
      'dialog_chalet_inside_wait_robin_part2',
      // Saved with the task: if the game is closed now, Doravi is free to move next time.
      unlock('Doravi'),
    ),
    scenery(ChaletInsideSceneMetaComponent, (chalet) => chalet.activateGramophone(false)),
    aside(act('Robin', 'thinkEnd')),
    showDoravi,
    recover('Doravi'),
  ),
};
