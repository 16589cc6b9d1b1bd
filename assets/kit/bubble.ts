import { make, type Node, node } from '@quorvane/stage';
import { BubbleTimerViewComponent } from '#scripts/merge-game/presentation/marks/bubble';
import { picture } from './pictures';

/** The bubble in which an item can be caught, with `signs` on it. */
export function bubble(name: string, signs: readonly Node[] = []): Node {
  const _viewNode = node({ name: 'bubble', components: [picture('decorators/bubble')], children: signs });
  return node({
    name,
    active: false,
    components: [make(BubbleTimerViewComponent, { _viewNode })],
    children: [_viewNode],
  });
}
