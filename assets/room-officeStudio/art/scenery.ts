import type { SkeletonFile } from '@quorvane/stage';
import type { ThingArt } from '#assets/rooms/art/look';
import { paints } from '#assets/rooms/art/paints';
import { indoorMess, roomDoor, roomWindow, sunbeam } from '#tools/art/rooms/shapes/indoors';
import { FOOT, thingPictures } from '#tools/art/rooms/things';
import { box, disc, group, oval, type Picture, path, picture } from '#tools/art/ui/draw';
import { things } from './things';

const door = (options: { isOpen?: boolean; isOld?: boolean }): Picture =>
  picture(250, 360, (ink) =>
    group({ move: 'translate(110 334)' }, roomDoor(ink, options.isOld ? paints.drab : paints.teal, options)),
  );

export const pictures = (): Record<string, Picture> => ({
  'scene/window': picture(500, 340, (ink) =>
    group({ move: 'translate(250 162)' }, roomWindow(ink, 400, 270)),
  ),
  'scene/door-old': door({ isOld: true }),
  'scene/door': door({ isOpen: true }),
  'scene/sunbeam': picture(380, 220, sunbeam),
  /** Marks the floor below the lamp that is about to fall. */
  'scene/danger': picture(320, 110, (ink) => [
    oval(160, 55, 150, 46, { fill: ink.round('#ff5a4a/0.15', '#ff5a4a/0.4', '#ff8a5a/0.7') }),
    oval(160, 55, 150, 46, { stroke: '#fff3c0', thick: 6, dash: '26 14' }),
  ]),
  /** The pinboard with plans and patterns. */
  'scene/pinboard': picture(190, 140, (ink) => [
    box(6, 8, 178, 126, 8, { fill: '#8c5535' }),
    box(14, 14, 162, 112, 5, { fill: ink.down('#eebd84', '#dca368') }),
    box(24, 24, 54, 40, 3, { fill: '#fff8e6' }),
    path('M30 56V40L50 30L70 40V56Z', { stroke: '#4d8fd6', thick: 4 }),
    ...['#f2705f', '#f2b53c', '#3fa99b'].map((fill, i) => box(90 + i * 26, 24, 22, 28, 3, { fill })),
    box(26, 74, 40, 44, 3, { fill: '#cfeefb', move: 'rotate(-5 46 96)' }),
    box(82, 64, 84, 52, 3, { fill: '#fff' }),
    path('M90 106Q104 70 122 96T158 78', { stroke: '#ea6690', thick: 5 }),
    ...[
      [50, 26],
      [124, 66],
      [46, 78],
    ].map(([x, y]) => disc(x!, y!, 5, { fill: '#f4655a' })),
  ]),
  ...indoorMess(),
  ...thingPictures(things),
});

const lampArt = things['Chandelier'] as ThingArt;

/** The lamp hangs (`idle`), comes loose (`break`), swings (`beforeFall`) and drops to the floor (`fall`). */
export const skeletons: Record<string, SkeletonFile> = {
  'scene/lamp': {
    bones: [{ name: 'lamp' }],
    slots: [{ name: 'lamp', bone: 'lamp', picture: 'lamp' }],
    skins: {
      default: { lamp: { lamp: { frame: 'things/Chandelier-0', y: FOOT - lampArt.height / 2 } } },
    },
    animations: {
      idle: { length: 1 },
      beforeFall: {
        length: 1.2,
        bones: {
          lamp: {
            y: [[0, -26]],
            angle: [
              [0, -7, 'sineInOut'],
              [0.6, 7, 'sineInOut'],
              [1.2, -7],
            ],
          },
        },
      },
      // The room plays the sound of the jolt after half a second, and that of the crash after a second.
      break: {
        length: 0.5,
        bones: {
          lamp: {
            y: [
              [0.38, 0, 'quadIn'],
              [0.5, -26],
            ],
            angle: [
              [0, 0, 'sineInOut'],
              [0.12, 3, 'sineInOut'],
              [0.25, -3, 'sineInOut'],
              [0.38, 3, 'sineInOut'],
              [0.5, -7],
            ],
          },
        },
      },
      fall: {
        length: 1.26,
        bones: {
          lamp: {
            y: [
              [0.62, -26, 'quadIn'],
              [1, -566, 'quadOut'],
              [1.13, -520, 'quadIn'],
              [1.26, -566],
            ],
            angle: [
              [0, -7, 'sineInOut'],
              [0.2, 9, 'sineInOut'],
              [0.4, -11, 'sineInOut'],
              [0.62, 9],
              [1, 62],
              [1.26, 78],
            ],
          },
        },
      },
      fallen: { length: 1, bones: { lamp: { y: [[0, -566]], angle: [[0, 78]] } } },
    },
  },
};
