import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { text } from '../../../../../kit/texts';
import { STAGE } from '../../../../../kit/windows/eventWindow';

/** Below the stage of an event. */
export default definePrefab(() => {
  const message = text('body', {
    name: 'text',
    width: 1040,
    height: 150,
    label: { overflow: 'shrink' },
  });
  return node({
    name: 'words',
    width: STAGE.width,
    height: 190,
    components: [make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] })],
    children: [message],
  });
});
