import type { CastName } from './cast';
import type { Thing } from './things';

/** Degrees away from the body. The last one of an arm turns the hand; that of a leg lifts the heel. */
export type Limb = readonly [upper: number, lower: number, end: number];
/** The one on the left of the picture, then the one on the right. */
export type Pair<Value> = readonly [left: Value, right: Value];
export type Hand = 'open' | 'fist' | 'hidden';

/** How somebody stands at rest. `lean` and `head` are in degrees; positive ones lean to the right. */
interface Stance {
  lean: number;
  head: number;
  arms: Pair<Limb>;
  legs: Pair<Limb>;
  /** 1: the shoe points to the right, -1: to the left. By default both point outwards. */
  toes?: Pair<1 | -1>;
  hands: Pair<Hand>;
  /** Which arm is behind the back. `over` tells which one is in front of the face. */
  behind?: Pair<boolean>;
  over?: Pair<boolean>;
}

interface Drape {
  colour: string;
  /** How far it hangs down: 1 reaches the knee, 2 the ankle. */
  length: number;
}

/** What somebody wears below the bust, what he holds, and how he rests. Clothes are given by their colour. */
export interface Outfit {
  build?: 'middle' | 'broad';
  size?: number;
  /** Colour of trunk and sleeves, if the bust has a different one. */
  top?: string;
  /** Colour of the stripes on the sleeves. */
  stripes?: string;
  /** Without it the legs are bare. */
  legs?: string;
  shorts?: string;
  skirt?: Drape;
  /** Open in front. */
  coat?: Drape;
  shoe: string;
  isBooted?: true;
  sock?: string;
  cuff?: string;
  hasShortSleeves?: true;
  /** Dungarees: the trousers lie over the top. */
  hasBib?: true;
  /** The front pocket of a hoodie, with both hands in it. */
  hasPocket?: true;
  /** On the coat. */
  hasStars?: true;
  /** Golden drops on the shawl. */
  hasDrops?: true;
  /** How far below the neck the bust's clothes cover the arms, in units of the drawing. */
  shawl?: number;
  thing?: Thing;
  /** The thing is in the hand on the left of the picture. */
  isLeftHanded?: true;
  /** Held in both arms in front of the chest. */
  load?: Thing;
  /** On the back. */
  burden?: Thing;
  stance: Stance;
}

const onHip: Limb = [50, -112, 20];
const firm: Limb = [4, 0, 0];

