import { definePrefab, make, node } from '@quorvane/stage';
import { ChampionshipFinishWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipFinishWindowLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';

/** The cup in its light, and how it has ended. */
export default definePrefab(() => {
  const rays = node({ name: 'rays', y: 90, scale: 1.6, opacity: 150, components: [picture('board/rays')] });
  const cup = node({ name: 'cup', y: 90, scale: 1.2, components: [picture('medals/cup-gold')] });
  const message = localText('body', {
    name: 'message',
    ...{ y: -190, width: 1160, height: 170 },
    label: { fontSize: 50, overflow: 'shrink' },
  });
  const layout = make(ChampionshipFinishWindowLayoutComponent, { _messageLabel: message.label });
  return node({ name: 'content', components: [filling(), layout], children: [rays, cup, message.node] });
});
