import { type CastName, cast } from '../../people/cast';
import { arm, body, DOLL, face, type Hairstyle, hair, legs, madeUp, outlined } from '../../people/doll';
import { box, disc, group, type Ink, oval, path, starPath } from '../../ui/draw';
import { type Build, type Builds, card, type Kit } from './kit';

const both = [-1, 1];

/** One layer of a dressed figure. */
const layer =
  (draw: (kit: Kit, ink: Ink) => string): Build =>
  (kit) => [card([0, 0, 0], DOLL.width, DOLL.height, (ink) => draw(kit, ink))];

/** A garment with a dark line around it. `cloth` is its main paint. */
const sewn = (draw: (kit: Kit, cloth: string, ink: Ink) => string): Build =>
  layer((kit, ink) => outlined(draw(kit, ink.across(...kit.main), ink)));

const sleeves = (paint: string, thick: number): string =>
  both.map((side) => path(arm(side), { stroke: paint, thick })).join('');

const TRUNK = 'M-30 -206Q0 -196 30 -206L34 -186L23 -162L29 -132H-29L-23 -162L-34 -186Z';
const VEST = 'M-22 -196Q0 -180 22 -196L26 -186L21 -162L26 -142Q0 -134 -26 -142L-21 -162L-26 -186Z';
const TIGHTS =
  'M-26 -134H26L24 -66Q23 -38 19 -8H7Q4 -40 6 -68L0 -114L-6 -68Q-4 -40 -7 -8H-19Q-23 -38 -24 -66Z';
const SHORTS = 'M-27 -144H27L30 -112H4L0 -120L-4 -112H-30Z';

const dots = (colour: string): string =>
  Array.from({ length: 16 }, (_, i) =>
    disc(-20 + ((i * 13) % 40), -190 + ((i * 23) % 74), 2, { fill: colour }),
  ).join('');
const stripes = (colour: string): string =>
  [-186, -176, -166, -156, -146, -136, -126]
    .map((y) => path(`M-22 ${y}H22`, { stroke: colour, thick: 2.6 }))
    .join('');
const hearts = (colour: string): string =>
  [-14, 0, 14]
    .flatMap((x, i) =>
      [-174 + i * 6, -150 + i * 4].map((y) =>
        path(`M${x} ${y}q-5 -4 -3.6 -7q2 -3 3.6 0q2 -3 3.6 0q1.4 3 -3.6 7Z`, { fill: colour }),
      ),
    )
    .join('');

/** Underwear: a vest and shorts with a pattern. */
const comfy = (pattern: (colour: string) => string): Build =>
  sewn(
    ({ trim, accent }, cloth) =>
      path(VEST, { fill: cloth }) +
      path(SHORTS, { fill: cloth }) +
      both
        .map((side) => path(`M${side * 20} -194L${side * 15} -207`, { stroke: trim[1], thick: 4 }))
        .join('') +
      pattern(accent[0]) +
      path('M-26 -142Q0 -134 26 -142', { stroke: trim[1], thick: 3 }),
  );

/**
 * Draws the shoe on the right and mirrors it. Toes point outwards, so a shoe is recognised by its outline.
 */
const shoes = (draw: (kit: Kit, cloth: string) => string): Build =>
  sewn((kit, cloth) => draw(kit, cloth) + group({ move: 'scale(-1 1)' }, draw(kit, cloth)));

