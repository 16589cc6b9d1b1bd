import type { Ink } from '../ui/draw';
import type { Iris, Skin, SkinName } from './colours';
import type { Mood, MouthShape, Nature } from './moods';

/*
 * Everybody is drawn in the same units: 0/0 lies between the eyes, x goes right, towards the partner in a
 * talk, and y down. By default a face is 268 wide, with the top of the skull at -196 and the chin at 168.
 */

/** Half widths, and the levels where they are measured. */
export interface FaceShape {
  temples?: number;
  cheeks?: number;
  jaw?: number;
  jawLevel?: number;
  chin?: number;
  chinLevel?: number;
  /** How far the chin lies to the right. */
  chinX?: number;
  /** Level of the top of the skull. */
  top?: number;
}

export interface Eyes {
  iris: Iris;
  /** Half of an eye's width. */
  width?: number;
  /** Half of an eye's height. */
  height?: number;
  /** Half of the distance between the eyes. */
  gap?: number;
  /** The level of the eyes. */
  y?: number;
  /** None, 1 for long ones, or 2 for long ones with a wing. */
  lashes?: 1 | 2;
  /** A factor for how far the eyes open, 1 by default. */
  lid?: number;
  /** How much higher their outer corners are. */
  tilt?: number;
  /** A factor for the size of the irises, 1 by default. */
  irisSize?: number;
  /** Colour of the eye shadow. */
  shadow?: string;
  /** `false` leaves out the fold above each eye. */
  hasCrease?: false;
  /** Radius of a glass in front of the far eye, which looks larger through it. */
  lens?: number;
}

export interface Brows {
  colour?: string;
  /** Half of a brow's length. */
  length?: number;
  thick?: number;
  arch?: number;
  /** How much higher their inner ends are. */
  turn?: number;
  /** How much lower they are than usual. */
  y?: number;
}

export type NoseShape = 'button' | 'up' | 'long' | 'hook' | 'broad' | 'bulb' | 'soft';

/** Where the parts of a face lie, for things that are drawn to fit it. */
export interface Features {
  skin: Skin;
  face: FaceShape;
  eyes: Eyes;
  mood: Mood;
  /** Centres of the near and the far eye. */
  left: number;
  right: number;
  eyeLevel: number;
  /** A transform that moves a drawing to the head's place. */
  head: string;
}

/** What only this person has, from back to front. All but `paint` are SVG elements. */
export interface Belongings {
  /** Behind the whole figure. */
  behind?: string;
  hairBehind?: string;
  /** Fill of the clothes, in place of shades of `cloth`: a colour, or a reference from `Ink`. */
  paint?: string;
  /** On the clothes, and cut off at their outline. */
  pattern?: string;
  /** Over the plain clothes. */
  clothes?: string;
  /** On the skin of the face. */
  marks?: string;
  beard?: string;
  moustache?: string;
  glasses?: string;
  hair?: string;
  /** On the head, over the hair. */
  above?: string;
  /** In front of everything. */
  hand?: string;
}

export interface Person {
  /** Behind the head on a round portrait. */
  backdrop: readonly [light: string, deep: string];
  skin: SkinName;
  /** The hair's main colour, for example for the brows. `draw` paints the hair itself. */
  hair: string;
  /** Main colour of the clothes. */
  cloth: string;
  /** Half widths of shoulders and neck. */
  shoulders: number;
  neck: number;
  /** The level at which the neck meets the shoulders; by default `SHOULDER_LEVEL`. */
  shoulderLevel?: number;
  face?: FaceShape;
  eyes: Eyes;
  brows?: Brows;
  nose: readonly [shape: NoseShape, scale: number];
  noseLevel?: number;
  mouthLevel?: number;
  /** Half of the mouth's width. */
  mouthWidth?: number;
  /** Colour of the lips, if they are painted or in a dark beard. */
  lips?: string;
  /** Size of the near ear, 1 by default. 0 means that the hair hides it. */
  ear?: number;
  /** Size of the far ear, which is hidden by default. */
  farEar?: number;
  /** No hair throws a shadow on the forehead. Set by `doll.ts`, which draws the hair separately. */
  isBald?: true;
  /** The face when calm, and the mouth when happy. */
  nature?: Nature;
  laugh?: MouthShape;
  /** Degrees by which the head and the whole person are tilted. */
  tilt?: number;
  lean?: number;
  /** Size of the whole bust, and its distance from the middle. */
  size?: number;
  x?: number;
  y?: number;
  draw(ink: Ink, at: Features): Belongings;
}
