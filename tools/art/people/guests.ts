import { eventGuests, type GuestCostume } from '#assets/kit/panels/eventGuests';
import type { BundleRecipes } from '../recipe';
import { disc, group, type Ink, path, starPath } from '../ui/draw';
import { type ToneName, tones } from '../ui/palette';
import { roundPortrait } from './bust';
import { cast } from './cast';
import type { Person } from './Person';
import { cloth, darker, mix, outlined, smooth } from './strokes';

interface Costume {
  /** Colour behind the guest. */
  tone: ToneName;
  /** Draws what the guest wears on the head. It sits low, as there is little room above. */
  draw(ink: Ink): string[];
}

const blossom = (x: number, y: number, size: number, colour: string): string =>
  group(
    { move: `translate(${x} ${y}) scale(${size})` },
    ...[0, 72, 144, 216, 288].map((angle) => disc(0, -19, 15, { fill: colour, move: `rotate(${angle})` })),
    disc(0, 0, 11, { fill: '#ffd35c' }),
  );

const costumes: Readonly<Record<GuestCostume, Costume>> = {
  party: {
    tone: 'purple',
    draw: (ink) => [
      path('M-62 -138L34 -268L104 -120Q20 -98 -62 -138Z', { fill: cloth(ink, '#35c2b0') }),
      path('M-40 -166L88 -152M-4 -216L62 -206', { stroke: '#fff3c0', thick: 16, cap: 'butt' }),
      disc(34, -256, 22, { fill: '#ff7aa8' }),
    ],
  },
  swimming: {
    tone: 'blue',
    draw: (ink) => [
      path(smooth('-150,-72! -156,-150 -96,-226 0,-244 98,-226 156,-150 150,-72! 0,-112'), {
        fill: cloth(ink, '#ff6f61'),
      }),
      path('M-58 -232Q-92 -170 -88 -94M58 -232Q92 -170 88 -94', { stroke: '#fff6e4', thick: 17 }),
      path('M-152 -118Q0 -160 152 -118', { stroke: '#2b4a80', thick: 16 }),
      path(
        'M-92 -142Q-10 -168 -12 -130Q-16 -88 -56 -92Q-96 -96 -92 -142ZM92 -142Q10 -168 12 -130Q16 -88 56 -92Q96 -96 92 -142Z',
        { fill: ink.down('#c8f6ff', '#4fb9ec'), stroke: '#2b4a80', thick: 11 },
      ),
    ],
  },
  flowers: {
    tone: 'green',
    draw: () => [
      path('M-142 -92Q-70 -178 0 -178Q70 -178 142 -92', { stroke: '#4f9e3f', thick: 26 }),
      blossom(-128, -104, 1.35, '#ff9dba'),
      blossom(-70, -156, 1.5, '#fffaf0'),
      blossom(4, -178, 1.7, '#ff7aa8'),
      blossom(78, -154, 1.5, '#fffaf0'),
      blossom(130, -102, 1.35, '#ff9dba'),
    ],
  },
  artist: {
    tone: 'pink',
    draw: (ink) => [
      path(smooth('-148,-112! -190,-158 -150,-222 -30,-246 96,-238 164,-190 142,-112! 0,-146'), {
        fill: cloth(ink, '#8c52d2'),
      }),
      path('M-20 -240Q-24 -256 -8 -264', { stroke: '#64349f', thick: 16 }),
      path('M-144 -112Q0 -150 140 -112', { stroke: darker('#8c52d2'), thick: 18 }),
    ],
  },
  dice: {
    tone: 'red',
    draw: (ink) => [
      path('M-140 -96L-160 -214L-84 -164L0 -246L84 -164L160 -214L140 -96Q0 -136 -140 -96Z', {
        fill: cloth(ink, '#ffc93a'),
      }),
      group(
        { move: 'translate(0 -150) rotate(-10)' },
        path('M-36 -36H36V36H-36Z', { fill: '#fffaf0', stroke: '#fffaf0', thick: 14 }),
        ...(
          [
            [-22, -22],
            [22, -22],
            [0, 0],
            [-22, 22],
            [22, 22],
          ] as const
        ).map(([x, y]) => disc(x, y, 9, { fill: '#da4343' })),
      ),
    ],
  },
  sport: {
    tone: 'blue',
    draw: (ink) => [
      path('M-146 -88Q0 -132 146 -88L146 -152Q0 -198 -146 -152Z', { fill: cloth(ink, '#f4655a') }),
      path('M-146 -120Q0 -165 146 -120', { stroke: '#fff6e4', thick: 14, cap: 'butt' }),
      path(starPath(0, -144, 5, 40, 18), { fill: '#ffd35c', stroke: '#ffd35c', thick: 6 }),
    ],
  },
  witch: {
    tone: 'purple',
    draw: (ink) => [
      path(smooth('-108,-130! -66,-214 -10,-256 90,-250! 66,-224 96,-190 110,-130!'), {
        fill: cloth(ink, '#5b3a9e'),
      }),
      path('M-104 -140Q0 -172 106 -140', { stroke: '#ff9d3c', thick: 28, cap: 'butt' }),
      path(smooth('-206,-96 -120,-134 0,-146 120,-134 206,-96 110,-104 0,-112 -110,-104'), {
        fill: cloth(ink, '#4a2d86'),
      }),
    ],
  },
  santa: {
    tone: 'red',
    draw: (ink) => [
      path(smooth('-132,-120! -110,-214 -10,-250 96,-232 168,-168 186,-86! 146,-92 122,-134'), {
        fill: cloth(ink, '#e0433f'),
      }),
      path('M-134 -110Q0 -160 130 -112', { stroke: '#fffaf2', thick: 46 }),
      disc(176, -74, 32, { fill: '#fffaf2' }),
    ],
  },
};

function inCostume(person: Person, { tone, draw }: Costume): Person {
  const { light, base } = tones[tone];
  return {
    ...person,
    // As pale as that of everybody else.
    backdrop: [mix(light, '#ffffff', 0.5), mix(light, base, 0.45)],
    draw(ink, at) {
      const { above = '', ...own } = person.draw(ink, at);
      return { ...own, above: above + outlined(3, ...draw(ink)) };
    },
  };
}

/** Round portraits for an event's orders. Each costume is loaded alone, as it is worn on a few days only. */
export const guestSets = (): BundleRecipes[] => [
  {
    bundle: 'resources',
    pictures: Object.fromEntries(
      Object.entries(costumes).flatMap(([costume, clothes]) =>
        eventGuests.map((name) => [
          `characters/guests/${costume}/${name}`,
          roundPortrait(inCostume(cast[name], clothes), 'happy'),
        ]),
      ),
    ),
  },
];