/** Layers that fit every figure. The rooms in which somebody is dressed call them `own/…`. */
const shared: Builds = {
  /** An almost invisible dot, as an empty picture stops `npm run art`. */
  nothing: () => [card([0, 0, 0], 8, 8, () => disc(0, -4, 2, { fill: '#ffffff', opacity: 0.02 }))],
  plainVest: comfy(() => ''),
  dottedVest: comfy(dots),
  stripedVest: comfy(stripes),
  heartVest: comfy(hearts),

  skirt: sewn(
    ({ accent }, cloth) =>
      path('M-23 -160H23L42 -92Q0 -80 -42 -92Z', { fill: cloth }) +
      path('M-12 -154L-20 -88M0 -154V-85M12 -154L20 -88', { stroke: accent[2], thick: 1.6, opacity: 0.6 }) +
      path('M-23 -160H23L24.6 -154H-24.6Z', { fill: accent[1] }),
  ),
  trousers: sewn(
    ({ trim, accent }, cloth) =>
      // The gap between the legs is narrow, as boots would show through it.
      path('M-24 -160H24L31 -118L27 -14H2L0 -112L-2 -14H-27L-31 -118Z', { fill: cloth }) +
      path('M-24 -159H24L25 -153H-25Z', { fill: trim[1] }) +
      both.map((side) => path(`M${side * 26} -20H${side * 5}`, { stroke: accent[0], thick: 6 })).join('') +
      disc(0, -156, 3, { fill: accent[0] }),
  ),
  longSkirt: sewn(
    ({ trim, accent }, cloth) =>
      path('M-23 -160H23Q46 -90 48 -26Q0 -12 -48 -26Q-46 -90 -23 -160Z', { fill: cloth }) +
      [-96, -62, -30]
        .map((y, i) =>
          path(`M${-36 - i * 5} ${y}Q0 ${y + 13} ${36 + i * 5} ${y}`, {
            stroke: i % 2 ? trim[0] : accent[0],
            thick: 5,
          }),
        )
        .join('') +
      path('M-23 -160H23L24.8 -154H-24.8Z', { fill: trim[1] }),
  ),
  blouse: sewn(
    ({ trim, accent }, cloth) =>
      both
        .map((side) =>
          path(
            `M${side * 26} -204Q${side * 54} -198 ${side * 47} -166Q${side * 36} -160 ${side * 32} -172Z`,
            { fill: cloth },
          ),
        )
        .join('') +
      path(TRUNK, { fill: cloth }) +
      path('M-16 -206L0 -186L16 -206', { stroke: trim[0], thick: 6 }) +
      path('M0 -186L-10 -178M0 -186L10 -178M0 -186L-5 -168M0 -186L5 -168', { stroke: accent[1], thick: 4 }),
  ),
  jacket: sewn(
    ({ trim, accent }, cloth) =>
      path(TRUNK, { fill: trim[0] }) +
      sleeves(cloth, 18) +
      both
        .map((side) =>
          path(
            `M${side * 31} -207L${side * 9} -206L${side * 7} -130H${side * 31}L${side * 24} -162L${side * 34} -186Z`,
            { fill: cloth },
          ),
        )
        .join('') +
      both
        .map((side) => path(`M${side * 12} -205L${side * 8} -176`, { stroke: accent[1], thick: 6 }))
        .join('') +
      [-176, -158].map((y) => disc(0, y, 2.4, { fill: accent[1] })).join(''),
  ),
  sweater: sewn(
    ({ trim, accent }, cloth) =>
      sleeves(cloth, 19) +
      path(TRUNK, { fill: cloth }) +
      path('M-16 -206Q0 -194 16 -206', { stroke: trim[1], thick: 8 }) +
      path('M-30 -134H30', { stroke: trim[1], thick: 8 }) +
      path(starPath(0, -166, 5, 16, 7), { fill: accent[0] }),
  ),
  pumps: shoes(
    ({ accent }, cloth) =>
      path('M4 -18Q9 -8 18 -8Q32 -7 33 2Q33 4 30 4H20Q14 0 11 0V6H4Z', { fill: cloth }) +
      disc(23, -3, 3, { fill: accent[0] }),
  ),
  boots: shoes(
    ({ trim }, cloth) =>
      path('M3 -58H24L22 -18Q35 -15 35 -3V2H4Z', { fill: cloth }) +
      path('M3 -55H24M4 2H35', { stroke: trim[1], thick: 5 }),
  ),
  sneakers: shoes(
    ({ trim, accent }, cloth) =>
      path('M4 -21H16Q20 -12 29 -11Q35 -9 35 0H4Z', { fill: cloth }) +
      path('M5 1H34', { stroke: trim[0], thick: 5 }) +
      path('M13 -13L19 -17M17 -9L23 -13', { stroke: accent[0], thick: 2.4 }),
  ),
  handbag: sewn(
    ({ trim, accent }, cloth) =>
      path('M46 -112Q46 -136 59 -136Q72 -136 72 -112', { stroke: trim[1], thick: 4 }) +
      box(36, -114, 46, 36, 8, { fill: cloth }) +
      path('M36 -102Q59 -84 82 -102', { stroke: trim[1], thick: 3 }) +
      disc(59, -92, 4, { fill: accent[0] }),
  ),
  satchel: sewn(
    ({ trim, accent }, cloth) =>
      path('M-26 -202Q10 -170 40 -122', { stroke: trim[1], thick: 5 }) +
      box(24, -134, 44, 42, 5, { fill: cloth }) +
      path('M24 -134H68V-114L46 -106L24 -114Z', { fill: trim[0] }) +
      disc(46, -111, 3.4, { fill: accent[1] }),
  ),
  basket: sewn(
    ({ trim, accent }, cloth) =>
      path('M40 -116Q58 -152 78 -116', { stroke: trim[1], thick: 5 }) +
      path('M34 -116H84L76 -80H42Z', { fill: cloth }) +
      path('M38 -104H80M40 -92H78', { stroke: trim[2], thick: 2.4 }) +
      [46, 58, 71].map((x, i) => disc(x, -120, 6, { fill: accent[i % 2] })).join(''),
  ),
  beads: layer(({ main, accent }) =>
    outlined(
      ...[-13, -8, -3, 3, 8, 13].map((x, i) =>
        disc(x, -196 + (13 - Math.abs(x)) * 0.7, 3.6, { fill: (i % 2 ? main : accent)[1] }),
      ),
    ),
  ),
  scarf: sewn(
    ({ trim }, cloth) =>
      path('M-18 -208Q0 -192 18 -208L20 -198Q0 -180 -20 -198Z', { fill: cloth }) +
      path('M6 -192L16 -158L4 -156L0 -188Z', { fill: cloth }) +
      path('M4 -156L16 -158', { stroke: trim[0], thick: 4 }),
  ),
  pendant: layer(
    ({ main, accent }) =>
      path('M-14 -206Q0 -176 14 -206', { stroke: main[1], thick: 2.2 }) +
      outlined(path('M0 -188Q-8 -180 0 -170Q8 -180 0 -188Z', { fill: accent[1] })),
  ),
  bangles: layer(({ main, trim }) =>
    outlined(
      ...both.flatMap((side) =>
        [-140, -147].map((y, i) => oval(side * 46, y, 9, 3.6, { stroke: (i ? trim : main)[1], thick: 2.6 })),
      ),
    ),
  ),
  watch: layer(
    ({ main, trim }) =>
      outlined(path('M-55 -142h17', { stroke: main[1], thick: 6 }), disc(-46, -142, 5.6, { fill: trim[0] })) +
      path('M-46 -142v-3M-46 -142h2.4', { stroke: '#3a2430', thick: 1.2 }),
  ),
  pearls: layer(({ main }) =>
    outlined(
      ...both.flatMap((side) =>
        Array.from({ length: 12 }, (_, i) => {
          const turn = (i * Math.PI) / 6;
          return disc(side * 46 + 8.5 * Math.cos(turn), -142 + 4 * Math.sin(turn), 2.2, { fill: main[0] });
        }),
      ),
    ),
  ),
  hoops: layer(({ main }) =>
    outlined(...both.map((side) => disc(side * 39, -240, 6, { stroke: main[1], thick: 2.6 }))),
  ),
  stars: layer(({ main }) =>
    outlined(...both.map((side) => path(starPath(side * 39, -240, 5, 7, 3), { fill: main[1] }))),
  ),
  drops: layer(({ main, accent }) =>
    outlined(
      ...both.flatMap((side) => [
        disc(side * 39, -246, 2.4, { fill: accent[1] }),
        path(`M${side * 39} -243q-6 9 0 13q6 -4 0 -13Z`, { fill: main[1] }),
      ]),
    ),
  ),
  tights: sewn((_, cloth) => path(TIGHTS, { fill: cloth })),
  stripedTights: sewn(
    ({ accent }, cloth) =>
      path(TIGHTS, { fill: cloth }) +
      [-20, -36, -52, -68, -84, -100]
        .map((y) =>
          both
            .map((side) => path(`M${side * 6} ${y}H${side * 22}`, { stroke: accent[1], thick: 5 }))
            .join(''),
        )
        .join(''),
  ),
  dottedTights: sewn(
    ({ accent }, cloth) =>
      path(TIGHTS, { fill: cloth }) +
      Array.from({ length: 18 }, (_, i) =>
        disc((i % 2 ? -1 : 1) * (10 + (i % 3) * 4), -14 - i * 5.4, 2.2, { fill: accent[0] }),
      ).join(''),
  ),

  towel: sewn(
    ({ trim }, cloth) =>
      path('M-29 -188Q0 -178 29 -188L36 -84Q0 -74 -36 -84Z', { fill: cloth }) +
      path('M-34 -98Q0 -88 34 -98', { stroke: trim[1], thick: 5 }) +
      path('M8 -184L14 -84', { stroke: trim[1], thick: 2, opacity: 0.6 }),
  ),
  turban: sewn(
    ({ trim }, cloth) =>
      path('M-39 -270Q-52 -330 4 -330Q54 -326 39 -270Q0 -290 -39 -270Z', { fill: cloth }) +
      path('M-34 -278Q-10 -318 28 -316M-10 -284Q8 -304 34 -296', { stroke: trim[1], thick: 3 }),
  ),
  mask: sewn(
    ({ trim }, cloth) =>
      // With holes for the eyes and the mouth.
      path(
        'M-32 -262Q-34 -216 0 -212Q34 -216 32 -262Q30 -288 0 -290Q-30 -288 -32 -262ZM-26 -259a10 8 0 1 0 21 0a10 8 0 1 0 -21 0ZM5 -259a10 8 0 1 0 21 0a10 8 0 1 0 -21 0ZM-12 -237Q0 -244 12 -237Q0 -222 -12 -237Z',
        { fill: cloth },
      ).replace('<path', '<path fill-rule="evenodd"') +
      path('M-22 -276Q0 -284 20 -276', { stroke: trim[0], thick: 4 }),
  ),
  acne: layer(() =>
    [
      [-24, -246],
      [20, -242],
      [-8, -278],
      [12, -280],
      [26, -252],
      [-14, -226],
    ]
      .map(
        ([x, y]) =>
          disc(x!, y!, 2.4, { fill: '#f26a62' }) + disc(x! - 0.5, y! - 0.6, 0.9, { fill: '#ffe2dc' }),
      )
      .join(''),
  ),
  workClothes: sewn(
    ({ trim }, cloth) =>
      sleeves(trim[1], 17) +
      path(TRUNK, { fill: trim[1] }) +
      path('M-21 -188H21L28 -140L27 -14H5L0 -108L-5 -14H-27L-28 -140Z', { fill: cloth }) +
      both
        .map((side) => path(`M${side * 16} -186L${side * 20} -206`, { stroke: trim[2], thick: 5 }))
        .join('') +
      [
        [-14, -170],
        [12, -150],
        [-18, -110],
        [16, -80],
        [-15, -48],
      ]
        .map(([x, y], i) => oval(x!, y!, 6 + (i % 2) * 3, 4, { fill: '#f4efe6' }))
        .join(''),
  ),
  /** The drops under a shower. */
  spray: layer((_, ink) =>
    Array.from({ length: 46 }, (_, i) =>
      path(`M${-84 + ((i * 0.618) % 1) * 168} ${-20 - ((i * 0.7549) % 1) * 290}l-2 18`, {
        stroke: ink.down('#ffffff', '#8fd3ee'),
        thick: 3.4,
      }),
    ).join(''),
  ),
  /** Somebody under the shower is only a shape in the steam, with foam in the hair. */
  mist: layer(({ main }, ink) => {
    const steam = (x: number, y: number, r: number): string =>
      oval(x, y, r, r * 0.8, { fill: ink.round('#ffffff/0.9', '#ffffff/0.45', '#ffffff/0') });
    const shape = { fill: main[0] };
    return [
      ...[-40, -110, -180, -250].flatMap((y) => [steam(-46, y, 46), steam(46, y - 30, 46)]),
      group(
        { opacity: 0.92 },
        ...both.map((side) => path(arm(side), { stroke: main[0], thick: 14 })),
        path(legs, shape),
        path(TRUNK, shape),
        box(-10, -218, 20, 20, 4, shape),
        oval(0, -252, 36, 41, shape),
      ),
      ...[-30, -17, 0, 16, 29].map((x, i) =>
        disc(x, -284 - (i % 2) * 9 + Math.abs(x) / 2, 13, { fill: '#ffffff' }),
      ),
      steam(-30, -160, 40),
      steam(30, -96, 52),
      steam(-20, -36, 60),
    ].join('');
  }),
  roundGlasses: layer(
    ({ main }) =>
      [-15.6, 15.6]
        .map(
          (x) =>
            disc(x, -259, 11, { fill: '#ffffff', opacity: 0.22 }) +
            disc(x, -259, 11.4, { stroke: main[1], thick: 3 }),
        )
        .join('') + path('M-4.4 -260Q0 -263 4.4 -260', { stroke: main[1], thick: 3 }),
  ),
  squareGlasses: layer(
    ({ main }) =>
      [-15.6, 15.6].map((x) => box(x - 11.5, -268, 23, 18, 4, { stroke: main[2], thick: 3.6 })).join('') +
      path('M-4 -262H4', { stroke: main[2], thick: 3 }),
  ),
  catGlasses: layer(
    ({ main, accent }) =>
      both
        .map(
          (side) =>
            path(
              `M${side * 4} -262L${side * 30} -272Q${side * 29} -250 ${side * 15} -250Q${side * 5} -250 ${side * 4} -262Z`,
              { stroke: main[1], thick: 3.6 },
            ) + disc(side * 28, -270, 2, { fill: accent[0] }),
        )
        .join('') + path('M-4 -261H4', { stroke: main[1], thick: 3 }),
  ),
};

