import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { make, type Node, node } from '@quorvane/stage';
import { picture } from '../pictures';
import { filling } from '../place';
import { text } from '../texts';

/** The picture of what a notice is about, and two lines of text below it. */
export function noticeContent(picturePath: string): Node {
  const icon = node({ name: 'picture', y: 80, width: 210, height: 210, components: [picture(picturePath)] });
  const glow = node({ name: 'glow', y: 80, width: 380, height: 380, components: [picture('board/glow')] });
  const message = text('body', {
    name: 'text',
    y: -100,
    width: 780,
    height: 130,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  return node({
    name: 'notice',
    components: [filling(), make(ContentWindowLayoutComponent, { _parts: [new KeyNode('text', message)] })],
    children: [glow, icon, message],
  });
}
