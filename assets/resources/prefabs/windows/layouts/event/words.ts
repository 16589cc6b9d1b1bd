import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { text } from '../../../../../kit/texts';
import { PAPER } from '../../../../../kit/windows/eventWindow';

/** Below the place of an event. */
export default definePrefab(() => {
  const message = text('body', {
    name: 'text',
    width: PAPER.width - 60,
    height: 200,
    label: { fontSize: 55, overflow: 'shrink' },
  });
  return node({
    name: 'words',
    ...PAPER,
    components: [make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] })],
    children: [message],
  });
});
