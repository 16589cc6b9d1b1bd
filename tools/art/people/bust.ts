import { box, disc, fieldAround, group, type Ink, type Picture, path, picture } from '../ui/draw';
import { type CastName, cast, castNames } from './cast';
import { trunkOutline } from './clothes';
import { faceOutline } from './features';
import { drawHead, featuresOf, openEyes } from './head';
import { type Emotion, emotions, type Mood, type MouthShape, moodOf } from './moods';
import type { Person } from './Person';
import { bustLine, cloth, darker, effects, mix } from './strokes';

/** Size of a bust's picture in the units of `Person`, and the place of their 0/0 in it. */
const SIZE = { width: 684, height: 838, x: 342, y: 360 };
/** The same size in pixels. */
const PIXELS = { width: 600, height: 735 };
/** The level at which the head sits on the neck. */
const NECK = 205;
/** The head is drawn larger than the rest, a little lower, and tilted around the level `pivot`. */
const HEAD = { scale: 1.11, pivot: 210, drop: 6 };

/** The level around which the whole bust is tilted and scaled. */
const BUST_PIVOT = 470;

/** Transforms that move a drawing to the place of the head, or of the whole bust. */
const headPlace = ({ tilt = 4 }: Person) =>
  `translate(0 ${HEAD.drop}) rotate(${tilt} 0 ${HEAD.pivot}) translate(0 ${NECK}) scale(${HEAD.scale}) translate(0 ${-NECK})`;
const bustPlace = ({ x = 0, y = 0, size = 1, lean = 0 }: Person) =>
  `translate(${x} ${y}) translate(0 ${BUST_PIVOT}) scale(${size}) rotate(${lean}) translate(0 ${-BUST_PIVOT})`;

/** `line` is the id of the filter that draws the dark line around the bust. */
function drawBust(ink: Ink, person: Person, mood: Mood, line = 'line6'): string {
  const place = headPlace(person);
  const at = featuresOf(person, mood, place);
  const { skin, face } = at;
  const own = person.draw(ink, at);
  const { shoulders, neck } = person;
  const [, base, deep] = skin.tones;
  const head = (...shapes: string[]) => group({ move: place }, ...shapes);
  const within = (d: string, ...shapes: string[]) =>
    group({ clip: ink.clip(path(d, { fill: '#000' })) }, ...shapes);

  const trunk = trunkOutline(shoulders, neck, person.shoulderLevel);
  const folds = `M${-shoulders * 0.7} 470Q${-shoulders * 0.78} 400 ${-shoulders * 0.66} 360M${shoulders * 0.72} 470Q${shoulders * 0.8} 400 ${shoulders * 0.68} 360`;
  const throat = `M${-neck + 4} 120L${-neck} 236Q${-neck - 20} 250 ${-neck - 26} 256Q4 330 ${neck + 30} 256Q${neck + 18} 250 ${neck + 4} 236L${neck + 8} 120Z`;
  const outline = faceOutline(face);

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
      // The shadow of the face.
      head(
        path(outline, { fill: deep, move: 'translate(-5 30)', opacity: 0.85 }),
        path(outline, { fill: mix(deep, skin.line, 0.4), move: 'translate(-5 13)', opacity: 0.5 }),
      ),
    ),
    own.clothes,
    head(drawHead(ink, person, at, own)),
  ];
  const outlined = group({ filter: `url(#${line})` }, ...body.map((shape) => shape ?? ''));
  return group({ move: bustPlace(person) }, outlined, own.hand ?? '');
}

/** An area of the face, before `headPlace` moves it. */
type Field = readonly [left: number, top: number, right: number, bottom: number];

/** The eyes with their lashes and the folds of their lids. */
const EYES: Field = [-124, -60, 152, 66];
/** What a mood changes, apart from the mouth. */
const LOOKS: Field = [-124, -128, 152, 74];

const mouthField = ({ mouthLevel = 108, mouthWidth = 46 }: Person): Field => [
  10 - mouthWidth * 1.5,
  mouthLevel - 34,
  26 + mouthWidth * 1.5,
  mouthLevel + 72,
];

const onPicture = (paint: (ink: Ink) => string): Picture =>
  picture(PIXELS.width, PIXELS.height, (ink) => [
    effects,
    group({ move: `scale(${PIXELS.width / SIZE.width}) translate(${SIZE.x} ${SIZE.y})` }, paint(ink)),
  ]);

