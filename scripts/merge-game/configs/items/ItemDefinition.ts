import type { ResourceId, ResourceName } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import type { LockType } from '../locks';

export type Price = { type: ResourceId; amount: number };

/** How long an item waits in its bubble (ms), and what is left when nobody frees it. */
export type BubbleOptions = { expiredTimeout: number; entityOnExpired?: MergeItemName };

/** What an item is made with, besides its definition. */
export type CreationOptions = {
  web?: Record<string, never>;
  bubble?: BubbleOptions;
  /** A bubble that an ad opens. It takes the place of `bubble` with this probability, in percent. */
  bubbleAd?: BubbleOptions & { overrideProbability: number; overrideType: MergeItemName };
};

/** `probability` is a weight, 1 if left out. Without `amount`, the supply is unlimited. */
export type EmissionEntry = { amount?: number; probability?: number; options?: CreationOptions };
export type EmissionTable = Partial<Record<MergeItemName, EmissionEntry>>;

export type Deliveries = Partial<Record<MergeItemName, { amount: number }>>;

export type GeneratorOptions = {
  entities?: EmissionTable;
  /** Milliseconds for one part of the charge. Each further full charge uses the next value. */
  chargesRestoreTimeouts?: readonly number[];
  maxGenerationCount?: number;
  /** Emissions after which the generator leaves the board. */
  maxGenerationCountToRemove?: number;
  generateOnRemove?: EmissionTable;
  generatorType?: 'tap' | 'auto';
  /** Whether each item costs energy; true if left out. */
  reduceEnergy?: boolean;
  /** It doesn't merge once it has given something. Needs `maxGenerationCountToRemove`, which counts. */
  preventMergeIfUsed?: boolean;
  /** What each item costs, instead of energy. */
  energyType?: ResourceName;
  /** What the player has to bring whenever `maxGenerationCount` items have come out. */
  entitiesToUnlock?: Deliveries;
  /** What taps have to fill into the generator before it gives anything. */
  accumulator?: { type: ResourceName; amount: number };
};

export type BoosterTarget = { targetType: string; minTargetLevel: string; maxTargetLevel: string };

export type BoosterOptions = {
  boosterType: 'separator' | 'duplicator' | 'accelerator';
  targetTypesData?: readonly BoosterTarget[];
  accelerateTime?: number | 'Infinity';
};

export type ChoiceEntry = { type: MergeItemName; amount: number; probability: number };

/** The parameters of each kind; an item has exactly one. */
export type ItemKinds = {
  base: Record<string, never>;
  /** Opens when something is merged next to it. */
  box: Record<string, never>;
  generator: GeneratorOptions;
  booster: BoosterOptions;
  resource: { resourcesList: Partial<Record<ResourceName, Price>> };
  chest: { openType: MergeItemName; delayTimeout: number };
  /** Opens when it gets the items or the fuel that it asks for. */
  chargeable: {
    generateOnRemove: EmissionTable;
    entitiesToUnlock?: Deliveries;
    needsFuel?: { type: string; amount: number };
  };
  mysteryBox: { entities: readonly ChoiceEntry[] };
  /** Gives something when the player has paid for its repair. */
  broken: { generateOnRemove: EmissionTable };
  /** A generator whose items come out under webs. No item is of this kind yet. */
  webBox: {
    entities?: EmissionTable;
    maxGenerationCountToRemove?: number;
    reduceEnergy?: boolean;
    generateOnRemove?: MergeItemName;
  };
};

export type EntityType =
  'base' | 'generator' | 'webBox' | 'box' | 'resource' | 'chest' | 'booster' | 'mysteryBox';

/** The price of opening each lock. In a list, the player picks one. */
export type UnlockCost = Partial<Record<LockType, Price | readonly Price[]>>;

/** One merge item: its template keys become components, the rest is read by name. */
export type ItemDefinition = Readonly<
  Partial<ItemKinds> & {
    entityType: EntityType;
    buyCost?: Price;
    sellCost?: Price;
    givesFuel?: { amount: number; type: string };
    unlockCost: UnlockCost;
    /** All items have it; the value is ignored. */
    freeUnlock: boolean;
    mergeIn?: MergeItemName;
    /** From 1; the open forms of chests have 0. */
    level?: number;
    /** The line's difficulty, by which random orders are drawn. */
    group?: number;
    generateOnMerge?: MergeItemName;
    generateWithProbabilityOnMerge?: {
      entity: MergeItemName;
      probability: number;
      options: CreationOptions;
    };
    /** An ad can skip `reduceBy` percent of a wait, up to `reduceCount` times in 24 hours. */
    reduceTimer?: { resource: ResourceId; reduceBy: readonly number[]; reduceCount: number };
    ignoreBooster: boolean;
    /** Shows a mark on the item, and a button that opens the event's window. */
    hasEventInfoDecorator?: boolean;
    /** Key of the item's merge board. */
    game?: string;
    entityLine: MergeLine;
    event?: string;
    /** What becomes of the item when its event is over. */
    removeOnEndEvent?: boolean;
    convertOnEndEvent?: MergeItemName;
    rarity: 'common';
  }
>;

export type ItemTable = Readonly<Partial<Record<MergeItemName, ItemDefinition>>>;
