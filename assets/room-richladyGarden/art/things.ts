import { greens, old, piece, type ThingsArt } from '#assets/rooms/art/look';

const front = { width: 1120, height: 640 };

/** What the player furnishes in the rich lady's garden. */
export const things: ThingsArt = {
  Facade: {
    ...front,
    looks: [
      old('facade', 'stucco'),
      piece('facade', 'stucco', 'peach', 'white', 'rose'),
      piece('facade', 'brick', 'brick', 'cream', 'navy'),
      piece('facade', 'boards', 'sky', 'white', 'teal'),
    ],
  },
  Windows: {
    ...front,
    looks: [
      old('facadeWindows', 'shutters'),
      piece('facadeWindows', 'shutters', 'teal'),
      piece('facadeWindows', 'arched', 'white', 'rose'),
      piece('facadeWindows', 'lattice', 'cream', 'gold', 'mustard'),
    ],
  },
  Doors: {
    ...front,
    looks: [
      old('facadeDoor', 'double'),
      piece('facadeDoor', 'double', 'teal', 'white', 'mustard'),
      piece('facadeDoor', 'arched', 'walnut', 'cream'),
      piece('facadeDoor', 'glass', 'white', 'gold', 'coral'),
    ],
  },
  Path: {
    width: 640,
    height: 540,
    origin: 'top',
    looks: [
      old('gardenPath', 'stones'),
      piece('gardenPath', 'stones', 'cream'),
      piece('gardenPath', 'bricks', 'peach'),
      piece('gardenPath', 'gravel', 'birch', 'white', 'cream'),
    ],
  },
  Fountain: {
    width: 330,
    height: 290,
    zoom: 1.25,
    looks: [
      old('fountain', 'tiers'),
      piece('fountain', 'tiers', 'white'),
      piece('fountain', 'fish', 'sky', 'white', 'coral'),
      piece('fountain', 'heart', 'blush', 'white', 'rose'),
    ],
  },
  Umbrella: {
    width: 460,
    height: 440,
    looks: [
      old('parasol', 'striped'),
      piece('parasol', 'striped', 'coral', 'oak', 'white'),
      piece('parasol', 'straw', 'honey', 'walnut', 'teal'),
      piece('parasol', 'scalloped', 'lilac', 'white', 'cream'),
    ],
  },
  Table: {
    width: 290,
    height: 250,
    looks: [
      old('table', 'round'),
      piece('table', 'iron', 'white', 'steel', 'sky'),
      piece('table', 'cloth', 'cream', 'oak', 'coral'),
      piece('table', 'round', 'honey', 'oak', 'rose'),
    ],
  },
  Chair: {
    width: 190,
    height: 250,
    looks: [
      old('chair', 'slats'),
      piece('chair', 'iron', 'coral', 'white', 'cream'),
      piece('chair', 'woven', 'honey', 'walnut', 'teal'),
      piece('chair', 'slats', 'sage', 'white', 'mustard'),
    ],
  },
  FacadeFlowers: {
    width: 330,
    height: 210,
    looks: [
      {
        shape: 'planter',
        kind: 'trough',
        box: ['#c2a079', '#80603f'],
        leaves: greens.dry,
        blooms: [],
        bloom: 'daisy',
      },
      {
        shape: 'planter',
        kind: 'trough',
        box: ['#fffaf0', '#d9c4a8'],
        leaves: greens.fresh,
        blooms: ['#ff7f9c', '#ffffff', '#ffb3cb'],
        bloom: 'rose',
      },
      {
        shape: 'planter',
        kind: 'pots',
        box: ['#8fd6ec', '#3f86b4'],
        leaves: greens.soft,
        blooms: ['#ffd35c', '#ffe89a', '#ff9f5c'],
        bloom: 'daisy',
      },
      {
        shape: 'planter',
        kind: 'trough',
        box: ['#d69a5c', '#8f5a30'],
        leaves: greens.cool,
        blooms: ['#a98be8', '#8a6bd0', '#d7c2fa'],
        bloom: 'spike',
      },
    ],
  },
  Tree: {
    width: 420,
    height: 540,
    looks: [
      { shape: 'tree', leaves: null, bark: ['#9a8573', '#5f4d42'] },
      {
        shape: 'tree',
        leaves: greens.soft,
        bark: ['#a8744a', '#6b4128'],
        dots: { kind: 'fruit', colour: '#ffb03c', count: 14 },
      },
      {
        shape: 'tree',
        leaves: { light: '#ecdcff', base: '#c7a6ee', deep: '#9270c8' },
        bark: ['#8a5a4c', '#54322e'],
        dots: { kind: 'blossom', colour: '#ffffff', count: 26 },
      },
      { shape: 'tree', leaves: greens.cool, bark: ['#a06c46', '#5f3a26'], form: 'cone' },
    ],
  },
  Lanterns: {
    width: 180,
    height: 320,
    looks: [
      old('lantern', 'post'),
      piece('lantern', 'post', 'dark'),
      piece('lantern', 'stone', 'cream'),
      piece('lantern', 'globes', 'gold', 'gold', 'mustard'),
    ],
  },
  OutdoorPlants: {
    width: 220,
    height: 260,
    looks: [
      old('shrub', 'balls'),
      piece('shrub', 'balls', 'coral'),
      piece('shrub', 'lavender', 'lilac', 'oak', 'plum'),
      piece('shrub', 'hydrangea', 'sky', 'oak', 'blush'),
    ],
  },
  GardenFigure: {
    width: 200,
    height: 270,
    looks: [
      old('gardenFigure', 'gnome'),
      piece('gardenFigure', 'gnome', 'coral', 'oak', 'blue'),
      piece('gardenFigure', 'flamingo', 'blush', 'gold', 'mustard'),
      piece('gardenFigure', 'bath', 'white', 'oak', 'blue'),
    ],
  },
};
