import type { Paint } from '#assets/rooms/art/paints';
import {
  along,
  type Build,
  type Builds,
  ball,
  block,
  card,
  drum,
  glow,
  legs,
  moved,
  prop,
  withoutShadow,
} from '#tools/art/rooms/builds/kit';
import { opening, window } from '#tools/art/rooms/builds/windows';
import { disc, group, oval, path } from '#tools/art/ui/draw';

const street = { view: 'street' } as const;
const [CANVAS_WIDTH, CANVAS_HEIGHT] = [84, 64];

/** Somebody at the table: head and shoulders. */
const sitter = (x: number, y: number, hair: string, shirt: string) =>
  path(`M${x - 6} ${y + 12}Q${x - 6} ${y + 3} ${x} ${y + 3}Q${x + 6} ${y + 3} ${x + 6} ${y + 12}Z`, {
    fill: shirt,
  }) +
  disc(x, y - 1, 4.6, { fill: '#f3c39b' }) +
  path(
    `M${x - 5} ${y}Q${x - 5} ${y - 7} ${x} ${y - 7}Q${x + 5} ${y - 7} ${x + 5} ${y}Q${x} ${y - 4} ${x - 5} ${y}Z`,
    {
      fill: hair,
    },
  );

/** Tom's picture of people at a table, in each state of his work. */
const canvas =
  (state: 'blank' | 'begun' | 'continued' | 'finished'): Build =>
  ({ trim }) => [
    block([0, 0, 10], [CANVAS_WIDTH, CANVAS_HEIGHT, 3], trim, 0.6),
    card([0, 2, 13], CANVAS_WIDTH, CANVAS_HEIGHT, (ink) => {
      const isFinished = state === 'finished';
      const ground = isFinished ? ink.down('#ffd98f', '#f7a97a', '#d9756b') : ink.down('#ffffff', '#f4ecdd');
      const shapes = [
        path(`M${-CANVAS_WIDTH / 2 + 3} 0V${-CANVAS_HEIGHT + 4}H${CANVAS_WIDTH / 2 - 3}V0Z`, {
          fill: ground,
        }),
      ];
      const line = { stroke: '#8a6f63', thick: 1.6 };
      if (state === 'begun') shapes.push(path('M-26 -22H26M-20 -22V-6M20 -22V-6', line));
      const people = [
        sitter(-24, -38, '#b5452c', '#3fa99b'),
        sitter(-10, -41, '#5b3423', '#f2b53c'),
        sitter(4, -40, '#f5c44e', '#ea6690'),
        sitter(18, -39, '#3a2440', '#4d8fd6'),
        sitter(30, -36, '#6b4630', '#4d8fd6'),
      ];
      if (state === 'continued') shapes.push(...people.slice(0, 3));
      if (isFinished)
        shapes.push(disc(0, -50, 16, { fill: ink.round('#fff6c8/0.9', '#fff6c8/0') }), ...people);
      if (state === 'continued' || isFinished)
        shapes.push(
          path('M-34 -26H34L38 -14H-38Z', { fill: isFinished ? '#fff6e4' : '#e9d3b0' }),
          path('M-30 -14V-3M30 -14V-3', { stroke: '#a9683a', thick: 3 }),
          ...[-18, 0, 18].map((x) => oval(x, -20, 5, 2.4, { fill: x ? '#f2705f' : '#7dbb45' })),
        );
      const signature = path('M26 -4q3 -4 5 0t5 -1', { stroke: '#5b3423', thick: 1.4 });
      if (isFinished) shapes.push(signature);
      return shapes.join('');
    }),
  ];

const easelOf =
  (top: Build): Build =>
  (kit) => {
    const { main, trim } = kit;
    return [
      block([0, 0, -22], [6, 150, 6], trim, 1),
      // The legs meet at the top.
      withoutShadow(
        card([0, 0, 4], 92, 150, (ink) =>
          [trim[2], ink.across(trim[0], trim[1])]
            .map((stroke, i) => path('M-40 -3L-7 -146M40 -3L7 -146', { stroke, thick: 8 - 2 * i }))
            .join(''),
        ),
      ),
      block([0, 46, 9], [92, 7, 13], main, 1.5),
      block([0, 118, 6], [36, 6, 8], main, 1.5),
      ...top(kit),
    ];
  };

const tube = (x: number, z: number, paint: Paint, height = 20) => [
  drum([x, 0, z], 7, height, paint),
  drum([x, height, z], 4, 6, ['#ffffff', '#e7e2ea', '#b9b2c0']),
];

