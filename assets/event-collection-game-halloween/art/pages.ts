import { at } from '#assets/merge/art/brush';
import type { CardPage } from '#assets/merge/art/cardPage';

/** The pages of the Halloween album. `locales/cards` names pages and cards by their numbers here. */
export const pages: readonly CardPage[] = [
  // Pumpkin Patch
  {
    cover: ['jack-o-lantern'],
    cards: [
      'fallen-leaf',
      'maple-leaf',
      'ear-of-corn',
      'sheaf-of-rice',
      'mushroom',
      'sunflower',
      'tractor',
      'jack-o-lantern',
    ],
  },
  // Trick or Treat
  {
    cover: [at('candy', 0.44, 0.52, 0.8), at('lollipop', 0.76, 0.34, 0.44)],
    cards: ['candy', 'lollipop', 'cookie', 'chocolate-bar', 'doughnut', 'popcorn', 'cupcake', 'basket'],
  },
  // Night Animals
  {
    cover: [at('bat', 0.44, 0.52, 0.8), at('full-moon', 0.76, 0.34, 0.44)],
    cards: ['spider', 'spider-web', 'rat', 'black-cat', 'blackbird', 'owl', 'wolf', 'bat'],
  },
  // Witch's Kitchen
  {
    cover: ['pot-of-food'],
    cards: ['broom', 'frog', 'herb', 'garlic', 'test-tube', 'pot-of-food', 'crystal-ball', 'magic-wand'],
  },
  // The Old House
  {
    cover: ['derelict-house'],
    cards: ['candle', 'door', 'chair', 'old-key', 'telephone', 'mirror', 'framed-picture', 'derelict-house'],
  },
  // Dressing Up
  {
    cover: ['performing-arts'],
    cards: ['sunglasses', 'lipstick', 'top-hat', 'performing-arts', 'clown-face', 'robot', 'ninja', 'crown'],
  },
  // Monster School
  {
    cover: [at('ogre', 0.44, 0.52, 0.8), at('open-book', 0.76, 0.34, 0.44)],
    cards: ['pencil', 'backpack', 'bone', 'green-apple', 'open-book', 'alien-monster', 'goblin', 'ogre'],
  },
  // Mad Science
  {
    cover: [at('alembic', 0.44, 0.52, 0.8), at('high-voltage', 0.76, 0.34, 0.44)],
    cards: ['goggles', 'thermometer', 'petri-dish', 'microscope', 'alembic', 'dna', 'brain', 'high-voltage'],
  },
  // Harvest Feast
  {
    cover: ['turkey'],
    cards: [
      'onion',
      'bread',
      'hot-beverage',
      'roasted-sweet-potato',
      'cheese-wedge',
      'poultry-leg',
      'pie',
      'turkey',
    ],
  },
  // Ghost Pirates
  {
    cover: ['pirate-flag'],
    cards: [
      'anchor',
      'compass',
      'coin',
      'parrot',
      'crossed-swords',
      'skull-and-crossbones',
      'pirate-flag',
      'ship',
    ],
  },
  // Vampire Castle
  {
    cover: [at('castle', 0.44, 0.52, 0.8), at('bat', 0.76, 0.34, 0.44)],
    cards: ['tomato', 'wine-glass', 'tooth', 'wilted-flower', 'ring', 'violin', 'coffin', 'castle'],
  },
  // Ghost Train
  {
    cover: ['locomotive'],
    cards: [
      'ticket',
      'railway-track',
      'flashlight',
      'bell',
      'railway-car',
      'circus-tent',
      'roller-coaster',
      'locomotive',
    ],
  },
  // Strange Lights
  {
    cover: ['flying-saucer'],
    cards: ['cloud', 'foggy', 'telescope', 'comet', 'ringed-planet', 'alien', 'full-moon', 'flying-saucer'],
  },
  // Old Legends
  {
    cover: ['dragon'],
    cards: ['footprints', 'feather', 'egg', 'lizard', 'troll', 'unicorn', 'phoenix-bird', 'dragon'],
  },
  // Midnight Ball
  {
    cover: [at('ghost', 0.44, 0.52, 0.8), at('mirror-ball', 0.76, 0.34, 0.44)],
    cards: [
      'party-popper',
      'musical-keyboard',
      'black-heart',
      'mirror-ball',
      'skull',
      'fireworks',
      'mantelpiece-clock',
      'ghost',
    ],
  },
];
