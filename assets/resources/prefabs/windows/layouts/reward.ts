import { ContentWindowLayoutComponent, KeyNode } from '@quorvane/playrig';
import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture, sheet } from '#assets/kit/pictures';
import { text } from '#assets/kit/texts';

/** A reward with its amount. */
export default definePrefab(() => {
  const icon = node({ name: 'icon', y: 24, width: 192, height: 192, components: [make(Sprite)] });
  const amount = text('amount', { name: 'amount', y: -100 });
  const shine = node({ name: 'shine', y: 24, width: 300, height: 300, components: [picture('board/glow')] });
  return node({
    name: 'reward',
    width: 300,
    height: 324,
    components: [
      sheet('panels/parchment'),
      make(ContentWindowLayoutComponent, {
        _parts: [new KeyNode('icon', icon), new KeyNode('amount', amount)],
      }),
    ],
    children: [shine, icon, amount],
  });
});
