import { Inject } from '@quorvane/corebits';
import { config } from '#scripts/configs/config';
import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { type FlatReward, openNewMergeItemsRewards } from '#scripts/configs/merge/openNewMergeItemsRewards';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import type { MergeItemDefinition, MergeItemDefinitions } from './MergeItemDefinition';

/** A merge item by its number or its name. */
type Item = number | string;

const { items, types } = config.merge;
const typeNumbers = types as Readonly<Record<string, number | undefined>>;

/** A line counts as the first of these types that it contains, whatever else it holds. */
const lineTypes = [
  types.generator,
  types.booster,
  types.webBox,
  types.resource,
  types.chest,
  types.box,
  types.base,
];

const lines: Readonly<Record<string, readonly number[]>> = mergeItemsLines;
const rewards: Readonly<Record<string, FlatReward | undefined>> = openNewMergeItemsRewards;
const isListed = (list: readonly MergeLine[], line: string): boolean => list.some((name) => name === line);

/** Look-ups over the merge items. Unknown items give nothing or false. */
export class MergeHelper {
  @Inject('MergeEntitiesConfig') private readonly registeredDefinitions!: MergeItemDefinitions;

  /** Without `fixedDefinitions`, as in tests of the boards, the registered `MergeEntitiesConfig` counts. */
  constructor(private readonly fixedDefinitions?: MergeItemDefinitions) {}

  private get definitions(): MergeItemDefinitions {
    return this.fixedDefinitions ?? this.registeredDefinitions;
  }

  /** Only whole numbers are item numbers; a text of digits is a name. */
  getMergeItemName(item: Item): string {
    return Number.isInteger(item) ? (items[item] as string) : (item as string);
  }

  getMergeItemConfig(item: Item): MergeItemDefinition | undefined {
    const name = this.getMergeItemName(item);
    return Object.hasOwn(this.definitions, name) ? this.definitions[name] : undefined;
  }

  getMergeItemTypeById(item: Item): number | undefined {
    const { entityType } = this.getMergeItemConfig(item) ?? {};
    return entityType === undefined ? undefined : typeNumbers[entityType];
  }

  /** The same as `getMergeItemTypeById`. The type of the item's line is `getMergeItemLineType`. */
  getMergeItemLineTypeById(item: Item): number | undefined {
    return this.getMergeItemTypeById(item);
  }

  getMergeItemLineName(item: Item): string | undefined {
    return this.getMergeItemConfig(item)?.entityLine;
  }

  getMergeItemsLines(): typeof mergeItemsLines {
    return mergeItemsLines;
  }

  getMergeItemLine(item: Item): readonly number[] | false {
    const name = this.getMergeItemLineName(item);
    const line = name !== undefined && lines[name];
    if (!line) return false;
    return isListed(config.merge.linesToHideAfterFirstItem, name) ? line.slice(0, 1) : line;
  }

  getMergeItemLineType(line: string): number | false {
    const availableTypes = new Set(lines[line]?.map((id) => this.getMergeItemTypeById(id)));
    return lineTypes.find((type) => availableTypes.has(type)) ?? false;
  }

  isSellConfirmationNeeded(item?: Item | null): boolean {
    if (!item) return false;
    const line = this.getMergeItemLineName(item) ?? '';
    const isExempt = isListed(config.merge.linesToSellWithoutConfirmation, line);
    return this.getMergeItemLineType(line) === types.generator && !isExempt;
  }

  /**
   * Returns what the item produces, by default only what is of type `base`. Empty if the item itself isn't of
   * the given type, and for boxes without a level: the board says what is inside.
   */
  getMergeItemGenerateItems(
    item: Item,
    type: number,
    onlyBase = true,
  ): { id: string; probability?: number }[] {
    const definition = this.getMergeItemConfig(item);
    if (definition?.level === undefined || this.getMergeItemTypeById(item) !== type) return [];
    const section = definition[String(types[type])] as MergeItemDefinition['generator'];
    return Object.entries(section?.entities ?? {})
      .filter(([id]) => !onlyBase || this.getMergeItemTypeById(id) === types.base)
      .map(([id, output]) => ({ id, probability: output?.probability }));
  }

  /** What the item turns into when it is opened or charged. */
  getMergeItemAfterChanging(item: Item): string | false {
    const { chest, chargeable } = this.getMergeItemConfig(item) ?? {};
    return chest?.openType || Object.keys(chargeable?.generateOnRemove ?? {})[0] || false;
  }

  /** Removes the lines of opened items from a table that is keyed by line. */
  removeOpenedChestsFromItemsList<T extends Record<string, unknown>>(itemsByLine: T): T {
    for (const name of Object.keys(this.definitions)) {
      const opened = this.getMergeItemAfterChanging(name);
      const line = opened && this.getMergeItemLineName(opened);
      if (line) delete itemsByLine[line];
    }
    return itemsByLine;
  }

  /**
   * Returns the names of the generators that produce the item's line, keyed by their own line. Closed chests
   * and others that turn into such a generator are listed, too.
   */
  getMergeItemsGenerators(item: Item): Record<string, string[]> {
    const lineName = this.getMergeItemLineName(item);
    const generators: Record<string, string[]> = {};
    if (lineName === undefined) return generators;
    for (const [name, { entityLine = '' }] of Object.entries(this.definitions)) {
      if (entityLine === lineName) continue;
      const { generator } = this.getMergeItemConfig(this.getMergeItemAfterChanging(name) || name) ?? {};
      if (!generator?.entities) continue;
      const outputs = [...Object.keys(generator.entities), ...Object.keys(generator.generateOnRemove ?? {})];
      if (!outputs.some((output) => this.getMergeItemLineName(output) === lineName)) continue;
      generators[entityLine] ??= [];
      generators[entityLine].push(name);
    }
    return generators;
  }

  parseLastNumber(text = ''): number {
    const number = /-(\d+)$/.exec(text)?.[1];
    return number === undefined ? -1 : Number(number);
  }

  /** Rewards for discovered items, by item number. Without `allowed`, every item of the line may have one. */
  getRewardsForOpenedMergeItems(
    line: string,
    allowed: readonly number[] | null | undefined,
    excluded: readonly number[],
  ): Record<number, FlatReward> {
    const found: Record<number, FlatReward> = {};
    for (const id of lines[line] ?? []) {
      const reward = rewards[this.getMergeItemName(id)];
      if (reward && (!allowed || allowed.includes(id)) && !excluded.includes(id)) found[id] = reward;
    }
    return found;
  }
}

export const mergeHelper = new MergeHelper(MergeEntitiesConfig);

declare module '#scripts/common/services' {
  interface Services {
    mergeHelper: MergeHelper;
  }
}
