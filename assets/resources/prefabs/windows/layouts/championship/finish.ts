import { definePrefab, make, node } from '@quorvane/stage';
import { ChampionshipFinishWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipFinishWindowLayoutComponent';
import { eventWords, PAPER } from '../../../../../kit/windows/eventWindow';

/** The result of a championship. */
export default definePrefab(() => {
  const message = eventWords();
  const layout = make(ChampionshipFinishWindowLayoutComponent, { _messageLabel: message.label });
  return node({ name: 'content', ...PAPER, components: [layout], children: [message.node] });
});
