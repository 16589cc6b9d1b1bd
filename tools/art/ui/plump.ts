import { box, type Ink, oval } from './draw';
import type { Tone } from './palette';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
  corner: number;
}

/** Draws the interface's plump glossy body: a dark line, a lower lip, a lit face and a shine near the top. */
export function plump(ink: Ink, frame: Frame, tone: Tone, lip = 12, line = 5) {
  const { x, y, width, height, corner } = frame;
  const inner = { x: x + line, y: y + line, width: width - line * 2, height: height - line * 2 };
  const faceHeight = inner.height - lip;
  const faceCorner = corner - line;
  const shine = Math.min(faceHeight * 0.42, 44);
  return [
    box(x, y + 3, width, height, corner, { fill: tone.line, opacity: 0.28, filter: ink.blur(4) }),
    box(x, y, width, height, corner, { fill: tone.line }),
    box(inner.x, inner.y, inner.width, inner.height, faceCorner, { fill: tone.lip }),
    box(inner.x, inner.y, inner.width, faceHeight, faceCorner, {
      fill: ink.down(tone.light, tone.base, tone.base, tone.deep),
    }),
    box(inner.x + 2.5, inner.y + 2.5, inner.width - 5, faceHeight - 5, faceCorner - 2, {
      stroke: ink.down('#fff/0.85', '#fff/0.1', '#fff/0.28'),
      thick: 3,
    }),
    box(inner.x + 10, inner.y + 8, inner.width - 20, shine, Math.min(faceCorner - 6, shine / 2), {
      fill: ink.down('#fff/0.62', '#fff/0.08'),
    }),
  ].join('');
}

/** Like `plump`, but round. */
export function plumpDisc(ink: Ink, x: number, y: number, radius: number, tone: Tone, lip = 9, line = 5) {
  const face = radius - line;
  const up = lip / 2;
  return [
    oval(x, y + 4, radius, radius, { fill: tone.line, opacity: 0.28, filter: ink.blur(4) }),
    oval(x, y, radius, radius, { fill: tone.line }),
    oval(x, y, face, face, { fill: tone.lip }),
    oval(x, y - up, face, face - up, { fill: ink.down(tone.light, tone.base, tone.base, tone.deep) }),
    oval(x, y - up, face - 2.5, face - up - 2.5, {
      stroke: ink.down('#fff/0.85', '#fff/0.1', '#fff/0.28'),
      thick: 3,
    }),
    oval(x, y - up - face * 0.42, face * 0.66, face * 0.36, { fill: ink.down('#fff/0.65', '#fff/0.05') }),
  ].join('');
}
