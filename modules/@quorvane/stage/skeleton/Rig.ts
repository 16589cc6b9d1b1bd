import type { SpriteFrame } from '../assets';
import { color, identity, type Matrix } from '../geometry';
import { hold, type Keys, mixNumbers, Timeline } from '../motion/keys';
import { place } from './place';
import type { AnimationFile, EventFile, PictureFile, SkeletonFile } from './SkeletonData';

/** Where a bone's values are among a pose's numbers, counted from its first one; `size` is their count. */
export const BONE = { x: 0, y: 1, angle: 2, scaleX: 3, scaleY: 4, size: 5 } as const;
/** The same for a slot. */
export const SLOT = { opacity: 0, r: 1, g: 2, b: 3, size: 4 } as const;

export interface RigSlot {
  readonly name: string;
  readonly bone: number;
  readonly blend: 'normal' | 'additive';
}

export interface Picture {
  /** Null until it is loaded; always null where there is no screen. */
  readonly frame: SpriteFrame | null;
  /** Its place on the slot's bone. */
  readonly matrix: Readonly<Matrix>;
  /** The size at which it is drawn; undefined: the frame's own. */
  readonly width: number | undefined;
  readonly height: number | undefined;
}

export interface RigAnimation {
  readonly name: string;
  /** Seconds of one pass. */
  readonly length: number;
  /** Slow enough to be drawn in fewer steps per second. */
  readonly isCalm: boolean;
  /** The values that move; `at` is the index in the pose's numbers. */
  readonly numbers: readonly { at: number; line: Timeline }[];
  readonly pictures: readonly { slot: number; line: Timeline<string | null> }[];
  /** The slots in the order in which they are drawn; null if the animation doesn't change it. */
  readonly order: Timeline<readonly number[]> | null;
  readonly events: readonly EventFile[];
  /** False when it only takes time, so nothing needs to be drawn for it. */
  readonly isVisible: boolean;
}

/** A skeleton file with names turned into indices, and keys into the values that a pose takes. */
export class Rig {
  /** The index of each bone's parent; -1 for none. */
  readonly parents: readonly number[];
  readonly slots: readonly RigSlot[];
  /** The set-up pose: all bones, then all slots. */
  readonly numbers: readonly number[];
  /** The name of each slot's picture in the set-up pose; null: none. */
  readonly pictures: readonly (string | null)[];
  private readonly bones: ReadonlyMap<string, number>;
  private readonly slotIndices: ReadonlyMap<string, number>;
  private readonly animations = new Map<string, RigAnimation>();
  /** Loaded pictures by skin, slot and name. */
  private readonly shown = new Map<string, Picture>();

  constructor(
    private readonly file: SkeletonFile,
    private readonly frameAt: (path: string) => SpriteFrame | null,
  ) {
    const { bones = [], slots = [] } = file;
    this.bones = new Map(bones.map((bone, i) => [bone.name, i]));
    this.slotIndices = new Map(slots.map((slot, i) => [slot.name, i]));
    this.parents = bones.map((bone, i) => {
      const parent = bone.parent === undefined ? -1 : find(this.bones, bone.parent, 'bone');
      if (parent >= i) throw new Error(`The bone "${bone.name}" must come after its parent`);
      return parent;
    });
    this.slots = slots.map(({ name, bone, blend = 'normal' }) => {
      return { name, blend, bone: find(this.bones, bone, 'bone') };
    });
    this.numbers = [
      ...bones.flatMap(({ x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }) => [
        x,
        y,
        angle,
        scaleX,
        scaleY,
      ]),
      ...slots.flatMap(({ opacity = 255, color: tint = '#ffffff' }) => [opacity, ...channels(tint)]),
    ];
    this.pictures = slots.map((slot) => slot.picture ?? null);
  }

  /** Returns the index at which a slot's numbers begin. */
  slotOffset(slot: number): number {
    return this.parents.length * BONE.size + slot * SLOT.size;
  }

