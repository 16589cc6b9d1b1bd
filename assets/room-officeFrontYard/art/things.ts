import { greens, type ThingsArt } from '#assets/rooms/art/look';

const wood = ['#d69a5c', '#8f5a30'] as const;
const oldWood = ['#c2a079', '#80603f'] as const;
const white = ['#fffaf0', '#d9c9b4'] as const;

/** What the player furnishes in the yard. */
export const things: ThingsArt = {
  FacadeFlowers: {
    width: 330,
    height: 210,
    zoom: 1.5,
    looks: [
      { shape: 'planter', kind: 'trough', box: oldWood, leaves: greens.dry, blooms: [], bloom: 'daisy' },
      {
        shape: 'planter',
        kind: 'trough',
        box: wood,
        leaves: greens.fresh,
        blooms: ['#ff7f9c', '#ffd35c', '#ffffff'],
        bloom: 'daisy',
      },
      {
        shape: 'planter',
        kind: 'pots',
        box: ['#f0a071', '#b45a3a'],
        leaves: greens.cool,
        blooms: ['#a98be8', '#c7a9f5', '#8a6bd0'],
        bloom: 'spike',
      },
      {
        shape: 'planter',
        kind: 'trough',
        box: white,
        leaves: greens.soft,
        blooms: ['#f2557a', '#ff8fa8', '#ffe3ea'],
        bloom: 'rose',
      },
    ],
  },
  Tree: {
    width: 420,
    height: 540,
    zoom: 1.5,
    looks: [
      { shape: 'tree', leaves: null, bark: ['#9a8573', '#5f4d42'] },
      {
        shape: 'tree',
        leaves: greens.fresh,
        bark: ['#a8744a', '#6b4128'],
        dots: { kind: 'fruit', colour: '#f0503c', count: 13 },
      },
      {
        shape: 'tree',
        leaves: { light: '#ffe0ea', base: '#ffb3cb', deep: '#e07fa6' },
        bark: ['#8a5a4c', '#54322e'],
        dots: { kind: 'blossom', colour: '#ffffff', count: 30 },
      },
      { shape: 'tree', leaves: greens.cool, bark: ['#a06c46', '#5f3a26'], form: 'cone' },
    ],
  },
  Mailbox: {
    width: 260,
    height: 270,
    looks: [
      {
        shape: 'mailbox',
        kind: 'tunnel',
        paint: ['#dba791', '#b97b69', '#7f4c42'],
        post: oldWood,
        isBroken: true,
      },
      { shape: 'mailbox', kind: 'tunnel', paint: ['#ff9a80', '#e8503f', '#a82f30'], post: wood },
      { shape: 'mailbox', kind: 'house', paint: ['#fff4dc', '#f6cf8e', '#cf9450'], post: white },
      { shape: 'mailbox', kind: 'pillar', paint: ['#8fd6ec', '#3f9fc9', '#23648f'], post: wood },
    ],
  },
};
