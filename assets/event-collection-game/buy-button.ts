import { definePrefab, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { shopButton } from '#assets/kit/shop/shopButton';
import { ShopButtonControlComponent } from '#scripts/meta/windows/shop/components/ShopButtonControlComponent';

const STAR = 84;

/** Buys something in the star store: a star stands before the price. */
export default definePrefab(() => {
  const button = shopButton({ width: 340, height: 128, fontSize: 66, icon: 76, rise: 9 });
  const star = node({ name: 'star', width: STAR, height: STAR, components: [picture('icons/star')] });
  button.getComponent(ShopButtonControlComponent)?._content?.node.insertChild(star, 0);
  return button;
});
