import { definePrefab, node } from '@quorvane/stage';
import { AdsShopButtonControlComponent } from '#scripts/meta/windows/shop/components/AdsShopButtonControlComponent';
import { localText } from '../../../../../../kit/localText';
import { sheet } from '../../../../../../kit/pictures';
import { shopButton } from '../../../../../../kit/shop/shopButton';

const [WIDTH, HEIGHT] = [250, 88];

/** Sells an offer, for a video, too. */
export default definePrefab(() => {
  const words = localText('button', {
    name: 'words',
    key: 'adIsLoading',
    width: WIDTH,
    height: HEIGHT,
    label: { fontSize: 30, overflow: 'shrink' },
  });
  const bubble = node({
    name: 'bubble',
    y: HEIGHT + 14,
    width: WIDTH + 40,
    height: HEIGHT + 14,
    active: false,
    components: [sheet('bubbles/tooltip')],
    children: [words.node],
  });
  const button = shopButton(
    { suffix: '-small', width: WIDTH, height: HEIGHT, fontSize: 40, icon: 50, rise: 7 },
    AdsShopButtonControlComponent,
  ).addChild(bubble);
  button.getComponent(AdsShopButtonControlComponent)!._adLoadingBubble = bubble;
  return button;
});
