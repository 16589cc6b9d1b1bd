import { disc, group, type Ink, oval, path, round } from '../ui/draw';
import { skins } from './colours';
import { brow, eye } from './eyes';
import { beside, ear, faceOutline, faceShadow, lensPlace, nose } from './features';
import type { Mood } from './moods';
import { mouth } from './mouth';
import type { Belongings, Features, Person } from './Person';
import { darker } from './strokes';

const EYE_LEVEL = 4;

/** `head` is the transform that moves a drawing to the head's place. */
export function featuresOf(person: Person, mood: Mood, head = ''): Features {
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

/** Paints shapes in one flat colour, without their strokes. */
export const silhouette = (shapes: string, colour: string): string =>
  shapes.replace(/fill="(?!none)[^"]*"/g, `fill="${colour}"`).replace(/stroke="[^"]*"/g, 'stroke="none"');

/** Draws shapes larger, from this point outwards. */
const grown = (x: number, y: number, size: number, ...shapes: string[]): string =>
  group({ move: `translate(${x} ${y}) scale(${size}) translate(${-x} ${-y})` }, ...shapes);

/**
 * Small parts of a head are drawn larger when it has to be recognised from across a room. `brows` is added to
 * their thickness, the others are scales.
 */
const sizes = { near: { eyes: 1, mouth: 1, brows: 0 }, far: { eyes: 1.2, mouth: 1.16, brows: 2 } } as const;

/** A mask for open eyes with their lashes. It leaves out the brows, which stay as the mood has them. */
export const openEyes = (at: Features, seenFrom: keyof typeof sizes = 'near'): string => {
  const { eyes, left, right, eyeLevel } = at;
  const { width = 33, height = 37, lens } = eyes;
  const cover = (side: number, x: number) => {
    const to = (across: number, down: number) =>
      `${round(x + side * across * width)} ${round(eyeLevel + down * height)}`;
    return path(
      `M${to(-1.15, 0.2)}C${to(-0.9, -1.9)} ${to(1.2, -1.96)} ${to(1.6, -0.5)}C${to(1.6, 1.3)} ${to(-0.9, 1.4)} ${to(-1.15, 0.2)}Z`,
      { fill: '#fff' },
    );
  };
  return grown(
    44,
    eyeLevel + 8,
    sizes[seenFrom].eyes,
    cover(-1, left),
    cover(1, right),
    lens ? disc(...lensPlace(at), lens, { fill: '#fff' }) : '',
  );
};

/** The parts of a head, as SVG elements. */
export interface HeadParts {
  /** The head with its ears, but without a face. */
  skull: string;
  /** Nose, mouth, eyes and brows, with beard and glasses. */
  features: string;
  /** The hair over the forehead, and what is worn on it. */
  hair: string;
}

/** Returns the parts of a head from back to front, except for the hair behind it. */
export function headParts(
  ink: Ink,
  person: Person,
  at: Features,
  own: Belongings,
  seenFrom: keyof typeof sizes = 'near',
): HeadParts {
  const { skin, face, eyes, mood, left, right, eyeLevel } = at;
  const { hair = '' } = own;
  const [light, base, deep] = skin.tones;
  const outline = faceOutline(face);
  const { temples = 134 } = face;
  const size = sizes[seenFrom];
  const isDark = person.skin === 'deep' || person.skin === 'brown';
  const rouge = 0.5 * skin.rouge * (mood.hasHearts ? 1.5 : 1);
  const blush = (x: number, y: number, rx: number, ry: number) =>
    oval(x, y, rx, ry, { fill: ink.round(`${skin.blush}/${rouge}`, `${skin.blush}/0`) });
  const { thick = 7 } = person.brows ?? {};
  const brows = { colour: darker(person.hair, 0.2), ...person.brows, thick: thick + size.brows };
  const browLevel = eyeLevel - 60 + (person.brows?.y ?? 0);
  const drawnEyes = seenFrom === 'far' ? { ...eyes, hasCrease: false as const } : eyes;
  const skull = [
    person.ear === 0 ? '' : ear(ink, skin, 2 - temples, 26, person.ear ?? 1),
    person.farEar ? ear(ink, skin, temples * 0.93, 24, person.farEar, true) : '',
    path(outline, { fill: ink.slant(light, base, deep) }),
    group(
      { clip: ink.clip(path(outline, { fill: '#000' })) },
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
  ];
  const features = [
    own.beard ?? '',
    group({ move: `translate(24 ${person.noseLevel ?? 62})` }, nose(skin, ...person.nose)),
    group(
      { move: `translate(18 ${person.mouthLevel ?? 108}) rotate(-1) scale(${size.mouth})` },
      mouth(ink, mood.mouth, person.mouthWidth ?? 46, skin, person.lips),
    ),
    own.moustache ?? '',
    grown(
      44,
      eyeLevel + 8,
      size.eyes,
      eye(ink, skin, drawnEyes, mood, { side: -1, x: left, y: eyeLevel }),
      eye(ink, skin, drawnEyes, mood, { side: 1, x: right, y: eyeLevel - 2 }),
      brow(brows, mood, { side: -1, x: left - 3, y: browLevel }),
      brow(brows, mood, { side: 1, x: right + 2, y: browLevel - 2 }),
      own.glasses ?? '',
    ),
  ];
  return { skull: skull.join(''), features: features.join(''), hair: hair + (own.above ?? '') };
}

export function drawHead(...whom: Parameters<typeof headParts>): string {
  const { skull, features, hair } = headParts(...whom);
  return skull + features + hair;
}
