import { old, piece, type ThingsArt } from '#assets/rooms/art/look';

/** What the player furnishes in the lounge. */
export const things: ThingsArt = {
  Ceiling: [
    { shape: 'ceiling', kind: 'cracked', paint: 'faded' },
    { shape: 'ceiling', kind: 'boards', paint: 'birch' },
    { shape: 'ceiling', kind: 'plain', paint: 'white' },
    { shape: 'ceiling', kind: 'beams', paint: 'blush', accent: 'white' },
  ],
  Floor: [
    { shape: 'floor', kind: 'planks', paint: 'drab', isOld: true },
    { shape: 'floor', kind: 'planks', paint: 'oak' },
    { shape: 'floor', kind: 'herringbone', paint: 'birch' },
    { shape: 'floor', kind: 'checks', paint: 'white', accent: 'lilac' },
  ],
  Walls: [
    { shape: 'walls', kind: 'peeling', paint: 'faded', trim: 'shabby', isOld: true },
    { shape: 'walls', kind: 'dots', paint: 'peach', accent: 'cream', panel: 'white' },
    { shape: 'walls', kind: 'boards', paint: 'sage', trim: 'cream' },
    { shape: 'walls', kind: 'stripes', paint: 'sky', accent: 'white', panel: 'blue' },
  ],
  Curtains: {
    width: 560,
    height: 400,
    origin: 'middle',
    looks: [
      old('curtains', 'drapes'),
      piece('curtains', 'swag', 'teal', 'gold', 'mustard'),
      piece('curtains', 'drapes', 'cream', 'walnut', 'coral'),
      piece('curtains', 'blind', 'blush', 'white', 'rose'),
    ],
  },
  Armchair: {
    width: 250,
    height: 250,
    looks: [
      old('armchair', 'buttoned'),
      piece('armchair', 'buttoned', 'teal', 'oak', 'mustard'),
      piece('armchair', 'round', 'coral', 'walnut', 'cream'),
      piece('armchair', 'square', 'navy', 'honey', 'sky'),
    ],
  },
  Chair: {
    width: 230,
    height: 190,
    looks: [
      old('chair', 'pouf'),
      piece('chair', 'pouf', 'mustard', 'oak', 'coral'),
      piece('chair', 'beanbag', 'lilac', 'oak', 'plum'),
      piece('chair', 'cube', 'sage', 'walnut', 'cream'),
    ],
  },
  Chandelier: {
    width: 380,
    height: 270,
    origin: 'top',
    looks: [
      old('chandelier', 'bulb'),
      piece('chandelier', 'ring', 'honey', 'dark'),
      piece('chandelier', 'domes', 'teal', 'gold', 'cream'),
      piece('chandelier', 'crystal', 'lilac', 'gold', 'rose'),
    ],
  },
  Carpet: {
    width: 690,
    height: 210,
    origin: 'middle',
    looks: [
      old('carpet', 'striped'),
      piece('carpet', 'flower', 'blush', 'mustard', 'cream'),
      piece('carpet', 'round', 'sky', 'white', 'blue'),
      piece('carpet', 'framed', 'coral', 'mustard', 'cream'),
    ],
  },
  Fireplace: {
    width: 390,
    height: 340,
    looks: [
      old('fireplace', 'bricks'),
      piece('fireplace', 'bricks', 'brick', 'oak', 'teal'),
      piece('fireplace', 'marble', 'white', 'white', 'gold'),
      piece('fireplace', 'tiled', 'cream', 'walnut', 'blue'),
    ],
  },
  Tv: {
    width: 310,
    height: 340,
    looks: [
      old('tv', 'retro'),
      piece('tv', 'flat', 'dark', 'walnut'),
      piece('tv', 'retro', 'coral', 'oak', 'mustard'),
      piece('tv', 'framed', 'honey', 'oak', 'cream'),
    ],
  },
  TvStand: {
    width: 300,
    height: 170,
    looks: [
      old('shelves', 'cabinet'),
      piece('shelves', 'cabinet', 'walnut', 'gold', 'mustard'),
      piece('shelves', 'cabinet', 'white', 'honey', 'coral'),
      piece('shelves', 'cabinet', 'teal', 'gold', 'cream'),
    ],
  },
  Shelves: {
    width: 280,
    height: 390,
    looks: [
      old('shelves', 'cubes'),
      piece('shelves', 'bookcase', 'oak', 'gold', 'teal'),
      piece('shelves', 'ladder', 'white', 'oak', 'rose'),
      piece('shelves', 'cubes', 'mustard', 'gold', 'blue'),
    ],
  },
  Aquarium: {
    width: 250,
    height: 350,
    looks: [
      old('aquarium', 'tank'),
      piece('aquarium', 'tank', 'honey', 'oak', 'rose'),
      piece('aquarium', 'bowl', 'white', 'walnut', 'gold'),
      piece('aquarium', 'column', 'blush', 'white', 'plum'),
    ],
  },
  FloorLamp: {
    width: 280,
    height: 350,
    looks: [
      old('floorLamp', 'shade'),
      piece('floorLamp', 'tripod', 'cream', 'oak', 'coral'),
      piece('floorLamp', 'arc', 'mustard', 'dark'),
      piece('floorLamp', 'paper', 'peach', 'walnut'),
    ],
  },
  Plants: {
    width: 340,
    height: 340,
    looks: [
      old('houseplant', 'withered'),
      piece('houseplant', 'palm', 'white', 'oak', 'teal'),
      piece('houseplant', 'monstera', 'coral', 'oak', 'cream'),
      piece('houseplant', 'ficus', 'navy', 'oak', 'mustard'),
    ],
  },
  Toys: {
    width: 250,
    height: 170,
    looks: [
      old('catToy', 'mice'),
      piece('catToy', 'mice', 'sky', 'oak', 'coral'),
      piece('catToy', 'tunnel', 'teal', 'oak', 'mustard'),
      piece('catToy', 'track', 'white', 'dark', 'rose'),
    ],
  },
  CatBed: {
    width: 230,
    height: 210,
    looks: [
      old('catBed', 'basket'),
      piece('catBed', 'basket', 'blush', 'honey', 'rose'),
      piece('catBed', 'cushion', 'teal', 'oak', 'cream'),
      piece('catBed', 'tent', 'mustard', 'oak', 'coral'),
    ],
  },
  WallCatBed: {
    width: 290,
    height: 380,
    looks: [
      old('catTree', 'tower'),
      piece('catTree', 'tower', 'cream', 'oak', 'teal'),
      piece('catTree', 'branches', 'sage', 'walnut', 'coral'),
      piece('catTree', 'castle', 'lilac', 'gold', 'rose'),
    ],
  },
};
