import { make, type Node, node } from '@quorvane/stage';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { animatedBust } from '../bust';
import { FitComponent } from '../FitComponent';
import { at } from '../place';

/** Width to height, without the empty space beside her. */
const ASPECT_RATIO = 0.68;

/** How far she is moved to the right, as her pictures show her left of their middle. */
const SHIFT = 10;

/** Doravi as the seller. Her pictures are those of the dialogs, and as large as the node. */
export function shopkeeper(place: Parameters<typeof at>[0], height: number): Node {
  const { view, motion, layers } = animatedBust(height, SHIFT);
  Object.assign(view, { _character: dialogCharacters.Doravi, _emotion: 'happy' });
  const size = { width: height * ASPECT_RATIO, height };
  const picture = node({ name: 'picture', y: -height / 2, components: [view, motion], children: layers });
  const bust = node({ name: 'bust', ...size, components: [make(FitComponent)], children: [picture] });
  return node({ name: 'shopkeeper', ...size, components: [at(place)], children: [bust] });
}
