import {
  Button,
  defineScene,
  Mask,
  make,
  type Node,
  node,
  type PictureFile,
  Scene,
  type Skeleton,
} from '@quorvane/stage';
import { bustPicture, type Mood } from '#assets/kit/bust';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { skeletonOf } from '#assets/kit/skeletonOf';
import { text } from '#assets/kit/texts';
import { addWindowsLayer } from '#assets/kit/windowsLayer';
import type { TextKey } from '#assets/locales/TextKey';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { languageTranslator } from '#scripts/legacy/components/language/languageTranslator';
import { intro } from '#scripts/legacy/components/meta/intro/intro';
import { introFrame } from '#scripts/legacy/components/meta/intro/introFrame';
import { typingTextLabel } from '#scripts/legacy/components/room-scene/widgets/typingTextLabel';

interface Part {
  /** Pictures that lie on top of each other. */
  frames: readonly PictureFile[];
  x: number;
  y?: number;
  scale?: number;
  /** The motion that the part repeats all the time. */
  moves: keyof typeof MOTIONS;
}

const SIZE = { width: 1500, height: 770 };
/** The width of the wooden frame, on whose lower part the busts stand. */
const BORDER = 18;
const FLOOR = BORDER - SIZE.height / 2;
const BUST_HEIGHT = 620;

const person = (name: DialogCharacter, mood: Mood, x: number): Part => ({
  frames: [bustPicture(name, 'body', BUST_HEIGHT), bustPicture(name, mood, BUST_HEIGHT)],
  x,
  y: FLOOR,
  moves: 'breathes',
});
const thing = (frame: string, x: number, y: number, scale = 1, moves: Part['moves'] = 'swings'): Part => ({
  frames: [{ frame: `ui/${frame}` }],
  x,
  y,
  scale,
  moves,
});

/**
 * The pictures of the story, each with the key of its text, the background, and the people and things in
 * front of it.
 */
const STORY: readonly (readonly [key: TextKey, behind: string, ...parts: Part[]])[] = [
  ['introGoing', 'scenery/dusk', person('Doravi', 'surprised', -420)],
  ['introDoraviPhone', 'scenery/dusk', person('Doravi', 'happy', -200), thing('opening/phone', 260, 30)],
  ['introRobinPhone', 'scenery/room', person('Rirov', 'thinking', 200), thing('opening/ringing', -260, -60)],
  [
    'introPhoneCall',
    'scenery/room',
    person('Doravi', 'happy', -430),
    person('Rirov', 'wink', 430),
    thing('opening/napkin', 0, 80),
  ],
  [
    'introPromParty',
    'scenery/dusk',
    person('Doravi', 'love', -260),
    person('Rirov', 'happy', 260),
    thing('opening/ball', 0, 230, 0.9),
    thing('opening/notes', 560, 180, 0.7, 'hops'),
  ],
  [
    'introUniversity',
    'scenery/room',
    person('Doravi', 'wink', -330),
    person('Rirov', 'happy', 330),
    thing('opening/cap', 0, 150, 1, 'hops'),
    thing('opening/plan', 0, -190, 0.8),
  ],
];

/** Relative to the part's own place and size. */
const MOTIONS = {
  swings: {
    angle: [
      [0, -7],
      [1.2, 7, 'sineInOut'],
      [2.4, -7, 'sineInOut'],
    ],
  },
  hops: {
    y: [
      [0, 0],
      [0.3, 40, 'sineOut'],
      [0.6, 0, 'sineIn'],
      [2.4, 0],
    ],
  },
  breathes: {
    scaleY: [
      [0, 1],
      [1.2, 1.02, 'sineInOut'],
      [2.4, 1, 'sineInOut'],
    ],
  },
} as const;
const GROW = [
  [0, 0.6],
  [0.5, 1, 'backOut'],
] as const;
const APPEAR = { scaleX: GROW, scaleY: GROW };

function movingPicture(parts: readonly Part[]): Skeleton {
  const named = parts.map((part, i) => [`part${i}`, part] as const);
  const layers = named.flatMap(([bone, { frames }]) =>
    frames.map((file, i) => ({ name: `${bone} ${i}`, bone, file })),
  );
  return skeletonOf(
    {
      bones: named.map(([name, { x, y = 0, scale = 1 }]) => ({ name, x, y, scaleX: scale, scaleY: scale })),
      slots: layers.map(({ name, bone }) => ({ name, bone, picture: name })),
      skins: { default: Object.fromEntries(layers.map(({ name, file }) => [name, { [name]: file }])) },
      animations: {
        // Only the second picture plays this, once, when it appears.
        start: { length: 0.5, bones: Object.fromEntries(named.map(([name]) => [name, APPEAR])) },
        play: {
          length: 2.4,
          bones: Object.fromEntries(named.map(([name, part]) => [name, MOTIONS[part.moves]])),
        },
      },
    },
    'play',
  );
}

const frames = (): introFrame[] =>
  STORY.map(([key, behind, ...parts], i) => {
    const frame = make(introFrame, { text: key });
    const scenery = node({ name: 'scenery', components: [picture(behind), make(CoverComponent)] });
    const glass = node({ name: 'glass', components: [make(Mask), filling(BORDER)], children: [scenery] });
    const spine = node({ name: 'spine', components: [movingPicture(parts)] });
    // From here on, this node is `frame.node`.
    node({
      name: `intro_${i + 1}`,
      ...SIZE,
      y: 120,
      active: i === 0,
      components: [sheet('panels/wood'), frame],
      children: [glass, spine],
    });
    return frame;
  });

function subtitles(): { paper: Node; words: typingTextLabel } {
  const translator = make(languageTranslator);
  const line = text('body', {
    name: 'words',
    label: { align: 'center', verticalAlign: 'center', overflow: 'shrink' },
    components: [translator, filling({ left: 90, right: 90, top: 50, bottom: 50 })],
  });
  const words = make(typingTextLabel, { text: translator, lettersPerSecond: 24 });
  const paper = node({
    name: 'textBg',
    width: 1600,
    height: 260,
    components: [sheet('bubbles/plain'), at({ horizontalCenter: 0, bottom: 10 }), words],
    children: [line],
  });
  return { paper, words };
}

/** The opening story, told in six pictures. */
export default defineScene(() => {
  const tapArea = node({ name: 'tapArea', components: [filling()] });
  const { paper, words } = subtitles();
  const skipBtn = node({
    name: 'skip',
    width: 122,
    height: 122,
    components: [
      picture('buttons/round-cream'),
      make(Button, { transition: 'scale' }),
      at({ top: 30, right: 30 }),
    ],
    children: [node({ name: 'icon', y: 5, scale: 0.6, components: [picture('icons/skip')] })],
  });
  const introFrames = frames();
  const show = make(intro, { introFrames, tapArea, textBg: paper, skipBtn, subtitles: words });
  const canvas = node({
    components: [show],
    children: [
      node({ name: 'backdrop', components: [picture('scenery/dusk'), make(CoverComponent)] }),
      node({ name: 'shade', components: [picture('backdrop/shade'), filling()] }),
      ...introFrames.map((frame) => frame.node),
      paper,
      tapArea,
      node({ name: 'buttons', components: [filling(edge())], children: [skipBtn] }),
    ],
  });
  // Skips one picture, like a tap anywhere else.
  callOnTap(skipBtn, show, 'onTouchEnd');
  return new Scene('intro', addWindowsLayer(canvas));
});
