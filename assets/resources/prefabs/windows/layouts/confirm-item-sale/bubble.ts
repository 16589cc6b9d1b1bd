import { definePrefab, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { itemQuestion } from '#assets/kit/windows/itemQuestion';

/** Asks whether a bubble may be popped, which destroys the item in it. */
export default definePrefab(() =>
  itemQuestion(
    // The colon belongs to the key.
    'breakBubbleConfirmText:',
    node({ name: 'bubbleDecorator', scale: 1.1, components: [picture('decorators/bubble')] }),
  ),
);
