import { definePrefab } from '@quorvane/stage';
import { spineView } from '#assets/kit/dice-board/look';
import { PLOT } from '#assets/kit/dice-board/places';

/** The building site that is shown while a building gets its next level. */
export default definePrefab(() =>
  Object.assign(spineView('construction', 'site'), { ...PLOT, active: false }),
);
