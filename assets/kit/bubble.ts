import { make, type Node, node } from '@quorvane/stage';
import { BubbleTimerViewComponent } from '#scripts/merge-game/presentation/marks/bubble';
import { picture } from './pictures';

/** Closes around an item when it is caught; `signs` float on it. */
export function bubble(name: string, signs: readonly Node[] = []): Node {
  const _viewNode = node({ name: 'bubble', components: [picture('decorators/bubble')], children: signs });
  return node({
    name,
    active: false,
    components: [make(BubbleTimerViewComponent, { _viewNode })],
    children: [_viewNode],
  });
}
