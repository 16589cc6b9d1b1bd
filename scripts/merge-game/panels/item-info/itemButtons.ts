import {
  ActivationComponent,
  CollectResourceOnTapComponent,
  type Entity,
  LockComponent,
  LockOnActivateComponent,
  SaleComponent,
  SelectableEntityProbabilityComponent,
  type TimerOptions,
  UniqueActivationComponent,
  UnlockByFuelComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { setGray } from '#scripts/meta/components/GrayscaleComponent';
import { toggle } from '../toggle';
import { definitionOf } from './definitions';
import type { EntityInfoParts } from './EntityInfoParts';
import { isSellingAvailable } from './selling';

/** Seconds. Longer times are taken for a mistake, and `DEFAULT_OPENING_TIME` is shown instead. */
const MAX_OPENING_TIME = 8640;
const DEFAULT_OPENING_TIME = 420;

export function showSale(parts: EntityInfoParts, item: Entity, world: World | null): void {
  const sale = item.getEnabledComponent(SaleComponent.KEY);
  toggle(false, parts._undoSaleButton);
  toggle(Boolean(sale) && isSellingAvailable(world, item), parts._saleButton);
  if (!sale) return;
  toggle(sale.cost !== 0, parts._saleButtonMainContent);
  toggle(sale.cost === 0, parts._removeLabel);
  showRaw(parts._saleCost, sale.cost);
  if (parts._saleButtonResourceIcon && sale.resource) parts._saleButtonResourceIcon.resource = sale.resource;
}

/** Shows what can be done with the item besides selling and unlocking it. */
export function showActions(parts: EntityInfoParts, item: Entity): void {
  const { event, hasEventInfoDecorator } = definitionOf(item.type);
  const lockType = item.getEnabledComponent(LockComponent.KEY)?.type;
  const hasChoice = Boolean(item.getEnabledComponent(SelectableEntityProbabilityComponent.KEY));
  const activation = item.getEnabledComponent(ActivationComponent.KEY);
  const isClosed = Boolean(activation && !activation.isActivated && !hasChoice);
  toggle(isClosed, parts._activateButton);
  toggle(hasChoice, parts._openButton);
  toggle(Boolean(item.getEnabledComponent(CollectResourceOnTapComponent.KEY)), parts._collectButton);
  toggle(lockType === 'bubble' || lockType === 'bubbleAd', parts._breakBubbleButton);
  toggle(Boolean(event && hasEventInfoDecorator), parts._eventProgressInfoButton);
  if (isClosed) showOpening(parts, item);
}

function showOpening(parts: EntityInfoParts, item: Entity): void {
  const unique = item.getEnabledComponent(UniqueActivationComponent.KEY);
  if (parts._activateButton && unique) {
    parts._activateButton.interactable = !unique.isRestricted;
    setGray([parts._activateButton.node], unique.isRestricted ? 'gray' : 'normal');
  }
  const lock = item.getEnabledComponent(LockOnActivateComponent.KEY)?.lockCreator;
  const { duration } = (lock?.['timer'] ?? {}) as TimerOptions;
  if (!duration) return;
  const seconds = duration / 1000 > MAX_OPENING_TIME ? DEFAULT_OPENING_TIME : duration / 1000;
  const minutes = `${seconds / 60} ${service('languageHelper').get('timeShortMinutes')}`;
  const isWhole = seconds % 60 === 0;
  // `true` names the minutes and seconds.
  showRaw(
    parts._activateDurationLabel,
    isWhole ? minutes : service('timerHelper').format(Math.round(seconds), true),
  );
}

/** How full the item is, beside its picture or on the button that tells more about its event. */
export function showFuel(parts: EntityInfoParts, item: Entity): void {
  const fuel = item.getEnabledComponent(UnlockByFuelComponent.KEY);
  // The line break is for the text's first placeholder, between "Filled:" and the number.
  const progress = fuel && (['lockByFuel-progress', '\n', fuel.progressPercentage] as const);
  const button = parts._eventProgressInfoButton;
  if (button?.node.active) {
    const needsFuel = progress && fuel.progressPercentage < 100;
    parts._eventProgressInfoButtonLabel?.setStringFromConfig(needsFuel ? progress : 'progressButton');
    return;
  }
  toggle(Boolean(progress), parts._progressNode);
  if (progress) parts._progressLabel?.setStringFromConfig(progress);
}
