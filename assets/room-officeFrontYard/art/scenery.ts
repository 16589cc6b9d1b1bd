import type { SkeletonFile } from '@quorvane/stage';
import { greens } from '#assets/rooms/art/look';
import {
  frontDoor,
  garageDoor,
  houseWindow,
  siding,
  steps,
  tiles,
  wallLamp,
} from '#tools/art/rooms/shapes/building';
import { cloud, fence, flagstones, grove, meadow } from '#tools/art/rooms/shapes/ground';
import { carton } from '#tools/art/rooms/shapes/mess';
import { outdoorMess } from '#tools/art/rooms/shapes/outdoors';
import { bush, foliage, rose } from '#tools/art/rooms/shapes/plants';
import { dice, times } from '#tools/art/rooms/shapes/scatter';
import { brakeLight, truck, wheel } from '#tools/art/rooms/shapes/truck';
import { thingPictures } from '#tools/art/rooms/things';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from '#tools/art/ui/draw';
import { things } from './things';

/**
 * The room is drawn around its middle, 2560 × 1440, but the scenery at four fifths of that, as it lies far
 * away.
 */
const FAR = 0.8;

/** Returns 0 for the far end of the driveway and the path, and 1 for the lower edge of the picture. */
const nearnessOf = (y: number) => (y - 60) / 660;
const inDriveway = (x: number, y: number) => {
  const near = nearnessOf(y);
  return x > 236 + near * 90 && x < 588 + near * 560;
};
const inPath = (x: number, y: number) => {
  const near = nearnessOf(y);
  return x > -166 - near * 150 && x < 64 + near * 60;
};

const scenery = (): Picture =>
  picture(2560 * FAR, 1440 * FAR, (ink) => {
    const driveway = 'M233 36H568L1150 720H330Z';
    const pathRows = [0, 1, 2, 3, 4, 5].map((i) => {
      const top = 88 + i * 42 + i * i * 12;
      const bottom = top + 40 + i * 24;
      const near = nearnessOf((top + bottom) / 2);
      return [-142 - near * 140, 40 + near * 50, top, bottom] as const;
    });
    return group(
      { move: `scale(${FAR}) translate(1280 720)` },
      box(-1280, -720, 2560, 900, 0, { fill: ink.down('#6fc3ec', '#a9def2', '#e2f4e6', '#fff1cf') }),
      disc(860, -470, 240, { fill: ink.round('#fffbe0/0.95', '#fff3b8/0.4', '#fff3b8/0') }),
      disc(860, -470, 66, { fill: '#fffbe6' }),
      cloud(-900, -480, 1.3),
      cloud(-330, -610, 0.9, 0.75),
      cloud(500, -570, 1.05, 0.85),
      cloud(1120, -330, 0.8, 0.7),
      path('M-1280 -90Q-900 -250 -480 -130Q-60 -20 420 -150Q900 -280 1280 -110V120H-1280Z', {
        fill: ink.down('#b7dfbf', '#9fd0a0'),
      }),
      grove(-1300, 1340, 10, 92, { light: '#c5e6a8', base: '#97cc8d', deep: '#74b183' }, 5),
      grove(-1320, 1320, 52, 74, { light: '#b0dc84', base: '#7fbd6b', deep: '#5a9c63' }, 31),
      group({ move: 'translate(-1290 66)' }, fence(ink, 700, 104)),
      group({ move: 'translate(600 66)' }, fence(ink, 700, 104)),
      path('M-1280 52Q0 28 1280 52V720H-1280Z', {
        fill: ink.down('#a9d968', '#86c553', '#69ab48', '#5c9b45'),
      }),
      oval(-760, 250, 380, 70, { fill: '#c9ec83', opacity: 0.4, filter: ink.blur(24) }),
      oval(-420, 520, 460, 80, { fill: '#b5e070', opacity: 0.3, filter: ink.blur(24) }),
      oval(1060, 300, 240, 60, { fill: '#c9ec83', opacity: 0.35, filter: ink.blur(24) }),
      path(driveway, { fill: ink.down('#e8d6c0', '#d3bda4', '#bfa78d') }),
      path('M233 36L330 720M568 36L1150 720', { stroke: '#fff3df', thick: 16, opacity: 0.75 }),
      path('M262 220H724M290 400H878M318 590H1040', { stroke: '#9c8066', thick: 5, opacity: 0.35 }),
      path('M-166 60H64L124 720H-316Z', {
        fill: ink.down('#8dbb58', '#6fa04a'),
        opacity: 0.5,
        filter: ink.blur(6),
      }),
      flagstones(ink, pathRows),
      meadow(
        {
          from: -1270,
          to: 1270,
          top: 84,
          bottom: 716,
          seed: 9,
          isBare: (x, y) => inDriveway(x, y) || inPath(x, y),
        },
        330,
        ['#fff', '#ffe27a', '#ffb3cb'],
      ),
      box(-1280, 590, 2560, 18, 0, { fill: ink.down('#fffaf0', '#d8c8b4') }),
      box(-1280, 606, 2560, 114, 0, { fill: ink.down('#8d8a92', '#77747e') }),
      path('M-1280 664H1280', { stroke: '#fff5dd', thick: 9, dash: '70 60', opacity: 0.8 }),
      box(-1280, -720, 2560, 1440, 0, { fill: ink.down('#fff6d5/0', '#fff6d5/0', '#1f4a3a/0.16') }),
    );
  });

