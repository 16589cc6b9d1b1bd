import { type Node, node } from '@quorvane/stage';
import { AdsShopButtonControlComponent } from '#scripts/meta/windows/shop/components/AdsShopButtonControlComponent';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { shopButton } from './shopButton';

/** Sells an offer, also for watching a video. While no video is ready, a tap opens a bubble that says so. */
export function videoButton(size: Parameters<typeof shopButton>[0]): Node {
  const { width, height } = size;
  const words = localText('button', {
    name: 'words',
    key: 'adIsLoading',
    width: 250,
    height: 88,
    label: { fontSize: 30, overflow: 'shrink' },
  });
  const bubble = node({
    name: 'bubble',
    y: height + 14,
    width: Math.max(width, 250) + 40,
    height: 102,
    active: false,
    components: [sheet('bubbles/tooltip')],
    children: [words.node],
  });
  const button = shopButton(size, AdsShopButtonControlComponent).addChild(bubble);
  button.getComponent(AdsShopButtonControlComponent)!._adLoadingBubble = bubble;
  return button;
}
