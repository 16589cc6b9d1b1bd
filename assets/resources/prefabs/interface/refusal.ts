import { definePrefab, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';

const PAPER = { width: 440, height: 100 };
/** The soft edge that the picture has around the paper. */
const BORDER = 40;

/** Says in a few words why a tap did nothing. The caller points the tail at the thing. */
export default definePrefab(() => {
  const words = localText('body', {
    name: 'text',
    width: PAPER.width - 40,
    height: PAPER.height - 24,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const paper = node({
    name: 'paper',
    width: PAPER.width + 2 * BORDER,
    height: PAPER.height + 2 * BORDER,
    components: [sheet('bubbles/plain')],
  });
  const tail = node({ name: 'tail', y: -PAPER.height / 2 - 18, components: [picture('bubbles/tail')] });
  return node({ name: 'refusal', ...PAPER, children: [paper, tail, words.node] });
});
