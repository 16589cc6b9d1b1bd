import { at } from '#assets/merge/art/brush';
import type { CardPage } from '#assets/merge/art/cardPage';

/** The pages of the winter album. `locales/cards` names pages and cards by their numbers here. */
export const pages: readonly CardPage[] = [
  // First Snow
  {
    cover: ['snowflake'],
    cards: [
      'gloves',
      'scarf',
      'socks',
      'coat',
      'cloud-with-snow',
      'sled',
      'snowflake',
      'snowman-without-snow',
    ],
  },
  // Warm and Sweet
  {
    cover: [at('hot-beverage', 0.44, 0.52, 0.8), at('cookie', 0.76, 0.34, 0.44)],
    cards: ['hot-beverage', 'cookie', 'bread', 'teapot', 'honey-pot', 'pancakes', 'pot-of-food', 'pie'],
  },
  // By the Fire
  {
    cover: ['fire'],
    cards: ['wood', 'candle', 'yarn', 'books', 'cat', 'couch-and-lamp', 'old-woman', 'fire'],
  },
  // The Wish List
  {
    cover: ['wrapped-gift'],
    cards: [
      'pencil',
      'envelope',
      'postbox',
      'puzzle-piece',
      'teddy-bear',
      'joystick',
      'robot',
      'wrapped-gift',
    ],
  },
  // Trim the Tree
  {
    cover: ['christmas-tree'],
    cards: [
      'evergreen-tree',
      'ribbon',
      'candy',
      'bell',
      'light-bulb',
      'sparkles',
      'glowing-star',
      'christmas-tree',
    ],
  },
  // Forest Friends
  {
    cover: [at('deer', 0.44, 0.52, 0.8), at('evergreen-tree', 0.76, 0.34, 0.44)],
    cards: ['rabbit', 'chipmunk', 'hedgehog', 'fox', 'raccoon', 'owl', 'bear', 'deer'],
  },
  // On the Ice
  {
    cover: ['ice-skate'],
    cards: ['ice', 'fish', 'ice-skate', 'fishing-pole', 'curling-stone', 'ice-hockey', 'penguin', 'seal'],
  },
  // Ski Trip
  {
    cover: [at('snow-capped-mountain', 0.44, 0.52, 0.8), at('skis', 0.76, 0.34, 0.44)],
    cards: [
      'hiking-boot',
      'goggles',
      'camera',
      'skis',
      'hut',
      'hot-springs',
      'mountain-cableway',
      'snow-capped-mountain',
    ],
  },
  // The Toymaker
  {
    cover: ['locomotive'],
    cards: [
      'hammer',
      'paintbrush',
      'gear',
      'drum',
      'nesting-dolls',
      'locomotive',
      'carousel-horse',
      'magic-wand',
    ],
  },
  // Winter Market
  {
    cover: ['ferris-wheel'],
    cards: ['chestnut', 'pretzel', 'red-apple', 'waffle', 'lollipop', 'accordion', 'balloon', 'ferris-wheel'],
  },
  // Winter Concert
  {
    cover: [at('violin', 0.44, 0.52, 0.8), at('musical-notes', 0.76, 0.34, 0.44)],
    cards: [
      'musical-notes',
      'flute',
      'postal-horn',
      'trumpet',
      'violin',
      'microphone',
      'ballet-shoes',
      'performing-arts',
    ],
  },
  // The Long Night
  {
    cover: ['santa-claus'],
    cards: [
      'glass-of-milk',
      'carrot',
      'footprints',
      'alarm-clock',
      'house',
      'crescent-moon',
      'mrs-claus',
      'santa-claus',
    ],
  },
  // Happy New Year
  {
    cover: [at('fireworks', 0.44, 0.52, 0.8), at('clinking-glasses', 0.76, 0.34, 0.44)],
    cards: [
      'confetti-ball',
      'party-popper',
      'top-hat',
      'clinking-glasses',
      'mirror-ball',
      'sparkler',
      'mantelpiece-clock',
      'fireworks',
    ],
  },
  // The Snow Queen
  { cover: ['castle'], cards: ['feather', 'mirror', 'rose', 'swan', 'ring', 'unicorn', 'castle', 'crown'] },
  // North Pole
  {
    cover: ['polar-bear'],
    cards: [
      'compass',
      'world-map',
      'triangular-flag',
      'wolf',
      'spouting-whale',
      'polar-bear',
      'snowman',
      'milky-way',
    ],
  },
];