export const outfits: Readonly<Record<CastName, Outfit>> = {
  Doravi: {
    legs: '#f2ad38',
    hasBib: true,
    shoe: '#f25c54',
    cuff: '#fff6e4',
    thing: 'brush',
    stance: {
      lean: 2,
      head: -2,
      arms: [onHip, [38, 98, 0]],
      legs: [
        [3, 0, 30],
        [7, 0, 30],
      ],
      hands: ['fist', 'fist'],
    },
  },
  Rirov: {
    build: 'middle',
    size: 1.05,
    legs: '#3d5680',
    shoe: '#e8703c',
    hasPocket: true,
    stance: {
      lean: -3,
      head: 4,
      arms: [
        [34, -76, 0],
        [34, -76, 0],
      ],
      legs: [firm, [10, -3, 0]],
      hands: ['hidden', 'hidden'],
    },
  },
  Ravadu: {
    build: 'middle',
    legs: '#54366e',
    shoe: '#3a2436',
    coat: { colour: '#6d3794', length: 0.62 },
    stance: {
      lean: 13,
      head: 2,
      arms: [
        [46, 22, 20],
        [22, -112, 0],
      ],
      legs: [firm, firm],
      hands: ['open', 'open'],
    },
  },
  Amber: {
    top: '#e0558c',
    skirt: { colour: '#e0558c', length: 1.8 },
    shoe: '#b92f5f',
    shawl: 110,
    stance: {
      lean: -5,
      head: 4,
      arms: [onHip, [104, 42, 20]],
      legs: [
        [2, 0, 0],
        [12, -4, 0],
      ],
      hands: ['fist', 'open'],
    },
  },
  Rudur: {
    legs: '#3c7184',
    shoe: '#cf463e',
    isBooted: true,
    thing: 'mug',
    stance: {
      lean: -3,
      head: 5,
      arms: [onHip, [26, 96, 0]],
      legs: [
        [0, 0, 0],
        [38, -104, 20],
      ],
      hands: ['fist', 'fist'],
    },
  },
  Annette: {
    build: 'middle',
    skirt: { colour: '#3f74b8', length: 0.95 },
    sock: '#fffaf0',
    shoe: '#3a5688',
    stance: {
      lean: 1,
      head: 3,
      arms: [onHip, onHip],
      legs: [
        [8, 0, 0],
        [8, 0, 0],
      ],
      hands: ['fist', 'fist'],
    },
  },
  Tom: {
    legs: '#5b74a3',
    shoe: '#8a5230',
    thing: 'tallBrush',
    stance: {
      lean: 10,
      head: -8,
      arms: [onHip, [42, -6, 0]],
      legs: [
        [3, 0, 0],
        [-10, 0, 10],
      ],
      hands: ['fist', 'fist'],
    },
  },
  Eve: {
    size: 0.8,
    skirt: { colour: '#4a7cc4', length: 0.8 },
    sock: '#fffaf0',
    shoe: '#e0455c',
    stripes: '#fff6e4',
    thing: 'rabbit',
    isLeftHanded: true,
    stance: {
      lean: 0,
      head: 6,
      arms: [
        [18, -80, 0],
        [22, -50, 0],
      ],
      legs: [
        [6, -6, 0],
        [6, -6, 0],
      ],
      toes: [1, -1],
      hands: ['fist', 'hidden'],
      behind: [false, true],
    },
  },
  Sheikh: {
    build: 'middle',
    size: 1.03,
    skirt: { colour: '#fff3dc', length: 1.85 },
    coat: { colour: '#c9982f', length: 1.7 },
    shoe: '#8a5a2a',
    thing: 'gift',
    stance: {
      lean: 0,
      head: 0,
      arms: [
        [16, -84, 0],
        [30, -30, 0],
      ],
      legs: [firm, firm],
      hands: ['open', 'fist'],
      behind: [false, true],
    },
  },
  Karima: {
    skirt: { colour: '#1f7f92', length: 1.85 },
    shoe: '#e0a83a',
    shawl: 150,
    hasDrops: true,
    stance: {
      lean: -2,
      head: 5,
      arms: [
        [8, -86, -6],
        [8, -108, 6],
      ],
      legs: [firm, [8, 0, 0]],
      hands: ['open', 'open'],
    },
  },
  William: {
    build: 'broad',
    legs: '#f3e8d6',
    shoe: '#33435f',
    coat: { colour: '#2b4a80', length: 0.45 },
    stance: {
      lean: 0,
      head: 2,
      arms: [onHip, [100, 98, 0]],
      legs: [
        [14, -8, 0],
        [14, -8, 0],
      ],
      hands: ['fist', 'open'],
      over: [false, true],
    },
  },
  Surfer: {
    build: 'middle',
    size: 1.03,
    shorts: '#2fa6a8',
    hasShortSleeves: true,
    shoe: '#ffd04a',
    stance: {
      lean: -11,
      head: 8,
      arms: [onHip, [56, 78, 0]],
      legs: [
        [-3, 0, 0],
        [14, 0, 0],
      ],
      hands: ['fist', 'open'],
    },
  },
  Kiana: {
    legs: '#ee6f8f',
    shoe: '#ffc83f',
    thing: 'parrot',
    stance: {
      lean: 6,
      head: -3,
      arms: [
        [34, -20, 0],
        [48, 60, 0],
      ],
      legs: [
        [-37, 10, -16],
        [-26, -30, 34],
      ],
      toes: [1, 1],
      hands: ['fist', 'fist'],
      over: [true, true],
    },
  },
  Hakim: {
    build: 'middle',
    legs: '#d9602b',
    shoe: '#b92f4a',
    skirt: { colour: '#f5e2b8', length: 0.85 },
    burden: 'carpet',
    stance: {
      lean: 0,
      head: 3,
      arms: [
        [58, 22, 15],
        [58, 22, 15],
      ],
      legs: [
        [8, 0, 0],
        [8, 0, 0],
      ],
      hands: ['open', 'open'],
    },
  },
  Cheng: {
    legs: '#3b425f',
    shoe: '#8a5230',
    load: 'vase',
    stance: {
      lean: -2,
      head: 3,
      arms: [
        [34, -66, -14],
        [34, -66, -14],
      ],
      legs: [
        [-5, 0, 0],
        [-5, 0, 0],
      ],
      hands: ['open', 'open'],
    },
  },
  Grannie: {
    build: 'middle',
    size: 0.86,
    skirt: { colour: '#9a7bd0', length: 1.45 },
    sock: '#e8dff2',
    shoe: '#e07fa6',
    thing: 'ladle',
    stance: {
      lean: 9,
      head: 5,
      arms: [onHip, [40, 92, 0]],
      legs: [firm, firm],
      hands: ['fist', 'fist'],
    },
  },
  Henry: {
    build: 'middle',
    legs: '#6d5a48',
    shoe: '#4a3020',
    coat: { colour: '#7a5233', length: 0.5 },
    stance: {
      lean: -4,
      head: 6,
      arms: [
        [34, -62, 0],
        [34, -62, 0],
      ],
      legs: [firm, [7, 0, 0]],
      hands: ['hidden', 'hidden'],
      behind: [true, true],
    },
  },
  Cavalier: {
    build: 'middle',
    size: 0.97,
    legs: '#5e1c2c',
    shorts: '#a8283a',
    shoe: '#6b4228',
    isBooted: true,
    shawl: 84,
    stance: {
      lean: -4,
      head: 3,
      arms: [onHip, [46, 40, 20]],
      legs: [
        [2, 0, 0],
        [18, -8, 0],
      ],
      hands: ['fist', 'open'],
    },
  },
  Diego: {
    build: 'broad',
    skirt: { colour: '#e0708f', length: 1.6 },
    coat: { colour: '#4a4aa8', length: 1.75 },
    hasStars: true,
    shoe: '#e0708f',
    thing: 'horn',
    stance: {
      lean: -7,
      head: -2,
      arms: [onHip, [52, 84, 0]],
      legs: [
        [8, 0, 0],
        [10, 0, 0],
      ],
      hands: ['fist', 'fist'],
    },
  },
  Margo: {
    skirt: { colour: '#2f7f6b', length: 1.85 },
    shoe: '#a8203c',
    thing: 'fan',
    stance: {
      lean: -6,
      head: 9,
      arms: [onHip, [26, 98, 0]],
      legs: [firm, firm],
      toes: [-1, -1],
      hands: ['fist', 'fist'],
    },
  },
  Vincent: {
    build: 'broad',
    legs: '#5f6f96',
    shoe: '#3f7f5a',
    isBooted: true,
    load: 'hen',
    stance: {
      lean: 0,
      head: 3,
      arms: [
        [24, -72, -10],
        [24, -76, -10],
      ],
      legs: [
        [18, -30, 0],
        [18, -30, 0],
      ],
      hands: ['open', 'open'],
    },
  },
  Emily: {
    size: 0.93,
    skirt: { colour: '#2f8f84', length: 0.8 },
    legs: '#c23b5a',
    shoe: '#e0455c',
    thing: 'pad',
    stance: {
      lean: 3,
      head: -4,
      arms: [
        [84, 46, 0],
        [62, 66, 0],
      ],
      legs: [
        [4, 0, 24],
        [9, -4, 30],
      ],
      toes: [1, 1],
      hands: ['fist', 'fist'],
    },
  },
  Joan: {
    legs: '#5a3f8a',
    shoe: '#4a3040',
    isBooted: true,
    coat: { colour: '#d9b27c', length: 1.3 },
    thing: 'lens',
    stance: {
      lean: 16,
      head: 2,
      arms: [
        [36, -70, 0],
        [66, 40, 0],
      ],
      legs: [
        [14, 10, 14],
        [14, -6, 0],
      ],
      toes: [1, 1],
      hands: ['hidden', 'fist'],
      behind: [true, false],
    },
  },
  Lotty: {
    skirt: { colour: '#ee7fa8', length: 0.85 },
    legs: '#fff0f4',
    shoe: '#6a3fb0',
    isBooted: true,
    thing: 'letter',
    stance: {
      lean: -3,
      head: 5,
      arms: [
        [96, 60, 0],
        [32, 84, 0],
      ],
      legs: [
        [3, 0, 0],
        [10, -6, 14],
      ],
      hands: ['open', 'fist'],
    },
  },
};
