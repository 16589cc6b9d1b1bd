import { disc, group, oval, path } from '../../ui/draw';
import { times } from '../shapes/scatter';
import { type Build, type Builds, body, crack, cushion, legs, shade, side, tear } from './build';

/** Sofas or armchairs of this width, for this many people. */
function seat(width: number, places: number): Builds<'sofa'> {
  const half = width / 2;
  const seats = times(places, (i) => ({
    x: -half + 34 + (i * (width - 68)) / places,
    size: (width - 68) / places,
  }));
  const pillows: Build = ({ ink, accent }) =>
    places > 1
      ? cushion(ink, -half + 74, -112, 34, accent, -10) + cushion(ink, half - 78, -110, 32, accent, 9)
      : cushion(ink, 0, -108, 31, accent, 6);
  const harm: Build = ({ isOld }) => (isOld ? tear(-half * 0.3, -80) + tear(half * 0.44, -140, 0.8) : '');
  return {
    round: (kit) => {
      const { ink, main, trim } = kit;
      return [
        shade(ink, width * 1.02),
        legs(ink, [-half + 40, half - 40], 24, trim, 16, 6),
        body(ink, [-half + 14, -184, width - 28, 140], 56, main),
        ...seats
          .slice(1)
          .map(({ x }) =>
            path(`M${x} -176Q${x - 4} -140 ${x} -100`, { stroke: main[2], thick: 4, opacity: 0.5 }),
          ),
        body(ink, [-half + 8, -72, width - 16, 52], 18, [main[1], main[1], main[2]]),
        ...seats.map(({ x, size }) => body(ink, [x, -98, size - 3, 42], 17, main)),
        pillows(kit),
        ...[-half, half - 52].map((x) => body(ink, [x, -132, 52, 114], 26, main)),
        harm(kit),
      ].flat();
    },
    square: (kit) => {
      const { ink, main, trim } = kit;
      return [
        shade(ink, width),
        legs(ink, [-half + 22, half - 22], 30, trim, 11),
        side(ink, [-half + 6, -36, width - 12, 12], 4, trim),
        ...seats.map(({ x, size }) => body(ink, [x - 2, -168, size + 1, 92], 14, main)),
        ...seats.map(({ x, size }) => body(ink, [x - 2, -92, size + 1, 56], 12, main)),
        ...seats.map(({ x, size }) =>
          path(`M${x + 8} -52H${x + size - 10}`, { stroke: main[2], thick: 3, opacity: 0.4 }),
        ),
        pillows(kit),
        ...[-half, half - 34].map((x) => body(ink, [x, -122, 34, 88], 9, main)),
        harm(kit),
      ].flat();
    },
    buttoned: (kit) => {
      const { ink, main, trim } = kit;
      const rows = [-168, -140, -112];
      const buttons = rows.flatMap((y, row) =>
        times(places * 3 - (row % 2), (i) => {
          const step = (width - 96) / (places * 3);
          const x = -half + 48 + step * (i + (row % 2 ? 1 : 0.5));
          return [
            path(
              `M${x - step / 2} ${y + 24}Q${x} ${y + 6} ${x} ${y}Q${x} ${y + 6} ${x + step / 2} ${y + 24}`,
              {
                stroke: main[2],
                thick: 3,
                opacity: 0.35,
              },
            ),
            disc(x, y, 4.6, { fill: main[2] }),
            disc(x - 1, y - 1.5, 1.8, { fill: '#fff', opacity: 0.6 }),
          ].join('');
        }),
      );
      const back = `M${-half + 16} -60V-150Q${-half + 20} -196 ${-half * 0.5} -190Q0 -214 ${half * 0.5} -190Q${half - 20} -196 ${half - 16} -150V-60Z`;
      return [
        shade(ink, width),
        legs(ink, [-half + 30, half - 30], 26, trim, 18, 8),
        path(back, { fill: ink.down(...main), stroke: trim[1], thick: 7 }),
        ...buttons,
        body(ink, [-half + 18, -92, width - 36, 50], 20, main),
        body(ink, [-half + 10, -54, width - 20, 32], 9, [main[1], main[1], main[2]]),
        ...[-half, half - 44].map((x) =>
          group(
            {},
            side(ink, [x + 4, -112, 36, 92], 10, main),
            disc(x + 22, -112, 25, { fill: ink.round(main[0], main[1]) }),
            disc(x + 22, -112, 12, { fill: trim[1], opacity: 0.8 }),
          ),
        ),
        places > 1 ? cushion(ink, half - 84, -104, 28, kit.accent, 8) : '',
        harm(kit),
      ].flat();
    },
  };
}

