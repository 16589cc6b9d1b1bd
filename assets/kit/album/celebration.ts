import { make, type Node, node } from '@quorvane/stage';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { filling } from '../place';
import { awardsGifts, steadyBanner } from '../windows/awardsParts';
import { saidByHost } from '../windows/completionParts';

/** A ribbon and gifts, and a host who says what they are for. */
export function celebration(title: string, text = '') {
  const gifts = awardsGifts();
  const words = text ? [saidByHost(text).place] : [];
  return { row: gifts.row, parts: [gifts.place, ...words, steadyBanner(title).place] };
}

/** One of which nothing else has to be told. */
export function plainCelebration(title: string, text: string): Node {
  const { row, parts } = celebration(title, text);
  const layout = make(RewardsWindowLayoutComponent, { _rewardsNode: row });
  return node({ name: 'content', components: [filling(), layout], children: parts });
}
