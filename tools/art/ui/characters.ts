import type { Options } from '@dicebear/avataaars';

type Choice<Key extends keyof Options> = NonNullable<Options[Key]> extends (infer Value)[] ? Value : never;

/** What stays the same about a character, whatever the mood. */
export interface Character {
  skin: string;
  top: Choice<'top'>;
  hair?: string;
  hat?: string;
  clothing: Choice<'clothing'>;
  cloth: string;
  print?: Choice<'clothingGraphic'>;
  beard?: Choice<'facialHair'>;
  beardColour?: string;
  glasses?: Choice<'accessories'>;
  glassesColour?: string;
  lashes?: boolean;
  /** A paper hat. */
  cone?: string;
  /** Behind the head on the round portrait. */
  backdrop: [light: string, deep: string];
}

const skins = {
  fair: 'ffdbb4',
  rosy: 'f8cfa8',
  tan: 'edb98a',
  olive: 'd8a06a',
  brown: 'ae6b3a',
  deep: '7d4a2c',
};

export const characters: Record<string, Character> = {
  Rirov: {
    skin: skins.tan,
    top: 'shortWaved',
    hair: '6b3f22',
    clothing: 'hoodie',
    cloth: '3f8fe0',
    backdrop: ['#d8f1ff', '#7cc4ee'],
  },
  Doravi: {
    skin: skins.fair,
    top: 'straightAndStrand',
    hair: 'b4512a',
    clothing: 'collarAndSweater',
    cloth: '2fae9b',
    lashes: true,
    backdrop: ['#fff1c4', '#ffc861'],
  },
  Ravadu: {
    skin: skins.olive,
    top: 'theCaesarAndSidePart',
    hair: '2c1b18',
    clothing: 'blazerAndShirt',
    cloth: '7b3fa6',
    beard: 'moustacheFancy',
    beardColour: '2c1b18',
    backdrop: ['#eadcff', '#b793ee'],
  },
  Lotty: {
    skin: skins.rosy,
    top: 'bun',
    hair: 'f07ba6',
    clothing: 'shirtScoopNeck',
    cloth: '8a5cd6',
    glasses: 'prescription02',
    glassesColour: '5a3015',
    lashes: true,
    backdrop: ['#ffe3ee', '#ff9dbf'],
  },
  Annette: {
    skin: skins.fair,
    top: 'bob',
    hair: 'f0c55a',
    clothing: 'collarAndSweater',
    cloth: 'e8615a',
    lashes: true,
    backdrop: ['#e2f8cf', '#9bd65f'],
  },
  Eve: {
    skin: skins.fair,
    top: 'miaWallace',
    hair: '2c1b2e',
    clothing: 'shirtVNeck',
    cloth: 'd63f58',
    lashes: true,
    backdrop: ['#ffdcd6', '#f58e7e'],
  },
  Tom: {
    skin: skins.tan,
    top: 'shaggy',
    hair: '8a5a2e',
    clothing: 'shirtVNeck',
    cloth: 'e39a2c',
    beard: 'beardLight',
    beardColour: '8a5a2e',
    backdrop: ['#d5f6ee', '#6fcdb8'],
  },
  Rudur: {
    skin: skins.deep,
    top: 'dreads02',
    hair: '2a1a16',
    clothing: 'hoodie',
    cloth: 'f08a2c',
    backdrop: ['#fff0ba', '#f9c440'],
  },
  Sheikh: {
    skin: skins.olive,
    top: 'hijab',
    hat: 'fff7e6',
    clothing: 'blazerAndShirt',
    cloth: 'c9982f',
    beard: 'beardMedium',
    beardColour: '3a2a24',
    backdrop: ['#ffe9c2', '#efb04e'],
  },
  Karima: {
    skin: skins.olive,
    top: 'hijab',
    hat: '2fa6b8',
    clothing: 'shirtScoopNeck',
    cloth: '1f7f92',
    lashes: true,
    backdrop: ['#ffe4d0', '#ffab78'],
  },
  Amber: {
    skin: skins.rosy,
    top: 'curvy',
    hair: 'f6d27a',
    clothing: 'blazerAndSweater',
    cloth: 'f0679a',
    lashes: true,
    backdrop: ['#d9f0ff', '#8accf4'],
  },
  William: {
    skin: skins.rosy,
    top: 'hat',
    hat: '2b4a80',
    clothing: 'blazerAndSweater',
    cloth: '2b4a80',
    beard: 'beardMajestic',
    beardColour: 'f1ebe4',
    backdrop: ['#d6f3fb', '#6cc3dd'],
  },
  Surfer: {
    skin: skins.tan,
    top: 'dreads',
    hair: 'e8bd5a',
    clothing: 'graphicShirt',
    cloth: 'ff7a4d',
    print: 'diamond',
    glasses: 'sunglasses',
    glassesColour: '2a2a3a',
    backdrop: ['#cff6f3', '#56cfd0'],
  },
  Kiana: {
    skin: skins.brown,
    top: 'froBand',
    hair: '2b1a18',
    hat: 'ff6f8f',
    clothing: 'shirtScoopNeck',
    cloth: '3fb55a',
    lashes: true,
    backdrop: ['#ffe5c4', '#ffb35c'],
  },
  Hakim: {
    skin: skins.brown,
    top: 'turban',
    hat: 'e5672f',
    clothing: 'shirtVNeck',
    cloth: 'f5e2b8',
    beard: 'beardMedium',
    beardColour: '2a1a16',
    backdrop: ['#fdf0c6', '#e9c46a'],
  },
  Cheng: {
    skin: skins.fair,
    top: 'shortFlat',
    hair: '20202c',
    clothing: 'collarAndSweater',
    cloth: 'd9403a',
    glasses: 'round',
    glassesColour: '3a2a24',
    backdrop: ['#ffe0d4', '#f7957c'],
  },
  Grannie: {
    skin: skins.rosy,
    top: 'bun',
    hair: 'dcd6e4',
    clothing: 'collarAndSweater',
    cloth: '9a7bd0',
    glasses: 'round',
    glassesColour: 'b58143',
    lashes: true,
    backdrop: ['#efe4ff', '#c4a4f0'],
  },
  Henry: {
    skin: skins.rosy,
    top: 'sides',
    hair: 'b9aea6',
    clothing: 'blazerAndSweater',
    cloth: '7a5233',
    beard: 'moustacheMagnum',
    beardColour: 'b9aea6',
    glasses: 'prescription01',
    glassesColour: '4a3020',
    backdrop: ['#e7f3d4', '#adc97a'],
  },
  Cavalier: {
    skin: skins.tan,
    top: 'longButNotTooLong',
    hair: '4a2c1c',
    clothing: 'blazerAndShirt',
    cloth: 'a8283a',
    beard: 'moustacheFancy',
    beardColour: '4a2c1c',
    backdrop: ['#ffe8b8', '#eeb23f'],
  },
  Diego: {
    skin: skins.olive,
    top: 'shaggyMullet',
    hair: '241614',
    clothing: 'shirtCrewNeck',
    cloth: '4a4aa8',
    beard: 'beardLight',
    beardColour: '241614',
    backdrop: ['#ffd9e6', '#f07fa8'],
  },
  Margo: {
    skin: skins.fair,
    top: 'bigHair',
    hair: '8c2f3f',
    clothing: 'blazerAndShirt',
    cloth: '2f7f6b',
    lashes: true,
    backdrop: ['#e0f6e4', '#86cf9b'],
  },
  Vincent: {
    skin: skins.deep,
    top: 'dreads01',
    hair: '2a1a16',
    clothing: 'collarAndSweater',
    cloth: '4fb0a0',
    beard: 'beardLight',
    beardColour: '2a1a16',
    glasses: 'wayfarers',
    glassesColour: '2a2a3a',
    backdrop: ['#dde6ff', '#93a8ee'],
  },
  Joan: {
    skin: skins.brown,
    top: 'shavedSides',
    hair: '7a4fd0',
    clothing: 'graphicShirt',
    cloth: 'd8578a',
    print: 'bear',
    lashes: true,
    backdrop: ['#d8fbe8', '#77d9a8'],
  },
  Emily: {
    skin: skins.olive,
    top: 'curly',
    hair: '33222e',
    clothing: 'collarAndSweater',
    cloth: 'f2b53c',
    glasses: 'round',
    glassesColour: 'c23b5a',
    lashes: true,
    backdrop: ['#e6e4ff', '#a9a4f2'],
  },
};

export interface Mood {
  eyes: Choice<'eyes'>;
  brows: Choice<'eyebrows'>;
  mouth: Choice<'mouth'>;
}

export const emotions: Record<string, Mood> = {
  calm: { eyes: 'default', brows: 'defaultNatural', mouth: 'twinkle' },
  happy: { eyes: 'happy', brows: 'raisedExcitedNatural', mouth: 'smile' },
  sad: { eyes: 'default', brows: 'sadConcernedNatural', mouth: 'sad' },
  angry: { eyes: 'squint', brows: 'angryNatural', mouth: 'serious' },
  surprised: { eyes: 'surprised', brows: 'raisedExcited', mouth: 'disbelief' },
  thinking: { eyes: 'side', brows: 'upDownNatural', mouth: 'serious' },
  love: { eyes: 'hearts', brows: 'raisedExcitedNatural', mouth: 'smile' },
  wink: { eyes: 'wink', brows: 'upDownNatural', mouth: 'smile' },
};
