import { definePrefab, make } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import { spineView } from '../../../kit/dice-board/look';

export default definePrefab(() => spineView('player').attach(make(EntityViewComponent)));
