import type { ResourceId, ResourceName } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import type { LockType } from '../locks';

export type Price = { type: ResourceId; amount: number };

/** How long an item waits in its bubble (ms), and what is left when nobody frees it. */
export type BubbleOptions = { expiredTimeout: number; entityOnExpired?: MergeItemName };

/** What an item is made with, besides its definition. */
export type CreationOptions = {
  /** Present if the item is under a web. */
  web?: Record<string, never>;
  bubble?: BubbleOptions;
  /**
   * A bubble that an ad opens, with an item of `overrideType`. Takes the place of `bubble` with a probability
   * of `overrideProbability` percent, if an ad is available. No item is made with it yet.
   */
  bubbleAd?: BubbleOptions & { overrideProbability: number; overrideType: MergeItemName };
};

/** `probability` is a weight, 1 if left out. Without `amount`, the supply is unlimited. */
export type EmissionEntry = { amount?: number; probability?: number; options?: CreationOptions };
export type EmissionTable = Partial<Record<MergeItemName, EmissionEntry>>;

/** How many of each item the player has to bring. */
export type Deliveries = Partial<Record<MergeItemName, { amount: number }>>;

export type GeneratorOptions = {
  /** What it gives. */
  entities?: EmissionTable;
  /**
   * Milliseconds until one item of the charge is restored. Each further full charge uses the next value; the
   * first follows the last. If left out, nothing is restored.
   */
  chargesRestoreTimeouts?: readonly number[];
  /** Items in a full charge. Restored ones only come out once a whole charge is there. */
  maxGenerationCount?: number;
  /** Emissions after which the generator leaves the board. */
  maxGenerationCountToRemove?: number;
  /** What is left in its place then. */
  generateOnRemove?: EmissionTable;
  /** `auto` also gives items without a tap, into the cells around it; `tap` if left out. */
  generatorType?: 'tap' | 'auto';
  /** Whether each item costs energy, or what `energyType` names; true if left out. */
  reduceEnergy?: boolean;
  /** It doesn't merge once it has given something. Needs `maxGenerationCountToRemove`, which counts. */
  preventMergeIfUsed?: boolean;
  /** What each item costs, instead of energy. */
  energyType?: ResourceName;
  /** What the player has to bring whenever `maxGenerationCount` items have come out. No item needs it yet. */
  entitiesToUnlock?: Deliveries;
  /** What taps have to fill into the generator before it gives anything. No item needs it yet. */
  accumulator?: { type: ResourceName; amount: number };
};

/** Items that a booster works on: the type of their line, such as "base", and their levels, as text. */
export type BoosterTarget = { targetType: string; minTargetLevel: string; maxTargetLevel: string };

export type BoosterOptions = {
  /**
   * A separator turns an item into two of the level below, a duplicator into two of the same level. An
   * accelerator shortens an item's wait.
   */
  boosterType: 'separator' | 'duplicator' | 'accelerator';
  /** Accelerators need none: they work on all generators and chests. */
  targetTypesData?: readonly BoosterTarget[];
  /** Milliseconds that an accelerator saves. */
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
  /** Becomes `openType` after `delayTimeout` milliseconds, once the player has started the wait. */
  chest: { openType: MergeItemName; delayTimeout: number };
  /** Opens when it gets the items or the fuel that it asks for. */
  chargeable: {
    generateOnRemove: EmissionTable;
    entitiesToUnlock?: Deliveries;
    needsFuel?: { type: string; amount: number };
  };
  /** Offers three of `entities`, of which the player gets one. */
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

/**
 * The types in `config.merge.types`, and `mysteryBox`. The shop and the board's panels tell items apart by
 * them.
 */
export type EntityType =
  'base' | 'generator' | 'webBox' | 'box' | 'resource' | 'chest' | 'booster' | 'mysteryBox';

/** The price of opening each lock. In a list, the player picks one. */
export type UnlockCost = Partial<Record<LockType, Price | readonly Price[]>>;

/** One merge item. `componentTemplates` turn some of its fields into components; others are read by name. */
export type ItemDefinition = Readonly<
  Partial<ItemKinds> & {
    entityType: EntityType;
    buyCost?: Price;
    sellCost?: Price;
    givesFuel?: { amount: number; type: string };
    unlockCost: UnlockCost;
    /** Lets beginners skip a generator's wait for free. All items have it; the value is ignored. */
    freeUnlock: boolean;
    /** What two of these items merge into. */
    mergeIn?: MergeItemName;
    /** From 1; the open forms of chests have 0. */
    level?: number;
    /** The line's difficulty, for random orders, which no board has yet. */
    group?: number;
    /** Comes with the item when a merge makes it, from the story's second room on. */
    generateOnMerge?: MergeItemName;
    /** Comes with the item when a merge makes it, but only with this probability, in percent. */
    generateWithProbabilityOnMerge?: {
      entity: MergeItemName;
      probability: number;
      options: CreationOptions;
    };
    /** Once in each wait, an ad can skip a part of it. */
    reduceTimer?: {
      resource: ResourceId;
      /**
       * Percent of the whole wait that an ad skips; it is offered once no more than that is left. Each
       * further full charge uses the next value, if there is one.
       */
      reduceBy: readonly number[];
      /** Maximum number of ads in 24 hours. */
      reduceCount: number;
    };
    ignoreBooster: boolean;
    /** Shows a mark on the item, and a button that opens the event's window. */
    hasEventInfoDecorator?: boolean;
    /** Key of the item's merge board. */
    game?: string;
    entityLine: MergeLine;
    event?: string;
    /** What becomes of the item when its event is over. None turns into another one yet. */
    removeOnEndEvent?: boolean;
    convertOnEndEvent?: MergeItemName;
    /** All items are common so far. No code reads this. */
    rarity: 'common';
  }
>;

export type ItemTable = Readonly<Partial<Record<MergeItemName, ItemDefinition>>>;
