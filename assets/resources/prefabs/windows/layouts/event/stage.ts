import { definePrefab, make, node } from '@quorvane/stage';
import { animatedBust } from '#assets/kit/bust';
import { anyPlace, curvedPaper, DUSK, HOST } from '#assets/kit/windows/eventPlace';
import { PLACE } from '#assets/kit/windows/eventWindow';
import { EventStageLayoutComponent } from '#scripts/meta/windows/events/EventStageLayoutComponent';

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
