import {
  DETAIL,
  depthOf,
  detailOf,
  type Fixed,
  isArea,
  layerOf,
  PERSON_HEIGHT,
  type RoomDesign,
  type Row,
  shellDetail,
  spotOf,
  staysWhenCleaned,
  variantOf,
} from '#assets/rooms/art/design';
import type { Spot } from '#assets/rooms/art/space';
import type { PictureRecipe } from '../../recipe';
import { withOwnIds } from '../../ui/draw';
import { person } from './person';

/** As the player finds the room; with all work done and nothing bought; or furnished in this look, from 1. */
export type State = 'found' | 'clean' | number;

export interface StandingPerson {
  name: string;
  at: Spot;
  isGuest: boolean;
}

interface Piece {
  svg: string;
  width: number;
  height: number;
  /** The node's `zIndex` in the game, in thousands. `designedRoom` sets the same ones. */
  layer: number;
  /** The y coordinate of its foot. Within a layer, pieces with a lower foot are in front. */
  foot: number;
  at: Spot;
  detail: number;
}

/**
 * Puts a piece at its place in the room's picture. Nothing reaches beyond its edges, so it isn't clipped,
 * which would take the renderer long.
 */
function placed({ svg, width, height, at: [x, y], detail }: Piece, index: number): string {
  const own = withOwnIds(svg, `d${index}-`).replace('<svg ', '<svg overflow="visible" ');
  return `<g transform="translate(${x} ${-y}) scale(${1 / detail}) translate(${-width / 2} ${-height / 2})">${own}</g>`;
}

/** Returns the boxes and paints that come with the cleaning. Later ones may replace them. */
function buildingMaterials({ fixed }: RoomDesign): Fixed[] {
  const rows = Object.values(fixed).filter(
    ({ looks: [look] }) => look && 'build' in look && look.build.startsWith('site/'),
  );
  const first = Math.min(...rows.map(({ fromTask = 0 }) => fromTask));
  return rows.filter(({ fromTask = 0 }) => fromTask === first);
}

/** Returns the number of the picture that shows a thing in this state, if there is one. */
function variantIn(state: State, row: Row): number | undefined {
  if (typeof state === 'number') {
    // Only a story shows and hides a thing that is unseen and has no other look.
    if (row.isUnseen && row.looks.length === 1) return undefined;
    return variantOf(row, Math.min(state, row.looks.length) - 1);
  }
  if (row.isUnseen || row.before === 'nothing') return undefined;
  return state === 'found' || staysWhenCleaned(row) ? 0 : undefined;
}

/** Draws the whole room, which the game puts together from nodes, as one picture around its middle. */
export function roomScene(
  design: RoomDesign,
  pictures: Readonly<Record<string, PictureRecipe>>,
  state: State,
  people: readonly StandingPerson[],
): string {
  const pieces: Piece[] = [];
  const add = (path: string, layer: number, detail: number, foot = 0, at: Spot = [0, 0]) => {
    const picture = pictures[path];
    if (picture && 'svg' in picture) pieces.push({ ...picture, layer, foot, at, detail });
  };
  const addRow = (path: string, row: Row, layer = layerOf(row)) =>
    add(path, layer, detailOf(row), isArea(row) ? 0 : depthOf(row), spotOf(design, row));

  add('scene/shell', 0, shellDetail(design));
  add('scene/windows', 5.9, DETAIL.thing);
  const materials = buildingMaterials(design);
  for (const [name, row] of Object.entries(design.fixed)) {
    const isThere =
      state === 'found' ? !row.fromTask : !row.untilTask || (state === 'clean' && materials.includes(row));
    // In front of everything, or behind all furniture of its layer.
    if (isThere) addRow(`scene/${name}`, row, row.isInFront ? 26 : layerOf(row) - 0.1);
  }
  for (const [name, row] of Object.entries(design.things)) {
    const variant = variantIn(state, row);
    if (variant !== undefined) addRow(`things/${name}-${variant}`, row);
  }
  for (const [name, row] of Object.entries(design.parts ?? {})) {
    const { fromTask, untilTask } = row;
    // Most parts that come with a task lie on furniture, which a clean room doesn't have.
    const isThere = state === 'found' ? !fromTask && untilTask : state !== 'clean' && fromTask && !untilTask;
    if (isThere) addRow(`scene/${name}`, row);
  }
  for (const { name, at, isGuest } of people)
    if (!isGuest || typeof state === 'number')
      pieces.push({
        ...person(name),
        layer: 16,
        foot: at[1],
        at,
        detail: PERSON_HEIGHT / (design.personHeight ?? PERSON_HEIGHT),
      });
  if (state === 'found') for (const i of [1, 2, 3]) add(`scene/dirt-${i}`, 15.99, DETAIL.rough);
  if (state !== 'found' || !design.darkness?.fromTask) add('scene/darkness', 8.8, 0.5);
  add('scene/light', 25, 0.5);
  return pieces
    .sort((a, b) => a.layer - b.layer || b.foot - a.foot)
    .map(placed)
    .join('');
}
