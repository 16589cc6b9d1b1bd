import { BlockInput, make, type Node, node } from '@quorvane/stage';
import { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';
import { picture, sheet } from './pictures';
import { filling } from './place';

/** Lies over a scene, and can block all touches. The wheel turns while the player waits for a payment. */
export function touchBlocker(): Node {
  const wheel = node({ name: 'wheel', scale: 2, components: [picture('buttons/spinner')] });
  // Makes the wheel visible on bright boards, too.
  const plate = node({
    name: 'plate',
    width: 190,
    height: 190,
    opacity: 200,
    components: [sheet('bubbles/tooltip')],
  });
  const visualNode = node({
    name: 'spinner',
    active: false,
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel })],
    children: [plate, wheel],
  });
  return node({
    name: 'inputBlocker',
    components: [make(BlockInput, { enabled: false }), make(inputBlocker, { visualNode }), filling()],
    children: [visualNode],
  });
}
