import { definePrefab } from '@quorvane/stage';
import { decorator } from '../../../kit/boardParts';
import { bubble } from '../../../kit/bubble';

/** It bursts for somebody who watches something. */
export default definePrefab(() => bubble('bubbleAd', [decorator('bubbleAd', { x: 76, y: -76 })]));
