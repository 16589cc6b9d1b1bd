import { definePrefab, make, node } from '@quorvane/stage';
import { ChampionshipFinishWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipFinishWindowLayoutComponent';
import { STAGE, stageWords } from '../../../../../kit/windows/eventWindow';

/** How it has ended. The cup stands on the stage above. */
export default definePrefab(() => {
  const message = stageWords();
  const layout = make(ChampionshipFinishWindowLayoutComponent, { _messageLabel: message.label });
  return node({
    name: 'content',
    width: STAGE.width,
    height: 190,
    components: [layout],
    children: [message.node],
  });
});
