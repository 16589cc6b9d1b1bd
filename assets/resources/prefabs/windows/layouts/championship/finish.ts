import { definePrefab, make, node } from '@quorvane/stage';
import { eventWords, PAPER } from '#assets/kit/windows/eventWindow';
import { ChampionshipFinishWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipFinishWindowLayoutComponent';

/** The result of a championship. */
export default definePrefab(() => {
  const message = eventWords();
  const layout = make(ChampionshipFinishWindowLayoutComponent, { _messageLabel: message.label });
  return node({ name: 'content', ...PAPER, components: [layout], children: [message.node] });
});
