import { definePrefab, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { extraCard } from '#assets/kit/shop/extraCard';
import { BEST_CARD } from '#assets/kit/shop/smallCard';

/** Marks the best offer for its price. */
export default definePrefab(() => {
  const words = localText('button', {
    name: 'words',
    key: 'bestValue',
    y: 5,
    width: 330,
    height: 60,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const tag = node({
    name: 'tag',
    y: BEST_CARD.height / 2 + 6,
    width: 390,
    height: 88,
    components: [sheet('shop/tag')],
    children: [words.node],
  });
  return extraCard(BEST_CARD, [tag]);
});
