import { definePrefab, node } from '@quorvane/stage';
import { bar } from '../../../kit/bars';
import { picture } from '../../../kit/pictures';
import { text } from '../../../kit/texts';

const WIDTH = 300;
const BADGE = 112;
/** The badge hides the end of the track, but nothing that could be filled. */
const OVERLAP = 24;

/** The player's level and the way to the next one. */
export default definePrefab(() => {
  const progress = bar('progress', 'blue', WIDTH - BADGE + OVERLAP);
  progress.x = (BADGE - OVERLAP) / 2;
  return node({
    name: 'level',
    width: WIDTH,
    height: BADGE,
    children: [
      progress,
      node({
        name: 'icon',
        x: (BADGE - WIDTH) / 2,
        components: [picture('counters/level')],
        children: [text('button', { name: 'amount', y: 2, label: { string: '1', fontSize: 50 } })],
      }),
    ],
  });
});
