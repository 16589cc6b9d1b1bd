import { Button, definePrefab, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { ItemIconComponent } from '#assets/kit/panels/ItemIconComponent';
import { filling } from '#assets/kit/place';
import { awardsConfetti, awardsRays, eventBanner } from '#assets/kit/windows/awardsParts';
import type { TextKey } from '#assets/locales/TextKey';
import { LongOrderCompleteLayoutComponent } from '#scripts/meta/windows/events/LongOrderCompleteLayoutComponent';

const words = (name: string, y: number, fontSize: number, key?: TextKey) =>
  localText('amount', {
    name,
    key,
    y,
    width: 1000,
    height: 2 * fontSize,
    label: { fontSize, overflow: 'shrink' },
  });

/** Shows that the ordered item is ready. The parts appear one by one; then a tap anywhere continues. */
export default definePrefab(() => {
  const banner = eventBanner();
  Object.assign(banner.node, { opacity: 0, scale: 0.6 });
  const caption = words('caption', -120, 46);
  const title = words('itemTitle', -226, 72);
  const sprite = make(Sprite);
  const icon = make(ItemIconComponent, { _iconSprite: sprite });
  const shown = node({ name: 'picture', y: 96, width: 360, height: 360, components: [sprite, icon] });
  const item = node({ name: 'item', opacity: 0, scale: 0.6, children: [shown, caption.node, title.node] });
  const close = words('close', -430, 44, 'tapToContinue');
  close.node.scale = 0;
  const confetti = awardsConfetti();
  const everywhere = make(Button);
  const background = node({ name: 'background', components: [everywhere, filling()] });
  const layout = make(LongOrderCompleteLayoutComponent, {
    _headerNode: banner.node,
    _title: banner.label,
    _ribbon: banner.ribbon,
    _itemNode: item,
    _closeNode: close.node,
    _fireworks: confetti.skeletons,
    _background: everywhere,
    _itemLabel: caption.label,
    _itemTitleLabel: title.label,
    _itemIcon: icon,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [background, awardsRays(96), confetti.place, item, banner.place, close.node],
  });
});
