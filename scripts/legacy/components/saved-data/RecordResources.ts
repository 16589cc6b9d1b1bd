import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import type { RecordCore } from './RecordCore';
import { RecordGrowth } from './RecordGrowth';
import type { RecordParams } from './RecordParams';
import { attributesOf, type ChangeAttributes, type ResourceChange } from './ResourceChange';
import type { Amounts } from './SavedData';

/** Running totals that the daily and battle pass tasks count by. */
export interface ProgressCounters {
  earnCount?: Amounts;
  spendCount?: Amounts;
  [key: string]: unknown;
}

/** A missing or negative amount counts as 0. What isn't a number stays NaN, and so can't pay for anything. */
const countOf = (amount: unknown): number => Math.max(0, Number(amount ?? 0));

/** The source of changes by selling an item. What is taken with it undoes a sale, and isn't spending. */
const UNDO_SALE_SOURCE = 'saleItemOnMerge';

/** Money, energy, experience and whatever else the player gathers. */
export class RecordResources {
  private readonly growth: RecordGrowth;

  constructor(
    private readonly record: RecordCore,
    private readonly params: RecordParams,
  ) {
    this.growth = new RecordGrowth(this, params);
  }

  /** Refills energy and raises the level, if either is due. */
  checkResourcesDepends(save = true): void {
    this.checkEnergyRestore(save);
    this.checkExperienceLevel(save);
  }

  /** Also called before a payment in energy, so that what has come back since the last check can be spent. */
  checkEnergyRestore(save = true): boolean {
    return this.growth.checkEnergyRestore(save);
  }

  checkExperienceLevel(save = true): boolean {
    return this.growth.checkExperienceLevel(save);
  }

  getResources(): Amounts {
    return this.record.section('resources');
  }

  getResource(id: number): number {
    return this.getResources()[id] || 0;
  }

  /** Without events and statistics. */
  setResource(id: number, amount: number, save = true): void {
    this.getResources()[id] = amount || 0;
    if (save) this.record.save();
  }

  giveResource(id: number, amount: number, attributes: ChangeAttributes = {}, save = true): true {
    return this.giveResources({ [id]: amount }, attributes, save);
  }

  giveResources(amounts: Amounts, attributes: ChangeAttributes = {}, save = true): true {
    for (const [id, amount] of Object.entries(amounts)) {
      // NaN would be stored for good.
      this.change('give', Number(id), countOf(amount) || 0, attributes);
    }
    if (save) this.record.save();
    this.checkResourcesDepends(save);
    return true;
  }

  takeResource(id: number, amount: number, attributes: ChangeAttributes = {}, save = true): boolean {
    return this.takeResources({ [id]: amount }, attributes, save);
  }

  /** Takes all amounts, or none if one of them is missing. */
  takeResources(amounts: Amounts, attributes: ChangeAttributes = {}, save = true): boolean {
    if (config.general.energyTypes.some((id) => id in amounts)) this.checkEnergyRestore(save);
    const entries = Object.entries(amounts);
    const resources = this.getResources();
    if (entries.length === 0 || Object.keys(resources).length === 0) return false;
    if (!entries.every(([id, amount]) => countOf(amount) <= countOf(resources[Number(id)]))) return false;
    for (const [id, amount] of entries) this.change('take', Number(id), countOf(amount), attributes);
    if (save) this.record.save();
    this.checkResourcesDepends(save);
    return true;
  }

  haveResource(id: number, amount: number): boolean {
    return this.haveResources({ [id]: amount });
  }

  /** Unlike a payment, this fails for a resource that was never stored, even when the amount is 0. */
  haveResources(amounts: Amounts): boolean {
    const entries = Object.entries(amounts);
    const resources = this.getResources();
    const toCount = (amount: unknown): number => countOf(amount ?? Number.NaN);
    return (
      entries.length > 0 && entries.every(([id, amount]) => toCount(amount) <= toCount(resources[Number(id)]))
    );
  }

  /** Counts a change for the daily and battle pass tasks. */
  trackResource({ type, source, resourceId, delta }: ResourceChange): void {
    // Only a caller that isn't type-checked, such as the browser's console, can pass another type.
    if (type !== 'give' && type !== 'take') return;
    const isTakenBack = type === 'take' && source === UNDO_SALE_SOURCE;
    const kind = type === 'give' || isTakenBack ? 'earnCount' : 'spendCount';
    if (!this.params.getParam('progressTracking')) this.params.setParam('progressTracking', {});
    const counters = this.params.getParam<ProgressCounters>('progressTracking')!;
    const totals = counters[kind] ?? {};
    totals[resourceId] = (totals[resourceId] ?? 0) + (isTakenBack ? -delta : delta);
    counters[kind] = totals;
    this.record.save();
    globalEvents.emit(GameEvents.CHECK_DAILY_TASKS);
  }

  private change(type: 'give' | 'take', id: number, delta: number, attributes: ChangeAttributes): void {
    const resources = this.getResources();
    const before = countOf(resources[id]) || 0;
    const amount = type === 'give' ? before + delta : before - delta;
    resources[id] = amount;
    const resourceName = config.general.resources[id] as string | undefined;
    const change: ResourceChange = { type, resourceId: id, resourceName, amount, delta };
    for (const name of attributesOf[type])
      if (attributes[name]) Object.assign(change, { [name]: attributes[name] });
    if (type === 'give') globalEvents.emit(GameEvents.RESOURCE, change);
    this.trackResource(change);
    this.record.report('game:resource', change, { amountBefore: before });
  }
}
