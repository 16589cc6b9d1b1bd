import { definePrefab } from '@quorvane/stage';
import { spineView } from '../../../kit/dice-board/look';
import { PLOT } from '../../../kit/dice-board/places';

export default definePrefab(() =>
  Object.assign(spineView('construction', 'site'), { ...PLOT, active: false }),
);
