import { definePrefab, node } from '@quorvane/stage';
import { effect } from '#assets/kit/boardParts';

/** Three quarters, so that the item can be recognised behind it. */
const OPACITY = 191;

/** A web that spins itself over an item, and the box that bursts when the item comes out. */
export default definePrefab(() => {
  const threads = effect('web');
  threads.opacity = OPACITY;
  const carton = effect('carton');
  carton.active = false;
  return node({ name: 'web', children: [threads, carton] });
});
