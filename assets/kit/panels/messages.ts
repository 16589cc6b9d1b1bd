import { Button, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import { DividedPopUpMessageComponent } from '#scripts/merge-game/panels/grid/DividedPopUpMessageComponent';
import { InventoryPopUpComponent } from '#scripts/merge-game/panels/inventory/InventoryPopUpComponent';
import type { MergeGameSceneLayoutController } from '#scripts/merge-game/panels/layout/MergeGameSceneLayoutController';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

/** The size of the offer to buy a slot. It fits between the bag and the button to the shop. */
const BUBBLE = { width: 210, height: 92 };

/** Says why something can't be done, or what to do next, beside the item or button concerned. */
export const popUpMessage = (sceneLayoutController: MergeGameSceneLayoutController): Node =>
  node({ name: 'message', components: [make(DividedPopUpMessageComponent, { sceneLayoutController })] });

/** Offers one more slot when the bag is full. The whole offer is the button. */
export function slotOffer(layout: MergeGameSceneLayoutController): Node {
  const text = localText('button', {
    name: 'text',
    key: 'inventorySlotPrice',
    label: { fontSize: 30, wrap: false },
  });
  // Narrower than usual, as the letters are small.
  text.node.getComponent(LabelOutline)!.width = 4;
  const crystal = node({
    name: 'crystal',
    width: 38,
    height: 38,
    components: [picture('resources/crystal')],
  });
  const row = node({
    name: 'price',
    // The ruby's picture has an empty edge, but the letters an outline.
    x: 3,
    y: 5,
    height: 80,
    components: [
      make(Layout, { type: 'row', spacingX: 6, resize: 'container' }),
      make(MostWidthComponent, { width: BUBBLE.width - 36 }),
    ],
    children: [text.node, crystal],
  });
  // `InventoryPopUpComponent` enables it when the offer has been visible for a moment.
  const button = make(Button, { transition: 'scale', careful: true, interactable: false });
  const bubble = node({
    name: 'bubble',
    ...BUBBLE,
    active: false,
    components: [sheet('buttons/green-small'), button],
    children: [row],
  });
  const offer = make(InventoryPopUpComponent, {
    _button: button,
    _viewNode: bubble,
    _sceneLayoutController: layout,
    _inventorySlotCostLabel: text.label,
  });
  const root = node({ name: 'slotOffer', components: [offer], children: [bubble] });
  callOnTap(bubble, offer, 'handleBuyButtonClick');
  return root;
}
