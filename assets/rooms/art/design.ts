import type { characters } from '#scripts/configs/meta/characters';
import type { PaintName } from './paints';
import { measures, type Point, projection, type Space, type Spot } from './space';

/** Names of what can be drawn: `builds` and `patterns`. The drawings add them, each beside itself. */
// biome-ignore lint/suspicious/noEmptyInterface: filled from above
export interface Drawings {}

type BuildName = Drawings['builds'];
type PatternName = Drawings['patterns'];

/** What covers the floor, a wall or the ceiling: a pattern with its paints. */
export interface SurfaceLook {
  /** `damask/panel` has wood around its foot. */
  pattern: PatternName | `${PatternName}/panel`;
  main: PaintName;
  accent: PaintName;
  trim: PaintName;
  isOld?: true;
}

/** A build of the kit, such as `sofa/round`, or one of the room's own, `own/telescope`. */
export interface BuildLook {
  build: BuildName;
  main: PaintName;
  trim: PaintName;
  accent: PaintName;
  isOld?: true;
}

export type DesignLook = SurfaceLook | BuildLook;

/** A build with its paints: what most of it is made of, then legs and frames, then cushions and patterns. */
export const build = (
  name: BuildName,
  main: PaintName,
  trim: PaintName = 'oak',
  accent: PaintName = 'cream',
): BuildLook => ({
  build: name,
  main,
  trim,
  accent,
});

/** A pattern with its paints: the ground, the pattern on it, skirting and panels. */
export const surface = (
  pattern: SurfaceLook['pattern'],
  main: PaintName,
  accent: PaintName = 'cream',
  trim: PaintName = 'white',
): SurfaceLook => ({ pattern, main, accent, trim });

export type Area =
  'floor' | 'walls' | 'ceiling' | 'backWall' | 'leftWall' | 'rightWall' | 'upperWalls' | 'lowerWalls';

/** How a thing is in the room; its depth follows from it. */
export type How = 'covers' | 'lies' | 'hangs' | 'onWall' | 'stands' | 'onThing';

/** One look, or as many as the player can choose from. */
export interface Row {
  how: How;
  area?: Area;
  /** On the ground below or at its middle; on a wall `x` in the picture. */
  spot: Spot;
  /** Centimetres above the floor. */
  up: number;
  /** Where its front looks. */
  faces: 'front' | 'left' | 'right';
  size: number;
  /** What is there before: the first look grown old, another look, or nothing. */
  before: 'old' | 'nothing' | DesignLook;
  /** `before` is only drawn: the room itself begins without it. */
  isUnseen?: true;
  /** Pixels a unit, where it is large and soft, and far from the viewer. */
  detail?: number;
  /** Whether the first cleaning leaves it where it is, until the player has chosen. */
  stays?: boolean;
  /** Number of its first look, where the items count an only one, too. */
  first?: 1;
  looks: readonly DesignLook[];
}

type Options = Partial<
  Pick<Row, 'up' | 'faces' | 'size' | 'before' | 'isUnseen' | 'detail' | 'stays' | 'first'>
>;

const row = (
  how: How,
  spot: Spot,
  looks: readonly DesignLook[],
  options: Options = {},
  area?: Area,
): Row => ({
  how,
  spot,
  looks,
  up: 0,
  faces: 'front',
  size: 1,
  before: 'old',
  ...(area && { area }),
  ...options,
});

/** The middle of its foot. What would go through the back wall moves forward by itself. */
export const stands = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('stands', [x, y], looks, options);

/** Flat on the ground: carpets, paths, ponds. */
export const lies = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('lies', [x, y], looks, options);

