import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../kit/boardParts';
import { bubble } from '../../../kit/bubble';

/** A bubble that bursts when the player watches a video. */
export default definePrefab(() => bubble('bubbleAd', [decorator('bubbleAd', { x: 76, y: -76 })]));
