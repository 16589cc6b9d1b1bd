import type { Configuration } from '#scripts/configurator/Configurator';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import type { GeneratorOptions, ItemDefinition } from '../items/ItemDefinition';
import { entitiesOf } from './boardConditions';
import type { FieldMergeGameConfiguratorStrategy } from './FieldMergeGameConfigurator';

interface Counter {
  currentEmitCount?: number;
}

/** What a generator saves of its components; a counter at 0 is left out. */
interface SavedGenerator {
  /** Each part lets the generator emit once. `restored` parts can't be used yet. `totalRestored` decides how long the next ones take. */
  charge?: { currentPartCount?: number; restored?: number; totalRestored?: number };
  lockOnChargeSpend?: Counter;
  removeOnEmit?: Counter;
  timer?: object;
  lock?: { type?: string };
}

const countOf = (counter: Counter): number => counter.currentEmitCount ?? 0;

/**
 * Repairs counters of a saved generator that contradict each other or its definition. Otherwise it would stay
 * on the board without working.
 */
export class GeneratorFieldMergeGameConfiguratorStrategy implements FieldMergeGameConfiguratorStrategy {
  private readonly _mergeHelper: Pick<MergeHelper, 'getMergeItemName'>;

  constructor({ mergeHelper }: { mergeHelper: Pick<MergeHelper, 'getMergeItemName'> }) {
    this._mergeHelper = mergeHelper;
  }

  process(item: SavedMergeItem, config: Configuration): void {
    const saved = item.state?.components as SavedGenerator | undefined;
    if (!saved?.charge) return;
    const definition = entitiesOf(config)[this._mergeHelper.getMergeItemName(item.id)];
    const { maxGenerationCount, maxGenerationCountToRemove } =
      (definition as Partial<ItemDefinition> | undefined)?.generator ?? ({} as GeneratorOptions);
    // An unlimited charge has nothing to repair.
    if (!maxGenerationCount) return;
    new Repair(saved, saved.charge, maxGenerationCount, maxGenerationCountToRemove).run(item);
  }
}

class Repair {
  constructor(
    private readonly _saved: SavedGenerator,
    private readonly _charge: NonNullable<SavedGenerator['charge']>,
    private readonly _max: number,
    private readonly _removeMax: number | undefined,
  ) {}

  run(item: SavedMergeItem): void {
    const stuck = this._isStuck();
    if (stuck) console.warn('Generator is discharged without timer', item.id);
    if (stuck || this._parts > this._max) this._setParts(this._max);
    else if (this._isContradictory()) this._setParts(this._parts);
    this._repairCounters();
    if (this._saved.lock?.type === 'lockByChargeSpend' && this._parts > 0) delete this._saved.lock;
  }

  /** A charge that was saved without its count is full. */
  private get _parts(): number {
    return this._charge.currentPartCount ?? this._max;
  }

  /** True if the generator disappears when its first charge is spent. */
  private get _isOneCharge(): boolean {
    return this._removeMax === this._max;
  }

  private _isStuck(): boolean {
    const { timer, lockOnChargeSpend } = this._saved;
    return !timer && this._parts <= 0 && !!lockOnChargeSpend && countOf(lockOnChargeSpend) >= this._max;
  }

  private _isContradictory(): boolean {
    const { lockOnChargeSpend, removeOnEmit } = this._saved;
    const disagrees = (counter: Counter | undefined): boolean =>
      counter !== undefined && this._parts !== this._max - countOf(counter);
    return disagrees(lockOnChargeSpend) || (this._isOneCharge && disagrees(removeOnEmit));
  }

  /** Sets the usable parts, and the other counters to match. */
  private _setParts(count: number): void {
    const charge = this._charge;
    const missing = this._max - count;
    charge.currentPartCount = count;
    const restored = charge.restored ?? 0;
    if (restored > missing) {
      // The surplus is lost. It is added to the total on purpose, so the next parts may take longer.
      charge.totalRestored = (charge.totalRestored ?? 0) + restored - missing;
      charge.restored = missing;
    }
    // Restored parts can be used once all of them are there.
    if (charge.restored === this._max) Object.assign(charge, { currentPartCount: this._max, restored: 0 });
    const emitted = this._max - this._parts;
    const { lockOnChargeSpend, removeOnEmit } = this._saved;
    if (lockOnChargeSpend) lockOnChargeSpend.currentEmitCount = emitted;
    // A generator that only disappears after several charges has emitted more than this charge shows.
    if (removeOnEmit && this._isOneCharge) removeOnEmit.currentEmitCount = emitted;
  }

  private _repairCounters(): void {
    const { _saved: saved, _removeMax: removeMax } = this;
    // The generator should have left the board after its last item. Now it leaves after one more.
    if (removeMax && saved.removeOnEmit && countOf(saved.removeOnEmit) >= removeMax) {
      saved.removeOnEmit.currentEmitCount = removeMax - 1;
    }
    const emitted = this._max - this._parts;
    if (emitted === 0) return;
    saved.lockOnChargeSpend ??= { currentEmitCount: emitted };
    if (removeMax) saved.removeOnEmit ??= { currentEmitCount: emitted };
  }
}
