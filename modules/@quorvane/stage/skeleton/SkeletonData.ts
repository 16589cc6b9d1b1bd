import type { Asset, SpriteFrame } from '../assets';
import type { Keys } from '../motion/keys';
import { Rig } from './Rig';

/**
 * The content of a skeleton's JSON file. Lengths are in design units with y up, angles in degrees
 * counter-clockwise, times in seconds. Without a screen, `animations` with their lengths are enough.
 */
export interface SkeletonFile {
  /** Parents come before their children. */
  bones?: readonly BoneFile[];
  /** What carries the pictures, in drawing order, the rearmost first. */
  slots?: readonly SlotFile[];
  /**
   * The pictures by skin, slot and name; they are loaded with the skeleton. What a skin lacks is
   * taken from the skin "default".
   */
  skins?: Readonly<Record<string, SkinFile>>;
  animations: Readonly<Record<string, AnimationFile>>;
}

/** A joint in its set-up pose, relative to its parent bone; moves and turns all below it. */
export interface BoneFile {
  name: string;
  /** Without a parent, the bone is placed relative to the node's anchor. */
  parent?: string;
  x?: number;
  y?: number;
  angle?: number;
  /** 1 when left out; a negative one mirrors. */
  scaleX?: number;
  scaleY?: number;
}

/** Shows one picture at a time, fixed to a bone. */
export interface SlotFile {
  name: string;
  bone: string;
  /** The picture of the set-up pose. Without one, the slot is empty until an animation shows a picture. */
  picture?: string;
  /** "#rrggbb", multiplied with the picture; white when left out. */
  color?: string;
  /** 0 to 255, 255 when left out. */
  opacity?: number;
  /** "additive" for light: glows, sparks. */
  blend?: 'normal' | 'additive';
}

/** The pictures that each slot can show, by slot name and picture name. */
export type SkinFile = Readonly<Record<string, Readonly<Record<string, PictureFile>>>>;

/** The place of a picture's middle on its slot's bone. */
export interface PictureFile {
  /** Path of the sprite frame in the skeleton's own bundle; the picture's name when left out. */
  frame?: string;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
  /** Drawn size; the frame's own when left out. */
  width?: number;
  height?: number;
}

export interface AnimationFile {
  /** Seconds of one pass. */
  length: number;
  /** Slow enough to look smooth at 20 steps per second, which makes a scene at rest cheap to draw. */
  calm?: boolean;
  /** By bone name. */
  bones?: Readonly<Record<string, BoneKeys>>;
  /** By slot name. */
  slots?: Readonly<Record<string, SlotKeys>>;
  /** From each time on, the slots are drawn in this order: all slot names, from back to front. */
  order?: readonly (readonly [time: number, slots: readonly string[]])[];
  events?: readonly EventFile[];
}

/** Each is a list of `[time, value, curve]`, e.g. `angle: [[0, 0], [0.5, 10, 'sineInOut'], [1, 0]]`. */
export interface BoneKeys {
  /** Added to the set-up pose. */
  x?: Keys;
  /** Added to the set-up pose. */
  y?: Keys;
  /** Added to the set-up pose. */
  angle?: Keys;
  /** Multiplied with the set-up pose. */
  scaleX?: Keys;
  /** Multiplied with the set-up pose. */
  scaleY?: Keys;
}

/** These values replace those of the set-up pose. */
export interface SlotKeys {
  /** 0 to 255. */
  opacity?: Keys;
  /** "#rrggbb" */
  color?: Keys<string>;
  /** Name of the shown picture; null: none. It changes at the key's time, whatever the curve. */
  picture?: Keys<string | null>;
}

/** An event that the listener gets at this time, such as a footstep. */
export interface EventFile {
  time: number;
  name: string;
  int?: number;
  float?: number;
  string?: string;
}

/** A skeleton's bones, pictures and animations, shared by all that play it. */
export class SkeletonData implements Asset {
  name = '';
  uuid = '';
  private made: Rig | null = null;

  /**
   * `frameAt` finds a picture by its path in the skeleton's bundle. Without a screen there are no pictures.
   */
  constructor(
    readonly file: SkeletonFile,
    private readonly frameAt: (path: string) => SpriteFrame | null = () => null,
  ) {}

  get animationNames(): string[] {
    return Object.keys(this.file.animations);
  }

  get skinNames(): string[] {
    return Object.keys(this.file.skins ?? {});
  }

  hasAnimation(name: string): boolean {
    return Object.hasOwn(this.file.animations, name);
  }

  /** Internal: the file prepared for playing. Throws if it refers to a bone or slot that doesn't exist. */
  get rig(): Rig {
    this.made ??= new Rig(this.file, this.frameAt);
    return this.made;
  }
}
