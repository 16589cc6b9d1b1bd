import type { AnimationFile, Keys, SkeletonFile } from '@quorvane/stage';
import { cast } from '../people/cast';
import { type Dweller, type Part, partPicture, partPlace, partsOf } from '../people/figure';
import { outfits } from '../people/outfits';
import { personal } from '../people/personal';
import { rigOf } from '../people/rig';
import { disc, glintPath, group, type Ink, oval, type Picture, path, picture, starPath } from '../ui/draw';
import { type Tone, tones } from '../ui/palette';

const doravi: Dweller = {
  person: cast.Doravi,
  // With both hands free.
  outfit: { ...outfits.Doravi, thing: undefined },
};

interface Piece {
  dweller: Dweller;
  /** Colours of the disc on which it stands. */
  foot: Tone;
}

/** The usual piece, and the one that is bought with the pass. */
const pieces: Readonly<Record<'standart' | 'prem', Piece>> = {
  standart: { dweller: doravi, foot: tones.teal },
  prem: {
    dweller: {
      ...doravi,
      person: {
        ...cast.Doravi,
        cloth: '#8c52d2',
        draw(ink, at) {
          // Without `paint`, her clothes have the colour of `cloth`.
          const { paint: _, above = '', ...own } = cast.Doravi.draw(ink, at);
          return { ...own, above: above + crown(ink) };
        },
      },
    },
    foot: tones.yellow,
  },
};

/** Covers the head with hair, for a piece that walks away from the viewer. */
const fromBehind = (part: Part, isPremium: boolean): Part => ({
  field: part.field,
  draw: (ink) =>
    part.draw(ink) +
    group(
      // The place of a head on its neck, as in `figure.ts`.
      { move: 'scale(0.96) translate(-6 -178)' },
      path(
        'M-164 40Q-176 -130 -96 -216Q0 -262 100 -212Q168 -120 160 40Q166 120 196 156Q104 206 0 196Q-104 206 -206 162Q-168 120 -164 40Z',
        { fill: ink.down('#cb5a25', '#a63f17', '#7d2c10') },
      ),
      path('M-16 -226Q-40 0 -24 190M-84 -180Q-116 0 -96 180M66 -196Q104 0 84 182', {
        stroke: '#e8773a',
        thick: 9,
        opacity: 0.55,
      }),
      // Once more, as the hair has covered its lower part.
      isPremium ? crown(ink) : '',
    ),
});

const crown = (ink: Ink) =>
  group(
    { move: 'translate(4 -236) rotate(-6) scale(3.4)' },
    path('M-27 6L-32 -20L-14 -8L0 -28L14 -8L32 -20L27 6Q0 14 -27 6Z', {
      fill: ink.down('#fff3a0', '#ffc933', '#f0a01c'),
      stroke: '#85490a',
      thick: 3,
    }),
    ...[-18, 0, 18].map((x) => disc(x, 1, 3.6, { fill: tones.red.base })),
  );

/** The disc below a piece, with its shadow. */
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

/** Returns the parts with both sides of the head, as the piece moves up and down its board. */
const partsFor = ({ dweller }: Piece, isPremium: boolean): Record<string, Part> => {
  const { head, ...parts } = partsOf(dweller);
  return { ...parts, head: head!, back: fromBehind(head!, isPremium) };
};

export const piecePictures = (): Record<string, Picture> => ({
  'piece/glint': glint(),
  ...Object.fromEntries(
    Object.entries(pieces).flatMap(([name, one]) => [
      [`piece/${name}/foot`, foot(one.foot)],
      ...Object.entries(partsFor(one, name === 'prem')).map(([part, drawn]) => [
        `piece/${name}/${part}`,
        partPicture(drawn),
      ]),
    ]),
  ),
});

/** Relative to a figure in a room. The piece is small with a large head, to be recognised from afar. */
const SIZE = 0.56;
const HEAD_SIZE = 1.24;

/** Bones of the glitter around the piece. Only `idle_premium` shows it. */
const glints = [
  { name: 'glint0', x: -46, y: 96 },
  { name: 'glint1', x: 50, y: 126 },
  { name: 'glint2', x: 30, y: 36 },
];

type PictureFiles = NonNullable<SkeletonFile['skins']>[string];

function skin(name: keyof typeof pieces, side: 'front' | 'back'): PictureFiles {
  const folder = `board-game/piece/${name}`;
  const { skins } = rigOf(pieces[name].dweller, folder);
  const { head } = partsOf(pieces[name].dweller);
  return {
    ...skins['default'],
    ...(side === 'back' && { head: { head: partPlace(`${folder}/back`, head!) } }),
    foot: { foot: { frame: `${folder}/foot`, y: -2, width: 95, height: 65 } },
    ...Object.fromEntries(
      glints.map((one) => [one.name, { glint: { frame: 'board-game/piece/glint', width: 44, height: 44 } }]),
    ),
  };
}

const soft = (...keys: (readonly [time: number, value: number])[]): Keys =>
  keys.map(([time, value]) => [time, value, 'sineInOut'] as const);

const both = (keys: Keys) => ({ scaleX: keys, scaleY: keys });

/** A jump in which body and foot move together. */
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

/** Keys for the angle of the right arm. */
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
  /** The piece vanishes, and `fastEnd` brings it back in another cell: for players who skip the jumps. */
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
  /** Only glitter, so that it can be played along with all other animations. */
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

/** Only for bones and slots, so the folder of the pictures doesn't matter. */
const rig = rigOf(doravi, '');
/** The piece always has the same face, and its shadow is drawn with the foot. */
const isNeeded = ({ name }: { name: string }) => name !== 'face' && name !== 'lids' && name !== 'shade';

/** Doravi as the piece of the dice board. */
export const piece: SkeletonFile = {
  bones: [
    { name: 'foot' },
    ...rig.bones.map((bone) => {
      if (bone.name === 'root') return { ...bone, y: 4, scaleX: SIZE, scaleY: SIZE };
      return bone.name === 'head' ? { ...bone, scaleX: HEAD_SIZE, scaleY: HEAD_SIZE } : bone;
    }),
    ...glints,
  ],
  slots: [
    { name: 'foot', bone: 'foot', picture: 'foot' },
    ...rig.slots.filter(isNeeded),
    ...glints.map(({ name }) => ({ name, bone: name, picture: 'glint', opacity: 0 })),
  ],
  skins: {
    default: skin('standart', 'front'),
    standart_front: skin('standart', 'front'),
    standart_back: skin('standart', 'back'),
    prem_front: skin('prem', 'front'),
    prem_back: skin('prem', 'back'),
  },
  animations: Object.fromEntries(
    Object.entries(animations).map(([name, motion]) => [name, personal(motion, doravi)]),
  ),
};
