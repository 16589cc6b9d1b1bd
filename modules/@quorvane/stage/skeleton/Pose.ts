import type { SpriteFrame } from '../assets';
import { type Color, identity, type Matrix, multiplyInto } from '../geometry';
import { place } from './place';
import { BONE, type Rig, SLOT } from './Rig';
import type { TrackEntry } from './TrackEntry';

/** One picture of a skeleton as it is to be drawn now. */
export interface SlotPose {
  readonly name: string;
  readonly blend: 'normal' | 'additive';
  /** Null: the slot shows nothing. */
  frame: SpriteFrame | null;
  /** Transforms from the middle of the picture to the node's space around its anchor, y up. */
  readonly matrix: Matrix;
  /** The size of the whole picture, including transparent margins. */
  width: number;
  height: number;
  readonly color: Color;
  /** 0 to 255 */
  opacity: number;
}

/** The state of all parts of a skeleton, before bones move their children. */
interface PoseState {
  /** The values of all bones, then of all slots, arranged as in `BONE` and `SLOT`. */
  readonly numbers: number[];
  /** The name of each slot's picture; null: none. */
  readonly pictures: (string | null)[];
  /** The indices of the slots in drawing order, the rearmost first. */
  order: readonly number[];
}

/** The current pose of one skeleton. Its objects stay the same while their values change. */
export class Pose {
  /** In drawing order, the rearmost first. */
  slots: readonly SlotPose[];
  private readonly setUpPose: PoseState;
  /** The same slots in the rig's order. */
  private readonly rigSlots: readonly SlotPose[];
  private readonly bones: readonly Matrix[];
  private present: PoseState;
  private shownOrder: readonly number[];

  constructor(
    readonly rig: Rig,
    skin: string,
  ) {
    const order = rig.slots.map((_, i) => i);
    this.setUpPose = { numbers: [...rig.numbers], pictures: [...rig.pictures], order };
    this.bones = rig.parents.map(identity);
    this.rigSlots = rig.slots.map(({ name, blend }) => ({
      name,
      blend,
      frame: null,
      matrix: identity(),
      width: 0,
      height: 0,
      color: { r: 255, g: 255, b: 255 },
      opacity: 255,
    }));
    this.slots = this.rigSlots;
    this.shownOrder = order;
    this.present = this.setUpPose;
    this.show(skin);
  }

  reset(skin: string): void {
    this.present = this.setUpPose;
    this.show(skin);
  }

  /** Entries of lower tracks come first; those of higher ones are laid over them. */
  apply(entries: readonly TrackEntry[], skin: string): void {
    // Without entries, the last pose stays.
    if (entries.length > 0) {
      const state = copy(this.setUpPose);
      for (const entry of entries) lay(entry, state);
      this.present = state;
    }
    this.show(skin);
  }

  private show(skin: string): void {
    const { rig, present, bones } = this;
    const { numbers } = present;
    for (let i = 0; i < bones.length; i++) {
      const at = i * BONE.size;
      place(
        bones[i],
        numbers[at + BONE.x],
        numbers[at + BONE.y],
        numbers[at + BONE.angle],
        numbers[at + BONE.scaleX],
        numbers[at + BONE.scaleY],
      );
      if (rig.parents[i] >= 0) multiplyInto(bones[i], bones[rig.parents[i]], bones[i]);
    }
    for (let i = 0; i < this.rigSlots.length; i++) this.showSlot(i, skin);
    if (present.order !== this.shownOrder) {
      this.shownOrder = present.order;
      this.slots = present.order.map((i) => this.rigSlots[i]);
    }
  }

  private showSlot(i: number, skin: string): void {
    const { rig, present } = this;
    const slot = this.rigSlots[i];
    const name = present.pictures[i];
    const picture = name === null ? null : rig.picture(skin, i, name);
    slot.frame = picture?.frame ?? null;
    if (!picture) return;
    multiplyInto(slot.matrix, this.bones[rig.slots[i].bone], picture.matrix);
    slot.width = picture.width ?? slot.frame?.originalSize.width ?? 0;
    slot.height = picture.height ?? slot.frame?.originalSize.height ?? 0;
    const at = rig.slotOffset(i);
    slot.opacity = present.numbers[at + SLOT.opacity];
    slot.color.r = present.numbers[at + SLOT.r];
    slot.color.g = present.numbers[at + SLOT.g];
    slot.color.b = present.numbers[at + SLOT.b];
  }
}

function copy({ numbers, pictures, order }: PoseState): PoseState {
  return { numbers: numbers.slice(), pictures: pictures.slice(), order };
}

/**
 * Lays an entry over what the tracks below it show. While it is being mixed in, the entry that it replaced
 * still counts for the numbers; pictures and the drawing order change at once.
 */
function lay(entry: TrackEntry, onto: PoseState): void {
  const { replaced } = entry;
  const before = replaced ? copy(onto) : null;
  animate(entry, onto);
  if (!replaced || !before) return;
  lay(replaced, before);
  const share = entry.mixShare;
  for (let i = 0; i < onto.numbers.length; i++) {
    onto.numbers[i] = before.numbers[i] + (onto.numbers[i] - before.numbers[i]) * share;
  }
}

function animate({ animation, position }: TrackEntry, state: PoseState): void {
  for (const { at, line } of animation.numbers) state.numbers[at] = line.valueAt(position);
  for (const { slot, line } of animation.pictures) state.pictures[slot] = line.valueAt(position);
  if (animation.order) state.order = animation.order.valueAt(position);
}