/** Returns the area of the bust that these parts of the head cover, with room for soft edges. */
function regionOf({ tilt = 4 }: Person, parts: readonly Field[]): string {
  const { scale, pivot, drop } = HEAD;
  const [sin, cos] = [Math.sin((tilt * Math.PI) / 180), Math.cos((tilt * Math.PI) / 180)];
  const place = (x: number, y: number) => {
    const [right, down] = [x * scale, (y - NECK) * scale + NECK - pivot];
    return [right * cos - down * sin, right * sin + down * cos + pivot + drop] as const;
  };
  const corners = parts.flatMap(([left, top, right, bottom]) => [
    place(left, top),
    place(right, top),
    place(left, bottom),
    place(right, bottom),
  ]);
  return fieldAround(corners, 30);
}

const boxes = (parts: readonly Field[]): string =>
  parts
    .map(([left, top, right, bottom]) =>
      box(left + 8, top + 8, right - left - 16, bottom - top - 16, 16, { fill: '#fff' }),
    )
    .join('');

/**
 * Draws only these parts, or what `seen` covers of them, to lie over the same bust in another mood. The edges
 * are soft, so that no seam is visible.
 */
const patch = (person: Person, mood: Mood, parts: readonly Field[], seen = boxes(parts)): Picture =>
  onPicture((ink) => {
    const window = group({ filter: 'url(#soft3)' }, seen);
    const place = `${bustPlace(person)} ${headPlace(person)}`;
    const line = `<defs>${bustLine('line', regionOf(person, parts))}</defs>`;
    return group(
      { mask: ink.mask(group({ move: place }, window)) },
      line,
      drawBust(ink, person, mood, 'line'),
    );
  });

/** While somebody speaks, his own mouth takes turns with these. */
const spokenMouths: Readonly<Record<string, MouthShape>> = { talk1: 'sweet', talk2: 'oh' };

/**
 * Returns the layers of a bust, all as large as the whole: the body with a calm face, a face for each mood,
 * and what covers eyes and mouth while the person blinks and speaks.
 */
function layers(person: Person): Record<string, Picture> {
  const calm = moodOf(person, 'calm');
  return {
    body: onPicture((ink) => drawBust(ink, person, calm)),
    ...Object.fromEntries(
      emotions.map((emotion) => [
        emotion,
        patch(person, moodOf(person, emotion), [LOOKS, mouthField(person)]),
      ]),
    ),
    blink: patch(person, { ...calm, shut: 'both' }, [EYES], openEyes(featuresOf(person, calm))),
    ...Object.fromEntries(
      Object.entries(spokenMouths).map(([name, shape]) => [
        name,
        patch(person, { ...calm, mouth: shape }, [mouthField(person)]),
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

/** Measures of a round portrait. The margin around it holds the rest of the bust, which is cut off. */
const ROUND = { size: 144, margin: 100, radius: 70 };
/** At this size everybody's head fills the portrait, with hat and hair. */
const HEAD_SIZE = 0.25;

export function roundPortrait(person: Person, emotion: Emotion, width = ROUND.size): Picture {
  const { size, margin, radius } = ROUND;
  const zoom = width / size;
  const side = size + 2 * margin;
  const middle = side / 2;
  const { size: bustSize = 1, x = 0, y = 0 } = person;
  const scale = HEAD_SIZE / bustSize;
  // Level 12 of the bust, a little below the eyes, comes near the middle of the portrait.
  const headY = y + BUST_PIVOT * (1 - bustSize) + 12 * bustSize;
  const place = `translate(${middle - x * scale} ${middle - headY * scale + 8}) scale(${scale})`;
  const drawn = picture(side * zoom, side * zoom, (ink) => [
    effects,
    group(
      { move: `scale(${zoom})` },
      disc(middle, middle, radius, { fill: ink.down(...person.backdrop) }),
      disc(middle, middle - 20, 52, { fill: ink.round('#fff/0.75', '#fff/0') }),
      group(
        { clip: ink.clip(disc(middle, middle, radius, { fill: '#000' })) },
        group({ move: place }, drawBust(ink, person, moodOf(person, emotion))),
      ),
    ),
  ]);
  return { ...drawn, width, height: width, margin: margin * zoom };
}
