import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make } from '@quorvane/stage';
import { at } from '#assets/kit/place';
import { text } from '#assets/kit/texts';

/** For windows that grow with their text. */
export default definePrefab(() => {
  const message = text('body', {
    name: 'text',
    components: [at({ left: 20, right: 20 })],
    label: { overflow: 'resizeHeight' },
  });
  return message.attach(make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] }));
});
