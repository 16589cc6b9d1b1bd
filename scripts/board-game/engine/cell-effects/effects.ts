import { Component, type ComponentKey, DataLoader, type Entity, type World } from '@quorvane/tesselix/engine';
import type { RewardTable } from '#scripts/configs/board-game/SeasonBoard';
import type { CellReward } from '../boardEntities';
import { findEntity } from '../graph/EntityRepositoryComponent';
import type { MovesType } from '../movement/MovesComponent';

/** What each effect needs to know. */
export interface CellEffectOptions {
  /** The player's piece hops onto the cell. */
  moveToCell: object;
  /** The piece skips to the cell, for players who don't want to see every hop. */
  skipToCell: object;
  giveReward: { reward: RewardTable };
  diceRollAgain: object;
  giveRandomReward: { rewards: Readonly<Record<string, readonly CellReward[]>> };
  addMoves: { component: MovesType; moves: number };
  addBuildingLevel: { building: string };
}

export type CellEffectType = keyof CellEffectOptions;

interface EffectDefinition<Type extends CellEffectType> {
  type: Type;
  applyWhenPassing?: boolean;
  applyWhenEnding?: boolean;
  options?: CellEffectOptions[Type];
}

/** What a cell does when the piece passes it or ends its move there. Its key on the cell is its type. */
export class BoardGameCellEffectComponent<Type extends CellEffectType = CellEffectType> extends Component {
  readonly type: Type;
  readonly applyWhenPassing: boolean;
  readonly applyWhenEnding: boolean;
  readonly options: CellEffectOptions[Type];

  constructor({ type, applyWhenPassing, applyWhenEnding, options }: EffectDefinition<Type>) {
    super();
    this.type = type;
    this.applyWhenPassing = Boolean(applyWhenPassing);
    this.applyWhenEnding = Boolean(applyWhenEnding);
    this.options = options ?? ({} as CellEffectOptions[Type]);
  }

  appliesTo(isLastStep: boolean): boolean {
    return isLastStep ? this.applyWhenEnding : this.applyWhenPassing;
  }
}

export const effectOf = <Type extends CellEffectType>(
  cell: Entity | null | undefined,
  type: Type,
): BoardGameCellEffectComponent<Type> | null =>
  cell?.getEnabledComponent<BoardGameCellEffectComponent<Type>>(type) ?? null;

/** The building that a cell raises. */
export const buildingOf = (world: World, cell: Entity | null | undefined): Entity | null => {
  const effect = effectOf(cell, 'addBuildingLevel');
  return effect && findEntity(world, effect.options.building);
};

interface SavedEffect {
  type: CellEffectType;
  isApplied?: boolean;
}

/** An effect of the reached cell. It is applied once the player has seen it. */
export class BoardGameCellEffect {
  constructor(
    readonly type: CellEffectType,
    private _isApplied = false,
  ) {}

  get isApplied(): boolean {
    return this._isApplied;
  }

  /** Only marks the effect as done: what it does is part of its animation. */
  apply(): void {
    this._isApplied = true;
  }

  serialize(): SavedEffect {
    return { type: this.type, isApplied: this.isApplied };
  }
}

/** The effects of the current step. While this component is disabled, none of them is shown. */
export class BoardGameCellEffectsComponent extends Component {
  static override readonly KEY: ComponentKey<BoardGameCellEffectsComponent> = 'cellEffects';

  private _effects: BoardGameCellEffect[] = [];

  addEffect(effect: BoardGameCellEffect): void {
    this._effects.push(effect);
  }

  getEffects(): readonly BoardGameCellEffect[] {
    return this._effects;
  }

  hasEffects(): boolean {
    return this._effects.length > 0;
  }

  clear(): void {
    this._effects = [];
  }

  override serialize(): SavedEffect[] {
    return this._effects.map((effect) => effect.serialize());
  }
}

export class CellEffectsDataLoader extends DataLoader {
  constructor(private readonly _options: { world: World }) {
    super();
  }

  override load(key: ComponentKey<BoardGameCellEffectsComponent>, records: readonly SavedEffect[]): void {
    const component = this._options.world.getEnabledComponent(key);
    for (const { type, isApplied } of records) {
      component?.addEffect(new BoardGameCellEffect(type, isApplied));
    }
  }
}
