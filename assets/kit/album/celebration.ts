import type { Node } from '@quorvane/stage';
import { awardsBanner, awardsRays, awardsRewards } from '../windows/awardsParts';
import { onColour } from './parts';

/** A ribbon, words below it, and rewards on paper. All on the middle axis. */
export function celebration(title: string, text: string, rewardsY: number) {
  const banner = awardsBanner(title, 424);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const words = onColour({ name: 'text', key: text, y: 284, width: 1300, height: 120, size: 46, wrap: true });
  const rewards = awardsRewards(rewardsY);
  const parts: Node[] = [awardsRays(60), rewards.paper, rewards.words, rewards.row, banner.node];
  return { row: rewards.row, words, parts };
}
