import { IconComponent } from '@quorvane/playrig';
import { Button, definePrefab, make, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { LongOrderCompleteLayoutComponent } from '#scripts/meta/windows/events/LongOrderCompleteLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { filling } from '../../../../../kit/place';
import { awardsBanner, awardsConfetti, awardsRays } from '../../../../../kit/windows/awardsParts';
import { emblem } from '../../../../../kit/windows/emblems';

const words = (name: string, y: number, fontSize: number, key?: TextKey) =>
  localText('amount', {
    name,
    key,
    y,
    width: 1000,
    height: 2 * fontSize,
    label: { fontSize, overflow: 'shrink' },
  });

/** The ordered item is there. A tap anywhere goes on. */
export default definePrefab(() => {
  const banner = awardsBanner();
  const caption = words('caption', -120, 46);
  const title = words('itemTitle', -226, 72);
  const shown = emblem(360);
  shown.y = 96;
  const item = node({ name: 'item', opacity: 0, scale: 0.6, children: [shown, caption.node, title.node] });
  const close = words('close', -430, 44, 'tapToContinue');
  close.node.scale = 0;
  const confetti = awardsConfetti();
  const everywhere = make(Button);
  const background = node({ name: 'background', components: [everywhere, filling()] });
  const layout = make(LongOrderCompleteLayoutComponent, {
    _headerNode: banner.node,
    _title: banner.label,
    _itemNode: item,
    _closeNode: close.node,
    _fireworks: confetti.skeletons,
    _background: everywhere,
    _itemLabel: caption.label,
    _itemTitleLabel: title.label,
    _emblem: shown.getComponent(IconComponent),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [background, awardsRays(96), confetti.place, item, banner.place, close.node],
  });
});
