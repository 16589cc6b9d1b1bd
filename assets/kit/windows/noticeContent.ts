import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { make, type Node, node } from '@quorvane/stage';
import { picture } from '../pictures';
import { filling } from '../place';
import { text } from '../texts';

/** What a notice is about, and two lines below it. */
export function noticeContent(shown: string): Node {
  const icon = node({ name: 'picture', y: 84, width: 190, height: 190, components: [picture(shown)] });
  const message = text('body', {
    name: 'text',
    ...{ y: -96, width: 780, height: 130 },
    label: { fontSize: 48, overflow: 'shrink' },
  });
  return node({
    name: 'notice',
    components: [filling(), make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] })],
    children: [icon, message],
  });
}
