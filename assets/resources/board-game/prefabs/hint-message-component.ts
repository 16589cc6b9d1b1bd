import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { HintMessageComponent } from '#scripts/board-game/engine/presentation/views/HintMessageComponent';

/** A message that rises over the head of the piece. */
export default definePrefab(() => {
  const words = localText('button', {
    name: 'words',
    y: 4,
    width: 300,
    height: 60,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const _viewNode = node({
    name: 'view',
    width: 340,
    height: 84,
    active: false,
    components: [sheet('bubbles/tooltip')],
    children: [words.node],
  });
  return node({
    name: 'hint',
    // The message rises to just above this height, over the head of the piece.
    height: 150,
    components: [make(HintMessageComponent, { _viewNode, _labels: words.label ? [words.label] : [] })],
    children: [_viewNode],
  });
});
