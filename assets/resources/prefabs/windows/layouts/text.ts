import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { text } from '#assets/kit/texts';

/** A text in the middle of its place, with smaller letters when it is long. */
export default definePrefab(() => {
  const message = text('body', {
    name: 'text',
    components: [filling({ left: 20, right: 20 })],
    label: { overflow: 'shrink' },
  });
  return node({
    name: 'text',
    components: [filling(), make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] })],
    children: [message],
  });
});