export const sofa = seat(410, 2);
export const armchair = seat(214, 1);

export const workChair: Builds<'workChair'> = {
  swivel: ({ ink, main, trim, isOld }) => [
    shade(ink, 130),
    path('M0 -26L-58 -6M0 -26L58 -6M0 -26V-4', { stroke: trim[2], thick: 10 }),
    ...[-60, 0, 60].map((x) => disc(x, -5, 8, { fill: trim[2] })),
    side(ink, [-6, -82, 12, 60], 4, trim),
    body(ink, [-56, -214, 112, 112], 34, main),
    path('M-34 -136Q0 -122 34 -136', { stroke: main[2], thick: 4, opacity: 0.5 }),
    body(ink, [-66, -104, 132, 32], 15, main),
    ...[-74, 60].map((x) => side(ink, [x, -138, 14, 44], 7, trim)),
    isOld ? tear(6, -164, 0.8) : '',
  ],
  shell: ({ ink, main, trim }) => [
    shade(ink, 120),
    legs(ink, [-30, 30], 78, trim, 10, 24),
    path('M-66 -78Q-74 -190 -44 -212Q0 -230 44 -212Q74 -190 66 -78Q0 -58 -66 -78Z', {
      fill: ink.down(...main),
    }),
    path('M-50 -94Q-58 -176 -36 -196Q0 -210 36 -196Q58 -176 50 -94Q0 -80 -50 -94Z', {
      fill: ink.down(main[0], main[1]),
      opacity: 0.8,
    }),
    path('M-40 -190Q0 -204 36 -192', { stroke: '#fff', thick: 6, opacity: 0.5 }),
  ],
  wooden: ({ ink, main, trim, accent }) => [
    shade(ink, 120),
    legs(ink, [-46, 46], 78, trim, 13, 6),
    path('M-50 -80L-56 -206Q0 -232 56 -206L50 -80', { stroke: trim[1], thick: 13 }),
    ...[-28, 0, 28].map((x) => path(`M${x} -90L${x * 1.1} -204`, { stroke: trim[0], thick: 8 })),
    path('M-60 -210Q0 -238 60 -210L58 -186Q0 -212 -58 -186Z', { fill: ink.down(...trim) }),
    body(ink, [-64, -98, 128, 26], 13, main),
    path('M-40 -78H40', { stroke: accent[1], thick: 4, opacity: 0.8 }),
  ],
};

