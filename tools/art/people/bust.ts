import { box, disc, group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import { type CastName, cast, castNames } from './cast';
import { trunkOutline } from './clothes';
import { skins } from './colours';
import { brow, eye } from './eyes';
import { beside, ear, faceOutline, faceShadow, nose } from './features';
import { type Emotion, emotions, type Mood, type MouthShape, moodOf } from './moods';
import { mouth } from './mouth';
import type { Features, Person } from './Person';
import { cloth, darker, effects, mix, outlined } from './strokes';

/** The picture of a bust; the point between the eyes lies here on it. */
const SIZE = { width: 684, height: 838, x: 342, y: 360 };
/** Where the neck holds the head. */
const NECK = 205;
const EYE_LEVEL = 4;

/** Of the head, and of the whole bust, in the measures that everybody is drawn to. */
const headPlace = ({ tilt = 4 }: Person) =>
  `translate(0 6) rotate(${tilt} 0 210) translate(0 ${NECK}) scale(1.11) translate(0 ${-NECK})`;
const bustPlace = ({ x = 0, y = 0, size = 1, lean = 0 }: Person) =>
  `translate(${x} ${y}) translate(0 470) scale(${size}) rotate(${lean}) translate(0 -470)`;

export function featuresOf(person: Person, mood: Mood, head: string): Features {
  const { face = {}, eyes, skin } = person;
  const gap = eyes.gap ?? 57;
  return {
    skin: skins[skin],
    face,
    eyes,
    mood,
    left: beside(-gap),
    right: beside(gap * 0.98),
    eyeLevel: eyes.y ?? EYE_LEVEL,
    head,
  };
}

/** Shapes in one flat colour. */
export const silhouette = (shapes: string, colour: string): string =>
  shapes.replace(/fill="(?!none)[^"]*"/g, `fill="${colour}"`).replace(/stroke="[^"]*"/g, 'stroke="none"');

function drawBust(ink: Ink, person: Person, mood: Mood): string {
  const place = headPlace(person);
  const at = featuresOf(person, mood, place);
  const { skin, face, eyes, left, right, eyeLevel } = at;
  const own = person.draw(ink, at);
  const { shoulders, neck, brows, hair: hairColour } = person;
  const [light, base, deep] = skin.tones;
  const head = (...shapes: string[]) => group({ move: place }, ...shapes);
  const within = (d: string, ...shapes: string[]) =>
    group({ clip: ink.clip(path(d, { fill: '#000' })) }, ...shapes);

  const trunk = trunkOutline(shoulders, neck, person.shoulderLevel);
  const folds = `M${-shoulders * 0.7} 470Q${-shoulders * 0.78} 400 ${-shoulders * 0.66} 360M${shoulders * 0.72} 470Q${shoulders * 0.8} 400 ${shoulders * 0.68} 360`;
  const throat = `M${-neck + 4} 120L${-neck} 236Q${-neck - 20} 250 ${-neck - 26} 256Q4 330 ${neck + 30} 256Q${neck + 18} 250 ${neck + 4} 236L${neck + 8} 120Z`;
  const outline = faceOutline(face);
  const { temples = 134 } = face;
  const isDark = person.skin === 'deep' || person.skin === 'brown';
  const rouge = 0.5 * skin.rouge * (mood.hasHearts ? 1.5 : 1);
  const blush = (x: number, y: number, rx: number, ry: number) =>
    oval(x, y, rx, ry, { fill: ink.round(`${skin.blush}/${rouge}`, `${skin.blush}/0`) });
  const browPaint = { colour: darker(hairColour, 0.2), ...brows };
  const browLevel = eyeLevel - 60 + (brows?.y ?? 0);
  const { hair = '' } = own;

  const body = [
    own.behind,
    head(own.hairBehind ?? ''),
    path(trunk, { fill: own.paint ?? cloth(ink, person.cloth) }),
    within(
      trunk,
      own.pattern ?? '',
      path(folds, { stroke: darker(person.cloth, 0.45), thick: 6, opacity: 0.5 }),
    ),
    path(throat, { fill: ink.across(base, mix(base, deep, 0.6)) }),
    within(
      throat,
      head(
        path(outline, { fill: deep, move: 'translate(-5 30)', opacity: 0.85 }),
        path(outline, { fill: mix(deep, skin.line, 0.4), move: 'translate(-5 13)', opacity: 0.5 }),
      ),
    ),
    own.clothes,
    head(
      person.ear === 0 ? '' : ear(ink, skin, 2 - temples, 26, person.ear ?? 1),
      person.farEar ? ear(ink, skin, temples * 0.93, 24, person.farEar, true) : '',
      path(outline, { fill: ink.slant(light, base, deep) }),
      within(
        outline,
        path(faceShadow(face), { fill: deep, opacity: 0.4, filter: 'url(#soft7)' }),
        person.isBald
          ? ''
          : group(
              { move: 'translate(5 15)', opacity: 0.34, filter: 'url(#soft3)' },
              silhouette(hair, skin.line),
            ),
        oval(-42, -62, 52, 30, { fill: '#fff3d8', opacity: isDark ? 0.16 : 0.3, filter: 'url(#soft7)' }),
        blush(beside(-84), 62, 40, 26),
        blush(beside(82), 60, 28, 24),
        own.marks ?? '',
      ),
      own.beard ?? '',
      group({ move: `translate(24 ${person.noseLevel ?? 62})` }, nose(skin, ...person.nose)),
      group(
        { move: `translate(18 ${person.mouthLevel ?? 108}) rotate(-1)` },
        mouth(ink, mood.mouth, person.mouthWidth ?? 46, skin, person.lips),
      ),
      own.moustache ?? '',
      eye(ink, skin, eyes, mood, { side: -1, x: left, y: eyeLevel }),
      eye(ink, skin, eyes, mood, { side: 1, x: right, y: eyeLevel - 2 }),
      brow(browPaint, mood, { side: -1, x: left - 3, y: browLevel }),
      brow(browPaint, mood, { side: 1, x: right + 2, y: browLevel - 2 }),
      own.glasses ?? '',
      hair,
      own.above ?? '',
    ),
  ];
  return group({ move: bustPlace(person) }, outlined(6, ...body.map((shape) => shape ?? '')), own.hand ?? '');
}

/** A part of the face, in the head's measures. */
type Field = readonly [left: number, top: number, right: number, bottom: number];

const fields = {
  /** All that a mood changes. */
  face: [-124, -128, 152, 184],
  eyes: [-108, -44, 140, 62],
} as const satisfies Record<string, Field>;

const mouthField = ({ mouthLevel = 108, mouthWidth = 46 }: Person): Field => [
  10 - mouthWidth * 1.5,
  mouthLevel - 34,
  26 + mouthWidth * 1.5,
  mouthLevel + 72,
];

const onPicture = (paint: (ink: Ink) => string): Picture =>
  picture(SIZE.width, SIZE.height, (ink) => [
    effects,
    group({ move: `translate(${SIZE.x} ${SIZE.y})` }, paint(ink)),
  ]);

/** Only this part, to lie over the same bust in another mood: soft at its edges, so that no seam is seen. */
const patch = (person: Person, mood: Mood, [left, top, right, bottom]: Field): Picture =>
  onPicture((ink) => {
    const window = box(left + 8, top + 8, right - left - 16, bottom - top - 16, 16, {
      fill: '#fff',
      filter: 'url(#soft3)',
    });
    const place = `${bustPlace(person)} ${headPlace(person)}`;
    return group({ mask: ink.mask(group({ move: place }, window)) }, drawBust(ink, person, mood));
  });

/** While somebody speaks, his own mouth takes turns with these. */
const spokenMouths: Readonly<Record<string, MouthShape>> = { talk1: 'sweet', talk2: 'oh' };

/**
 * The layers of somebody's bust, all as large as the whole: the body, whose face is calm, a face for each mood, and
 * what covers eyes and mouth while he blinks and speaks.
 */
function layers(person: Person): Record<string, Picture> {
  const calm = moodOf(person, 'calm');
  return {
    body: onPicture((ink) => drawBust(ink, person, calm)),
    ...Object.fromEntries(
      emotions.map((emotion) => [emotion, patch(person, moodOf(person, emotion), fields.face)]),
    ),
    blink: patch(person, { ...calm, shut: 'both' }, fields.eyes),
    ...Object.fromEntries(
      Object.entries(spokenMouths).map(([name, shape]) => [
        name,
        patch(person, { ...calm, mouth: shape }, mouthField(person)),
      ]),
    ),
  };
}

export const bustPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    castNames.flatMap((name) =>
      Object.entries(layers(cast[name])).map(([layer, drawn]) => [
        `characters/${name}/sprite/${name}_${layer}`,
        drawn,
      ]),
    ),
  );

