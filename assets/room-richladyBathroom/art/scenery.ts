import type { SkeletonFile } from '@quorvane/stage';
import { cast } from '#tools/art/people/cast/index';
import { partPicture, partPlace, wholeHead } from '#tools/art/people/figure';
import { moodOf } from '#tools/art/people/moods';
import { indoorMess, sunbeam, view } from '#tools/art/rooms/shapes/indoors';
import { rose } from '#tools/art/rooms/shapes/plants';
import { dice, times } from '#tools/art/rooms/shapes/scatter';
import { thingPictures } from '#tools/art/rooms/things';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from '#tools/art/ui/draw';
import { things } from './things';

/** A round window, too high above the tub for anybody to look in. */
const porthole = (ink: Ink) => [
  disc(0, 4, 112, { fill: '#b08e5c' }),
  disc(0, 0, 112, { fill: ink.down('#fff0a8', '#f5c44e') }),
  disc(0, 0, 98, { fill: '#fff8ea' }),
  group({ clip: ink.clip('<circle r="86"/>') }, view(ink, 176, 176)),
  path('M0 -86V86M-86 0H86', { stroke: '#fff8ea', thick: 9 }),
  path('M-58 20L20 -66M-30 44L44 -40', { stroke: '#fff', thick: 12, opacity: 0.35 }),
];

const foam = () => {
  const { between } = dice(21);
  return times(46, (i) => {
    const x = -184 + (i % 23) * 16.8;
    const size = between(13, 25);
    return disc(x, (i < 23 ? -4 : 8) + between(-7, 7), size, {
      fill: i % 4 ? '#ffffff' : '#eaf8fd',
      stroke: '#cfeefb',
      thick: 2,
    });
  });
};

const candle = (ink: Ink, x: number, y: number, height: number) =>
  [
    disc(x, y - height - 10, 42, { fill: ink.round('#fff0a8/0.8', '#ffd86a/0') }),
    box(x - 11, y - height, 22, height, 5, { fill: ink.across('#ffffff', '#f7dfe4') }),
    path(`M${x} ${y - height}q-9 -13 0 -27q9 14 0 27Z`, { fill: '#ffb03c' }),
  ].join('');

const nod = (length: number, ...angles: number[]) => ({
  angle: angles.map((angle, i) => [(length * i) / (angles.length - 1), angle, 'sineInOut'] as const),
});
const doravi = wholeHead(cast.Doravi, moodOf(cast.Doravi, 'happy'));
/**
 * The y coordinates of Doravi's head: above the foam, and with her chin behind it. Any lower, it would show below
 * the foam.
 */
const [UP, DOWN] = [86, 30];
const headOpacity = (opacity: number) => ({ head: { opacity: [[0, opacity]] as const } });

/** Doravi in the bath: foam on the tub, with her head above it, except in `runBath` and `idleEmpty`. */
export const skeletons: Record<string, SkeletonFile> = {
  'scene/bath': {
    bones: [{ name: 'head', y: UP }, { name: 'foam' }],
    slots: [
      { name: 'head', bone: 'head', picture: 'head' },
      { name: 'foam', bone: 'foam', picture: 'foam' },
    ],
    skins: {
      default: {
        // The bone is in the middle of the head, not at the neck.
        head: { head: { ...partPlace('scene/doravi', doravi), y: -8 } },
        foam: { foam: { frame: 'scene/foam' } },
      },
    },
    animations: {
      idleEmpty: { length: 2, slots: headOpacity(0) },
      runBath: {
        length: 2.4,
        slots: headOpacity(0),
        bones: {
          foam: {
            scaleY: [
              [0, 0, 'sineOut'],
              [2.4, 1],
            ],
            y: [
              [0, -20, 'sineOut'],
              [2.4, 0],
            ],
          },
        },
      },
      relax: {
        length: 1.2,
        slots: {
          head: {
            opacity: [
              [0, 0],
              [0.2, 255],
            ],
          },
        },
        bones: {
          head: {
            y: [
              [0, DOWN - UP, 'backOut'],
              [1.2, 0],
            ],
          },
        },
      },
      idle: { length: 3, bones: { head: nod(3, -3, 3, -3) } },
      surprised: { length: 1, bones: { head: nod(1, 0, -9, 9, -7, 7, 0) } },
    },
  },
  'scene/running-stream': {
    bones: [{ name: 'stream' }],
    slots: [{ name: 'stream', bone: 'stream', picture: 'stream' }],
    skins: { default: { stream: { stream: { frame: 'scene/stream', y: -24 } } } },
    animations: {
      play: {
        length: 2.4,
        bones: {
          stream: {
            scaleY: [
              [0, 0],
              [0.3, 1],
              [2.1, 1],
              [2.4, 0],
            ],
          },
        },
      },
    },
  },
};

export const pictures = (): Record<string, Picture> => ({
  'scene/window': picture(240, 240, (ink) => group({ move: 'translate(120 116)' }, ...porthole(ink))),
  'scene/sunbeam': picture(380, 220, sunbeam),
  'scene/doravi': partPicture(doravi),
  'scene/foam': picture(420, 90, () => group({ move: 'translate(210 46)' }, ...foam())),
  'scene/stream': picture(20, 50, (ink) => box(5, 0, 10, 50, 5, { fill: ink.across('#ffffff', '#bfe9f7') })),
  // Half of the six that Doravi counts.
  'scene/candles': picture(180, 130, (ink) => [
    oval(90, 116, 76, 10, { fill: '#3f2a30', opacity: 0.2 }),
    ...[
      [46, 112, 44],
      [88, 118, 66],
      [132, 116, 36],
    ].map(([x, y, height]) => candle(ink, x!, y!, height!)),
  ]),
  // Dark but for the candlelight. It is drawn much larger, so that it also covers what wide screens show.
  'scene/shade': picture(540, 300, (ink) =>
    box(0, 0, 540, 300, 0, {
      fill: ink.round('#2a1a4c/0', '#231542/0.3', '#1c1038/0.6', '#1c1038/0.6'),
    }),
  ),
  'scene/petals': picture(320, 90, () =>
    times(16, (i) =>
      rose(20 + ((i * 61) % 280), 14 + ((i * 37) % 60), 8 + (i % 3) * 2, i % 2 ? '#ff7f9c' : '#ffc2d0'),
    ),
  ),
  ...indoorMess(),
  ...thingPictures(things),
});