export const chair: Builds<'chair'> = {
  slats: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 130),
    legs(ink, [-50, 50], 74, trim, 12, 4),
    path('M-54 -80L-58 -190M54 -80L58 -190', { stroke: trim[1], thick: 12 }),
    ...[-186, -158, -130].map((y) => body(ink, [-62, y, 124, 18], 7, main)),
    body(ink, [-66, -94, 132, 18], 8, main),
    isOld ? crack(-20, -186) + crack(30, -130) : body(ink, [-56, -108, 112, 20], 9, accent),
  ],
  woven: ({ ink, main, trim, accent }) => [
    shade(ink, 140),
    legs(ink, [-44, 44], 40, trim, 11, 6),
    path('M-74 -44Q-88 -196 0 -200Q88 -196 74 -44Q0 -26 -74 -44Z', { fill: ink.down(...main) }),
    ...times(5, (i) =>
      path(`M${-66 + i * 2} ${-64 - i * 27}Q0 ${-48 - i * 30} ${66 - i * 2} ${-64 - i * 27}`, {
        stroke: main[2],
        thick: 3,
        opacity: 0.45,
      }),
    ),
    ...[-40, -14, 14, 40].map((x) =>
      path(`M${x} -46Q${x * 1.15} -120 ${x * 0.8} -190`, { stroke: main[2], thick: 3, opacity: 0.35 }),
    ),
    path('M-74 -46Q-88 -196 0 -200Q88 -196 74 -46', { stroke: main[0], thick: 10 }),
    cushion(ink, 0, -110, 34, accent, 4),
    body(ink, [-62, -76, 124, 34], 17, accent),
  ],
  iron: ({ ink, main, trim, accent }) => [
    shade(ink, 120),
    path('M-48 -84Q-52 -30 -60 0M48 -84Q52 -30 60 0', { stroke: trim[1], thick: 8 }),
    path('M-50 -84V-150Q-50 -206 0 -206Q50 -206 50 -150V-84', { stroke: trim[1], thick: 9 }),
    path('M0 -200V-92M0 -150Q-34 -164 -30 -128Q-16 -108 0 -122Q16 -108 30 -128Q34 -164 0 -150', {
      stroke: trim[1],
      thick: 6,
    }),
    body(ink, [-60, -104, 120, 24], 12, main),
    path('M-40 -84H40', { stroke: accent[1], thick: 5 }),
  ],
  pouf: ({ ink, main, accent, isOld }) => [
    shade(ink, 150),
    path('M-70 -6Q-88 -48 -66 -84Q0 -104 66 -84Q88 -48 70 -6Q0 10 -70 -6Z', { fill: ink.down(...main) }),
    ...[-40, -14, 14, 40].map((x) =>
      path(`M${x * 0.8} -92Q${x * 1.5} -46 ${x} 0`, { stroke: main[2], thick: 3.5, opacity: 0.45 }),
    ),
    oval(0, -86, 64, 13, { fill: main[0] }),
    disc(0, -87, 8, { fill: accent[1] }),
    isOld ? tear(-20, -44, 0.9) : '',
  ],
  cube: ({ ink, main, trim, accent }) => [
    shade(ink, 140),
    legs(ink, [-52, 52], 16, trim, 12),
    body(ink, [-68, -84, 136, 72], 14, main),
    path('M-66 -52H66', { stroke: accent[1], thick: 12 }),
    ...[-44, -22, 0, 22, 44].map((x) => path(`M${x} -58L${x + 6} -46`, { stroke: main[0], thick: 3 })),
    body(ink, [-70, -102, 140, 26], 12, main),
  ],
  beanbag: ({ ink, main, accent }) => [
    shade(ink, 170),
    path('M-82 -6Q-104 -52 -56 -88Q-40 -146 6 -142Q46 -138 56 -84Q100 -46 80 -4Q0 12 -82 -6Z', {
      fill: ink.down(...main),
    }),
    path('M-58 -84Q0 -48 58 -82M6 -140Q-8 -92 0 -64M-34 -60Q-44 -30 -34 0M38 -60Q48 -30 38 2', {
      stroke: main[2],
      thick: 4,
      opacity: 0.4,
    }),
    path('M-40 -108Q-22 -134 6 -132', { stroke: '#fff', thick: 8, opacity: 0.4 }),
    cushion(ink, 22, -88, 24, accent, 14),
  ],
  stool: ({ ink, main, trim, isOld }) => [
    shade(ink, 110),
    legs(ink, [-38, 38], 92, trim, 11, 12),
    path('M-44 -36H44', { stroke: trim[1], thick: 8 }),
    body(ink, [-56, -112, 112, 26], 13, main),
    isOld ? crack(-10, -110, 0.6) : '',
  ],
};
