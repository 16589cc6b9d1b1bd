import type { AnimationFile, BoneFile, Keys, SkeletonFile } from '@quorvane/stage';
import { drawPart, type FigurePart, figureParts } from '../people/figure';
import { head } from '../people/head';
import { type Character, characters } from '../ui/characters';
import { disc, glintPath, group, type Ink, oval, type Picture, path, picture, starPath } from '../ui/draw';
import { type Tone, tones } from '../ui/palette';

const doravi = characters['Doravi']!;

/** The usual piece, and the one that is bought with the pass. */
const outfits: Readonly<Record<'standart' | 'prem', { character: Character; foot: Tone }>> = {
  standart: { character: doravi, foot: tones.teal },
  prem: { character: { ...doravi, cloth: '8c52d2' }, foot: tones.yellow },
};

const [WIDE, HIGH] = [figureParts['head']!.width, figureParts['head']!.height];

/** The portrait without a face, as whoever walks away is seen. */
const fromBehind = (ink: Ink, character: Character) =>
  group(
    { move: 'translate(-82 -66) scale(0.585)' },
    head(character),
    path(
      'M70 112Q66 22 140 22Q214 22 210 112Q210 158 216 196Q178 216 140 214Q102 216 64 196Q70 158 70 112Z',
      {
        fill: ink.down('#cf6a3c', '#b4512a', '#8f3b1c'),
      },
    ),
    path('M140 34Q130 120 138 208M112 48Q98 120 100 200M168 48Q182 120 180 200', {
      stroke: '#8f3b1c',
      thick: 5,
      opacity: 0.5,
    }),
    path('M100 66Q118 44 146 46', { stroke: '#f0a070', thick: 9, opacity: 0.7 }),
  );

const crown = (ink: Ink) =>
  group(
    { move: 'translate(0 -50) rotate(-6)' },
    path('M-27 6L-32 -20L-14 -8L0 -28L14 -8L32 -20L27 6Q0 14 -27 6Z', {
      fill: ink.down('#fff3a0', '#ffc933', '#f0a01c'),
      stroke: '#85490a',
      thick: 3,
    }),
    ...[-18, 0, 18].map((x) => disc(x, 1, 3.6, { fill: tones.red.base })),
  );

/** Above the portrait there must be room for a crown. */
const headPart = (isPremium: boolean, isBack: boolean): FigurePart => ({
  width: WIDE,
  height: HIGH + 40,
  draw: (ink, character) =>
    (isBack
      ? fromBehind(ink, character)
      : group({ move: 'translate(-82 -66) scale(0.585)' }, head(character))) + (isPremium ? crown(ink) : ''),
});

/** What a piece stands on. */
const foot = ({ light, base, deep, lip, line }: Tone): Picture =>
  picture(190, 130, (ink) => [
    oval(95, 86, 92, 42, { fill: ink.round('#2d2410/0.5', '#2d2410/0.3', '#2d2410/0') }),
    oval(95, 72, 78, 42, { fill: line }),
    oval(95, 70, 73, 38, { fill: lip }),
    oval(95, 54, 73, 38, { fill: ink.across(light, base, deep) }),
    oval(95, 54, 58, 29, { stroke: '#fff', thick: 4, opacity: 0.6 }),
  ]);

const glint = (): Picture =>
  picture(44, 44, () => [
    path(glintPath(22, 22, 20), { fill: '#fff8c0' }),
    path(starPath(22, 22, 4, 10, 4), { fill: '#fff' }),
  ]);

export const piecePictures = (): Record<string, Picture> => ({
  'piece/glint': glint(),
  ...Object.fromEntries(
    Object.entries(outfits).flatMap(([name, { character, foot: tone }]) => {
      const isPremium = name === 'prem';
      return [
        [`piece/${name}/foot`, foot(tone)],
        ...['leg', 'body', 'arm'].map((part) => [
          `piece/${name}/${part}`,
          drawPart(figureParts[part]!, character),
        ]),
        [`piece/${name}/front`, drawPart(headPart(isPremium, false), character)],
        [`piece/${name}/back`, drawPart(headPart(isPremium, true), character)],
      ] as [string, Picture][];
    }),
  ),
});

interface Joint extends Omit<BoneFile, 'name'> {
  part?: string;
  at?: readonly [x: number, y: number];
}

/** Small, with a large head: it has to be known from far away. */
const joints: Readonly<Record<string, Joint>> = {
  foot: { part: 'foot', at: [0, -2] },
  root: { y: 4, scaleX: 0.56, scaleY: 0.56 },
  legLeft: { parent: 'root', x: -13, y: 70, scaleX: -1, part: 'leg', at: [0, -33] },
  legRight: { parent: 'root', x: 13, y: 70, part: 'leg', at: [0, -33] },
  body: { parent: 'root', y: 70, part: 'body', at: [0, 31] },
  armLeft: { parent: 'body', x: -31, y: 66, angle: -12, part: 'arm', at: [0, -30] },
  armRight: { parent: 'body', x: 31, y: 66, angle: 12, part: 'arm', at: [0, -30] },
  head: { parent: 'body', y: 74, scaleX: 1.3, scaleY: 1.3, part: 'head', at: [0, 50] },
  glint0: { x: -46, y: 96, part: 'glint' },
  glint1: { x: 50, y: 126, part: 'glint' },
  glint2: { x: 30, y: 36, part: 'glint' },
};

