import { definePrefab, type Modules, make, type Node, node } from '@quorvane/stage';
import {
  GraphViewComponent,
  GraphViewVertex,
} from '#scripts/board-game/engine/presentation/views/GraphViewComponent';
import { StagesLevelViewComponent } from '#scripts/board-game/engine/presentation/views/levelViews';
import { AutumnBoardGameField } from '#scripts/configs/board-game/games/autumn';
import { DefaultBoardGameField } from '#scripts/configs/board-game/games/default';
import { SpringBoardGameField } from '#scripts/configs/board-game/games/spring';
import { SummerBoardGameField } from '#scripts/configs/board-game/games/summer';
import { WinterBoardGameField } from '#scripts/configs/board-game/games/winter';
import type { FieldCell } from '#scripts/configs/board-game/SeasonBoard';
import { CoverComponent } from '../CoverComponent';
import { FitComponent } from '../FitComponent';
import { filling } from '../place';
import { type DiceSeason, diceBuildings } from './diceBuildings';
import { offerButton, passButton } from './eventButtons';
import { boardPicture } from './look';
import { BUILDING, ISLAND, PLOT, placesOf, VIEW } from './places';

const fields: Readonly<Record<DiceSeason, readonly FieldCell[]>> = {
  default: DefaultBoardGameField,
  spring: SpringBoardGameField,
  summer: SummerBoardGameField,
  autumn: AutumnBoardGameField,
  winter: WinterBoardGameField,
};

/** The stages of a building, from an empty plot to its third level. */
function stages(season: DiceSeason, name: string): Node {
  const _nodes = [0, 1, 2, 3].map((level) =>
    node({
      name: `stage${level}`,
      y: BUILDING.y,
      active: level === 0,
      components: [boardPicture(`${season}/buildings/${name}-${level}`)],
    }),
  );
  return node({ name, ...PLOT, components: [make(StagesLevelViewComponent, { _nodes })], children: _nodes });
}

/** The island with its ring. What lies nearer to the viewer is drawn later. */
function board(season: DiceSeason): Node {
  const slots = placesOf(fields[season]).map(
    ({ id, x, y }) => new GraphViewVertex({ id, node: node({ name: `cell${id}`, x, y }) }),
  );
  const cells = slots.flatMap(({ node: cell }) => cell ?? []).sort((a, b) => b.y - a.y);
  const entities = node({ name: 'entities' });
  const ring = node({
    name: 'ring',
    components: [make(GraphViewComponent, { _vertices: slots, _entities: entities })],
    children: [...cells, entities],
  });
  const ground = node({ name: 'island', y: ISLAND.y, components: [boardPicture(`${season}/island`)] });
  const island = node({ name: 'middle', y: VIEW.y, children: [ground, ring] });
  return node({
    name: 'board',
    components: [filling()],
    children: [
      node({ name: 'water', components: [boardPicture(`${season}/water`), make(CoverComponent)] }),
      node({
        name: 'view',
        width: VIEW.width,
        height: VIEW.height,
        components: [make(FitComponent)],
        children: [island],
      }),
    ],
  });
}

const prefabsOf = (season: DiceSeason): Readonly<Record<string, () => Node>> => ({
  board: () => board(season),
  'battle-pass-icon': () => passButton(season),
  'offer-icon': () => offerButton(season),
  ...Object.fromEntries(
    diceBuildings[season].map((name) => [`building-stage-${name}`, () => stages(season, name)]),
  ),
});

/** The prefabs of each season as modules of the bundle "resources", each season in its own folder. */
export const diceBoardModules: Modules = Object.fromEntries(
  (Object.keys(diceBuildings) as DiceSeason[]).flatMap((season) =>
    Object.entries(prefabsOf(season)).map(([name, build]) => [
      `./resources/board-game/${season}/${name}.ts`,
      async () => definePrefab(build),
    ]),
  ),
);
