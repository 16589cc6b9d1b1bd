import { disc, group, oval, path } from '../../ui/draw';
import { blossom } from '../shapes/plants';
import { times } from '../shapes/scatter';
import { type Builds, body, type Kit, side, tear } from './build';

/** Size of the window that curtains frame. Its middle is the origin. */
const [WIDE, HIGH] = [400, 270];

const rod = ({ ink, trim }: Kit) => [
  side(ink, [-WIDE / 2 - 62, -HIGH / 2 - 32, WIDE + 124, 10], 5, trim),
  ...[-1, 1].map((sign) => disc(sign * (WIDE / 2 + 64), -HIGH / 2 - 27, 10, { fill: trim[1] })),
];

function drape({ ink, main, accent, isOld }: Kit, isTied: boolean): string {
  const [top, left] = [-HIGH / 2 - 28, -WIDE / 2 - 52];
  const end = HIGH / 2 + 66;
  const cloth = isTied
    ? `M${left} ${top}H${left + 158}Q${left + 150} -10 ${left + 52} 40Q${left + 84} 110 ${left + 92} ${end}H${left}Z`
    : `M${left} ${top}H${left + 104}L${left + 112} ${end}H${left - 6}Z`;
  const folds = [20, 44, 70].map((x) =>
    path(
      isTied
        ? `M${left + x * 1.6} ${top + 6}Q${left + x * 1.3} -30 ${left + 26 + x * 0.25} 36Q${left + x} 110 ${left + x} ${end}`
        : `M${left + x} ${top + 6}L${left + x + 2} ${end - 4}`,
      { stroke: main[2], thick: 6, opacity: 0.4 },
    ),
  );
  return [
    path(cloth, { fill: ink.across(main[1], main[0], main[1], main[2]) }),
    ...folds,
    isTied ? path(`M${left - 2} 34Q${left + 30} 52 ${left + 58} 38`, { stroke: accent[1], thick: 13 }) : '',
    path(`M${left} ${end - 8}H${left + (isTied ? 90 : 108)}`, {
      stroke: accent[1],
      thick: 9,
      opacity: isOld ? 0.3 : 1,
    }),
    isOld ? tear(left + 50, end - 60, 0.9) : '',
  ].join('');
}

const pair = (half: string) => [half, group({ move: 'scale(-1 1)' }, half)];

export const curtains: Builds<'curtains'> = {
  drapes: (kit) => [...pair(drape(kit, true)), ...rod(kit)],
  swag: (kit) => {
    const { ink, main, accent } = kit;
    const top = -HIGH / 2 - 32;
    const bows = [-1, 0, 1].map((i) => {
      const x = i * 158;
      return path(
        `M${x - 84} ${top}H${x + 84}Q${x + 62} ${top + 76} ${x} ${top + 78}Q${x - 62} ${top + 76} ${x - 84} ${top}Z`,
        {
          fill: ink.down(...main),
          stroke: accent[1],
          thick: 5,
        },
      );
    });
    return [...pair(drape(kit, false)), ...bows, ...rod(kit)];
  },
  blind: (kit) => {
    const { ink, main, accent, trim, isOld } = kit;
    const folds = isOld ? 7 : 5;
    return [
      ...times(folds, (i) => {
        const y = -HIGH / 2 - 22 + i * 27;
        const turn = isOld ? [0, 1, -2, 1, 3, -1, 4][i]! : 0;
        return group(
          { move: `rotate(${turn} 0 ${y})` },
          body(ink, [-WIDE / 2 - 14, y, WIDE + 28, 26], 5, main),
          path(`M${-WIDE / 2} ${y + 15}H${WIDE / 2}`, { stroke: accent[1], thick: 4, opacity: 0.5 }),
        );
      }),
      side(ink, [-WIDE / 2 - 22, -HIGH / 2 - 36, WIDE + 44, 18], 7, trim),
      path(`M${WIDE / 2 - 20} ${-HIGH / 2}V${HIGH / 2 - 60}`, { stroke: trim[0], thick: 3 }),
      disc(WIDE / 2 - 20, HIGH / 2 - 54, 7, { fill: accent[1] }),
    ];
  },
};

/** Carpets lie on the ground, with the origin in their middle. */
export const carpet: Builds<'carpet'> = {
  round: ({ ink, main, accent, trim, isOld }) => [
    oval(0, 4, 300, 84, { fill: '#3f2a30', opacity: 0.2 }),
    oval(0, 0, 300, 84, { fill: main[2] }),
    oval(0, -3, 298, 82, { fill: ink.down(main[1], main[0]) }),
    oval(0, -3, 264, 71, { stroke: accent[1], thick: 10 }),
    oval(0, -3, 196, 51, { stroke: trim[1], thick: 8, opacity: 0.9 }),
    oval(0, -3, 128, 32, { fill: accent[0] }),
    isOld ? tear(-160, 20, 1.4) + tear(140, -24, 1.2) : oval(0, -3, 70, 17, { fill: main[1] }),
  ],
  striped: ({ ink, main, accent, trim }) => [
    path('M-262 -74H262L330 84H-330Z', { fill: '#3f2a30', opacity: 0.2, move: 'translate(0 5)' }),
    path('M-262 -74H262L330 84H-330Z', { fill: ink.down(main[1], main[0]) }),
    ...times(5, (i) => {
      const [y, next] = [-62 + i * 30, -48 + i * 31];
      const half = (at: number) => 262 + ((at + 74) / 158) * 68;
      return path(`M${-half(y)} ${y}H${half(y)}L${half(next)} ${next}H${-half(next)}Z`, {
        fill: i % 2 ? accent[1] : trim[1],
        opacity: 0.85,
      });
    }),
    ...times(24, (i) => path(`M${-322 + i * 28} 84l-3 12`, { stroke: main[0], thick: 5 })),
  ],
  framed: ({ ink, main, accent, trim }) => [
    path('M-262 -74H262L330 84H-330Z', { fill: '#3f2a30', opacity: 0.2, move: 'translate(0 5)' }),
    path('M-262 -74H262L330 84H-330Z', { fill: ink.down(accent[1], accent[0]) }),
    path('M-234 -60H234L290 66H-290Z', { fill: trim[1] }),
    path('M-226 -55H226L278 60H-278Z', { fill: ink.down(main[1], main[0]) }),
    path('M0 -44L120 0L0 48L-120 0Z', { fill: accent[1] }),
    path('M0 -28L74 0L0 31L-74 0Z', { fill: trim[0] }),
    ...[-190, 190].map((x) => path(`M${x} -22L${x + 44} 2L${x} 28L${x - 44} 2Z`, { fill: accent[0] })),
  ],
  flower: ({ ink, main, accent, trim }) => {
    const petals = times(10, (i) => {
      const angle = (i / 10) * Math.PI * 2;
      return oval(Math.cos(angle) * 212, Math.sin(angle) * 54, 92, 34, { fill: ink.down(main[1], main[0]) });
    });
    return [
      oval(0, 6, 296, 86, { fill: '#3f2a30', opacity: 0.18 }),
      ...petals,
      oval(0, 0, 220, 58, { fill: main[0] }),
      oval(0, 0, 150, 39, { fill: accent[0] }),
      oval(0, 0, 92, 23, { fill: trim[1] }),
      ...[-180, 180].map((x) => group({ move: 'scale(1 .5)' }, blossom(x, 0, 22, accent[1]))),
    ];
  },
};
