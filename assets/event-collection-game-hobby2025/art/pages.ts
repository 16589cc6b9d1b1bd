import { at } from '#assets/merge/art/brush';
import type { CardPage } from '#assets/merge/art/cardPage';

/** The pages of the hobby album. `locales/cards` names pages and cards by their numbers here. */
export const pages: readonly CardPage[] = [
  // Drawing
  {
    cover: ['artist-palette'],
    cards: [
      'pencil',
      'crayon',
      'straight-ruler',
      'notebook',
      'scissors',
      'paintbrush',
      'framed-picture',
      'artist-palette',
    ],
  },
  // Gardening
  {
    cover: [at('tulip', 0.44, 0.52, 0.8), at('potted-plant', 0.76, 0.34, 0.44)],
    cards: [
      'seedling',
      'bucket',
      'gloves',
      'herb',
      'potted-plant',
      'tulip',
      'sunflower',
      'house-with-garden',
    ],
  },
  // Baking
  {
    cover: ['cupcake'],
    cards: ['egg', 'butter', 'glass-of-milk', 'cookie', 'cupcake', 'croissant', 'shortcake', 'birthday-cake'],
  },
  // Reading
  {
    cover: ['books'],
    cards: [
      'bookmark',
      'newspaper',
      'glasses',
      'orange-book',
      'hot-beverage',
      'open-book',
      'couch-and-lamp',
      'books',
    ],
  },
  // Music
  {
    cover: [at('guitar', 0.44, 0.52, 0.8), at('musical-note', 0.76, 0.34, 0.44)],
    cards: [
      'musical-note',
      'maracas',
      'drum',
      'microphone',
      'guitar',
      'trumpet',
      'saxophone',
      'musical-keyboard',
    ],
  },
  // Sewing
  {
    cover: ['dress'],
    cards: ['thread', 'sewing-needle', 'safety-pin', 'yarn', 'socks', 'scarf', 'jeans', 'dress'],
  },
  // Sports
  {
    cover: [at('soccer-ball', 0.44, 0.52, 0.8), at('trophy', 0.76, 0.34, 0.44)],
    cards: [
      'running-shoe',
      'soccer-ball',
      'tennis',
      'basketball',
      'badminton',
      'boxing-glove',
      'sports-medal',
      'trophy',
    ],
  },
  // Photography
  {
    cover: ['camera-with-flash'],
    cards: [
      'battery',
      'film-frames',
      'light-bulb',
      'butterfly',
      'sunset',
      'video-camera',
      'clapper-board',
      'camera-with-flash',
    ],
  },
  // Pets
  {
    cover: ['dog-face'],
    cards: ['dog-face', 'cat-face', 'hamster', 'rabbit-face', 'turtle', 'tropical-fish', 'parrot', 'poodle'],
  },
  // Fishing
  {
    cover: [at('fishing-pole', 0.44, 0.52, 0.8), at('fish', 0.76, 0.34, 0.44)],
    cards: ['worm', 'hook', 'duck', 'fish', 'crab', 'canoe', 'blowfish', 'fishing-pole'],
  },
  // Camping
  {
    cover: ['tent'],
    cards: ['canned-food', 'flashlight', 'hiking-boot', 'axe', 'compass', 'fire', 'tent', 'national-park'],
  },
  // Games
  {
    cover: [at('game-die', 0.44, 0.52, 0.8), at('joker', 0.76, 0.34, 0.44)],
    cards: [
      'puzzle-piece',
      'game-die',
      'joker',
      'hourglass-done',
      'mahjong-red-dragon',
      'bullseye',
      'pool-8-ball',
      'chess-pawn',
    ],
  },
  // Workshop
  {
    cover: ['toolbox'],
    cards: [
      'nut-and-bolt',
      'screwdriver',
      'wrench',
      'hammer',
      'carpentry-saw',
      'toolbox',
      'chair',
      'carousel-horse',
    ],
  },
  // Dancing
  {
    cover: ['mirror-ball'],
    cards: [
      'headphone',
      'radio',
      'flat-shoe',
      'folding-hand-fan',
      'high-heeled-shoe',
      'rose',
      'ballet-shoes',
      'mirror-ball',
    ],
  },
  // Stargazing
  {
    cover: ['ringed-planet'],
    cards: [
      'crescent-moon',
      'satellite',
      'comet',
      'telescope',
      'shooting-star',
      'ringed-planet',
      'rocket',
      'milky-way',
    ],
  },
];
