import type { characters } from '#scripts/configs/meta/characters';
import type { PaintName } from './paints';
import { measures, type Point, projection, type Space, type Spot } from './space';

/** The names of what can be drawn: `builds` and `patterns`. Each drawing adds its own, in its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: other files add its members
export interface Drawings {}

type BuildName = Drawings['builds'];
type PatternName = Drawings['patterns'];

/** What covers the floor, a wall or the ceiling: a pattern with its paints. */
export interface SurfaceLook {
  /** `damask/panel` has wood around its lower part. */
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

/**
 * Returns a build with its paints: the main one, then one for legs and frames, then one for cushions and
 * patterns.
 */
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

/** Returns a pattern with its paints: the ground, the pattern on it, then skirting and panels. */
export const surface = (
  pattern: SurfaceLook['pattern'],
  main: PaintName,
  accent: PaintName = 'cream',
  trim: PaintName = 'white',
): SurfaceLook => ({ pattern, main, accent, trim });

export type Area =
  'floor' | 'walls' | 'ceiling' | 'backWall' | 'leftWall' | 'rightWall' | 'upperWalls' | 'lowerWalls';

/** How a thing is placed in the room, which determines its depth. */
export type How = 'covers' | 'lies' | 'hangs' | 'onWall' | 'stands' | 'onThing';

/** A thing with one look, or with several that the player can choose from. */
export interface Row {
  how: How;
  area?: Area;
  /** The place on the ground below the thing, or at its middle. On a wall, `x` in the picture. */
  spot: Spot;
  /** Centimetres above the floor, or below the ceiling if the thing hangs. */
  up: number;
  /** The side to which its front points. */
  faces: 'front' | 'left' | 'right';
  /** 1.2 is a fifth larger than the build. */
  size: number;
  /** What is there before the player chooses: the first look grown old, another look, or nothing. */
  before: 'old' | 'nothing' | DesignLook;
  /** The room starts without `before`: its picture is only drawn for the story, which may put it on. */
  isUnseen?: true;
  /** Pixels per unit, for things that are large and soft, or far from the viewer. */
  detail?: number;
  /**
   * Whether the old thing stays in place during the first cleaning. With `true`, it also comes back whenever
   * there is no new one. If left out, `how` decides both: see `staysWhenCleaned` and `isReplaced`.
   */
  oldStays?: boolean;
  /** The number of the first look, for items that number even a single one. */
  first?: 1;
  looks: readonly DesignLook[];
}

type Options = Partial<
  Pick<Row, 'up' | 'faces' | 'size' | 'before' | 'isUnseen' | 'detail' | 'oldStays' | 'first'>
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

/**
 * A thing that stands with the middle of its foot at `x`, `y`. It is moved forward if it would go through the
 * back wall.
 */
export const stands = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('stands', [x, y], looks, options);

/** A thing that lies flat on the ground, such as a carpet, a path or a pond. */
export const lies = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('lies', [x, y], looks, options);

/** A thing on the back wall, with its lower edge `up` centimetres above the floor. */
export const onWall = (x: number, up: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('onWall', [x, 0], looks, { up, ...options });

/** A thing that hangs from the ceiling, above this place on the floor. */
export const hangs = (x: number, y: number, looks: readonly DesignLook[], options?: Options): Row =>
  row('hangs', [x, y], looks, options);

/** A thing on a table or shelf that stands there, at the given height. */
export const onThing = (
  x: number,
  y: number,
  up: number,
  looks: readonly DesignLook[],
  options?: Options,
): Row => row('onThing', [x, y], looks, { up, ...options });

/**
 * Returns the `y` with which a thing is drawn in front of another one, whose place is `spot`. Of several such
 * things, the one with the most `steps` is in front.
 */
export const inFrontOf = ([, y]: Spot, steps = 1): number => y - steps;

/** The opposite of `inFrontOf`. */
export const behind = ([, y]: Spot, steps = 1): number => y + steps;

/** What covers the floor, the ceiling, or walls. */
export const covers = (area: Area, looks: readonly DesignLook[], options?: Options): Row =>
  row('covers', [0, 0], looks, options, area);

type CharacterName<Item> = Item extends `Character_${infer Name}` ? Name : never;
export type Person = CharacterName<keyof typeof characters>;

/**
 * Why nobody has lived here. It colours old things, and decides what the dirt is. Some rooms are `lived` in.
 */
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

/**
 * A fixed part of the room, which may appear or disappear with a task. It is behind the furniture of its
 * layer, or with `isInFront` in front of everything: at the lower edge of the picture, or on a piece of
 * furniture.
 */
export type Fixed = Row & { fromTask?: number; untilTask?: number; isInFront?: boolean };

/** Darkness on floor and walls, with holes where lamps shine. Furniture and people stand out from it. */
export interface Darkness {
  /** The task with which it begins. If left out, it is there from the start. */
  fromTask?: number;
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
  /** What is outside: behind everything outdoors, behind the windows indoors. */
  view: View;
  /** What is visible where nothing else covers it. */
  shell: Partial<Record<'floor' | 'walls' | 'ceiling', SurfaceLook>>;
  /**
   * Windows in the back wall. `x` is the middle, in units of the picture; all else is in centimetres. `up` is
   * the height of the sill, usually 85.
   */
  windows?: readonly { x: number; up?: number; width: number; height: number; arched?: true }[];
  /** Who is there from the start (unless `content.ts` sets it), and where. No furniture covers their feet. */
  people: Readonly<Partial<Record<Person, Spot>>>;
  /** Units from head to foot. Less in rooms that are seen from a distance. */
  personHeight?: number;
  /** Who comes only when the story calls them, and where they stand. */
  guests?: Readonly<Partial<Record<Person, Spot>>>;
  /** Keyed by the thing's name, as it appears in the names of its items. */
  things: Readonly<Record<string, Row>>;
  /** What isn't for sale: the landmark, and things that appear or disappear through work. */
  fixed: Readonly<Record<string, Fixed>>;
  darkness?: Darkness;
  /**
   * Only drawn, as `scene/<name>`; the room's own code places and moves them. It may use the task numbers,
   * as `partsOfWork` does. Previews always do.
   */
  parts?: Readonly<Record<string, Row & Pick<Fixed, 'fromTask' | 'untilTask'>>>;
}

/** Pixels per unit: for things, for large and soft areas, and for what hardly anybody looks at. */
export const DETAIL = { thing: 1.6, area: 1.25, rough: 0.8 };

export const detailOf = ({ detail, how, area }: Row): number =>
  detail ?? (area === 'ceiling' ? 1 : how === 'covers' ? DETAIL.area : DETAIL.thing);

/**
 * Returns the detail of the shell. It can be low where the player's walls and floor cover everything except
 * the ceiling. In spaces higher than 500 cm the sky is visible.
 */
export function shellDetail({ space, shell, things }: RoomDesign): number {
  const covered = Object.values(things).flatMap(({ area, before }) => (before === 'nothing' ? [] : [area]));
  const isSeen = (['walls', 'floor'] as const).some((side) => shell[side] && !covered.includes(side));
  return measures(space).height > 500 || isSeen ? DETAIL.area : DETAIL.rough;
}

/** The height of somebody in the foreground, unless the room sets another one. */
export const PERSON_HEIGHT = 180;

export const isArea = ({ how }: Row): boolean => how === 'covers';

/** Returns the look before the player chooses. Every thing has one, even if the room doesn't show it. */
export const formerLook = ({ before, looks }: Row): DesignLook =>
  typeof before === 'object' ? before : { ...looks[0]!, isOld: true };

/** Returns the place of `pointOf` in the room's picture. The row's own picture has its middle there. */
export const spotOf = (design: RoomDesign, row: Row): Spot =>
  isArea(row) ? [0, 0] : projection(design.space).toPicture(pointOf(design, row));

/** The upper edge of a phone's picture, less some room for the cord. */
const TOP = 262;

/**
 * Returns where the middle of a thing's foot is in the room, or the upper end of what hangs, where its cord
 * begins. From a high ceiling, things hang so low that they are in sight.
 */
export function pointOf({ space }: Pick<RoomDesign, 'space'>, { how, spot, up }: Row): Point {
  const { onGround, sizeAt, eye } = projection(space);
  if (how === 'onWall') return [onGround([spot[0], space.floor])[0], up, 0];
  const [x, , z] = onGround(spot);
  if (how !== 'hangs') return [x, up, z];
  return [x, Math.min(measures(space).height, eye[1] + (TOP - space.horizon) / sizeAt(spot[1])) - up, z];
}

/** Returns the number that the items give a look; a single look has none. */
export const variantOf = ({ looks, first }: Row, index: number): number =>
  looks.length === 1 && !first ? 0 : index + 1;

export const staysWhenCleaned = ({ how, oldStays }: Row): boolean =>
  oldStays ?? (how !== 'hangs' && how !== 'onThing');

/**
 * Whether the old thing disappears for good once it is replaced. Old walls and baths come back whenever there
 * are no new ones: without them the room would have a hole.
 */
export const isReplaced = ({ how, oldStays }: Row): boolean =>
  oldStays === undefined && (how === 'stands' || how === 'lies');

/** The layers of the room's items. Within a layer, standing things are sorted by their foot. */
const layers: Record<How, number> = { covers: 2, onWall: 9, lies: 12, stands: 16, onThing: 16, hangs: 17 };

export const layerOf = ({ how, area }: Row): number =>
  area === 'floor' ? 5 : area === 'ceiling' ? 1 : layers[how];

/**
 * Returns the depth of a thing: the lower, the nearer to the viewer. Things on a table are in front of it,
 * but behind people in front of the table.
 */
export const depthOf = ({ how, spot }: Row): number => spot[1] - (how === 'onThing' ? 1 : 0);
