import { make, type Node, type NodeFields, node } from '@quorvane/stage';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';
import { picture } from './pictures';

/** A wheel that turns while something is loading. */
export function spinnerOf(scale: number, place: Pick<NodeFields, 'x' | 'y' | 'active'> = {}): Node {
  const wheel = node({ name: 'wheel', scale, components: [picture('buttons/spinner')] });
  return node({
    name: 'spinner',
    ...place,
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel, _spinnerDuration: 1 })],
    children: [wheel],
  });
}
