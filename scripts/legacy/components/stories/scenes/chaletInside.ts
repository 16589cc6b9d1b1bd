import { ChaletInsideSceneMetaComponent } from '#scripts/meta/components/rooms/ChaletInsideSceneMetaComponent';
import { find } from '../actors';
import { act, aside, calm, fromNowhere, scenery, show, think, unlock } from '../cues';
import type { Cue } from '../Story';
import { andThen, clearStage, quickTaskScene } from '../taskScene';

const doraviIsSafe: Cue = () => {
  const doravi = find('Doravi');
  if (doravi) doravi.node.active = true;
  unlock('Doravi')();
  doravi?.updateState();
  calm('Doravi')();
};

export const chaletScenes = {
  launchChaletInsideMonsterScene: andThen(
    quickTaskScene(
      clearStage,
      show(['Robin'], fromNowhere),
      think('Robin'),
      'dialog_chalet_inside_wait_robin_part2',
    ),
    scenery(ChaletInsideSceneMetaComponent, (chalet) => chalet.activateGramophone(false)),
    aside(act('Robin', 'thinkEnd')),
    doraviIsSafe,
  ),
};
