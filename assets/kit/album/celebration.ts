import { make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';
import { filling } from '../place';
import { awardsGifts, steadyBanner } from '../windows/awardsParts';
import { hostSpeech } from '../windows/completionParts';

/** A ribbon and gifts. If there is a text, a host says it. */
export function celebration(title: TextKey, text: TextKey | '' = '') {
  const gifts = awardsGifts();
  const words = text ? [hostSpeech(text).place] : [];
  return { row: gifts.row, parts: [gifts.place, ...words, steadyBanner(title).place] };
}

/** A celebration that needs nothing beyond the title, the text and the gifts. */
export function plainCelebration(title: TextKey, text: TextKey): Node {
  const { row, parts } = celebration(title, text);
  const layout = make(RewardsWindowLayoutComponent, { _rewardsNode: row });
  return node({ name: 'content', components: [filling(), layout], children: parts });
}
