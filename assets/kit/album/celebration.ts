import { Layout, make, type Node, node } from '@quorvane/stage';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { awardsRays, steadyBanner } from '../windows/awardsParts';
import { onColour } from './parts';

/** A ribbon, words below it, and rewards on paper. All on the middle axis. */
export function celebration(title: string, text: string, rewardsY: number) {
  const banner = steadyBanner(title);
  const words = onColour({ name: 'text', key: text, y: 284, width: 1300, height: 120, size: 46, wrap: true });
  const row = node({
    name: 'rewards',
    y: rewardsY,
    height: 180,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 56 })],
  });
  const paper = node({
    name: 'paper',
    y: rewardsY,
    width: 900,
    height: 230,
    components: [sheet('panels/parchment')],
  });
  const caption = localText('amount', {
    name: 'caption',
    key: 'yourRewards',
    y: rewardsY + 148,
    width: 800,
    height: 80,
    label: { fontSize: 50, overflow: 'shrink', wrap: false },
  });
  const parts: Node[] = [awardsRays(60), paper, caption.node, row, banner.place];
  return { row, words, parts };
}
