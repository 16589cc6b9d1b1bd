import { definePrefab, node } from '@quorvane/stage';
import { ShopButtonControlComponent } from '#scripts/meta/windows/shop/components/ShopButtonControlComponent';
import { picture } from '../kit/pictures';
import { shopButton } from '../kit/shop/shopButton';

const ICON = 58;

/** Its price is in stars. */
export default definePrefab(() => {
  const button = shopButton({ suffix: '-small', width: 250, height: 88, fontSize: 40, icon: 50, rise: 7 });
  const star = node({ name: 'star', width: ICON, height: ICON, components: [picture('icons/star')] });
  button.getComponent(ShopButtonControlComponent)?._content?.node.insertChild(star, 0);
  return button;
});
