/** Colours of somebody's face and hands. */
export interface Skin {
  /** Colours in the light, in between and in the shadow. */
  tones: readonly [light: string, base: string, deep: string];
  line: string;
  lips: string;
  /** Colour of a closed eye's lid. */
  lid: string;
  blush: string;
  /** Factor for the opacity of the blush. */
  rouge: number;
}

export const skins = {
  fair: {
    tones: ['#ffecd8', '#ffd7b3', '#f0ad84'],
    line: '#c8754f',
    lips: '#d9695f',
    lid: '#f5bd96',
    blush: '#ff7f66',
    rouge: 1,
  },
  rosy: {
    tones: ['#ffe6d4', '#fdcaaa', '#ea9c7e'],
    line: '#bf684e',
    lips: '#cf5a58',
    lid: '#f3ae90',
    blush: '#ff6a5e',
    rouge: 0.95,
  },
  tan: {
    tones: ['#ffd9ae', '#f0b683', '#cf8856'],
    line: '#a35e38',
    lips: '#b9544a',
    lid: '#dd9a68',
    blush: '#f2694e',
    rouge: 0.72,
  },
  olive: {
    tones: ['#f6d0a0', '#dfa970', '#b97b48'],
    line: '#8c5431',
    lips: '#a94a44',
    lid: '#c98f59',
    blush: '#e2603f',
    rouge: 0.6,
  },
  brown: {
    tones: ['#dba374', '#bb7a49', '#8b5031'],
    line: '#683721',
    lips: '#9c4440',
    lid: '#a2653b',
    blush: '#d9502f',
    rouge: 0.5,
  },
  deep: {
    tones: ['#b57c54', '#8b5533', '#5e341f'],
    line: '#432210',
    lips: '#8d3f3c',
    lid: '#744428',
    blush: '#c8452c',
    rouge: 0.42,
  },
} as const satisfies Record<string, Skin>;

export type SkinName = keyof typeof skins;

/** Colours at the bottom, in the middle and at the top. */
export type Iris = readonly [bright: string, base: string, deep: string];

export const irises = {
  green: ['#9be08c', '#3a9a68', '#14523c'],
  blue: ['#a5e2f7', '#4a9bd0', '#1f5380'],
  brown: ['#d69a5e', '#8a5128', '#472310'],
  hazel: ['#d9c06a', '#8f7a34', '#4c3a18'],
  dark: ['#a86a44', '#5e331f', '#2c140c'],
  grey: ['#cfe3e8', '#7f9fae', '#3d5666'],
  violet: ['#d3b8f2', '#8a66bd', '#46307a'],
  sea: ['#a8efe0', '#36a9a4', '#145a62'],
  amber: ['#ffd873', '#c98a26', '#6b3f10'],
} as const satisfies Record<string, Iris>;
