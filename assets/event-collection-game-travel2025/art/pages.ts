import { at, full, gold, own, sized } from '#assets/merge/art/brush';
import type { CardPage } from '#assets/merge/art/cardPage';

/** The pages of the travel album. `locales/cards` names pages and cards by their numbers here. */
export const pages: readonly CardPage[] = [
  // Packing Day
  {
    cover: [at('luggage', 0.42, 0.52, 0.82), at('womans-hat', 0.68, 0.32, 0.5, 14)],
    cards: [
      'luggage',
      'backpack',
      'sunglasses',
      'toothbrush',
      'socks',
      'thong-sandal',
      'womans-hat',
      'teddy-bear',
    ],
  },
  // Early Start
  {
    cover: [at('airplane', 0.5, 0.44, 0.84), at('cloud', 0.7, 0.74, 0.44), at('cloud', 0.26, 0.7, 0.36)],
    cards: ['ticket', 'alarm-clock', 'taxi', 'hot-beverage', 'bagel', 'headphone', 'airplane', 'world-map'],
  },
  // By the Sea
  {
    cover: ['beach-with-umbrella'],
    cards: [
      'spiral-shell',
      'crab',
      'soft-ice-cream',
      'beach-with-umbrella',
      'bikini',
      'ring-buoy',
      'sailboat',
      'dolphin',
    ],
  },
  // Into the Woods
  {
    cover: [
      at('evergreen-tree', 0.26, 0.36, 0.54),
      at('evergreen-tree', 0.74, 0.34, 0.58),
      at('tent', 0.5, 0.66, 0.64),
    ],
    cards: ['tent', 'fire', 'flashlight', 'hiking-boot', 'brown-mushroom', 'compass', 'canoe', 'owl'],
  },
  // Safari
  {
    cover: ['lion'],
    cards: ['monkey', 'zebra', 'giraffe', 'parrot', 'hippopotamus', 'flamingo', 'elephant', 'lion'],
  },
  // Paris
  {
    cover: [at('bicycle', 0.5, 0.6, 0.8), at('baguette-bread', 0.7, 0.3, 0.46), at('rose', 0.26, 0.3, 0.42)],
    cards: [
      'croissant',
      'baguette-bread',
      'bicycle',
      'cheese-wedge',
      'rose',
      'artist-palette',
      'accordion',
      'carousel-horse',
    ],
  },
  // La Dolce Vita
  {
    cover: [at('motor-scooter', 0.5, 0.56, 0.84), at('pizza', 0.26, 0.28, 0.42)],
    cards: [
      'pizza',
      'spaghetti',
      'olive',
      'motor-scooter',
      'violin',
      'performing-arts',
      'fountain',
      'stadium',
    ],
  },
  // The Caravan
  {
    cover: [at('sun', 0.74, 0.26, 0.4), at('two-hump-camel', 0.48, 0.58, 0.82)],
    cards: [
      'cactus',
      'teapot',
      'nazar-amulet',
      'amphora',
      'snake',
      'desert',
      'two-hump-camel',
      full('chest-open', '#a9633a', sized('gem-stone', 0.8), 'coin'),
    ],
  },
  // Fiesta. "piata" is the emoji's own name for a piñata.
  {
    cover: [at('piata', 0.5, 0.5, 0.88)],
    cards: ['taco', 'avocado', 'hot-pepper', 'maracas', 'hibiscus', 'guitar', 'trumpet', 'piata'],
  },
  // Rising Sun
  {
    cover: [at('mount-fuji', 0.5, 0.46, 0.84), at('cherry-blossom', 0.74, 0.72, 0.36)],
    cards: [
      'sushi',
      'dango',
      'cherry-blossom',
      'red-paper-lantern',
      'carp-streamer',
      'kimono',
      'mount-fuji',
      'japanese-castle',
    ],
  },
  // Grand Hotel
  {
    cover: [at('hotel', 0.5, 0.5, 0.86)],
    cards: ['bellhop-bell', 'old-key', 'pancakes', 'bathtub', 'bed', 'bouquet', 'tropical-drink', 'crown'],
  },
  // London
  {
    cover: [at('bus', 0.44, 0.56, 0.78), at('umbrella-with-rain-drops', 0.74, 0.3, 0.46)],
    cards: [
      'umbrella-with-rain-drops',
      'postbox',
      'top-hat',
      'shortcake',
      'bus',
      'castle',
      'guard',
      'mantelpiece-clock',
    ],
  },
  // Up in the Air
  {
    cover: [at('rainbow', 0.5, 0.5, 0.9), at('balloon', 0.52, 0.4, 0.5)],
    cards: [
      'kite',
      'parachute',
      'helicopter',
      'ferris-wheel',
      'mountain-cableway',
      'roller-coaster',
      'rainbow',
      'rocket',
    ],
  },
  // Where It Snows
  {
    cover: [at('snow-capped-mountain', 0.5, 0.42, 0.8), at('penguin', 0.5, 0.7, 0.5)],
    cards: [
      'penguin',
      'sled',
      'ice-skate',
      'moose',
      'polar-bear',
      'spouting-whale',
      'snow-capped-mountain',
      'milky-way',
    ],
  },
  // Around the World
  {
    cover: [at('globe-showing-europe-africa', 0.5, 0.5, 0.86), at('small-airplane', 0.72, 0.26, 0.4)],
    cards: [
      'moai',
      'classical-building',
      'tokyo-tower',
      'statue-of-liberty',
      'bridge-at-night',
      'volcano',
      'desert-island',
      [own('star', gold), at('globe-showing-americas', 0.5, 0.53, 0.5)],
    ],
  },
];
