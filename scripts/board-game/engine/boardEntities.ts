import {
  type ComponentClass,
  Entity,
  type EntityConfig,
  InputComponent,
  RenderComponent,
  StateComponent,
  TutorialComponent,
  World,
} from '@quorvane/tesselix/engine';
import { AnimationComponent } from '@quorvane/tesselix/view';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import type { Building, CellType, SeasonBoard } from '#scripts/configs/board-game/SeasonBoard';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { LevelComponent, LevelRewardComponent } from './buildings';
import {
  BoardGameCellEffectComponent,
  BoardGameCellEffectsComponent,
  type CellEffectOptions,
  type CellEffectType,
} from './cell-effects/effects';
import { BoardGameDiceMultiplierComponent } from './dice/BoardGameDiceMultiplierComponent';
import { EntityRepositoryComponent, PLAYER } from './graph/EntityRepositoryComponent';
import { SimpleOrientedGraph, SimpleOrientedGraphVertex } from './graph/Graph';
import { CellLinkComponent, GraphLinkComponent, VectorComponent, VertexLinkComponent } from './graph/links';
import type { EntityOptions, GraphOptions } from './graph/loaders';
import { BoardGamePlayerComponent } from './movement/BoardGameMovePlayerSystem';
import { MovesComponent } from './movement/MovesComponent';
import { BoardGameSkipPlayerAnimationComponent } from './movement/skipAnimation';
import { SkinsComponent } from './skins/SkinsSystem';

/** The place where the player's piece starts. */
const START = '1';

export interface CellReward extends RewardRecord {
  mergeGameKey?: MergeGameKey;
}

export const entityClasses = { world: World, graph: SimpleOrientedGraph, vertex: SimpleOrientedGraphVertex };

const effect = BoardGameCellEffectComponent as ComponentClass;

export const componentClasses: Readonly<Record<string, ComponentClass>> = {
  // The world has its link to the ring under "graph", each place under "graphLink".
  graph: GraphLinkComponent,
  graphLink: GraphLinkComponent,
  vertexLink: VertexLinkComponent,
  cellLink: CellLinkComponent,
  state: StateComponent,
  render: RenderComponent,
  input: InputComponent,
  animation: AnimationComponent,
  tutorial: TutorialComponent,
  player: BoardGamePlayerComponent,
  skins: SkinsComponent,
  forwardMoves: MovesComponent,
  backwardMoves: MovesComponent,
  entityLevel: LevelComponent,
  entityLevelReward: LevelRewardComponent,
  entities: EntityRepositoryComponent,
  vector: VectorComponent,
  cellEffects: BoardGameCellEffectsComponent,
  moveToCell: effect,
  skipToCell: effect,
  giveReward: effect,
  giveRandomReward: effect,
  addMoves: effect,
  diceRollAgain: effect,
  addBuildingLevel: effect,
  multiplier: BoardGameDiceMultiplierComponent,
  skipPlayerAnimation: BoardGameSkipPlayerAnimationComponent,
};

/** The entities of every dice board, whatever the season. */
const common: Readonly<Record<string, EntityConfig>> = {
  world: {
    components: {
      graph: {},
      state: {},
      input: {},
      tutorial: {},
      entities: {},
      cellEffects: {},
      multiplier: {},
      skipPlayerAnimation: {},
    },
  },
  graph: { components: { render: {} } },
  vertex: { components: { graphLink: {}, render: {} } },
  [PLAYER]: {
    layer: Entity.LAYER_DEFAULT,
    components: {
      vertexLink: { serializable: true },
      cellLink: {},
      render: { decorators: ['player', 'hint-message'] },
      animation: {},
      player: {},
      skins: {},
      forwardMoves: { type: 'forwardMoves' },
      backwardMoves: { type: 'backwardMoves' },
    },
  },
};

