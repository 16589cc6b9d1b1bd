// What the furniture in the story's first five rooms looks like. All other rooms have a `design.ts` for that.

import type { PaintName } from './paints';

/** The green of a plant, or another colour of its leaves. */
export interface PlantTone {
  light: string;
  base: string;
  deep: string;
}

/** The walls of a room, all of them at once. */
export interface WallsLook {
  shape: 'walls';
  kind: 'stripes' | 'dots' | 'flowers' | 'boards' | 'tiles' | 'bricks' | 'plain' | 'peeling';
  paint: PaintName;
  /** The colour of the pattern. */
  accent?: PaintName;
  /** The colour of the wood on the lower part, if there is any. */
  panel?: PaintName;
  /** Skirting board and moulding. */
  trim?: PaintName;
  isOld?: true;
}

export interface FloorLook {
  shape: 'floor';
  kind: 'planks' | 'herringbone' | 'tiles' | 'checks';
  paint: PaintName;
  accent?: PaintName;
  isOld?: true;
}

export interface CeilingLook {
  shape: 'ceiling';
  kind: 'plain' | 'beams' | 'coffers' | 'boards' | 'cracked';
  paint: PaintName;
  /** The colour of the beams. */
  accent?: PaintName;
}

/** Looks that fill a side of the room, and need no size. */
export type CoveringLook = WallsLook | FloorLook | CeilingLook;

/** The builds in which each piece of furniture is available. */
export interface Kinds {
  sofa: 'round' | 'square' | 'buttoned';
  armchair: 'round' | 'square' | 'buttoned';
  chair: 'slats' | 'woven' | 'iron' | 'pouf' | 'cube' | 'beanbag' | 'stool';
  workChair: 'swivel' | 'shell' | 'wooden';
  desk: 'drawers' | 'trestle' | 'bureau';
  table: 'round' | 'box' | 'glass' | 'cloth' | 'iron';
  shelves: 'ladder' | 'cubes' | 'bookcase' | 'cabinet';
  curtains: 'drapes' | 'blind' | 'swag';
  carpet: 'round' | 'striped' | 'framed' | 'flower';
  chandelier: 'domes' | 'ring' | 'crystal' | 'bulb';
  floorLamp: 'shade' | 'tripod' | 'arc' | 'paper';
  /** Parts of a house seen from its garden; the three parts of its front fit each other. */
  facade: 'stucco' | 'brick' | 'boards';
  facadeWindows: 'arched' | 'shutters' | 'lattice';
  facadeDoor: 'double' | 'arched' | 'glass';
  gardenPath: 'stones' | 'bricks' | 'gravel';
  fountain: 'tiers' | 'fish' | 'heart';
  parasol: 'striped' | 'straw' | 'scalloped';
  gardenFigure: 'gnome' | 'flamingo' | 'bath';
  lantern: 'post' | 'stone' | 'globes';
  shrub: 'balls' | 'lavender' | 'hydrangea';
  fireplace: 'bricks' | 'marble' | 'tiled';
  tv: 'flat' | 'retro' | 'framed';
  aquarium: 'tank' | 'bowl' | 'column';
  catBed: 'basket' | 'cushion' | 'tent';
  catTree: 'tower' | 'branches' | 'castle';
  catToy: 'mice' | 'tunnel' | 'track';
  bathtub: 'lionfoot' | 'staves' | 'shell';
  shower: 'cabin' | 'curtain' | 'arched';
  sink: 'pedestal' | 'vanity' | 'bowl';
  mirror: 'oval' | 'round' | 'arched';
  toilet: 'classic' | 'modern' | 'throne';
  painting: 'sea' | 'flowers' | 'cat';
  hanging: 'basket' | 'lanterns' | 'birdcage';
  wallLamp: 'torch' | 'globe' | 'tulip';
  houseplant: 'palm' | 'monstera' | 'ficus' | 'cactus' | 'trailing' | 'withered';
}

export type FurnitureLook = {
  [Shape in keyof Kinds]: {
    shape: Shape;
    kind: Kinds[Shape];
    main: PaintName;
    /** Legs, frames, pots. */
    trim: PaintName;
    /** Cushions, patterns, and things on top. */
    accent: PaintName;
    isOld?: true;
  };
}[keyof Kinds];

/** Returns a piece of furniture for a row: its build, then its paints. */
export const piece = <Shape extends keyof Kinds>(
  shape: Shape,
  kind: Kinds[Shape],
  main: PaintName,
  trim: PaintName = 'oak',
  accent: PaintName = 'cream',
): FurnitureLook => ({ shape, kind, main, trim, accent }) as FurnitureLook;

/** Furniture from before the player's time. It has the paints of the first new piece, faded. */
export type OldPiece = {
  [Shape in keyof Kinds]: { shape: Shape; kind: Kinds[Shape]; isOld: true };
}[keyof Kinds];

export const old = <Shape extends keyof Kinds>(shape: Shape, kind: Kinds[Shape]): OldPiece =>
  ({ shape, kind, isOld: true }) as OldPiece;

/** What a thing looks like: a shape that the art kit knows, and its paints. */
export type Look =
  | CoveringLook
  | FurnitureLook
  | { shape: 'cat'; fur: 'honey' | 'white' }
  | {
      shape: 'tree';
      leaves: PlantTone | null;
      bark: readonly [light: string, deep: string];
      /** The fruit or blossoms in it. */
      dots?: { kind: 'fruit' | 'blossom'; colour: string; count: number };
      form?: 'round' | 'cone';
    }
  | {
      shape: 'planter';
      box: readonly [light: string, deep: string];
      kind: 'trough' | 'pots';
      leaves: PlantTone;
      /** Empty when nothing blooms any more. */
      blooms: readonly string[];
      bloom: 'daisy' | 'rose' | 'spike';
    }
  | {
      shape: 'mailbox';
      kind: 'tunnel' | 'house' | 'pillar';
      paint: readonly [light: string, base: string, deep: string];
      post: readonly [light: string, deep: string];
      isBroken?: boolean;
    };

export interface ThingArt {
  /** Pixels, before `zoom` enlarges the picture. */
  width: number;
  height: number;
  /** Where the thing's own origin lies in the picture. By default it is at the foot. */
  origin?: 'top' | 'middle';
  /** Movable things look smaller at the back of a room, so they are drawn larger. */
  zoom?: number;
  /** The look before the player chooses, then those to choose from. */
  looks: readonly [Look | OldPiece, ...Look[]];
}

/** Keyed by the thing's name, as it appears in the names of its items. */
export type ThingsArt = Readonly<Record<string, ThingArt | readonly CoveringLook[]>>;

export const greens = {
  fresh: { light: '#b8e06a', base: '#7dbb45', deep: '#4b8a3a' },
  soft: { light: '#a5d48a', base: '#6aa965', deep: '#3f7a54' },
  cool: { light: '#8fceaa', base: '#4fa184', deep: '#2f7068' },
  dry: { light: '#cdb684', base: '#a68a5a', deep: '#755c3d' },
} satisfies Record<string, PlantTone>;