const wallPaint = ['#fff1d6', '#f2cfa6'] as const;
const roofPaint = ['#c8607c', '#8c3f66'] as const;

/** The origin is the middle of the house's foot. The garage is open, as its doors are drawn separately. */
export const house = (ink: Ink): string =>
  [
    oval(0, 10, 660, 26, { fill: '#2f4a24', opacity: 0.3, filter: ink.blur(7) }),
    // The garage
    group({ move: 'translate(150 0)' }, siding(ink, 430, 262, ['#fbe3c0', '#e5b98e'])),
    box(186, -238, 358, 238, 10, { fill: '#fffaf0' }),
    tiles(ink, 'M120 -248L176 -366H566L616 -248Z', [110, -370, 520, 130], roofPaint),
    box(112, -256, 512, 18, 8, { fill: '#fff4e0' }),
    box(112, -240, 512, 10, 5, { fill: '#7a3a4a', opacity: 0.25 }),
    // The house
    box(-470, -622, 74, 150, 6, { fill: ink.across('#d98a72', '#a85a52') }),
    box(-482, -634, 98, 24, 7, { fill: '#f3d8bc' }),
    group({ move: 'translate(-600 0)' }, siding(ink, 760, 340, wallPaint)),
    box(-600, -14, 760, 22, 4, { fill: ink.down('#d6bfa6', '#a98d78') }),
    tiles(ink, 'M-650 -322L-540 -560H96L206 -322Z', [-660, -564, 880, 250], roofPaint),
    path('M-540 -560H96', { stroke: '#7d3458', thick: 16 }),
    box(-660, -332, 876, 22, 10, { fill: '#fff4e0' }),
    box(-650, -312, 856, 16, 6, { fill: '#7a3a4a', opacity: 0.28 }),
    // The gable over the door
    path('M-300 0V-352L-135 -512L30 -352V0Z', { fill: ink.down('#fff7e6', '#f6d9b4') }),
    ...times(12, (i) => path(`M-296 ${-330 + i * 27}H26`, { stroke: '#7a4a30', thick: 3, opacity: 0.13 })),
    path('M-334 -330L-135 -524L64 -330', { stroke: '#7d3458', thick: 40 }),
    path('M-334 -338L-135 -532L64 -338', { stroke: '#d9728f', thick: 16 }),
    path('M-300 -320L-135 -480L30 -320', { stroke: '#fff4e0', thick: 10 }),
    disc(-135, -390, 40, { fill: '#fffaf0' }),
    disc(-135, -390, 30, { fill: ink.down('#fff0b8', '#ffc766') }),
    path('M-135 -420V-360M-165 -390H-105', { stroke: '#fffaf0', thick: 6 }),
    group({ move: 'translate(-135 -6)' }, frontDoor(ink)),
    group({ move: 'translate(-240 -150)' }, wallLamp(ink)),
    group({ move: 'translate(-30 -150)' }, wallLamp(ink)),
    path('M-268 -258Q-135 -320 -2 -258L-14 -238Q-135 -290 -256 -238Z', {
      fill: ink.down('#7fd0c0', '#3f9a90'),
    }),
    group({ move: 'translate(-135 0)' }, steps(ink, 176, 3)),
    // Windows
    group(
      { move: 'translate(-450 -110)' },
      houseWindow(ink, { width: 122, height: 148, shutters: ['#6cc0b0', '#3c8f88'], box: true }),
    ),
    group({ move: 'translate(96 -118)' }, houseWindow(ink, { width: 74, height: 132 })),
    // Ivy
    ...ivy(),
    bush(-590, 6, 52, greens.soft, 3),
    bush(606, 8, 46, greens.soft, 8),
    bush(640, 14, 34, greens.fresh, 9),
  ].join('');

