import { definePrefab } from '@quorvane/stage';
import { decorator } from '#assets/kit/boardParts';
import { bubble } from '#assets/kit/bubble';

/** A bubble that bursts when the player watches a video. */
export default definePrefab(() => bubble('bubbleAd', [decorator('bubbleAd', { x: 76, y: -76 })]));
