import type { Paint } from '#assets/rooms/art/paints';
import { along, type Builds, ball, block, card, drum, glow, prop } from '#tools/art/rooms/builds/kit';
import { box, disc, path } from '#tools/art/ui/draw';

const paper: Paint = ['#ffffff', '#f8eedf', '#d8c5ae'];

export const builds: Builds = {
  /** The drawing table is in the way of the party. */
  drawingTable: ({ main, trim, accent }) => [
    ...[-46, 46].map((x) => block([x, 0, 0], [6, 74, 40], trim, 1)),
    block([0, 72, 0], [120, 6, 60], main, 2),
    block([0, 78, -10], [96, 34, 5], main, 2),
    block([0, 82, -7], [84, 26, 1], paper, 0.5),
    ...[-30, -18, 20].map((x, i) => drum([x, 78, 14], 4, 30 + i * 4, [accent, paper, trim][i]!)),
    prop('potted-plant', 46, 78, 10, 30),
  ],
  /** A tailor's dummy that is dressed for the party. */
  mannequin: ({ main, trim, accent, isOld }) => [
    drum([0, 0, 0], 18, 4, trim),
    drum([0, 4, 0], 2.6, 66, trim),
    drum([0, 62, 0], 15, 22, main, 13),
    drum([0, 84, 0], 13, 36, main, 20),
    ball([0, 118, 0], 12, main, 0.6),
    drum([0, 126, 0], 4, 12, main),
    drum([0, 136, 0], 6, 5, trim),
    ...(isOld ? [] : [prop('sunglasses', 0, 96, 12, 22), prop('top-hat', 0, 138, 4, 36)]),
    drum([0, 84, 0], 14.5, 5, accent),
  ],
  pinboard: ({ main, trim }) => [
    block([0, 0, 2], [104, 70, 5], trim, 2),
    card([0, 0, 5], 100, 70, () =>
      [
        box(-46, -64, 92, 58, 2, { fill: main[1] }),
        box(-40, -58, 30, 22, 1, { fill: '#fff8e6' }),
        path('M-36 -40V-48L-25 -55L-14 -48V-40Z', { stroke: '#4d8fd6', thick: 2.4 }),
        ...['#f2705f', '#f2b53c', '#3fa99b'].map((fill, i) => box(-2 + i * 14, -58, 12, 16, 1, { fill })),
        box(-38, -30, 22, 20, 1, { fill: '#cfeefb' }),
        path('M-4 -14Q6 -32 16 -20T38 -30', { stroke: '#ea6690', thick: 3 }),
        disc(-25, -58, 2.4, { fill: '#f4655a' }),
      ].join(''),
    ),
  ],
  flamingo: ({ main, trim }) => [
    drum([0, 0, 0], 34, 6, trim),
    prop('flamingo', -10, 4, 4, 118),
    prop('palm-tree', 24, 4, -10, 128),
    ball([28, 6, 14], 8, main),
  ],
  robot: ({ main, trim, accent }) => [
    ...[-12, 12].map((x) => block([x, 0, 0], [13, 36, 16], trim, 3)),
    block([0, 36, 0], [56, 50, 34], main, 5),
    block([0, 92, 0], [44, 34, 30], main, 7),
    drum([0, 86, 0], 9, 6, trim),
    ...[-10, 10].map((x) => ball([x, 104, 16], 6, accent)),
    block([0, 50, 18], [34, 22, 2], accent, 2),
    ...[-34, 34].map((x) => drum([x, 44, 0], 6, 40, trim)),
    drum([0, 126, 0], 1.6, 14, trim),
    ball([0, 138, 0], 5, accent),
    glow([0, 76, 20], 56, accent[0]),
  ],
  circus: ({ main, trim, accent }) => [
    drum([0, 0, 0], 34, 26, main, 28),
    ...along(7, 60).map((x, i) =>
      block([x, 2, 30 - Math.abs(x) * 0.3], [7, 20, 2], i % 2 ? accent : trim, 1),
    ),
    prop('elephant', 0, 26, 2, 76),
    ball([0, 96, 6], 15, accent),
    prop('party-popper', 40, 0, 14, 40),
  ],
  cat: ({ main, trim }) => [
    drum([0, 0, 0], 30, 26, main, 32),
    drum([0, 26, 0], 30, 4, trim),
    prop('cat', 0, 26, 4, 42),
  ],
  speaker: ({ main, trim }) => [
    block([0, 0, 0], [100, 150, 70], main, 8),
    ...[38, 104].map((y, i) =>
      card(
        [0, y - 30, 36],
        80,
        80,
        () =>
          disc(0, -32, i ? 22 : 32, { fill: main[2], stroke: trim[1], thick: 6 }) +
          disc(0, -32, i ? 8 : 12, { fill: trim[0] }),
      ),
    ),
  ],
  beams: ({ main, trim, accent }) => [
    card([0, 0, 0], 900, 360, (ink) =>
      [
        [-300, main],
        [-110, trim],
        [110, accent],
        [300, main],
      ]
        .map(([x, paint]) => {
          const [light] = paint as Paint;
          return path(`M0 -330L${(x as number) - 70} 0H${(x as number) + 70}Z`, {
            fill: ink.down(`${light}/0.6`, `${light}/0.05`),
          });
        })
        .join(''),
    ),
  ],
};