function ivy(): string[] {
  const { between } = dice(61);
  const stems = times(16, (i) => {
    const up = i / 15;
    return foliage(-582 + between(-14, 16) + up * up * 40, -20 - up * 290, 30 - up * 10, greens.soft, i + 3);
  });
  const blooms = times(12, (i) =>
    rose(-582 + between(-24, 34), -40 - i * 24, between(7, 10), i % 2 ? '#ff9fb8' : '#ffd0dc'),
  );
  return [...stems, ...blooms];
}

/** The size of the garage door. */
export const GARAGE = { width: 326, height: 214 };
const garage = (state: 'broken' | 'new'): Picture =>
  picture(360, 250, (ink) =>
    group({ move: 'translate(180 236)' }, garageDoor(ink, GARAGE.width, GARAGE.height, state === 'broken')),
  );

/** The studio's sign. The game writes the name on it. */
const doorplate = (state: 'broken' | 'old' | 'new'): Picture =>
  picture(230, 140, (ink) => {
    const [isOld, isBroken] = [state !== 'new', state === 'broken'];
    const board = (look: readonly [string, string]) => [
      box(10, 30, 210, 70, 16, { fill: '#5a3015', opacity: 0.3 }),
      box(10, 24, 210, 70, 16, { fill: isOld ? '#6d6258' : '#8c4d20' }),
      box(17, 30, 196, 56, 11, { fill: ink.down(...look) }),
    ];
    if (isOld)
      return [
        path(isBroken ? 'M52 6V30' : 'M52 6V30M178 6V30', { stroke: '#5a5148', thick: 5 }),
        group(
          isBroken ? { move: 'rotate(11 40 30)' } : {},
          ...board(['#b3a796', '#8b8072']),
          isBroken ? path('M150 30L136 52L152 62L140 86', { stroke: '#4e453c', thick: 6 }) : '',
          path('M40 54H92M40 68H76', { stroke: '#6d6258', thick: 6, opacity: 0.7 }),
        ),
      ];
    return [
      path('M52 4V30M178 4V30', { stroke: '#7a4a2a', thick: 5 }),
      ...board(['#fff6df', '#f6dcae']),
      box(26, 35, 178, 9, 4.5, { fill: '#fff', opacity: 0.7 }),
      rose(26, 82, 11, '#ff7f9c'),
      rose(44, 90, 8, '#ffd35c'),
      rose(206, 34, 9, '#ff9fb8'),
    ];
  });

export const pictures = (): Record<string, Picture> => ({
  'scene/yard': scenery(),
  'scene/house': picture(1400, 800, (ink) => group({ move: 'translate(700 740)' }, house(ink))),
  'scene/garage-old': garage('broken'),
  'scene/garage': garage('new'),
  'scene/doorplate-broken': doorplate('broken'),
  'scene/doorplate-old': doorplate('old'),
  'scene/doorplate': doorplate('new'),
  'scene/boxes': picture(320, 230, (ink) =>
    group(
      { move: 'translate(160 214)' },
      oval(0, 0, 130, 13, { fill: '#2f4a24', opacity: 0.28 }),
      group({ move: 'translate(-62 -6)' }, carton(ink, 0.95, false)),
      group({ move: 'translate(66 0)' }, carton(ink, 0.86, false)),
      group({ move: 'translate(-34 -90)' }, carton(ink, 0.74, false)),
    ),
  ),
  'scene/truck': picture(640, 330, (ink) => group({ move: 'translate(320 306)' }, truck(ink))),
  'scene/wheel': picture(96, 96, (ink) => group({ move: 'translate(48 48)' }, wheel(ink))),
  'scene/brake-light': picture(92, 92, (ink) => group({ move: 'translate(46 46)' }, brakeLight(ink))),
  ...outdoorMess(),
  ...thingPictures(things),
});

/** Once it breaks, the old doorplate hangs on one hook. */
export const skeletons: Record<string, SkeletonFile> = {
  'scene/doorplate-breaks': {
    bones: [{ name: 'plate' }],
    slots: [{ name: 'plate', bone: 'plate', picture: 'whole' }],
    skins: {
      default: {
        plate: { whole: { frame: 'scene/doorplate-old' }, broken: { frame: 'scene/doorplate-broken' } },
      },
    },
    animations: {
      idle: { length: 1 },
      play: {
        length: 1.2,
        bones: {
          plate: {
            angle: [
              [0, 0, 'sineInOut'],
              [0.12, 3, 'sineInOut'],
              [0.24, -3, 'sineInOut'],
              [0.36, 0],
              [0.4, 12, 'sineInOut'],
              [0.6, -7, 'sineInOut'],
              [0.85, 4, 'sineInOut'],
              [1.2, 0],
            ],
          },
        },
        slots: {
          plate: {
            picture: [
              [0, 'whole'],
              [0.4, 'broken'],
            ],
          },
        },
      },
    },
  },
};