  animation(name: string): RigAnimation | null {
    const cached = this.animations.get(name);
    if (cached) return cached;
    if (!Object.hasOwn(this.file.animations, name)) return null;
    const made = this.prepare(name, this.file.animations[name]);
    this.animations.set(name, made);
    return made;
  }

  /** Returns the skin's picture, or that of "default" if the skin lacks it. */
  picture(skin: string, slot: number, name: string): Picture {
    const key = `${skin}/${slot}/${name}`;
    let picture = this.shown.get(key);
    if (!picture) {
      const { skins = {} } = this.file;
      const { name: slotName } = this.slots[slot];
      const file = skins[skin]?.[slotName]?.[name] ?? skins['default']?.[slotName]?.[name] ?? {};
      picture = this.preparePicture(name, file);
      // A picture whose frame isn't loaded yet is looked up again next time.
      if (picture.frame) this.shown.set(key, picture);
    }
    return picture;
  }

  private preparePicture(name: string, file: PictureFile): Picture {
    const { x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } = file;
    const matrix = place(identity(), x, y, angle, scaleX, scaleY);
    return { frame: this.frameAt(file.frame ?? name), matrix, width: file.width, height: file.height };
  }

  private prepare(name: string, file: AnimationFile): RigAnimation {
    const numbers: { at: number; line: Timeline }[] = [];
    const pictures: { slot: number; line: Timeline<string | null> }[] = [];
    const add = (at: number, keys: Keys | undefined, toValue: (value: number) => number): void => {
      if (keys) numbers.push({ at, line: timeline(keys, toValue) });
    };
    for (const [bone, keys] of Object.entries(file.bones ?? {})) {
      const start = find(this.bones, bone, 'bone') * BONE.size;
      for (const field of ['x', 'y', 'angle'] as const) {
        const at = start + BONE[field];
        add(at, keys[field], (value) => this.numbers[at] + value);
      }
      for (const field of ['scaleX', 'scaleY'] as const) {
        const at = start + BONE[field];
        add(at, keys[field], (value) => this.numbers[at] * value);
      }
    }
    for (const [slotName, keys] of Object.entries(file.slots ?? {})) {
      const slot = find(this.slotIndices, slotName, 'slot');
      const start = this.slotOffset(slot);
      add(start + SLOT.opacity, keys.opacity, (value) => value);
      const tints = keys.color?.map(([time, tint, curve]) => ({ time, parts: channels(tint), curve }));
      for (let part = 0; tints && part < 3; part++) {
        add(
          start + SLOT.r + part,
          tints.map(({ time, parts, curve }) => [time, parts[part], curve]),
          (value) => value,
        );
      }
      if (keys.picture) pictures.push({ slot, line: new Timeline(keys.picture, hold) });
    }
    const order =
      file.order &&
      new Timeline<readonly number[]>(
        file.order.map(([time, names]) => [time, this.inOrder(names)]),
        hold,
      );
    const events = [...(file.events ?? [])].sort((a, b) => a.time - b.time);
    const isVisible = numbers.length > 0 || pictures.length > 0 || order !== undefined;
    const { length, calm: isCalm = false } = file;
    return { name, length, isCalm, numbers, pictures, order: order ?? null, events, isVisible };
  }

  private inOrder(names: readonly string[]): number[] {
    const order = names.map((name) => find(this.slotIndices, name, 'slot'));
    if (new Set(order).size !== this.slots.length)
      throw new Error('A draw order must list every slot exactly once');
    return order;
  }
}

function timeline(keys: Keys, toValue: (value: number) => number): Timeline {
  return new Timeline(
    keys.map(([time, value, curve]) => [time, toValue(value), curve]),
    mixNumbers,
  );
}

function channels(tint: string): [number, number, number] {
  const { r, g, b } = color(tint);
  return [r, g, b];
}

function find(indices: ReadonlyMap<string, number>, name: string, kind: string): number {
  const index = indices.get(name);
  if (index === undefined) throw new Error(`The skeleton has no ${kind} "${name}"`);
  return index;
}
