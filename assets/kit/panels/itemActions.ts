import { Button, getAsset, Layout, make, type Node, node, Prefab, Sprite } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EntityInfoComponent } from '#scripts/merge-game/panels/item-info/EntityInfoComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { RubyPriceComponent } from '#scripts/meta/components/RubyPriceComponent';
import { localText } from '../localText';
import type { MethodOf } from '../merge/callOnTap';
import { frameOf, picture } from '../pictures';
import { actionButton, caption, price } from './actionButton';

const row = (name: string, children: Node[] = []): Node =>
  node({
    name,
    height: 104,
    components: [make(Layout, { type: 'row', spacingX: 8, resize: 'container' })],
    children,
  });

/** Everything that can be done with an item, as buttons in a row. The panel shows those that make sense. */
export function itemActions() {
  const [earned, paid] = [price(), price()];
  // The `unlock` button is only for prices in crystals.
  paid.icon.getComponent(ResourceIconComponent)!.resource = resourcesEnum.crystal;
  const remove = caption('remove');
  const sell = node({ name: 'sell', children: [caption('sell', 'upper').node, earned.node] });
  const [unlock, duration, progress] = [caption('', 'upper'), caption('', 'lower'), caption('')];
  // Room for two lines: a word, and the progress below it.
  progress.node.height = 84;
  // Only what costs rubies is green: it comes up where the others were a moment before.
  const buttons = {
    collect: actionButton('collect', 'blue', [caption('collect').node]),
    // Lets the player choose what a chest gives. Other chests are opened by `activate`, which takes a while.
    open: actionButton('open', 'blue', [caption('choose').node]),
    activate: actionButton('activate', 'blue', [caption('activate', 'upper').node, duration.node]),
    // Opens a window about the item's event. While the item needs fuel, the caption tells how full it is.
    event: actionButton('event', 'orange', [progress.node]),
    hurry: actionButton('hurry', 'purple', [caption('accelerate', 'upper').node, adSign()]),
    unlock: actionButton('unlock', 'green', [unlock.node, paid.node]),
    unlockWithAd: actionButton('unlockWithAd', 'purple', [caption('unlock', 'upper').node, adSign()]),
    breakBubble: actionButton('breakBubble', 'blue', [caption('breakBubble').node]),
    sale: actionButton('sale', 'yellow', [sell, remove.node]),
    undo: actionButton('undo', 'blue', [caption('undo').node]),
  };
  const unlockPrice = make(RubyPriceComponent, {
    _paleFrame: frameOf('buttons/disabled-small'),
    _freeFrame: frameOf('buttons/blue-small'),
    _number: paid.label,
  });
  buttons.unlock.attach(unlockPrice);
  const of = (name: keyof typeof buttons): Button => buttons[name].getComponent(Button)!;
  const unlockButtons = row('unlockButtons');
  const opening = openingItem();
  const fuel = localText('body', { name: 'fuel', label: { fontSize: 28, wrap: false } });
  const status = localText('body', { name: 'status', opacity: 180, label: { fontSize: 32, wrap: false } });
  const fields = {
    _info: status.label,
    _saleButton: of('sale'),
    _saleButtonMainContent: sell,
    _saleButtonResourceIcon: earned.icon.getComponent(ResourceIconComponent),
    _saleCost: earned.label,
    _removeLabel: remove.label,
    _undoSaleButton: of('undo'),
    _unlockButton: of('unlock'),
    _unlockText: unlock.label,
    _unlockCost: paid.label,
    _unlockPrice: unlockPrice,
    _unlockResourceHolder: paid.node,
    _unlockWithAdButton: of('unlockWithAd'),
    _resourcesForUnlock: unlockButtons,
    _resourcesForUnlockButtonsNode: unlockButtons,
    _unlockButtonsPrefab: getAsset(Prefab, 'resources/merge/unlockButton'),
    _activateButton: of('activate'),
    _activateDurationLabel: duration.label,
    _openButton: of('open'),
    _collectButton: of('collect'),
    _breakBubbleButton: of('breakBubble'),
    _reduceTimerForAdsButton: of('hurry'),
    _eventProgressInfoButton: of('event'),
    _eventProgressInfoButtonLabel: progress.label,
    _progressNode: fuel.node,
    _progressLabel: fuel.label,
    _unlockEntityNode: opening.node,
    _unlockEntitySprite: opening.sprite,
  };
  // The panel itself listens to the other buttons.
  const taps: [Node, MethodOf<EntityInfoComponent>][] = [
    [buttons.sale, 'onSale'],
    [buttons.undo, 'onCancelSale'],
    [buttons.activate, 'onActivate'],
    [buttons.open, 'onOpen'],
    [buttons.collect, 'onCollect'],
    [buttons.breakBubble, 'onBreakBubble'],
    [buttons.hurry, 'onReduceTimer'],
    [opening.node, 'showUnlockEntityItemLineMetaWindow'],
  ];
  const all = Object.values(buttons);
  return {
    status: status.node,
    node: row('actions', [fuel.node, opening.node, unlockButtons, ...all]),
    buttons: all,
    fields,
    taps,
  };
}

const adSign = (): Node =>
  node({ name: 'ad', y: -14, width: 44, height: 44, components: [picture('icons/ad')] });

/** Shows the item that is needed to open the selected one. */
function openingItem() {
  const sprite = make(Sprite);
  const shown = node({ name: 'sprite', width: 84, height: 84, components: [sprite] });
  const components = [picture('orders/part'), make(Button, { transition: 'scale' })];
  return { sprite, node: node({ name: 'opening', width: 96, height: 96, components, children: [shown] }) };
}
