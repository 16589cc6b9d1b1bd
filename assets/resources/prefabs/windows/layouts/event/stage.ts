import { definePrefab, make, node } from '@quorvane/stage';
import { EventStageLayoutComponent } from '#scripts/meta/windows/events/EventStageLayoutComponent';
import { animatedBust } from '../../../../../kit/bust';
import { anyPlace, curvedPaper, DUSK, HOST } from '../../../../../kit/windows/eventPlace';
import { PLACE } from '../../../../../kit/windows/eventWindow';

/** Where an event takes place, with its host. The window chooses both by its event when it opens. */
export default definePrefab(() => {
  const place = anyPlace();
  const { view, motion, layers } = animatedBust(HOST.height);
  const host = node({
    name: 'host',
    x: HOST.x,
    y: HOST.y,
    components: [view, motion],
    children: layers,
  });
  const layout = make(EventStageLayoutComponent, { _place: place.icon, _host: view, _dusk: DUSK });
  return node({
    name: 'stage',
    ...PLACE,
    components: [layout],
    children: [place.node, host, curvedPaper()],
  });
});
