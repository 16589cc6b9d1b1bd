import { type AnimationFile, make, node, Skeleton, SkeletonData, type SkeletonFile } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { figure } from '.';
import { everybody } from './figure';
import { personal } from './personal';

/** Returns the angle of a joint at this key, including its set-up pose. */
function turnOf(
  { bones = [] }: Pick<SkeletonFile, 'bones'>,
  motion: AnimationFile,
  bone: string,
  key: number,
) {
  const { angle = 0 } = bones.find(({ name }) => name === bone)!;
  return Math.round(angle + (motion.bones?.[bone]?.angle?.[key]?.[1] ?? 0));
}

const raise: AnimationFile = {
  length: 1,
  bones: {
    armRight: {
      angle: [
        [0, 0],
        [0.5, 90],
        [1, 0],
      ],
    },
    legRight: {
      angle: [
        [0, 0],
        [1, 30],
      ],
    },
  },
};

test('every character raises an arm equally high, and then returns to his own pose', () => {
  const arms = ['Doravi', 'Rirov', 'William'].map((name) => {
    const motion = personal(raise, everybody[name]!);
    return [0, 1, 2].map((key) => turnOf(figure(name), motion, 'armRight', key));
  });
  expect(arms).toEqual([
    [38, 90, 38],
    [34, 90, 34],
    // William salutes at rest, so his arm has to sink a little.
    [100, 90, 100],
  ]);
});

test('an item in a hand is hidden while the hand is needed, and hands come out of their pockets', () => {
  const slotsOf = (name: string) => personal(raise, everybody[name]!).slots;
  expect(slotsOf('Doravi')).toEqual({ thing: { opacity: [[0, 0]] } });
  expect(slotsOf('Rirov')).toEqual({ handRight: { opacity: [[0, 255]] } });
  // Her rabbit is in the other hand.
  expect(slotsOf('Eve')).not.toHaveProperty('thing');
});

test('a long gown allows short steps only', () => {
  const stepOf = (name: string) => turnOf(figure(name), personal(raise, everybody[name]!), 'legRight', 1);
  expect([stepOf('Doravi'), stepOf('Amber')]).toEqual([30, 12]);
});

test.each(['Doravi', 'Rirov', 'Amber'])('%s always has one foot at rest while pacing', (name) => {
  const skeleton = make(Skeleton, { skeletonData: new SkeletonData(figure(name)) });
  node({ components: [skeleton] });
  skeleton.setAnimation(0, 'pace');
  const feet = () =>
    skeleton.slots.filter((slot) => slot.name.startsWith('shoe')).map(({ matrix }) => matrix.tx);
  const start = feet();
  let before = start;
  // Until the figure turns round.
  for (let step = 0; step < 25; step++) {
    skeleton.$advance(0.1, true);
    const now = feet();
    expect(Math.min(...now.map((x, i) => Math.abs(x - before[i]!)))).toBeLessThan(1);
    before = now;
  }
  expect(before[0]! - start[0]!).toBeGreaterThan(40);
});
