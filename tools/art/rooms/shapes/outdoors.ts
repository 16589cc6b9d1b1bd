import { type PaintName, paints } from '#assets/rooms/art/paints';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from '../../ui/draw';
import { cloud, grove, meadow } from './ground';
import { cobweb, junk, leaves, puddle, stain, weeds } from './mess';
import { times } from './scatter';

/** What lies and grows around a house that nobody looks after. */
export const outdoorMess = (): Record<string, Picture> => ({
  'mess/leaves': picture(420, 180, (ink) =>
    group({ move: 'translate(210 90)' }, leaves(ink, 420, 180, 120, 3)),
  ),
  'mess/leaves-2': picture(300, 140, (ink) =>
    group({ move: 'translate(150 70)' }, leaves(ink, 300, 140, 70, 8)),
  ),
  'mess/weeds': picture(220, 150, () => group({ move: 'translate(110 138)' }, weeds(4))),
  'mess/weeds-2': picture(220, 150, () => group({ move: 'translate(110 138)' }, weeds(12))),
  'mess/puddle': picture(260, 90, (ink) => group({ move: 'translate(130 46)' }, puddle(ink))),
  'mess/stain': picture(180, 190, (ink) => group({ move: 'translate(90 60)' }, stain(ink))),
  'mess/cobweb': picture(120, 120, () => group({ move: 'translate(4 4)' }, cobweb())),
  ...Object.fromEntries(
    Object.entries(junk).map(([name, draw]) => [
      `mess/${name}`,
      picture(280, 200, (ink) => group({ move: 'translate(140 184)' }, draw(ink))),
    ]),
  ),
});

interface Park {
  /** Where nothing grows. */
  isBare(x: number, y: number): boolean;
  stone: PaintName;
}

/** A wide lawn in front of a hedge, with a balustrade: 2560 × 1440, with the origin in the middle. */
export function park(ink: Ink, { isBare, stone }: Park): string[] {
  const [light, base, deep] = paints[stone];
  const balusters = times(44, (i) =>
    path('M-9 0Q-16 -26 -5 -44Q-12 -52 -8 -58H8Q12 -52 5 -44Q16 -26 9 0Z', {
      fill: ink.across(light, base, deep),
      move: `translate(${-1268 + i * 59} 42)`,
    }),
  );
  return [
    box(-1280, -720, 2560, 900, 0, { fill: ink.down('#78c8f0', '#b8e5f6', '#eef7e6', '#fff1cf') }),
    disc(-820, -430, 260, { fill: ink.round('#fffbe0/0.95', '#fff3b8/0.4', '#fff3b8/0') }),
    cloud(-560, -500, 1.2),
    cloud(-1040, -330, 0.8, 0.8),
    cloud(980, -470, 1.1, 0.85),
    path('M-1280 -110Q-900 -260 -480 -140Q-60 -40 420 -160Q900 -280 1280 -120V120H-1280Z', {
      fill: ink.down('#b7dfbf', '#9fd0a0'),
    }),
    grove(-1300, 1340, -30, 84, { light: '#c5e6a8', base: '#97cc8d', deep: '#74b183' }, 15),
    box(-1280, -78, 2560, 140, 18, { fill: ink.down('#93c873', '#5f9f58') }),
    grove(-1290, 1310, -40, 40, { light: '#b5dd88', base: '#86c070', deep: '#5f9f58' }, 43),
    ...balusters,
    box(-1280, -26, 2560, 18, 6, { fill: ink.down(light, base) }),
    box(-1280, 36, 2560, 20, 4, { fill: ink.down(light, deep) }),
    path('M-1280 52H1280V720H-1280Z', { fill: ink.down('#a9d968', '#8cc957', '#6fb04b', '#5f9f47') }),
    oval(-700, 250, 400, 80, { fill: '#c9ec83', opacity: 0.45, filter: ink.blur(24) }),
    oval(760, 330, 360, 80, { fill: '#c9ec83', opacity: 0.35, filter: ink.blur(24) }),
    ...times(6, (i) =>
      path(`M${-1280 + i * 470} 720L${-800 + i * 300} 56H${-650 + i * 300}L${-1040 + i * 470} 720Z`, {
        fill: '#c3e87c',
        opacity: 0.2,
      }),
    ),
    meadow({ from: -1270, to: 1270, top: 84, bottom: 716, seed: 19, isBare }, 300, [
      '#fff',
      '#ffe27a',
      '#ffb3cb',
    ]),
    box(-1280, -720, 2560, 1440, 0, { fill: ink.down('#fff6d5/0', '#fff6d5/0', '#1f4a3a/0.16') }),
  ];
}
