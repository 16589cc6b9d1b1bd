import { disc, group, oval, path } from '../../ui/draw';
import { fist } from '../clothes';
import { irises, skins } from '../colours';
import { beardOutline } from '../features';
import type { Person } from '../Person';
import { cloth, hairPaint, leaf, outlined, smooth, strands } from '../strokes';

/** Feathers all along a line. */
function boa(points: readonly (readonly [x: number, y: number])[]): string {
  const puffs = points.flatMap(([x, y], i) => {
    const [nextX, nextY] = points[i + 1] ?? [x, y];
    return [
      { x, y },
      { x: (x + nextX) / 2, y: (y + nextY) / 2 },
    ];
  });
  const feathers = puffs.flatMap(({ x, y }, i) =>
    [0, 1, 2].map((feather) => {
      const angle = i * 2.4 + feather * 2.09;
      const at = (turn: number, length: number) =>
        [x + Math.cos(angle + turn) * length, y + Math.sin(angle + turn) * length] as const;
      return leaf(...at(0, 6), ...at(0.7, 21), ...at(0, 30), 4);
    }),
  );
  return [
    ...puffs.map(({ x, y }, i) =>
      oval(x + ((i % 3) - 1) * 5, y + (i % 2 ? -9 : 7), 31 + (i % 3) * 3, 30, { fill: '#f07fae' }),
    ),
    ...puffs.map(({ x, y }, i) =>
      oval(x + ((i % 3) - 1) * 5, y + (i % 2 ? -15 : 0), 21, 18, { fill: '#f8a2c5', opacity: 0.8 }),
    ),
    path(feathers.join(''), { fill: '#ffd3e4' }),
  ].join('');
}

