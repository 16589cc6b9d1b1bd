import { BlockInput, make, type Node, node } from '@quorvane/stage';
import { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';
import { picture } from './pictures';
import { filling } from './place';

/** Every scene has one above all else. The wheel turns while the player waits for a payment. */
export function touchBlocker(): Node {
  const wheel = node({ name: 'wheel', scale: 2, components: [picture('buttons/spinner')] });
  const visualNode = node({
    name: 'spinner',
    active: false,
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel })],
    children: [wheel],
  });
  return node({
    name: 'inputBlocker',
    components: [make(BlockInput, { enabled: false }), make(inputBlocker, { visualNode }), filling()],
    children: [visualNode],
  });
}
