import type { Look } from '#assets/merge/art/look';

export type { Layer, Look } from '#assets/merge/art/look';

/** Borders that keep their size when the picture is stretched. */
export type Insets = readonly [left: number, top: number, right: number, bottom: number];

interface PictureSize {
  width: number;
  height: number;
  insets?: Insets;
}

/** A picture written as SVG. Text in it can use the game's own font. */
export interface DrawnPicture extends PictureSize {
  svg: string;
  /**
   * Pixels by which the drawing is larger on each side; they are cut off. For scenes that reach beyond the
   * picture: resvg crashes on a group with opacity, clip or filter that lies completely outside.
   */
  margin?: number;
}

/** A picture composed of emoji and shapes. */
export interface ComposedPicture extends PictureSize {
  look: Look;
  /**
   * White outline and soft shadow, which set an object off from the game's wooden and cream-coloured panels.
   * If omitted, only flat looks have none.
   */
  lifted?: boolean;
}

export type PictureRecipe = DrawnPicture | ComposedPicture;

/** An MP3 file. The sound is made in a worker, and only when `source` has changed. */
export interface SoundRecipe {
  /** All that the sound depends on, as text: its parameter row, the notes of its melody. */
  source: string;
  /** Start and end of the part that is repeated, in seconds. */
  loop?: readonly [start: number, end: number];
  make(): Uint8Array | Promise<Uint8Array>;
}

/** Keys are addresses in the bundle: "merge/sprites/cup/cup-1". Sets of the same bundle are joined. */
export interface BundleRecipes {
  bundle: string;
  pictures?: Readonly<Record<string, PictureRecipe>>;
  json?: Readonly<Record<string, unknown>>;
  skeletons?: Readonly<Record<string, unknown>>;
  sounds?: Readonly<Record<string, SoundRecipe>>;
  /** Sounds that are requested together. */
  soundGroups?: readonly (readonly string[])[];
  /** Addresses that the game asks for; one without a recipe stops the build. */
  needed?: readonly string[];
}