/** People of the theatre. */
export const stage = {
  Amber: {
    backdrop: ['#d9f0ff', '#8accf4'],
    skin: 'rosy',
    hair: '#d9a43e',
    cloth: '#f0679a',
    shoulders: 166,
    neck: 40,
    face: { temples: 128, cheeks: 120, jaw: 86, jawLevel: 112, chin: 24, chinLevel: 166 },
    eyes: { iris: irises.blue, lashes: 2, width: 35, height: 37, shadow: '#c98ad6', tilt: 9 },
    lips: '#e0334f',
    nose: ['up', 0.95],
    brows: { thick: 5, arch: 17, colour: '#a8742c' },
    tilt: -7,
    ear: 0,
    mouthWidth: 46,
    draw(ink) {
      const hair = ink.slant('#fff0b4', '#f6cf6e', '#d3973a');
      return {
        hairBehind: path(
          smooth(
            '20,-250 -90,-236 -176,-150 -190,-30 -226,60 -214,150 -236,226 -170,286 -90,270 100,262 170,288 226,226 200,150 212,70 172,-20 166,-150 110,-232',
          ),
          { fill: ink.down('#d99b3c', '#a86a22') },
        ),
        clothes:
          // The front of her dress, under a feather boa.
          path('M-96 240Q0 400 100 240L110 520H-110Z', { fill: cloth(ink, '#d94a80') }) +
          boa([
            [-190, 480],
            [-206, 430],
            [-204, 380],
            [-180, 334],
            [-136, 308],
            [-92, 310],
            [-50, 332],
            [-6, 346],
            [40, 340],
            [84, 316],
            [130, 306],
            [176, 328],
            [206, 374],
            [210, 424],
            [196, 480],
          ]),
        // A beauty spot.
        marks: disc(72, 92, 4.5, { fill: '#7a3a2c' }),
        hair:
          path(
            smooth(
              '-46,-232! -120,-206 -176,-120 -170,-20 -196,60 -180,120 -204,186! -146,170 -128,110 -140,50 -118,-10 -112,-60 -74,-116 -34,-160! 30,-92 92,-70 126,-20 116,50 140,110 124,166 166,186! 192,120 168,60 178,-10 172,-130 110,-226 20,-256',
            ),
            { fill: hair },
          ) +
          strands(
            '#fff6cf',
            0.75,
            [-150, 110, -170, 50, -140, -10, 6],
            [-140, -30, -140, -130, -60, -196, 7],
            [-20, -176, 40, -112, 120, -76, 7],
            [-10, -206, 80, -176, 146, -80, 7],
            [152, 30, 130, 80, 154, 140, 6],
            [20, -234, 110, -214, 156, -120, 5],
          ) +
          strands(
            '#b9792a',
            0.5,
            [-34, -160, -16, -200, -44, -230, 3],
            [-160, 60, -150, 100, -172, 160, 4],
            [126, 0, 116, 60, 138, 120, 4],
          ),
        // A star in her hair.
        above: group(
          { move: 'translate(-112 -130) rotate(-16)' },
          outlined(
            3,
            path('M0 -40L11 -13L40 -12L17 6L26 34L0 18L-26 34L-17 6L-40 -12L-11 -13Z', {
              fill: cloth(ink, '#ffd84a', 0.5),
            }),
          ),
        ),
      };
    },
  },
  Margo: {
    backdrop: ['#e0f6e4', '#86cf9b'],
    skin: 'fair',
    hair: '#8c2f3f',
    cloth: '#2f7f6b',
    shoulders: 160,
    neck: 36,
    face: { temples: 116, cheeks: 110, jaw: 80, jawLevel: 118, chin: 20, chinLevel: 178 },
    eyes: { iris: irises.violet, lashes: 2, width: 35, height: 34, shadow: '#4f9f86', tilt: 11 },
    lips: '#a8203c',
    nose: ['up', 1.1],
    noseLevel: 66,
    mouthLevel: 116,
    brows: { thick: 5, arch: 23, length: 38, y: -4 },
    tilt: -9,
    ear: 0.85,
    y: 58,
    size: 0.97,
    lean: -2,
    mouthWidth: 38,
    x: -34,
    nature: 'proud',
    draw(ink) {
      const hair = ink.slant('#d46a72', '#9a3547', '#561828');
      return {
        hairBehind: path(
          smooth(
            '10,-346 -80,-340 -140,-286 -150,-200 -140,-90 -130,10 -100,50 90,40 122,0 132,-90 146,-200 140,-290 90,-338',
          ),
          { fill: '#6a2030' },
        ),
        clothes:
          path('M-66 240Q4 420 74 240Q4 320 -66 240Z', { fill: skins.fair.tones[0] }) +
          path(
            smooth('-60,222 -130,190 -176,214 -168,280 -110,340 -60,430 4,470! -40,360 -72,280') +
              smooth('66,222 136,190 184,214 176,280 118,340 66,430 4,470! 48,360 80,280'),
            { fill: cloth(ink, '#246656') },
          ) +
          strands('#7fd0b4', 0.6, [-150, 220, -130, 310, -50, 410, 5], [158, 220, 138, 310, 60, 410, 5]) +
          // Pearls with a pendant.
          path('M-44 250Q4 300 50 250', { stroke: '#fff8ea', thick: 13, dash: '0.1 15' }) +
          outlined(3, path('M4 286Q22 314 4 328Q-14 314 4 286Z', { fill: '#46c0b4' })),
        hair:
          path(
            smooth(
              '-118,0! -140,-80 -146,-200 -120,-300 -30,-346 70,-340 136,-290 140,-190 126,-80 112,-6! 104,-60 76,-110! 30,-92 -20,-108 -50,-140! -80,-100 -100,-60 -106,10',
            ),
            { fill: hair },
          ) +
          strands(
            '#f0a0a0',
            0.7,
            [-110, -60, -130, -190, -40, -316, 7],
            [-70, -116, -80, -220, 10, -320, 7],
            [-20, -120, 0, -220, 60, -316, 6],
            [50, -110, 90, -200, 100, -300, 6],
            [100, -90, 130, -180, 126, -260, 5],
          ) +
          // A white strand.
          path(smooth('-44,-146 -56,-230 -20,-326 8,-340 -16,-250 -22,-130'), {
            fill: '#fff3ea',
            opacity: 0.92,
          }),
        // A rose and an earring.
        above:
          group(
            { move: 'translate(-126 -116)' },
            outlined(
              3,
              path(leaf(-10, 20, -40, 34, -54, 62, 13) + leaf(14, 24, 8, 46, -8, 66, 11), {
                fill: '#4f9a4a',
              }) + oval(0, 0, 36, 34, { fill: cloth(ink, '#e8384f', 0.35) }),
            ) + path('M-16 -4Q-2 -24 16 -6Q20 16 0 16Q-14 14 -8 0Q0 -8 8 2', { stroke: '#8f1830', thick: 5 }),
          ) + outlined(3, path('M-112 62L-104 92L-112 104L-120 92Z', { fill: '#46c0b4' })),
        hand: fist(ink, {
          skin: skins.fair,
          at: [214, 366],
          turn: 4,
          sleeve: '#2f7f6b',
          cuff: '#fff6ee',
          // A fan.
          holds: [-54, -36, -18, 0, 18, 36, 54]
            .map((a) =>
              group(
                { move: `rotate(${a} 0 20)` },
                path('M-7 20L-27 -160Q0 -184 27 -160L7 20Z', { fill: a % 36 ? '#b3263f' : '#d8405a' }) +
                  disc(0, -160, 9, { fill: '#ffd9a0' }) +
                  path('M0 10V-140', { stroke: '#ffe0b0', thick: 4 }),
              ),
            )
            .join(''),
        }),
      };
    },
  },
  Cavalier: {
    backdrop: ['#ffe8b8', '#eeb23f'],
    skin: 'tan',
    hair: '#4a2c1c',
    cloth: '#a8283a',
    shoulders: 192,
    neck: 48,
    face: { temples: 122, cheeks: 114, jaw: 90, jawLevel: 118, chin: 22, chinLevel: 184 },
    eyes: { iris: irises.green, width: 33, height: 33, tilt: 6 },
    nose: ['long', 1.08],
    noseLevel: 68,
    mouthLevel: 124,
    brows: { thick: 8, arch: 19, length: 38 },
    tilt: -5,
    ear: 0,
    mouthWidth: 34,
    y: 26,
    x: 34,
    size: 0.92,
    lean: -2,
    nature: 'proud',
    draw(ink) {
      const hair = hairPaint(ink, '#6a4028');
      return {
        hairBehind: path(
          smooth(
            '0,-200 -110,-180 -168,-80 -190,40 -176,130 -214,210 -150,262 -80,220 90,220 150,258 206,204 170,130 182,40 160,-80 100,-180',
          ),
          { fill: ink.down('#5a3420', '#33190f') },
        ),
        // A lace collar over a doublet.
        clothes:
          path(
            smooth(
              '-80,224 -150,250 -196,300 -170,318 -150,344 -116,334 -86,356 -50,336 -20,350 4,320 30,350 60,336 96,356 124,334 158,344 178,316 202,298 156,250 88,224 4,292',
            ),
            { fill: ink.slant('#ffffff', '#fff6e8', '#dccab0') },
          ) +
          path(
            'M-150 330Q-120 300 -100 262M-84 342Q-66 310 -56 280M96 342Q80 310 66 280M158 330Q130 300 110 262',
            { stroke: '#cdb99a', thick: 4 },
          ) +
          path('M4 350V520', { stroke: '#6b1424', thick: 6 }) +
          [380, 424]
            .map(
              (y) =>
                path(`M-70 ${y}H78`, { stroke: '#ffd04a', thick: 8 }) + disc(4, y, 10, { fill: '#ffd04a' }),
            )
            .join(''),
        beard: path(smooth('16,142! -10,160 -2,196 18,222! 38,194 42,160'), {
          fill: hairPaint(ink, '#5a3420'),
        }),
        moustache:
          path(
            smooth(
              '20,92! -10,88 -50,100 -84,90 -104,62! -108,98 -74,116 -30,110 20,100 66,110 108,112 132,84 124,56! 112,86 86,96 50,86',
            ),
            { fill: '#4a2c1c' },
          ) + strands('#a87a58', 0.7, [-80, 104, -44, 104, 6, 95, 2.5], [36, 94, 70, 104, 108, 98, 2.5]),
        hair:
          path(
            smooth(
              '-30,-160! -110,-130 -154,-50 -160,40 -142,110 -168,176! -118,156 -112,90 -126,30 -110,-40 -76,-90 -20,-120!',
            ) +
              smooth(
                '10,-130! 70,-110 108,-50 116,30 106,90 120,152 164,170! 142,110 160,40 146,-50 100,-130!',
              ),
            { fill: hair },
          ) +
          strands(
            '#b98a62',
            0.65,
            [-140, 100, -150, 20, -110, -80, 5],
            [-126, 20, -116, -50, -60, -112, 4],
            [130, 100, 146, 20, 110, -70, 5],
          ),
        // A hat with a feather.
        above:
          outlined(
            3,
            path(
              smooth(
                '-216,-52 -240,-90 -150,-118 -110,-186 -60,-226 40,-232 106,-196 128,-128 200,-146 236,-190! 250,-120 190,-76 60,-92 -80,-74',
              ),
              { fill: cloth(ink, '#8f2436', 0.25) },
            ),
          ) +
          path('M-126 -122Q0 -166 132 -128L128 -102Q0 -138 -128 -94Z', { fill: '#ffd04a' }) +
          outlined(
            3,
            path(
              smooth(
                '96,-146 40,-220 -60,-280 -190,-286 -270,-230 -290,-150! -250,-190 -230,-180! -210,-206 -180,-196! -150,-214 -110,-196! -70,-200 -20,-164! 30,-160 84,-130',
              ),
              { fill: ink.across('#f5bd5c', '#fff3dc', '#ffffff') },
            ),
          ) +
          path(leaf(90, -142, -40, -260, -262, -190, 5), { fill: '#e0a23c', opacity: 0.8 }) +
          outlined(3, disc(96, -140, 16, { fill: cloth(ink, '#46c0b4', 0.5) })),
      };
    },
  },
  Diego: {
    backdrop: ['#ffd9e6', '#f07fa8'],
    skin: 'olive',
    hair: '#241614',
    cloth: '#4a4aa8',
    shoulders: 226,
    neck: 64,
    face: { temples: 134, cheeks: 136, jaw: 128, jawLevel: 118, chin: 62, chinLevel: 180 },
    eyes: { iris: irises.brown, width: 32, height: 33 },
    nose: ['broad', 1.12],
    noseLevel: 58,
    mouthLevel: 114,
    brows: { thick: 13, arch: 11, length: 42 },
    tilt: -5,
    lean: -3,
    ear: 1,
    lips: '#a0644c',
    mouthWidth: 56,
    x: -30,
    laugh: 'roar',
    draw(ink, at) {
      const hair = ink.slant('#7a5248', '#3c2521', '#1e100e');
      const beard = beardOutline(at.face, 7, 104, 54, 1, 24);
      return {
        hairBehind:
          path(
            smooth(
              '0,-250 -120,-222 -178,-126 -170,-20 -200,60 -176,120 -222,196! -150,186 -112,214! -60,150 80,140 116,212! 150,184 214,192! 178,116 194,46 166,-20 172,-126 116,-222',
            ),
            { fill: '#241412' },
          ) +
          strands(
            '#6a463e',
            0.7,
            [-160, 0, -184, 70, -160, 150, 5],
            [-150, 60, -160, 130, -190, 184, 5],
            [158, 0, 180, 60, 160, 140, 5],
          ),
        clothes:
          path('M-84 226Q4 420 92 226Q4 320 -84 226Z', { fill: skins.olive.tones[1] }) +
          path('M-78 218Q-70 360 4 470Q78 360 88 218L132 236Q150 380 40 520H-32Q-142 380 -122 236Z', {
            fill: cloth(ink, '#e0708f'),
          }) +
          path('M-74 222Q-62 350 4 452Q70 350 84 222Q4 330 -74 222Z', { fill: skins.olive.tones[1] }) +
          path('M-108 238Q-124 380 -28 500M118 238Q134 380 36 500', {
            stroke: '#ffd9a0',
            thick: 6,
            dash: '1 12',
          }) +
          // Hair on his chest.
          path('M-24 322l8 12M2 332l5 12M28 318l-4 12', { stroke: '#241412', thick: 4, opacity: 0.5 }),
        // Stars.
        pattern: (
          [
            [-170, 330],
            [-180, 420],
            [-130, 470],
            [170, 330],
            [184, 420],
            [140, 480],
          ] as const
        )
          .map(([x, y]) =>
            path(
              `M${x} ${y - 17}L${x + 5} ${y - 5}L${x + 17} ${y}L${x + 5} ${y + 5}L${x} ${y + 17}L${x - 5} ${y + 5}L${x - 17} ${y}L${x - 5} ${y - 5}Z`,
              { fill: '#ffd04a', opacity: 0.85 },
            ),
          )
          .join(''),
        // Stubble.
        marks: path(beard, { fill: '#2a1814', opacity: 0.5, filter: 'url(#soft3)' }),
        moustache: path(
          smooth('20,64 -14,62 -54,74 -84,94! -44,88 0,80 20,78 44,80 86,86 112,84! 88,66 50,58'),
          { fill: '#2a1814' },
        ),
        hair:
          path(
            smooth(
              '-132,24! -152,-60 -154,-150 -104,-228 -20,-262 80,-250 146,-186 152,-90 126,14! 116,-40 104,-88 66,-122 14,-98! -36,-128 -86,-98 -108,-50 -114,24!',
            ),
            { fill: hair },
          ) +
          strands(
            '#a8786a',
            0.7,
            [-110, -60, -134, -150, -80, -214, 6],
            [-70, -108, -80, -180, -10, -244, 7],
            [-10, -114, 0, -190, 60, -236, 6],
            [40, -112, 70, -170, 110, -204, 6],
            [100, -86, 128, -130, 134, -170, 5],
          ),
        hand: fist(ink, {
          skin: skins.olive,
          at: [226, 350],
          turn: 6,
          sleeve: '#4a4aa8',
          cuff: '#33337f',
          // A megaphone.
          holds: group(
            { move: 'translate(0 -92) rotate(-10)' },
            path('M-70 -22L60 -76V72L-70 22Z', { fill: cloth(ink, '#fff6e6', 0) }) +
              path('M60 -86Q92 -2 60 84Q40 -2 60 -86Z', { fill: cloth(ink, '#ea5f86') }) +
              path('M-92 -26H-64V26H-92Z', { fill: '#7b4fc9' }) +
              path('M-20 10H10V70H-20Z', { fill: '#7b4fc9' }) +
              path('M-40 -14L40 -44', { stroke: '#fff', thick: 8 }) +
              path('M94 -48L122 -66M102 -2H134M94 44L122 62', { stroke: '#fff', thick: 10 }),
          ),
        }),
      };
    },
  },
} satisfies Record<string, Person>;
