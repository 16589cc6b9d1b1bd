import {
  ActivationComponent,
  type Entity,
  FuelComponent,
  LockComponent,
  MultipleResourcesComponent,
  UniqueActivationComponent,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { format } from '#scripts/utils/helpers';
import type { BoosterOptions } from '../../configs/items/ItemDefinition';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesSystem';
import { definitionOf, isTop } from './definitions';

const MINUTE = 60_000;
const alwaysWithLevel: readonly string[] = config.merge.linesToAlwaysShowLevel;

/** Locks that open with time. Without a price, the player can't speed them up. */
const TIMED_LOCKS = ['lockByChargeSpend', 'timer', 'delayTimer'];
const BUBBLES = ['bubble', 'bubbleAd'];

/** Returns an empty string if there is no such text. */
const textOf = (key: string): string => String(service('languageHelper').get(key, ''));

const firstText = (...keys: readonly string[]): string => keys.map(textOf).find(Boolean) ?? '';

/** The item's name, with its level on the next line. */
export function titleOf(type: string): string {
  return textOf(type) + levelOf(type) || type;
}

/** Returns "(level 3)", or "(max)" for the top item of most lines. Some items show no level. */
function levelOf(type: string): string {
  const { level = 0, mergeIn, entityLine = '' } = definitionOf(type);
  const hasNumber = alwaysWithLevel.includes(entityLine);
  const isBest = isTop(type) && level > 1;
  if (!hasNumber && !isBest && !(level && mergeIn)) return '';
  return `\n(${format(textOf(isBest && !hasNumber ? 'maxCounter' : 'level'), level || 1)})`;
}

/** Returns what the item is for, or what keeps it from being used. */
export function describe(item: Entity): string {
  const { type } = item;
  const { entityLine } = definitionOf(type);
  return (
    firstText(`merge-info-${type}-description`, `merge-info-${entityLine}-description`) ||
    describeState(item) ||
    describeResources(item) ||
    describeKind(item) ||
    textOf('merge-info-default')
  );
}

/** The top item of a line has texts of its own. */
const withTop = (key: string, type: string): string => (isTop(type) ? `${key}-max` : key);

function describeState(item: Entity): string {
  if (definitionOf(item.type).box) return textOf('merge-info-box');
  const lock = item.getEnabledComponent(LockComponent.KEY);
  if (lock) return textOf(lockKey(item, lock.type));
  if (!item.getEnabledComponent(ActivationComponent.KEY)) return '';
  const hasToWait = item.getEnabledComponent(UniqueActivationComponent.KEY)?.isRestricted;
  return textOf(withTop(hasToWait ? 'merge-info-unique-locked-chest' : 'merge-info-locked-chest', item.type));
}

function lockKey(item: Entity, lockType: string): string {
  if (BUBBLES.includes(lockType)) return 'merge-info-bubble-locked-item';
  const prices = item.getEnabledComponent(UnlockByResourcesComponent.KEY);
  const canHurry = Boolean(prices?.getUnlockResource(lockType));
  if (TIMED_LOCKS.includes(lockType) && !canHurry) return 'merge-info-time-locked-no-accelerate-item';
  return `merge-info-${lockType}-locked-item`;
}

/** Of several resources, only the last one is described. */
function describeResources(item: Entity): string {
  const resources = item.getEnabledComponent(MultipleResourcesComponent.KEY)?.resources ?? {};
  const texts = Object.values(resources).flatMap(({ type, amount }) => {
    const name = textOf(String(config.general.resources[type]));
    const text = textOf(withTop('merge-info-resource-item', item.type));
    return name ? [format(text, name.toUpperCase(), Math.ceil(amount))] : [];
  });
  return texts.at(-1) ?? '';
}

function describeKind(item: Entity): string {
  const { type } = item;
  const { generator, booster, webBox, base, entityLine } = definitionOf(type);
  if (generator?.generatorType === 'auto') return textOf('merge-info-autogenerator');
  if (generator) return textOf(withTop('merge-info-generator-item', type));
  if (booster) return describeBooster(booster, type);
  if (webBox) return textOf(withTop('merge-info-generator-item', type));
  const fuel = item.getEnabledComponent(FuelComponent.KEY);
  const fuelText =
    fuel &&
    firstText(withTop(`merge-info-fuel-${type}`, type), withTop(`merge-info-fuel-${entityLine}`, type));
  if (fuelText) return format(fuelText, fuel.amount);
  return base ? textOf(withTop('merge-info-base-item', type)) : '';
}

function describeBooster(
  { boosterType, targetTypesData, accelerateTime }: BoosterOptions,
  type: string,
): string {
  const maxLevel = targetTypesData?.[0]?.maxTargetLevel ?? 2;
  const [key, value] = {
    separator: ['merge-info-booster-scissors', maxLevel],
    duplicator: ['merge-info-booster-mirror', maxLevel],
    accelerator: [withTop('merge-info-booster-alarm', type), Number(accelerateTime ?? 0) / MINUTE],
  }[boosterType] as [string, string | number];
  return textOf(key).replace('{0}', String(value));
}
