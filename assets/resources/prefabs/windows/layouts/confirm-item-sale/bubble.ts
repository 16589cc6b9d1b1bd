import { definePrefab, node } from '@quorvane/stage';
import { picture } from '../../../../../kit/pictures';
import { itemQuestion } from '../../../../../kit/windows/itemQuestion';

/** Asks about an item that is still in its bubble. */
export default definePrefab(() =>
  itemQuestion(
    'breakBubbleConfirmText:',
    node({ name: 'bubbleDecorator', scale: 1.1, components: [picture('decorators/bubble')] }),
  ),
);
