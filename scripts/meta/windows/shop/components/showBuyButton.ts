import type { ShopBuyButtonContent, ShopOfferCardContent } from '../content/ShopWindowContent';
import { isDiscounted, oldPriceText } from './priceTexts';
import type { ShopButtonControlComponent } from './ShopButtonControlComponent';
import type { ShopOfferCardOptions } from './ShopOfferCardComponent';

type Content = ShopOfferCardContent & { buyButton: ShopBuyButtonContent };

/** Updates the button of a card. `before` is the card's previous content. */
export function showBuyButton(
  button: ShopButtonControlComponent,
  content: Content,
  options: ShopOfferCardOptions,
  before: ShopOfferCardContent | null,
): void {
  const { buyButton, price = '', preDiscountPrice = '', discount } = content;
  const { style, icon, accent, interactable, showDiscountIconForce } = buyButton;
  button.style = options.buyButtonStyles?.[style] ?? style;
  button.setIcon(icon.spinner, icon.resource);
  showLabel(button, content, options, before);
  button.toggleAccent(accent);
  const [isOn, isGrey] = typeof interactable === 'boolean' ? [interactable, true] : interactable;
  button.setInteractable(isOn, isGrey);
  button.setDiscount(discount);
  const isCheaper = isDiscounted(price, preDiscountPrice);
  if (isCheaper) button.setPreDiscountPrice(oldPriceText(price, preDiscountPrice));
  button.setDiscountIcon(showDiscountIconForce ?? isCheaper);
  button.setDiscountContainer(isCheaper);
}

function showLabel(
  button: ShopButtonControlComponent,
  { buyButton, price }: Content,
  { buyButtonPriceLabel, buyButtonLabelAsPrice, buyButtonLabel }: ShopOfferCardOptions,
  before: ShopOfferCardContent | null,
): void {
  if (buyButtonPriceLabel) {
    button.setLabel([buyButtonPriceLabel, price || buyButton.resourcePrice?.amount]);
    button.setIcon(false);
  } else if (buyButtonLabelAsPrice && price) button.setLabel(['raw', price]);
  else if (!buyButtonLabel && buyButton.label !== before?.buyButton?.label) button.setLabel(buyButton.label);
}
