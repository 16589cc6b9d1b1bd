import type { Look, PlantTone } from '#assets/rooms/art/look';
import { disc, type Ink, path, round } from '../../ui/draw';
import { blossom, foliage, trunk, tuft } from './plants';
import { dice, times } from './scatter';

type Tree = Extract<Look, { shape: 'tree' }>;

const bareBranches = [
  'M-6 -210Q-30 -300 -96 -352M-58 -318Q-92 -318 -122 -300M-36 -282Q-30 -330 -52 -378',
  'M6 -214Q20 -320 78 -392M44 -330Q88 -330 120 -352M22 -270Q70 -276 98 -262M60 -366Q54 -400 70 -430',
];

function crown(tone: PlantTone): string {
  return [
    foliage(-78, -262, 92, tone, 3),
    foliage(84, -256, 88, tone, 5),
    foliage(0, -300, 118, tone, 7),
    foliage(-40, -372, 84, tone, 11),
    foliage(52, -366, 78, tone, 13),
  ].join('');
}

const cone = (tone: PlantTone): string =>
  [
    [0, -118, 104],
    [0, -202, 88],
    [0, -284, 70],
    [0, -356, 52],
    [0, -414, 32],
  ]
    .map(([x, y, r], i) => foliage(x!, y!, r!, tone, 17 + i, 0.62))
    .join('');

/** The fruit or blossoms in a round crown. */
function hanging({ dots }: Tree): string {
  if (!dots) return '';
  const { between } = dice(29);
  return times(dots.count, () => {
    const angle = between(0, 6.28);
    const away = Math.sqrt(between(0, 1));
    const x = round(Math.cos(angle) * away * 138);
    const y = round(-310 + Math.sin(angle) * away * 104);
    if (dots.kind === 'blossom') return blossom(x, y, between(9, 14), dots.colour, '#ff9fbd');
    return [
      disc(x, y + 3, 13, { fill: '#6b2a1a', opacity: 0.25 }),
      disc(x, y, 12, { fill: dots.colour }),
      disc(x - 4, y - 4, 4, { fill: '#fff', opacity: 0.7 }),
      path(`M${x} ${y - 11}Q${x + 3} ${y - 18} ${x + 9} ${y - 19}`, { stroke: '#6b4128', thick: 3 }),
    ].join('');
  }).join('');
}

/** Its foot stands on the origin. */
export function tree(ink: Ink, look: Tree): string {
  const { leaves, bark, form } = look;
  const grass = tuft(-34, 6, 34, ['#7fb84d', '#5f9c45'], 5) + tuft(36, 7, 28, ['#8cc457', '#5f9c45'], 6);
  if (!leaves) {
    const old = ['#b9a56c', '#96845a'];
    return [
      ...bareBranches.map((d) => path(d, { stroke: bark[1], thick: 17 })),
      ...bareBranches.map((d) => path(d, { stroke: bark[0], thick: 8, move: 'translate(-3 -2)' })),
      trunk(ink, 0, 0, 232, 54, bark),
      path('M-20 -92Q-6 -112 12 -92Q14 -66 -4 -62Q-22 -66 -20 -92Z', { fill: '#4a382f' }),
      path('M-96 -352l-18 -8M120 -352l16 -12M70 -430l-4 -20', { stroke: bark[0], thick: 5 }),
      tuft(-40, 6, 34, old, 5),
      tuft(38, 7, 28, old, 6),
    ].join('');
  }
  if (form === 'cone') return trunk(ink, 0, 0, 90, 40, bark) + cone(leaves) + grass;
  const arms = 'M-10 -150Q-40 -210 -78 -236M10 -150Q44 -206 82 -230';
  return [
    path(arms, { stroke: bark[1], thick: 22 }),
    trunk(ink, 0, 0, 240, 52, bark),
    crown(leaves),
    hanging(look),
    grass,
  ].join('');
}