export const builds: Builds = {
  blank: canvas('blank'),
  begun: canvas('begun'),
  continued: canvas('continued'),
  finished: canvas('finished'),

  easel: easelOf(({ accent }) => [block([0, 122, 10], [20, 5, 3], accent, 1)]),
  carvedEasel: easelOf(({ main, accent }) => [
    block([0, 122, 4], [58, 9, 8], main, 4),
    ball([0, 128, 5], 8, accent),
    ...[-1, 1].map((side) => ball([side * 30, 124, 5], 5, main)),
  ]),
  popEasel: easelOf(({ accent }) => [
    ball([0, 142, 6], 8, accent),
    withoutShadow(prop('artist-palette', 0, 15, 17, 36)),
  ]),

  atelierWindow: window.bars({ ...street, width: 200, height: 156 }, 5, 4),
  archedWindow: window.arched({ ...street, width: 150, height: 178 }),
  roundWindow: ({ main, trim }) => {
    const outside = { ...street, width: 164, height: 164 };
    const rim = (radius: number, thick: number, paint: Paint, z: number) =>
      card([0, 0, z], 176, 176, (ink) => disc(0, -82, radius, { stroke: ink.down(...paint), thick }));
    return [
      opening(outside, (ink, view) => group({ clip: ink.clip('<circle cx="0" cy="-82" r="78"/>') }, view)),
      rim(78, 13, main, 3),
      rim(70, 4, trim, 4),
      block([0, 8, 4], [4, 148, 2], trim, 0.5),
      block([0, 80, 4], [148, 4, 2], trim, 0.5),
    ];
  },

  recordPlayer: ({ main, trim, accent, isOld }) => [
    ...legs(74, 44, 46, trim),
    block([0, 44, 0], [84, 24, 50], main, 3),
    drum([-12, 68, 0], 18, 2, ['#5b5560', '#3a3540', '#26222c']),
    drum([-12, 70, 0], 6, 0.6, accent),
    block([24, 68, -6], [4, 8, 4], trim, 1),
    block([0, 69, -22], [84, 34, 4], trim, 2),
    ...(isOld ? [] : [prop('musical-notes', 20, 78, 6, 24)]),
  ],
  jukebox: ({ main, trim, accent, isOld }) => [
    block([0, 0, 0], [78, 100, 46], main, 6),
    block([0, 92, 0], [78, 40, 46], main, 20),
    block([0, 18, 23], [58, 40, 2], trim, 3),
    ...along(5, 50).map((x) => block([x, 22, 25], [4, 32, 1], accent, 0.8)),
    block([0, 66, 23], [60, 52, 2], isOld ? trim : ['#fffbe0', '#ffe39a', '#f0b04a'], 16),
    drum([0, 80, 26], 16, 2, ['#5b5560', '#3a3540', '#26222c']),
    ...(isOld ? [] : [glow([0, 94, 28], 60)]),
  ],
  crateStand: ({ main, trim, accent, isOld }) =>
    [main, trim, accent].flatMap((paint, i) => [
      block([(i % 2) * 8 - 4, i * 46, 0], [72 - i * 6, 46, 36], paint, 2),
      block([(i % 2) * 8 - 4, i * 46 + 6, 18], [60 - i * 6, 34, 1.5], [paint[2], paint[2], paint[2]], 2),
      ...(isOld
        ? []
        : [prop(['paintbrush', 'potted-plant', 'artist-palette'][i]!, (i % 2) * 8 - 4, i * 46 + 7, 21, 28)]),
    ]),
  /** Unfinished pictures, on their edges. */
  canvasRack: ({ main, trim, accent, isOld }) => [
    ...[0, 62, 124, 186].map((y) => block([0, y, 0], [126, 6, 44], main, 1)),
    ...[-62, 62].map((x) => block([x, 0, 0], [6, 192, 44], main, 1)),
    ...[6, 68, 130].flatMap((y, row) =>
      along(11, 112).map((x, i) =>
        block([x, y, 2], [6, 34 + ((i * 7 + row * 5) % 4) * 6, 34], i % 4 === row ? accent : trim, 0.8),
      ),
    ),
    ...(isOld ? [] : [prop('bouquet', 30, 192, 0, 34)]),
  ],

  frameTower: ({ main, trim, accent }) => [
    block([0, 0, 0], [92, 8, 52], trim, 2),
    ...[0, 1, 2, 3, 4, 5].flatMap((i) => {
      const [x, y, size] = [i % 2 ? 13 : -13, 8 + i * 24, 56 - i * 5];
      const paint = i % 3 ? main : accent;
      return [
        block([x, y, i * 2 - 6], [size, 5, 5], paint, 1),
        block([x, y + size * 0.7, i * 2 - 6], [size, 5, 5], paint, 1),
        ...[-1, 1].map((side) =>
          block([x + (side * size) / 2, y, i * 2 - 6], [5, size * 0.7 + 5, 5], paint, 1),
        ),
      ];
    }),
  ],
  birdTree: ({ main, trim, accent }) => [
    drum([0, 0, 0], 28, 8, trim),
    drum([0, 8, 0], 4, 128, main, 2.5),
    ...[
      [-34, 96],
      [32, 112],
      [-20, 132],
      [24, 72],
    ].flatMap(([x, y], i) => [
      block([x! / 2, y!, 0], [Math.abs(x!), 3, 3], main, 1),
      prop(i % 2 ? 'bird' : 'dove', x!, y!, 5, 32),
    ]),
    ball([0, 134, 0], 7, accent),
  ],
  soupTins: ({ main, trim, accent }) => [
    block([0, 0, 0], [104, 22, 46], accent, 3),
    ...[3, 2, 1].flatMap((count, row) =>
      along(count, count * 30).flatMap((x) => [
        drum([x, 22 + row * 34, 0], 13, 17, main),
        drum([x, 39 + row * 34, 0], 13, 16, trim),
        ball([x, 33 + row * 34, 13], 3.6, ['#fff0a8', '#f5c44e', '#bd8320']),
      ]),
    ),
  ],

  brushes: ({ main, trim, accent, isOld }) => [
    ...legs(46, 46, 40, main),
    drum([0, 38, 0], 29, 6, main),
    drum([-10, 44, 0], 9, 20, trim, 10),
    ...(isOld ? [] : [prop('paintbrush', -14, 56, 2, 28), prop('crayon', -4, 58, 3, 24)]),
    ...moved(tube(14, 8, accent, 12), [0, 44, 0]),
  ],
  stillLife: ({ main, trim, accent, isOld }) => [
    ...legs(52, 44, 42, main),
    block([0, 42, 0], [64, 6, 50], main, 2),
    block([6, 48, 4], [46, 3, 42], accent, 2),
    ...(isOld
      ? []
      : [
          prop('red-apple', -12, 51, 14, 20),
          prop('grapes', 8, 51, 16, 22),
          prop('bottle-with-popping-cork', 18, 51, 0, 38),
        ]),
    drum([-14, 51, -4], 8, 18, trim, 5),
  ],
  sprayCans: ({ main, trim, accent }) => [
    block([0, 0, 0], [62, 34, 42], main, 4),
    ...[main, trim, accent].flatMap((paint, i) =>
      moved(tube(-18 + i * 18, i % 2 ? 8 : 0, paint, 24), [0, 34, 0]),
    ),
    prop('collision', 0, 4, 22, 26),
  ],

  /** The brick wall that is torn down. Some bricks are missing. */
  partition: ({ main, trim, accent }) => [
    block([0, 0, 0], [330, 322, 16], trim, 1),
    ...Array.from({ length: 20 }, (_, row) =>
      along(9, 326).flatMap((x, i) =>
        (i * 5 + row * 3) % 7
          ? [block([x + (row % 2) * 8 - 4, row * 16 + 1, 9], [33, 13, 2], (i + row) % 4 ? main : accent, 1.5)]
          : [],
      ),
    ).flat(),
    prop('framed-picture', -70, 130, 13, 62),
    prop('spider-web', 120, 240, 13, 70),
  ],
  beams: ({ main, trim }) => [
    block([0, 0, 0], [18, 320, 14], main, 2),
    block([0, 296, 2], [60, 12, 12], trim, 2),
  ],
  rubbish: ({ main, trim, accent }) => [
    ball([-34, 0, 0], 24, main, 0.8),
    block([14, 0, 0], [48, 32, 34], accent, 1),
    prop('newspaper', 14, 26, 10, 34),
    ball([52, 0, 14], 17, trim, 0.8),
  ],
  canvases: ({ main, trim, accent }) => [
    block([-20, 0, 0], [130, 104, 8], main, 1.5),
    block([-20, 8, 5], [114, 88, 2], trim, 1),
    card([-20, 10, 8], 110, 84, () =>
      path('M-30 -40H30M-24 -40V-14M24 -40V-14', { stroke: accent[2], thick: 4 }),
    ),
    block([30, 0, 14], [90, 70, 8], main, 1.5),
    block([30, 7, 19], [76, 56, 2], accent, 1),
  ],
};
