import { make, type Node, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { localText } from '../localText';
import { filling } from '../place';
import { FitGroupComponent } from '../shop/FitGroupComponent';
import { RowsComponent } from '../shop/RowsComponent';
import { PAPER } from './passWindow';

const SIDE = 28 + PAPER.border;
/** In the window of a pass, which leaves its layouts the whole screen. */
const ON_PAPER = {
  ...{ left: SIDE, right: SIDE, top: PAPER.top + PAPER.border, bottom: PAPER.bottom + PAPER.border },
};

/** All that the player gets when a pass is over. */
export function endRewards(margins: Parameters<typeof filling>[0] = ON_PAPER): Node {
  const words = localText('body', {
    name: 'words',
    ...{ key: 'battlePassEndRewards', height: 130, anchorY: 1 },
    components: [filling({ top: 0, bottom: null })],
    label: { fontSize: 50, overflow: 'shrink' },
  });
  const rewards = node({
    name: 'rewards',
    components: [make(RowsComponent, { columns: 9, spacing: 40, resizes: true }), make(FitGroupComponent)],
  });
  const place = node({ name: 'place', components: [filling({ top: 140, bottom: 40 })], children: [rewards] });
  const paper = node({ name: 'paper', components: [filling(margins)], children: [words.node, place] });
  return node({
    name: 'content',
    components: [filling(), make(RewardsWindowLayoutComponent, { _rewardsNode: rewards })],
    children: [paper],
  });
}
