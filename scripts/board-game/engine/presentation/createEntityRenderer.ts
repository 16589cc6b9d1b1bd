import type { Entity } from '@quorvane/tesselix/engine';
import {
  type EntityRenderDecorator,
  EntityRenderer,
  type PrefabFactory,
  PrefabRenderDecorator,
  SpritePathResolver,
} from '@quorvane/tesselix/view';
import { DirectSpritePathResolver, EntityTypeMapSpritePathResolver } from './pathResolvers';
import {
  BoardGameCellRenderDecorator,
  BoardGamePlayerRenderDecorator,
  type CellSkins,
  ResolvePrefabRenderDecorator,
  SpritePrefabRenderDecorator,
} from './renderers';

const bundle = 'resources';
const CELLS = 'board-game/sprites/cells';

const cellSkins: CellSkins = {
  'empty-cell': 'grey',
  'give-exp-cell': 'grey',
  'give-energy-cell': 'blue',
  'give-dice-roll-cell': 'red',
  'give-present-cell': 'green',
  // Keyed by the direction in which the player's piece arrives. The arrow points back.
  'move-back-cell': {
    '0,1': 'violet_down',
    '0,-1': 'violet_up',
    '1,0': 'violet_left',
    '-1,0': 'violet_right',
  },
};

/** Finds the prefab with the stages of a building, which is named after it. */
class StagesResolver extends SpritePathResolver {
  override getSpritePath({ type }: Entity): string {
    // This prefab has a shorter name.
    if (type === 'building-surfing-school') return 'building-stage-surfing';
    return type.replace('building-', 'building-stage-');
  }
}

/** Defines how cells, buildings and the piece look. The tables refer to these decorators by name. */
export function createEntityRenderer(factory: PrefabFactory): EntityRenderer {
  const prefab = (name: string) => new PrefabRenderDecorator({ factory, prefab: name });
  const sprite = (name: string, spritePathResolver: SpritePathResolver) =>
    new SpritePrefabRenderDecorator({ factory, prefab: name, bundle, spritePathResolver });
  const entityDecorators: Readonly<Record<string, EntityRenderDecorator>> = {
    'cell-start': sprite('cell-start', new DirectSpritePathResolver(`${CELLS}/start`)),
    'cell-building': sprite('cell-building', new DirectSpritePathResolver(`${CELLS}/building`)),
    'cell-default': new BoardGameCellRenderDecorator({
      factory,
      prefab: 'cell-default',
      bundle,
      spinePathResolver: new DirectSpritePathResolver('board-game/spines/cells/Steps'),
      skins: cellSkins,
    }),
    'cell-experience': sprite(
      'cell-experience',
      new EntityTypeMapSpritePathResolver({
        basePath: CELLS,
        paths: { 'give-exp-cell': 'expOnCell', 'start-cell': 'expOnStart' },
      }),
    ),
    'player-position': prefab('player-position-building'),
    player: new BoardGamePlayerRenderDecorator({
      bundle,
      spinePathResolver: new DirectSpritePathResolver('board-game/spines/players/doravi/doravi'),
    }),
    'hint-message': prefab('hint-message-component'),
    'building-stage': new ResolvePrefabRenderDecorator({ factory, resolver: new StagesResolver() }),
    'building-level': prefab('building-level'),
    'building-construction': prefab('building-construction'),
  };
  return new EntityRenderer({ prefabFactory: factory, entityDecorators });
}
