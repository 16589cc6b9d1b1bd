import type { BoneFile, BoneKeys, Keys, SkeletonFile, SlotFile, SlotKeys } from '@quorvane/stage';

interface Part extends Omit<BoneFile, 'name'> {
  /** Path below `ui/`. */
  picture: string;
  /** Where the picture's middle lies, seen from the part's bone, around which the part turns and grows. */
  at?: readonly [x: number, y: number];
  /** Invisible until an animation shows it. */
  hidden?: boolean;
  /** Brightens what is below it instead of covering it. */
  light?: boolean;
}

/** Returns a skeleton from a list of parts, the rearmost first. Each is a bone with its picture. */
export function puppet(
  parts: Readonly<Record<string, Part>>,
  animations: SkeletonFile['animations'],
): SkeletonFile & { slots: readonly SlotFile[] } {
  const entries = Object.entries(parts);
  return {
    bones: entries.map(([name, { picture: _, at: __, hidden: ___, light: ____, ...bone }]) => ({
      name,
      ...bone,
    })),
    slots: entries.map(([name, { picture, hidden, light }]) => ({
      name,
      bone: name,
      picture: `ui/${picture}`,
      ...(hidden && { opacity: 0 }),
      ...(light && { blend: 'additive' as const }),
    })),
    skins: {
      default: Object.fromEntries(
        entries.map(([name, { picture, at: [x, y] = [0, 0] }]) => [name, { [`ui/${picture}`]: { x, y } }]),
      ),
    },
    animations,
  };
}

/** Joins two skeletons. The parts of the second lie over those of the first. */
export function joined(below: SkeletonFile, above: SkeletonFile): SkeletonFile {
  const names = new Set([...Object.keys(below.animations), ...Object.keys(above.animations)]);
  const both = (name: string) => {
    const [a, b] = [below.animations[name], above.animations[name]];
    return {
      length: Math.max(a?.length ?? 0, b?.length ?? 0),
      bones: { ...a?.bones, ...b?.bones },
      slots: { ...a?.slots, ...b?.slots },
    };
  };
  return {
    bones: [...(below.bones ?? []), ...(above.bones ?? [])],
    slots: [...(below.slots ?? []), ...(above.slots ?? [])],
    skins: { default: { ...below.skins?.['default'], ...above.skins?.['default'] } },
    animations: Object.fromEntries([...names].map((name) => [name, both(name)])),
  };
}

export const scale = (keys: Keys): BoneKeys => ({ scaleX: keys, scaleY: keys });
export const fade = (keys: Keys): SlotKeys => ({ opacity: keys });

/** Scales a part to `to` and back, for an animation that repeats. */
export const pulse = (length: number, to: number): Keys => [
  [0, 1, 'sineInOut'],
  [length / 2, to, 'sineInOut'],
  [length, 1],
];