const sizes: Readonly<Record<string, readonly [width: number, height: number]>> = {
  foot: [95, 65],
  head: [WIDE, HIGH + 40],
  glint: [44, 44],
  ...Object.fromEntries(
    ['leg', 'body', 'arm'].map((part) => [part, [figureParts[part]!.width, figureParts[part]!.height]]),
  ),
};

const shown = Object.entries(joints).flatMap(([bone, { part, at = [0, 0] }]) =>
  part ? [{ bone, part, at }] : [],
);

const skin = (outfit: string, side: 'front' | 'back') =>
  Object.fromEntries(
    shown.map(({ bone, part, at: [x, y] }) => {
      const [width, height] = sizes[part]!;
      const picture = part === 'head' ? `${outfit}/${side}` : part === 'glint' ? part : `${outfit}/${part}`;
      return [bone, { [part]: { frame: `board-game/piece/${picture}`, x, y, width, height } }];
    }),
  );

const soft = (...keys: (readonly [time: number, value: number])[]): Keys =>
  keys.map(([time, value]) => [time, value, 'sineInOut'] as const);

const both = (keys: Keys) => ({ scaleX: keys, scaleY: keys });

/** Body and foot go together. */
const hop = (length: number, height: number): AnimationFile => {
  const rise = soft([0, 0], [length * 0.45, height], [length * 0.85, 0], [length, 0]);
  const squash = soft([0, 1], [length * 0.4, 1.06], [length * 0.88, 0.88], [length, 1]);
  return {
    length,
    bones: {
      foot: { y: rise },
      root: { y: rise, scaleY: squash },
      armLeft: { angle: soft([0, 0], [length * 0.45, -70], [length, 0]) },
      armRight: { angle: soft([0, 0], [length * 0.45, 70], [length, 0]) },
    },
  };
};

const hammering = Array.from({ length: 9 }, (_, i) => [0.9 + i * 0.14, i % 2 ? 60 : 140] as const);

const animations: SkeletonFile['animations'] = {
  idle: {
    length: 2.4,
    calm: true,
    bones: {
      body: { scaleY: soft([0, 1], [1.2, 1.03], [2.4, 1]) },
      head: { angle: soft([0, 0], [0.6, 2.5], [1.8, -2.5], [2.4, 0]) },
    },
  },
  jump: hop(0.5, 46),
  building: {
    length: 2.3,
    bones: {
      ...hop(0.9, 84).bones,
      armLeft: { angle: soft([0, 0], [0.4, -80], [0.9, -20], [2.1, -20], [2.3, 0]) },
      armRight: { angle: soft([0, 0], [0.4, 80], ...hammering, [2.3, 0]) },
      body: { angle: soft([0.9, 0], [1, 5], [2.1, 5], [2.3, 0]) },
    },
  },
  fastStart: {
    length: 0.25,
    bones: {
      root: both(soft([0, 1], [0.08, 1.1], [0.25, 0])),
      foot: both(soft([0, 1], [0.08, 1.1], [0.25, 0])),
    },
  },
  fastEnd: {
    length: 0.45,
    bones: {
      root: both(soft([0, 0], [0.2, 1.14], [0.32, 0.95], [0.45, 1])),
      foot: both(soft([0, 0], [0.2, 1.14], [0.32, 0.95], [0.45, 1])),
    },
  },
  /** Glitter alone, so that it can be played beside all others. */
  idle_premium: {
    length: 2.4,
    bones: Object.fromEntries(
      [0, 1, 2].map((i) => {
        const from = 0.2 + i * 0.7;
        return [
          `glint${i}`,
          {
            angle: soft([from, 0], [from + 0.5, 90]),
          },
        ];
      }),
    ),
    slots: Object.fromEntries(
      [0, 1, 2].map((i) => {
        const from = 0.2 + i * 0.7;
        return [`glint${i}`, { opacity: soft([0, 0], [from, 0], [from + 0.25, 255], [from + 0.5, 0]) }];
      }),
    ),
  },
};

/** Doravi as the piece of the dice board. */
export const piece: SkeletonFile = {
  bones: Object.entries(joints).map(([name, { part: _, at: __, ...bone }]) => ({ name, ...bone })),
  slots: shown.map(({ bone, part }) => ({
    name: bone,
    bone,
    picture: part,
    ...(part === 'glint' && { opacity: 0 }),
  })),
  skins: {
    default: skin('standart', 'front'),
    standart_front: skin('standart', 'front'),
    standart_back: skin('standart', 'back'),
    prem_front: skin('prem', 'front'),
    prem_back: skin('prem', 'back'),
  },
  animations,
};