/** On the back wall, its lower edge so many centimetres above the floor. */
export const onWall = (x: number, up: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('onWall', [x, 0], looks, { up, ...options });

/** From the ceiling, above this place of the floor. */
export const hangs = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('hangs', [x, y], looks, options);

/** On a table or shelf that stands there, so high. */
export const onThing = (
  x: number,
  y: number,
  up: number,
  looks: readonly DesignLook[],
  options?: Options,
): Row => row('onThing', [x, y], looks, { up, ...options });

export const covers = (area: Area, looks: readonly DesignLook[], options?: Options): Row =>
  row('covers', [0, 0], looks, options, area);

type CharacterName<Item> = Item extends `Character_${infer Name}` ? Name : never;
export type Person = CharacterName<keyof typeof characters>;

/** Why nobody has lived here: it colours what is old, and makes the dirt. Some rooms are `lived` in. */
export type Ruin = 'lived' | 'dust' | 'flood' | 'soot' | 'ivy' | 'frost' | 'sand';

export type View =
  | 'garden'
  | 'hills'
  | 'sea'
  | 'lagoon'
  | 'sunset'
  | 'city'
  | 'dusk'
  | 'street'
  | 'forest'
  | 'jungle'
  | 'desert'
  | 'snow'
  | 'night';

/** A fixed part of the room; it may come or go with a task. */
export type Fixed = Row & { from?: number; until?: number; isInFront?: boolean };

/** Evening on floor and walls, with holes where lamps shine. Furniture and people stand out from it. */
export interface Darkness {
  /** The task that brings it; it is there from the start when left out. */
  from?: number;
  paint: PaintName;
  /** 0 to 1. */
  depth: number;
  lights: readonly (readonly [x: number, y: number, radius: number, paint?: PaintName])[];
}

export interface RoomDesign {
  space: Space;
  ruin: Ruin;
  /** The side that the light comes from. */
  light: 'left' | 'right';
  /** Outdoors behind everything, indoors behind the windows. */
  view: View;
  /** What is there where nothing else covers it. */
  shell: Partial<Record<'floor' | 'walls' | 'ceiling', SurfaceLook>>;
  /** Windows in the back wall: middle, width, height in centimetres. */
  windows?: readonly { x: number; up?: number; width: number; height: number; arched?: true }[];
  /** Who is there from the start, and where. Their feet are free of furniture. */
  people: Readonly<Partial<Record<Person, Spot>>>;
  /** Units from head to foot; less where everything is seen from afar. */
  personHeight?: number;
  /** Who comes only when the story calls, and where to. */
  guests?: Readonly<Partial<Record<Person, Spot>>>;
  /** By the names of the items. */
  things: Readonly<Record<string, Row>>;
  /** What isn't for sale: the landmark, and what work brings or takes away. */
  fixed: Readonly<Record<string, Fixed>>;
  darkness?: Darkness;
  /** Only drawn, as `scene/<name>`, for what the room's own code moves. */
  parts?: Readonly<Record<string, Row & Pick<Fixed, 'from' | 'until'>>>;
}

/** Pixels a unit: of things, of what fills the picture and is soft anyway, and of what hardly anybody looks at. */
export const DETAIL = { thing: 1.6, area: 1.25, rough: 0.8 };

export const detailOf = ({ detail, how, area }: Row): number =>
  detail ?? (area === 'ceiling' ? 1 : how === 'covers' ? DETAIL.area : DETAIL.thing);

/** Where walls and floor can be chosen, nothing but a ceiling is seen of the shell. */
export function shellDetail({ space, shell, things }: RoomDesign): number {
  const covered = Object.values(things).flatMap(({ area, before }) => (before === 'nothing' ? [] : [area]));
  const isSeen = (['walls', 'floor'] as const).some((side) => shell[side] && !covered.includes(side));
  return measures(space).height > 500 || isSeen ? DETAIL.area : DETAIL.rough;
}

/** Of somebody who stands in front, in any room that says nothing else. */
export const PERSON_HEIGHT = 180;

export const isArea = ({ how }: Row): boolean => how === 'covers';

/** What stands there before the player chooses. Every thing has such a look, even where the room doesn't show it. */
export const formerLook = ({ before, looks }: Row): DesignLook =>
  typeof before === 'object' ? before : { ...looks[0]!, isOld: true };

export const spotOf = (design: RoomDesign, row: Row): Spot =>
  isArea(row) ? [0, 0] : projection(design.space).toPicture(pointOf(design, row));

/** The upper edge of a phone's picture, with some of the cord. */
const TOP = 262;

/** Where the middle of a row's foot is, in the room. What hangs from a high ceiling comes down into sight. */
export function pointOf({ space }: Pick<RoomDesign, 'space'>, { how, spot, up }: Row): Point {
  const { onGround, sizeAt, eye } = projection(space);
  if (how === 'onWall') return [onGround([spot[0], space.floor])[0], up, 0];
  const [x, , z] = onGround(spot);
  if (how !== 'hangs') return [x, up, z];
  return [x, Math.min(measures(space).height, eye[1] + (TOP - space.horizon) / sizeAt(spot[1])) - up, z];
}

/** As the items count their looks; what comes in one look only has no number. */
export const variantOf = ({ looks, first }: Row, index: number): number =>
  looks.length === 1 && !first ? 0 : index + 1;

export const staysWhenCleaned = ({ how, stays }: Row): boolean =>
  stays ?? (how !== 'hangs' && how !== 'onThing');

/** Furniture makes room for good; without its walls or its bath a room would have a hole. */
export const isReplaced = ({ how, stays }: Row): boolean =>
  stays === undefined && (how === 'stands' || how === 'lies');

/** Layers of the room's items; what stands is sorted among itself, by its foot. */
const layers: Record<How, number> = { covers: 2, onWall: 9, lies: 12, stands: 16, onThing: 16, hangs: 17 };

export const layerOf = ({ how, area }: Row): number =>
  area === 'floor' ? 5 : area === 'ceiling' ? 1 : layers[how];

/** Things on a table are in front of it, and behind whoever stands before it. */
export const footOf = ({ how, spot }: Row): number => spot[1] - (how === 'onThing' ? 1 : 0);
