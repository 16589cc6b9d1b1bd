import { old, piece, type ThingsArt } from '#assets/rooms/art/look';

/** Makes up for the smaller scale of movable things in this room. */
const zoom = 1.3;

/** What the player furnishes in the rich lady's bathroom. */
export const things: ThingsArt = {
  Ceiling: [
    { shape: 'ceiling', kind: 'cracked', paint: 'drab' },
    { shape: 'ceiling', kind: 'coffers', paint: 'white', accent: 'mint' },
    { shape: 'ceiling', kind: 'plain', paint: 'mint' },
    { shape: 'ceiling', kind: 'beams', paint: 'cream', accent: 'honey' },
  ],
  Floor: [
    { shape: 'floor', kind: 'tiles', paint: 'drab', isOld: true },
    { shape: 'floor', kind: 'checks', paint: 'white', accent: 'mint' },
    { shape: 'floor', kind: 'tiles', paint: 'mint' },
    { shape: 'floor', kind: 'herringbone', paint: 'cream' },
  ],
  Walls: [
    { shape: 'walls', kind: 'peeling', paint: 'drab', panel: 'faded', trim: 'shabby', isOld: true },
    { shape: 'walls', kind: 'flowers', paint: 'blush', accent: 'rose', panel: 'white' },
    { shape: 'walls', kind: 'tiles', paint: 'mint', trim: 'gold' },
    { shape: 'walls', kind: 'stripes', paint: 'lilac', accent: 'white', panel: 'white', trim: 'gold' },
  ],
  Bathtub: {
    width: 470,
    height: 260,
    zoom: 1.1,
    looks: [
      old('bathtub', 'lionfoot'),
      piece('bathtub', 'lionfoot', 'teal', 'gold', 'rose'),
      piece('bathtub', 'staves', 'white', 'honey', 'teal'),
      piece('bathtub', 'shell', 'blush', 'gold', 'cream'),
    ],
  },
  Shower: {
    width: 260,
    height: 410,
    looks: [
      old('shower', 'cabin'),
      piece('shower', 'cabin', 'white', 'gold', 'teal'),
      piece('shower', 'curtain', 'coral', 'gold', 'cream'),
      piece('shower', 'arched', 'cream', 'gold', 'sky'),
    ],
  },
  Sink: {
    width: 300,
    height: 260,
    looks: [
      old('sink', 'pedestal'),
      piece('sink', 'pedestal', 'white', 'gold', 'teal'),
      piece('sink', 'vanity', 'teal', 'gold', 'coral'),
      piece('sink', 'bowl', 'sky', 'walnut', 'cream'),
    ],
  },
  Mirror: {
    width: 290,
    height: 290,
    origin: 'middle',
    looks: [
      old('mirror', 'oval'),
      piece('mirror', 'oval', 'gold', 'gold', 'rose'),
      piece('mirror', 'round', 'honey', 'gold', 'cream'),
      piece('mirror', 'arched', 'white', 'gold', 'mustard'),
    ],
  },
  Toilet: {
    width: 170,
    height: 390,
    looks: [
      old('toilet', 'classic'),
      piece('toilet', 'classic', 'white', 'gold', 'blush'),
      piece('toilet', 'modern', 'white', 'steel', 'teal'),
      piece('toilet', 'throne', 'white', 'gold', 'plum'),
    ],
  },
  Painting: {
    width: 240,
    height: 190,
    origin: 'middle',
    zoom: 0.85,
    looks: [
      old('painting', 'sea'),
      piece('painting', 'sea', 'gold', 'oak', 'cream'),
      piece('painting', 'flowers', 'white', 'oak', 'blush'),
      piece('painting', 'cat', 'walnut', 'oak', 'gold'),
    ],
  },
  Decor: {
    width: 240,
    height: 290,
    origin: 'top',
    looks: [
      old('hanging', 'basket'),
      piece('hanging', 'basket', 'honey', 'oak', 'rose'),
      piece('hanging', 'lanterns', 'coral', 'oak', 'mustard'),
      piece('hanging', 'birdcage', 'gold', 'oak', 'blush'),
    ],
  },
  Armchair: {
    width: 250,
    height: 250,
    zoom,
    looks: [
      old('armchair', 'round'),
      piece('armchair', 'buttoned', 'teal', 'gold', 'blush'),
      piece('armchair', 'round', 'mint', 'oak', 'cream'),
      piece('armchair', 'square', 'lilac', 'gold', 'white'),
    ],
  },
  Cabinet: {
    width: 280,
    height: 390,
    zoom,
    looks: [
      old('shelves', 'bookcase'),
      piece('shelves', 'bookcase', 'teal', 'gold', 'blush'),
      piece('shelves', 'cubes', 'honey', 'gold', 'teal'),
      piece('shelves', 'bookcase', 'mint', 'gold', 'coral'),
    ],
  },
  FixedShelves: {
    width: 280,
    height: 390,
    zoom,
    looks: [
      old('shelves', 'ladder'),
      piece('shelves', 'ladder', 'gold', 'oak', 'rose'),
      piece('shelves', 'ladder', 'white', 'oak', 'teal'),
      piece('shelves', 'ladder', 'walnut', 'oak', 'sky'),
    ],
  },
  Stool: {
    width: 190,
    height: 170,
    zoom,
    looks: [
      old('chair', 'stool'),
      piece('chair', 'stool', 'teal', 'gold'),
      piece('chair', 'pouf', 'cream', 'oak', 'teal'),
      piece('chair', 'cube', 'plum', 'gold', 'lilac'),
    ],
  },
  Plants: {
    width: 340,
    height: 340,
    zoom,
    looks: [
      old('houseplant', 'withered'),
      piece('houseplant', 'palm', 'teal', 'oak', 'white'),
      piece('houseplant', 'trailing', 'white', 'gold', 'mint'),
      piece('houseplant', 'monstera', 'gold', 'oak', 'cream'),
    ],
  },
  FloorLamp: {
    width: 280,
    height: 350,
    zoom,
    looks: [
      old('floorLamp', 'shade'),
      piece('floorLamp', 'shade', 'teal', 'gold'),
      piece('floorLamp', 'paper', 'cream', 'oak'),
      piece('floorLamp', 'tripod', 'lilac', 'gold', 'white'),
    ],
  },
  WallLamp: {
    width: 220,
    height: 410,
    zoom,
    looks: [
      old('wallLamp', 'torch'),
      piece('wallLamp', 'torch', 'cream', 'gold'),
      piece('wallLamp', 'globe', 'mustard', 'gold'),
      piece('wallLamp', 'tulip', 'blush', 'gold'),
    ],
  },
  Carpet: {
    width: 690,
    height: 210,
    origin: 'middle',
    looks: [
      old('carpet', 'round'),
      piece('carpet', 'flower', 'white', 'mustard', 'blush'),
      piece('carpet', 'round', 'mint', 'white', 'teal'),
      piece('carpet', 'framed', 'lilac', 'gold', 'white'),
    ],
  },
  Rug: {
    width: 690,
    height: 210,
    origin: 'middle',
    zoom: 0.8,
    looks: [
      old('carpet', 'striped'),
      piece('carpet', 'striped', 'rose', 'white', 'blush'),
      piece('carpet', 'framed', 'teal', 'white', 'cream'),
      piece('carpet', 'round', 'plum', 'gold', 'lilac'),
    ],
  },
};
