import { old, piece, type ThingsArt } from '#assets/rooms/art/look';

/** What the player furnishes in the studio. */
export const things: ThingsArt = {
  Ceiling: [
    { shape: 'ceiling', kind: 'cracked', paint: 'drab' },
    { shape: 'ceiling', kind: 'beams', paint: 'cream', accent: 'oak' },
    { shape: 'ceiling', kind: 'coffers', paint: 'blush', accent: 'white' },
    { shape: 'ceiling', kind: 'boards', paint: 'sky' },
  ],
  Floor: [
    { shape: 'floor', kind: 'planks', paint: 'shabby', isOld: true },
    { shape: 'floor', kind: 'herringbone', paint: 'honey' },
    { shape: 'floor', kind: 'planks', paint: 'birch' },
    { shape: 'floor', kind: 'checks', paint: 'cream', accent: 'sage' },
  ],
  Walls: [
    { shape: 'walls', kind: 'peeling', paint: 'drab', trim: 'shabby', isOld: true },
    { shape: 'walls', kind: 'stripes', paint: 'mint', panel: 'white' },
    { shape: 'walls', kind: 'flowers', paint: 'peach', accent: 'rose', panel: 'birch' },
    { shape: 'walls', kind: 'bricks', paint: 'brick', trim: 'walnut' },
  ],
  Curtains: {
    width: 560,
    height: 400,
    origin: 'middle',
    looks: [
      old('curtains', 'blind'),
      piece('curtains', 'drapes', 'coral', 'gold', 'mustard'),
      piece('curtains', 'blind', 'cream', 'oak', 'teal'),
      piece('curtains', 'swag', 'lilac', 'white', 'plum'),
    ],
  },
  Sofa: {
    width: 450,
    height: 250,
    looks: [
      old('sofa', 'square'),
      piece('sofa', 'round', 'coral', 'oak', 'mustard'),
      piece('sofa', 'buttoned', 'rose', 'gold', 'blush'),
      piece('sofa', 'square', 'cream', 'walnut', 'coral'),
    ],
  },
  Armchair: {
    width: 250,
    height: 250,
    looks: [
      old('armchair', 'round'),
      piece('armchair', 'round', 'mustard', 'oak', 'coral'),
      piece('armchair', 'square', 'sage', 'walnut', 'cream'),
      piece('armchair', 'buttoned', 'plum', 'gold', 'lilac'),
    ],
  },
  Table: {
    width: 350,
    height: 270,
    looks: [
      old('desk', 'drawers'),
      piece('desk', 'drawers', 'oak', 'gold', 'coral'),
      piece('desk', 'trestle', 'white', 'honey', 'sky'),
      piece('desk', 'bureau', 'walnut', 'gold', 'green'),
    ],
  },
  WorkChair: {
    width: 180,
    height: 270,
    looks: [
      old('workChair', 'swivel'),
      piece('workChair', 'swivel', 'teal', 'dark'),
      piece('workChair', 'shell', 'sky', 'birch'),
      piece('workChair', 'wooden', 'green', 'walnut'),
    ],
  },
  Chandelier: {
    width: 380,
    height: 270,
    origin: 'top',
    looks: [
      old('chandelier', 'bulb'),
      piece('chandelier', 'domes', 'mustard', 'dark', 'coral'),
      piece('chandelier', 'ring', 'oak', 'dark'),
      piece('chandelier', 'crystal', 'blush', 'gold', 'sky'),
    ],
  },
  Carpet: {
    width: 690,
    height: 210,
    origin: 'middle',
    looks: [
      old('carpet', 'round'),
      piece('carpet', 'round', 'cream', 'mustard', 'coral'),
      piece('carpet', 'framed', 'teal', 'gold', 'cream'),
      piece('carpet', 'striped', 'white', 'blush', 'lilac'),
    ],
  },
  CoffeeTable: {
    width: 260,
    height: 250,
    looks: [
      old('table', 'round'),
      piece('table', 'round', 'honey', 'oak', 'sky'),
      piece('table', 'box', 'walnut', 'walnut', 'coral'),
      piece('table', 'glass', 'sky', 'gold', 'rose'),
    ],
  },
  Shelves: {
    width: 280,
    height: 390,
    looks: [
      old('shelves', 'ladder'),
      piece('shelves', 'ladder', 'honey', 'oak', 'teal'),
      piece('shelves', 'cubes', 'white', 'gold', 'coral'),
      piece('shelves', 'bookcase', 'walnut', 'gold', 'mustard'),
    ],
  },
  WallPlants: {
    width: 300,
    height: 340,
    looks: [
      old('houseplant', 'withered'),
      piece('houseplant', 'trailing', 'white', 'oak', 'mustard'),
      piece('houseplant', 'ficus', 'coral', 'oak', 'cream'),
      piece('houseplant', 'palm', 'teal', 'oak', 'white'),
    ],
  },
  BottomPlants: {
    width: 340,
    height: 340,
    looks: [
      old('houseplant', 'withered'),
      piece('houseplant', 'monstera', 'mustard', 'oak', 'white'),
      piece('houseplant', 'cactus', 'blush', 'oak', 'rose'),
      piece('houseplant', 'palm', 'navy', 'oak', 'sky'),
    ],
  },
  Cat: { width: 170, height: 150, looks: [{ shape: 'cat', fur: 'honey' }] },
};