/** A whole bust, where nothing moves. */
export const stillBust = (name: CastName, emotion: Emotion): Picture =>
  onPicture((ink) => drawBust(ink, cast[name], moodOf(cast[name], emotion)));

/** Of a round portrait, and of what is drawn around it and cut off: the rest of the bust. */
const ROUND = { size: 144, margin: 100, radius: 70 };
/** Everybody's head fills it. */
const HEAD_SIZE = 0.31;

export function roundPortrait(person: Person, emotion: Emotion): Picture {
  const { size, margin, radius } = ROUND;
  const side = size + 2 * margin;
  const middle = side / 2;
  const { size: bustSize = 1, x = 0, y = 0 } = person;
  const scale = HEAD_SIZE / bustSize;
  const headY = y + 470 * (1 - bustSize) + 12 * bustSize;
  const place = `translate(${middle - x * scale} ${middle - headY * scale}) scale(${scale})`;
  const drawn = picture(side, side, (ink) => [
    effects,
    disc(middle, middle, radius, { fill: ink.down(...person.backdrop) }),
    disc(middle, middle - 20, 52, { fill: ink.round('#fff/0.75', '#fff/0') }),
    group(
      { clip: ink.clip(disc(middle, middle, radius, { fill: '#000' })) },
      group({ move: place }, drawBust(ink, person, moodOf(person, emotion))),
    ),
  ]);
  return { ...drawn, width: size, height: size, margin };
}
