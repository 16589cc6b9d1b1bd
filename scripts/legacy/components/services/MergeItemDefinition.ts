interface Chance {
  probability?: number;
}

type Outputs = Readonly<Record<string, Chance | undefined>>;

/** What the look-ups read of an `ItemDefinition`, which explains the fields. */
export interface MergeItemDefinition {
  /** Such as "base" or "generator". */
  entityType?: string;
  entityLine?: string;
  level?: number;
  generator?: {
    entities?: Outputs;
    generateOnRemove?: Outputs;
    maxGenerationCount?: number;
    maxGenerationCountToRemove?: number;
  };
  chest?: { openType?: string };
  chargeable?: { generateOnRemove?: Outputs };
  [key: string]: unknown;
}

/** By the item's name. */
export type MergeItemDefinitions = Readonly<Record<string, MergeItemDefinition>>;