/** Returns a cell's effects in the order in which they are applied. */
function effectsOf(cell: CellType): { [Type in CellEffectType]?: object } {
  const define = <Type extends CellEffectType>(
    type: Type,
    options: CellEffectOptions[Type],
    applyWhenPassing = false,
  ) => ({ [type]: { type, applyWhenPassing, applyWhenEnding: true, options } });
  const { giveRewardWhenPassing, giveRewardWhenEnding, giveRandomMergeItemWhenEnding, addMoves } = cell;
  const reward = giveRewardWhenPassing ?? giveRewardWhenEnding;
  return {
    // One of these two shows the step: the second for steps forward if the player has chosen to skip hops.
    ...define('moveToCell', {}, true),
    ...define('skipToCell', {}, true),
    ...(reward && define('giveReward', { reward }, Boolean(giveRewardWhenPassing))),
    ...(cell.isDiceRollAgain && define('diceRollAgain', {})),
    ...(giveRandomMergeItemWhenEnding &&
      define('giveRandomReward', { rewards: asRewards(giveRandomMergeItemWhenEnding) })),
    ...(addMoves &&
      define('addMoves', {
        component: addMoves > 0 ? 'forwardMoves' : 'backwardMoves',
        moves: Math.abs(addMoves),
      })),
    ...(cell.addLevel && define('addBuildingLevel', { building: cell.addLevel })),
  };
}

/** Turns the ids of merge items into rewards. The keys are multipliers, such as "x10". */
const asRewards = (items: Readonly<Record<string, readonly number[]>>): Record<string, CellReward[]> =>
  Object.fromEntries(
    Object.entries(items).map(([key, ids]) => [
      key,
      ids.map((mergeItemId) => ({
        type: resourcesEnum.mergeItem,
        amount: 1,
        mergeItemId,
        mergeGameKey: MergeGameKey.Main,
      })),
    ]),
  );

const cellEntity = (cell: CellType): EntityConfig => ({
  layer: Entity.LAYER_LOWER,
  components: { render: { decorators: [...cell.decorators] }, ...effectsOf(cell) },
});

const buildingEntity = ({ maxLevel, levelRewards }: Building): EntityConfig => ({
  layer: Entity.LAYER_DEFAULT,
  components: {
    render: { decorators: ['building-stage', 'building-level', 'building-construction'] },
    entityLevel: { maxLevel },
    entityLevelReward: { rewards: levelRewards },
  },
});

const byType = <Row extends { type: string }>(
  rows: readonly Row[],
  toEntity: (row: Row) => EntityConfig,
): Record<string, EntityConfig> => Object.fromEntries(rows.map((row) => [row.type, toEntity(row)]));

export const entitiesOf = ({ cells, buildings }: SeasonBoard): Readonly<Record<string, EntityConfig>> => ({
  ...common,
  ...byType(cells, cellEntity),
  ...byType(buildings, buildingEntity),
});

export interface InitialState {
  entities: Readonly<Record<string, EntityOptions>>;
  graph: GraphOptions;
  tutorial: { key: string; isComplete: boolean };
}

/** Returns the state of a board before the first throw. Lessons stay completed from earlier events. */
export function initialStateOf(
  { field, buildings }: SeasonBoard,
  completedTutorials: readonly string[],
): InitialState {
  const placeOf = (building: string): string | undefined =>
    field.find(({ buildingType }) => buildingType === building)?.id;
  const entities = [
    ...buildings.map(({ type }) => ({
      type,
      components: { entityLevel: { level: 0 }, vertexLink: { vertexId: placeOf(type) } },
    })),
    { type: PLAYER, components: { vertexLink: { vertexId: START } } },
  ];
  return {
    entities: Object.fromEntries(entities.map((entity) => [entity.type, entity])),
    graph: {
      vertices: field.map(({ id, next, prev, cellType, cellVector, playerVector }) => ({
        id,
        next,
        prev,
        entities: [{ type: cellType, components: { vector: { vector: cellVector } } }],
        components: { vector: { vector: playerVector } },
      })),
      entities: [
        ...field.flatMap(({ buildingType }) => (buildingType ? [{ type: buildingType }] : [])),
        { type: PLAYER },
      ],
    },
    tutorial: { key: 'start', isComplete: completedTutorials.includes('start') },
  };
}