/** Make-up, as `madeUp` paints it. */
const shades: Record<string, readonly [lids: string, lips: string, wing: 'soft' | 'cat' | 'stars']> = {
  rosyLook: ['#f6a7bd', '#e2516f', 'soft'],
  boldLook: ['#8a6bd0', '#b3203f', 'cat'],
  starryLook: ['#63c3c8', '#f0806a', 'stars'],
};

/** The wardrobe of one figure: its own body, face and hair, and what everybody can wear. */
export function wardrobe(name: CastName, hairs: Readonly<Record<string, Hairstyle>>): Builds {
  const curlers = () =>
    Array.from({ length: 9 }, (_, i) => {
      const turn = Math.PI * (1.08 + (i * 0.84) / 8);
      const [x, y] = [Math.cos(turn) * 36, -262 + Math.sin(turn) * 44];
      return group(
        { move: `translate(${x} ${y}) rotate(${(turn * 180) / Math.PI + 90})` },
        box(-9, -6, 18, 12, 5, { fill: i % 2 ? '#ff9dba' : '#9bdcc2' }),
        path('M-4 -6V6M3 -6V6', { stroke: '#ffffff', thick: 1.4 }),
      );
    }).join('');
  return {
    ...shared,
    body: layer((_, ink) => body(ink, name)),
    face: layer((_, ink) => face(ink, name)),
    ...Object.fromEntries(
      Object.entries(shades).map(([look, [lids, lips, wing]]) => [
        look,
        layer((_, ink) => madeUp(ink, name, lids, lips, wing)),
      ]),
    ),
    ...Object.fromEntries(
      Object.entries(hairs).map(([style, one]) => [style, layer((_, ink) => hair(ink, name, one))]),
    ),
    // Rolled up, all hair looks as short as Cheng's.
    curlers: layer(
      (_, ink) => hair(ink, name, { like: 'Cheng', colour: cast[name].hair }) + outlined(curlers()),
    ),
    /** The whole figure in work clothes, with splashes of plaster. */
    dirty: layer((kit, ink) =>
      [
        body(ink, name),
        face(ink, name),
        hair(ink, name, { like: name }),
        // Drawn without a place of their own, as the layer around them has one.
        shared['workClothes']!(kit)
          .map((solid) =>
            solid.draw({
              ink,
              to: () => [0, 0],
              scale: () => 1,
              eye: [0, 0, 0],
              lit: { left: 1, right: 1, front: 1, back: 1 },
            }),
          )
          .join(''),
        ...[
          [-22, -300],
          [10, -308],
          [28, -288],
          [-34, -262],
          [20, -240],
        ].map(([x, y], i) => oval(x!, y!, 6 + (i % 2) * 3, 4, { fill: '#f4efe6', opacity: 0.95 })),
      ].join(''),
    ),
  };
}
