import { definePrefab, make, node } from '@quorvane/stage';
import { EventTrigger, GridViewComponent, SelectionViewComponent } from '@quorvane/tesselix/view';
import { picture, sheet } from '../../../kit/pictures';
import { filling } from '../../../kit/place';

/** How far the tray, and the frame around it, reach beyond the cells. */
const TRAY = 16;
const FRAME = 52;

/** The board in its tray. It gets the size of its cells when a grid is shown. */
export default definePrefab(() => {
  const cells = node({ name: 'cells' });
  const entities = node({ name: 'entities' });
  const target = node({ name: 'marker', components: [picture('board/selection')] });
  return node({
    name: 'grid',
    components: [
      make(GridViewComponent, {
        cells,
        entities,
        eventTrigger: EventTrigger.OnTouchEnd,
        draggable: true,
        holding: true,
      }),
    ],
    children: [
      node({ name: 'frame', components: [sheet('board/tray-frame'), filling(-FRAME)] }),
      node({ name: 'tray', components: [sheet('board/tray'), filling(-TRAY)] }),
      cells,
      node({ name: 'selection', components: [make(SelectionViewComponent, { target })], children: [target] }),
      entities,
    ],
  });
});
