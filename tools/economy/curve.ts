const WIDTH = 900;
const HEIGHT = 500;
const MARGIN = 60;
const COLOURS = ['#c2543d', '#2f7d6b', '#4c5fa8'];

/** Draws a line for each player. `daysOf` has the days on which he finished the rooms. */
export function drawCurve(daysOf: Readonly<Record<string, readonly number[]>>): string {
  const lines = Object.entries(daysOf);
  const lastDay = Math.max(...lines.flatMap(([, days]) => days));
  const rooms = lines[0][1].length;
  const x = (day: number): number => MARGIN + (day / lastDay) * (WIDTH - 2 * MARGIN);
  const y = (room: number): number => HEIGHT - MARGIN - (room / rooms) * (HEIGHT - 2 * MARGIN);
  const text = (left: number, top: number, words: string, colour = '#333'): string =>
    `<text x="${left}" y="${top}" fill="${colour}">${words}</text>`;
  const drawn = lines.flatMap(([name, days], at) => [
    `<polyline fill="none" stroke="${COLOURS[at]}" stroke-width="3" points="${[0, ...days]
      .map((day, room) => `${x(day).toFixed(1)},${y(room).toFixed(1)}`)
      .join(' ')}"/>`,
    text(MARGIN + 20, MARGIN + 24 * at, `${name}: ${days.at(-1)!.toFixed(0)} days`, COLOURS[at]),
  ]);
  const weeks = Array.from({ length: Math.floor(lastDay / 7) + 1 }, (_, week) => x(7 * week));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" font-family="sans-serif">
<rect width="100%" height="100%" fill="#fff"/>
${weeks.map((left) => `<path d="M${left} ${y(0)}V${y(rooms)}" stroke="#ddd"/>`).join('')}
${drawn.join('\n')}
${text(MARGIN, HEIGHT - 20, 'weeks')}${text(10, y(rooms) + 4, `room ${rooms}`)}
</svg>
`;
}
