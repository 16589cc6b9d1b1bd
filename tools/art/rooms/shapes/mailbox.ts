import type { Look } from '#assets/rooms/art/look';
import { box, disc, group, type Ink, path } from '../../ui/draw';
import { blossom, tuft } from './plants';

type Mailbox = Extract<Look, { shape: 'mailbox' }>;

const post = (ink: Ink, [light, deep]: Mailbox['post'], height: number) =>
  [
    box(-12, -height, 24, height + 4, 5, { fill: ink.across(light, deep) }),
    path(`M-4 ${-height + 14}V-14M5 ${-height + 40}V-40`, { stroke: '#3d2213', thick: 2.5, opacity: 0.25 }),
  ].join('');

function tunnel(ink: Ink, { paint: [light, base, deep], isBroken }: Mailbox): string {
  const details = isBroken
    ? [
        path('M-48 -44L-30 -28L-44 -12M34 -50L22 -32', { stroke: '#574e46', thick: 5, opacity: 0.8 }),
        path('M10 -14Q24 -26 36 -10Q30 2 14 -2Z', { fill: '#b06a3e', opacity: 0.75 }),
        path('M-62 -6H-28V32H-62Z', { fill: deep, move: 'rotate(38 -62 -6)' }),
      ].join('')
    : [
        path('M30 -22V-72H52V-54H38V-22Z', { fill: '#ffd24a' }),
        disc(34, -20, 6, { fill: '#b9761c' }),
        box(-56, -22, 30, 6, 3, { fill: '#fff5dd' }),
      ].join('');
  return [
    path('M-34 2V-38Q-34 -76 6 -76H36Q70 -76 70 -38V2Z', { fill: ink.down(light, base, deep) }),
    path('M-70 2V-38Q-70 -76 -34 -76Q2 -76 2 -38V2Z', { fill: ink.down(light, base, deep) }),
    path('M-60 2V-36Q-60 -66 -34 -66Q-8 -66 -8 -36V2Z', {
      fill: isBroken ? '#3f3832' : deep,
      opacity: isBroken ? 1 : 0.35,
    }),
    path('M-18 -68H36Q54 -68 60 -54', { stroke: '#fff', thick: 7, opacity: 0.5 }),
    box(-72, -4, 144, 10, 5, { fill: deep }),
    details,
  ].join('');
}

const house = (ink: Ink, { paint: [light, base, deep] }: Mailbox): string =>
  [
    path('M-48 4V-44L0 -86L48 -44V4Z', { fill: ink.across(light, base) }),
    path('M-64 -38L0 -98L64 -38', { stroke: '#a84a62', thick: 18 }),
    path('M-62 -42L0 -100L60 -43', { stroke: '#d9728a', thick: 7 }),
    box(-28, -28, 56, 9, 4, { fill: '#5a3a24' }),
    disc(0, -52, 11, { fill: '#5a3a24' }),
    path('M0 12Q-16 -4 -8 -12Q-1 -15 0 -8Q1 -15 8 -12Q16 -4 0 12Z', {
      fill: '#f0657f',
      move: 'translate(0 -4)',
    }),
    box(-56, 0, 112, 10, 5, { fill: deep }),
  ].join('');

const pillar = (ink: Ink, { paint: [light, base, deep] }: Mailbox): string =>
  [
    path('M-46 0V-150Q-46 -186 0 -186Q46 -186 46 -150V0Z', { fill: ink.across(light, base, deep) }),
    path('M-54 -148Q-54 -196 0 -196Q54 -196 54 -148Z', { fill: ink.across(light, base, deep) }),
    box(-56, -152, 112, 12, 6, { fill: deep }),
    box(-30, -122, 60, 12, 6, { fill: '#173f5c' }),
    box(-28, -96, 56, 40, 6, { fill: '#fff8e6' }),
    path('M-28 -92L0 -72L28 -92', { stroke: '#d9b98c', thick: 4 }),
    path('M-34 -20V-160', { stroke: '#fff', thick: 7, opacity: 0.45 }),
    box(-54, -12, 108, 16, 6, { fill: deep }),
  ].join('');

/** The mailbox or its post stands on the origin. */
export function mailbox(ink: Ink, look: Mailbox): string {
  const grass = look.isBroken ? ['#b9a56c', '#8fa05a'] : ['#8cc457', '#5f9c45'];
  const foot = tuft(-16, 5, 26, grass, 3) + tuft(18, 6, 22, grass, 4);
  if (look.kind === 'pillar')
    return pillar(ink, look) + foot + blossom(-40, -2, 9, '#ffd35c') + blossom(44, -4, 8, '#ff9fb8');
  const head = look.kind === 'house' ? house(ink, look) : tunnel(ink, look);
  const whole = post(ink, look.post, 150) + group({ move: 'translate(0 -146)' }, head);
  if (look.isBroken) return group({ move: 'rotate(-13)' }, whole) + foot;
  return (
    whole +
    foot +
    blossom(-26, -8, 9, '#ff9fb8') +
    blossom(28, -6, 8, '#ffe27a') +
    blossom(14, -14, 7, '#fff')
  );
}
