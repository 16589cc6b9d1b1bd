import { instantiateFrom, type Node, node } from '@quorvane/stage';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { portrait } from './portrait';

/** Friends side by side, and a paper, `reward`, with the row of `rewards` for each friend who comes. */
export function invitation(y: { faces: number; rewards: number }): {
  faces: Node;
  reward: Node;
  rewards: Node;
} {
  const [left, middle, right] = (['Lotty', 'Doravi', 'Tom'] as const).map((name, index) =>
    portrait(name, { x: (index - 1) * 170, size: index === 1 ? 200 : 150 }),
  );
  const faces = node({ name: 'friends', y: y.faces, children: [left!, right!, middle!] });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  Object.assign(rewards, { x: 150, scale: 0.72 });
  const words = localText('body', {
    name: 'forEach',
    key: 'forEachFriend',
    x: -150,
    width: 300,
    height: 100,
    label: { fontSize: 40, overflow: 'shrink' },
  });
  const reward = node({
    name: 'reward',
    y: y.rewards,
    width: 680,
    height: 140,
    components: [sheet('panels/parchment')],
    children: [words.node, rewards],
  });
  return { faces, reward, rewards };
}
