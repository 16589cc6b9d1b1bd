import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture, sheet } from '../../../../kit/pictures';
import { text } from '../../../../kit/texts';

/** What is given, and how much of it. */
export default definePrefab(() => {
  const icon = node({ name: 'icon', y: 22, width: 172, height: 172, components: [make(Sprite)] });
  const amount = text('amount', { name: 'amount', y: -88 });
  const shine = node({ name: 'shine', y: 22, width: 270, height: 270, components: [picture('board/glow')] });
  return node({
    name: 'reward',
    width: 270,
    height: 290,
    components: [
      sheet('panels/parchment'),
      make(ContentWindowLayoutComponent, {
        _parts: [new KeyNode('icon', icon), new KeyNode('amount', amount)],
      }),
    ],
    children: [shine, icon, amount],
  });
});
