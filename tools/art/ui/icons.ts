import { box, disc, glintPath, group, type Ink, type Picture, path, picture, starPath } from './draw';
import { colours, type Tone, tones } from './palette';

/** SVG paths of a white sign on a field of 96 × 96. `drawSign` adds a dark outline. */
interface Sign {
  strokes?: string;
  solids?: string;
  /** Areas over the solids, in the colour of the outline. */
  marks?: string;
  thick?: number;
}

const gear = () => {
  const teeth = Array.from({ length: 8 }, (_, i) => {
    const at = (turn: number, radius: number) => {
      const angle = ((i * 45 + turn) * Math.PI) / 180;
      return `${(48 + radius * Math.cos(angle)).toFixed(1)} ${(48 + radius * Math.sin(angle)).toFixed(1)}`;
    };
    return `${at(-15, 25)}L${at(-10, 34)}L${at(10, 34)}L${at(15, 25)}`;
  });
  return `M${teeth.join('L')}Z`;
};

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${r * 2} 0a${r} ${r} 0 1 0 ${-r * 2} 0Z`;

const BELL = `M48 20Q66 24 66 46Q66 58 74 66H22Q30 58 30 46Q30 24 48 20Z${circle(48, 72, 7)}`;
const PERSON = `${circle(48, 34, 14)}M22 75Q22 53 48 53Q74 53 74 75Z`;

const signs: Record<string, Sign> = {
  close: { strokes: 'M30 30L66 66M66 30L30 66', thick: 15 },
  check: { strokes: 'M24 50L41 67L73 30', thick: 15 },
  plus: { strokes: 'M48 24V72M24 48H72', thick: 16 },
  minus: { strokes: 'M24 48H72', thick: 16 },
  back: { strokes: 'M57 24L33 48L57 72', thick: 15 },
  forward: { strokes: 'M39 24L63 48L39 72', thick: 15 },
  info: { strokes: 'M48 46V70', solids: circle(48, 26, 8), thick: 15 },
  question: {
    strokes: 'M33 36Q33 22 48 22Q64 22 64 36Q64 46 48 50V56',
    solids: circle(48, 73, 7),
    thick: 13,
  },
  settings: { solids: gear(), marks: circle(48, 48, 11) },
  home: {
    strokes: 'M20 48L48 23L76 48',
    solids: 'M28 46L48 28L68 46V72H28Z',
    marks: 'M42 72V56H54V72Z',
    thick: 10,
  },
  sound: {
    solids: 'M20 38H32L48 24V72L32 58H20Z',
    strokes: 'M58 38Q64 48 58 58M68 29Q79 48 68 67',
    thick: 8,
  },
  'sound-off': { solids: 'M20 38H32L48 24V72L32 58H20Z', strokes: 'M60 39L77 57M77 39L60 57', thick: 9 },
  music: { solids: `${circle(32, 66, 10)}${circle(62, 60, 10)}`, strokes: 'M39 65V32L69 25V59', thick: 8 },
  'music-off': {
    solids: `${circle(32, 66, 10)}${circle(62, 60, 10)}`,
    strokes: 'M39 65V32L69 25V59M22 24L75 76',
    thick: 8,
  },
  play: { solids: 'M35 25Q35 20 40 23L72 44Q77 48 72 52L40 73Q35 76 35 71Z' },
  skip: { strokes: 'M26 28L46 48L26 68M50 28L70 48L50 68', thick: 13 },
  refresh: { strokes: 'M70 40A24 24 0 1 0 71 54M72 24V41H55', thick: 11 },
  exit: { strokes: 'M46 24H28V72H46M46 48H74M61 34L75 48L61 62', thick: 11 },
  search: { strokes: 'M42 24A18 18 0 1 0 42.1 24M56 56L72 72', thick: 12 },
  share: {
    strokes: 'M32 48L64 30M32 48L64 66',
    solids: `${circle(30, 48, 10)}${circle(66, 28, 10)}${circle(66, 68, 10)}`,
    thick: 7,
  },
  mail: {
    solids: 'M20 32Q20 28 24 28H72Q76 28 76 32V66Q76 70 72 70H24Q20 70 20 66Z',
    marks: 'M24 33L48 52L72 33L70 30L48 46L26 30Z',
  },
  friends: {
    solids: `${circle(36, 36, 11)}${circle(61, 39, 9)}M16 72Q16 52 36 52Q56 52 56 72ZM60 72Q60 60 54 54Q58 52 62 52Q78 53 78 72Z`,
  },
  person: { solids: PERSON },
  'person-off': {
    solids: PERSON,
    strokes: 'M22 24L75 76',
    marks: 'M30 24L80 73L76 77L26 28Z',
    thick: 8,
  },
  cart: {
    strokes: 'M18 26H28L36 58H66L73 36H32',
    solids: `${circle(41, 72, 6)}${circle(62, 72, 6)}M33 38H71L66 56H38Z`,
    thick: 8,
  },
  bag: {
    solids: 'M26 40H70L74 72Q74 76 70 76H26Q22 76 22 72Z',
    strokes: 'M36 46V34Q36 22 48 22Q60 22 60 34V46',
    thick: 7,
  },
  camera: {
    solids: 'M20 36Q20 32 24 32H34L39 24H57L62 32H72Q76 32 76 36V68Q76 72 72 72H24Q20 72 20 68Z',
    marks: circle(48, 51, 11),
  },
  book: {
    solids: 'M48 32Q36 24 20 27V68Q36 65 48 73Q60 65 76 68V27Q60 24 48 32Z',
    marks: 'M46.5 34H49.5V70H46.5Z',
  },
  list: {
    strokes: 'M42 30H72M42 48H72M42 66H72',
    solids: `${circle(27, 30, 6)}${circle(27, 48, 6)}${circle(27, 66, 6)}`,
    thick: 10,
  },
  pencil: {
    solids: 'M26 70L30 54L60 24Q64 20 69 25L71 27Q76 32 72 36L42 66Z',
    marks: 'M54 30L66 42L63 45L51 33Z',
  },
  bell: { solids: BELL },
  'bell-off': {
    solids: BELL,
    strokes: 'M22 24L75 76',
    marks: 'M30 24L80 73L76 77L26 28Z',
    thick: 8,
  },
  globe: {
    strokes: `${circle(48, 48, 25)}M48 23Q30 48 48 73Q66 48 48 23M24 48H72`,
    thick: 7,
  },
  lock: {
    solids: 'M26 44H70V70Q70 76 64 76H32Q26 76 26 70Z',
    strokes: 'M35 44V34Q35 22 48 22Q61 22 61 34V44',
    marks: `${circle(48, 57, 5)}M45.5 58H50.5V68H45.5Z`,
    thick: 8,
  },
  hammer: { strokes: 'M46 46L28 72', solids: 'M34 30L48 22L74 40L66 52L52 44L46 50L36 42Z', thick: 11 },
  cards: {
    solids: 'M24 34L48 24L66 66L42 76ZM56 22L74 26L66 56Z',
    marks: 'M42 42L48 50L46 60L38 52Z',
  },
  zoom: { strokes: 'M56 24H72V40M72 24L54 42M40 72H24V56M24 72L42 54', thick: 10 },
};

function drawSign(sign: Sign): Picture {
  const { strokes, solids, marks, thick = 10 } = sign;
  return picture(96, 96, (ink) => {
    const light = ink.down('#ffffff', '#ffffff', '#ffe9c0');
    /** Solids and strokes in one colour. They are `line / 2` larger on each side. */
    const both = (line: number, colour: string) => [
      solids
        ? path(solids, { fill: colour, stroke: line ? colour : undefined, thick: line || undefined })
        : '',
      strokes ? path(strokes, { stroke: colour, thick: thick + line }) : '',
    ];
    return [
      group({ move: 'translate(0 3)', opacity: 0.9 }, ...both(12, colours.ink)),
      ...both(10, colours.ink),
      // The light is a masked box, as SVG draws no gradient on a line without height, such as the minus.
      group({ mask: ink.mask(both(0, '#fff').join('')) }, box(0, 0, 96, 96, 0, { fill: light })),
      marks ? path(marks, { fill: colours.ink }) : '',
    ];
  });
}

const shaded = (ink: Ink, tone: Tone) => ink.down(tone.light, tone.base, tone.deep);

function star(full: boolean): Picture {
  const tone = full ? tones.yellow : tones.clay;
  return picture(96, 96, (ink) => [
    path(starPath(48, 53, 5, 38, 20), { fill: tone.line, stroke: tone.line, thick: 14 }),
    path(starPath(48, 51, 5, 36, 19), { fill: shaded(ink, tone), stroke: shaded(ink, tone), thick: 8 }),
    path(starPath(48, 51, 5, 27, 14), { fill: ink.down('#fff/0.7', '#fff/0') }),
  ]);
}

function gift(): Picture {
  const { red, yellow } = tones;
  return picture(96, 96, (ink) => [
    box(16, 42, 64, 44, 8, { fill: red.line, stroke: red.line, thick: 6 }),
    box(16, 42, 64, 44, 6, { fill: ink.down(red.deep, red.base) }),
    box(10, 30, 76, 20, 6, { fill: ink.down(red.light, red.base), stroke: red.line, thick: 5 }),
    box(41, 30, 14, 56, 2, { fill: ink.down(yellow.light, yellow.deep), stroke: yellow.line, thick: 3 }),
    path('M48 30Q24 30 24 17Q26 6 38 12Q46 17 48 30Q50 17 58 12Q70 6 72 17Q72 30 48 30Z', {
      fill: ink.down(yellow.light, yellow.deep),
      stroke: yellow.line,
      thick: 5,
    }),
    path('M18 36H38', { stroke: '#fff', thick: 4, opacity: 0.6 }),
  ]);
}

function film(): Picture {
  const { purple } = tones;
  return picture(96, 96, (ink) => [
    box(9, 20, 78, 60, 16, { fill: purple.line }),
    box(14, 24, 68, 50, 12, { fill: ink.down(purple.light, purple.base, purple.deep) }),
    disc(48, 50, 20, { fill: '#fff', stroke: purple.line, thick: 4 }),
    path('M42 39L60 50L42 61Z', { fill: purple.deep, stroke: purple.deep, thick: 4 }),
    path('M24 31H60', { stroke: '#fff', thick: 5, opacity: 0.65 }),
  ]);
}

function clock(): Picture {
  const { red, cream } = tones;
  return picture(96, 96, (ink) => [
    path('M26 20L14 32M70 20L82 32', { stroke: red.line, thick: 15 }),
    path('M26 20L14 32M70 20L82 32', { stroke: red.base, thick: 8 }),
    disc(48, 52, 36, { fill: red.line }),
    disc(48, 52, 31, { fill: ink.down(red.light, red.base, red.deep) }),
    disc(48, 52, 23, { fill: ink.down(cream.base, '#fff'), stroke: red.line, thick: 3 }),
    path('M48 38V53L58 59', { stroke: colours.ink, thick: 6 }),
  ]);
}

function padlock(): Picture {
  const { yellow } = tones;
  return picture(96, 96, (ink) => [
    path('M30 46V32Q30 14 48 14Q66 14 66 32V46', { stroke: colours.ink, thick: 18 }),
    path('M30 46V32Q30 14 48 14Q66 14 66 32V46', { stroke: ink.down('#f8f4ff', '#b9b3cf'), thick: 9 }),
    box(17, 40, 62, 48, 14, { fill: yellow.line }),
    box(22, 44, 52, 38, 10, { fill: shaded(ink, yellow) }),
    path('M29 51H58', { stroke: '#fff', thick: 5, opacity: 0.7 }),
    disc(48, 60, 6.5, { fill: yellow.line }),
    path('M48 62V73', { stroke: yellow.line, thick: 7 }),
  ]);
}

function heart(): Picture {
  const d = 'M48 82Q12 56 14 36Q16 18 32 18Q43 18 48 29Q53 18 64 18Q80 18 82 36Q84 56 48 82Z';
  return picture(96, 96, (ink) => [
    path(d, { fill: tones.red.line, stroke: tones.red.line, thick: 10 }),
    path(d, { fill: shaded(ink, tones.red) }),
    path('M24 36Q25 27 33 26', { stroke: '#fff', thick: 7, opacity: 0.8 }),
  ]);
}

function bolt(): Picture {
  const d = 'M56 10L20 54H43L36 88L76 40H52Z';
  return picture(96, 96, (ink) => [
    path(d, { fill: '#0e466f', stroke: '#0e466f', thick: 13 }),
    path(d, {
      fill: ink.down('#e8fbff', '#6fd6ff', '#2f9fec'),
      stroke: ink.down('#e8fbff', '#2f9fec'),
      thick: 3,
    }),
    path('M52 20L33 45', { stroke: '#fff', thick: 5, opacity: 0.85 }),
  ]);
}

const glints = () =>
  picture(96, 96, (ink) => [
    path(glintPath(42, 50, 32), { fill: ink.down('#fff', '#fff3a8'), stroke: tones.yellow.deep, thick: 4 }),
    path(glintPath(74, 24, 15), { fill: '#fff', stroke: tones.yellow.deep, thick: 3 }),
  ]);

export const iconPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(Object.entries(signs).map(([name, sign]) => [`icons/${name}`, drawSign(sign)])),
  'icons/star': star(true),
  'icons/star-empty': star(false),
  'icons/gift': gift(),
  'icons/ad': film(),
  'icons/clock': clock(),
  'icons/padlock': padlock(),
  'icons/heart': heart(),
  'icons/energy': bolt(),
  'icons/sparkle': glints(),
});
