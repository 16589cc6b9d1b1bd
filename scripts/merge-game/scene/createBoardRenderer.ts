import type { Node, Prefab } from '@quorvane/stage';
import { EntitySystem, LoadSystem } from '@quorvane/tesselix/engine';
import {
  CellRenderDecorator,
  type EntityRenderDecorator,
  EntityRenderer,
  GridRenderer,
  type GridViewComponent,
  PrefabFactory,
  PrefabRenderDecorator,
  type PrefabRenderDecoratorOptions,
  type RenderPipeline,
  WorldRenderer,
} from '@quorvane/tesselix/view';
import { config } from '#scripts/configs/config';
import { MergeEntitiesConfig } from '../configs/MergeEntitiesConfig';
import type { MergeGame } from '../game/MergeGame';
import {
  CompositeRenderDecorator,
  GridEntityRenderer,
  MergeSpriteGroupPathResolver,
} from '../presentation/items/look';
import * as marks from '../presentation/marks';

const BUNDLE = 'resources';

/** Returns what draws the board and everything that is added to it later. */
export function createRenderPipeline(
  game: MergeGame,
  prefabs: Readonly<Record<string, Prefab>>,
  gridView: GridViewComponent,
  sceneNode: Node,
): RenderPipeline {
  const named = Object.entries(game.resourcesPrefabs).flatMap(([name, asset]) =>
    prefabs[asset] ? [[name, prefabs[asset]]] : [],
  );
  // The configuration may rename a prefab; those it doesn't mention keep their own names.
  const prefabFactory = new PrefabFactory(
    { ...prefabs, ...Object.fromEntries(named) },
    { defaultPrefab: 'entity' },
  );
  const entityDecorators = createDecorators(game, prefabFactory);
  const entityRenderer = new EntityRenderer({ prefabFactory, entityDecorators });
  return {
    [LoadSystem.STATE]: new WorldRenderer(sceneNode),
    // Set when the grid component `tiles` has been loaded.
    'load.tiles': new GridRenderer(gridView, entityRenderer),
    [EntitySystem.STATE_CREATE_ENTITY]: new GridEntityRenderer(gridView, entityRenderer),
  };
}

type DecoratorClass = new (options: PrefabRenderDecoratorOptions) => PrefabRenderDecorator;

/** Decorators that need only a prefab of the same name. */
const simple: Readonly<Record<string, DecoratorClass>> = {
  lightning: marks.SpineLightningRenderDecorator,
  closedChest: marks.SpineGeneratorRenderDecorator,
  web: marks.WebRenderDecorator,
  bubble: marks.BubbleRenderDecorator,
  bubbleAd: marks.BubbleRenderDecorator,
  task: PrefabRenderDecorator,
  findEntityGlowAnim: PrefabRenderDecorator,
  timerSkipAnim: PrefabRenderDecorator,
  mergeGlowAnim: PrefabRenderDecorator,
  landingAnim: PrefabRenderDecorator,
  mergeHintGlowAnim: marks.AnimRenderDecorator,
  emitChargeBar: marks.EmitChargeBarRenderDecorator,
  lockByEntity: marks.UnlockByEntityRenderDecorator,
  broken: marks.BrokenRenderDecorator,
  generatorAnim: marks.SpineGeneratorRenderDecorator,
  autogeneratorAnim: marks.SpineGeneratorRenderDecorator,
  chargeable: marks.ChargeableRenderDecorator,
  lockByFuel: marks.UnlockByFuelBarRenderDecorator,
  resourceAnim: marks.ResourceAnimRenderDecorator,
  cellTask: PrefabRenderDecorator,
};

function createDecorators(game: MergeGame, factory: PrefabFactory): Record<string, EntityRenderDecorator> {
  const entitiesConfig = MergeEntitiesConfig;
  const spritePathResolver = new MergeSpriteGroupPathResolver({ basePath: 'merge/sprites' });
  const spinePathResolver = new MergeSpriteGroupPathResolver({ basePath: 'merge/spines' });
  const from = (prefab: string) => ({ prefab, factory });
  return {
    ...Object.fromEntries(Object.entries(simple).map(([name, Mark]) => [name, new Mark(from(name))])),
    sprite: new CompositeRenderDecorator({ bundle: BUNDLE, spritePathResolver, spinePathResolver }),
    cell: new CellRenderDecorator(),
    timer: new PrefabRenderDecorator(from(config.merge.showEntityStatusBar ? 'timerBar' : 'timer')),
    autogenerator: new marks.SpineGeneratorRenderDecorator(from('autogeneratorIcon')),
    eventInfoDecorator: new marks.EventInfoRenderDecorator({ ...from('eventInfoDecorator'), entitiesConfig }),
    lockingEntity: new marks.LockingEntityRenderDecorator({
      ...from('lockingEntity'),
      world: game.getWorld(),
      linesConfig: entitiesConfig,
    }),
    maxLevel: new marks.MaxLevelRenderDecorator({
      ...from('maxLevel'),
      entitiesConfig,
      entityTypeFilter: ['box'],
    }),
    accumulator: new marks.AccumulatorRenderDecorator({
      ...from('accumulator'),
      bundle: BUNDLE,
      spritePathResolver,
    }),
  };
}
