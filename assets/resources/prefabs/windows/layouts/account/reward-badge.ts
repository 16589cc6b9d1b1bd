import { WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { at } from '#assets/kit/place';

/** The sign on the corner of a button that brings a reward. */
export default definePrefab(() =>
  node({
    name: 'gift',
    width: 84,
    height: 84,
    components: [picture('icons/gift'), at({ right: -20, top: -26 }), make(WindowLayoutComponent)],
  }),
);
