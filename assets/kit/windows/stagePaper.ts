import { type Node, node } from '@quorvane/stage';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { onStageAbove } from './eventWindow';

const [WIDTH, HEIGHT] = [660, 270];

/** Beside an emblem on the stage: what is to be done, and what that pays. It belongs to content of the given height. */
export function stagePaper(key: string, contentHeight: number, rewards?: Node) {
  const words = localText('body', {
    name: 'words',
    key,
    y: rewards ? 92 : 0,
    width: WIDTH - 50,
    height: rewards ? 60 : 200,
    label: { fontSize: 42, overflow: 'shrink' },
  });
  if (rewards) rewards.y = -26;
  const paper = node({
    name: 'paper',
    x: 170,
    y: onStageAbove(contentHeight) - 24,
    width: WIDTH,
    height: HEIGHT,
    components: [sheet('panels/parchment')],
    children: rewards ? [words.node, rewards] : [words.node],
  });
  return { paper, words };
}
