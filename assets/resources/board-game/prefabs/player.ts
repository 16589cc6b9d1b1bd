import { definePrefab, make } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { spineView } from '#assets/kit/dice-board/look';

/** The piece that moves around the ring. The board gives it its skeleton. */
export default definePrefab(() => spineView('player').attach(make(EntityViewComponent)));
