import { disc, group, oval, path } from '../../ui/draw';
import { collar, fist } from '../clothes';
import { irises, skins } from '../colours';
import { beardOutline, glasses } from '../features';
import type { Person } from '../Person';
import { cloth, hairPaint, heart, LINE, leaf, outlined, smooth, strands } from '../strokes';

/** Tom, who paints, with his family, and Lotty. */
export const artists = {
  Tom: {
    backdrop: ['#d5f6ee', '#6fcdb8'],
    skin: 'tan',
    hair: '#8a5a2e',
    cloth: '#e39a2c',
    shoulders: 176,
    neck: 44,
    face: { temples: 122, cheeks: 114, jaw: 90, jawLevel: 118, chin: 32, chinLevel: 182 },
    eyes: { iris: irises.sea, width: 33, height: 35, tilt: -2 },
    nose: ['long', 0.92],
    noseLevel: 66,
    mouthLevel: 120,
    brows: { thick: 7, arch: 10 },
    tilt: -7,
    lean: -2,
    ear: 0.95,
    mouthWidth: 38,
    nature: 'dreamy',
    draw(ink, at) {
      const hair = hairPaint(ink, '#a06c3a');
      const beard = beardOutline(at.face, 5, 120, 36, 1, 26);
      return {
        hairBehind: path(
          smooth(
            '0,-214 -100,-200 -158,-110 -166,0 -178,70! -140,84 -120,120! -90,90 90,90 112,116! 132,70 164,60! 142,0 146,-110 90,-204',
          ),
          { fill: '#6b4220' },
        ),
        clothes:
          path('M-60 228L4 350L70 228Q4 300 -60 228Z', { fill: skins.tan.tones[1] }) +
          path('M-64 222L-100 262L-30 340L4 356L40 340L110 262L74 222L4 344Z', {
            fill: cloth(ink, '#f5b548'),
          }) +
          path('M4 356V520', { stroke: '#a8681a', thick: 5, opacity: 0.6 }) +
          disc(20, 396, 7, { fill: '#fff0c8' }) +
          disc(20, 440, 7, { fill: '#fff0c8' }) +
          path(smooth('-130,380 -104,366 -84,384 -96,412 -88,440 -108,420 -134,424 -142,400'), {
            fill: '#3f8fd6',
          }) +
          path(smooth('110,340 132,332 142,350 124,364 108,358'), { fill: '#ea6690' }) +
          oval(92, 392, 8, 7, { fill: '#5cb85a' }),
        marks:
          path(beard, { fill: '#7a4c28', opacity: 0.42, filter: 'url(#soft3)' }) +
          strands(
            '#6b4220',
            0.5,
            [-70, 120, -66, 140, -50, 150, 2.5],
            [-40, 148, -30, 166, -18, 168, 2.5],
            [60, 146, 52, 162, 40, 166, 2.5],
            [90, 110, 88, 126, 78, 136, 2.5],
            [10, 164, 12, 176, 16, 182, 2.5],
          ),
        hair:
          path(
            smooth(
              '-126,-100! -158,-50 -160,30! -140,20 -128,50! -112,0 -108,-50 -70,-66 -50,-40! -30,-74 20,-90 50,-60! 66,-90 100,-76 112,-30 124,30! 140,-20 130,-100 60,-160 -60,-160',
            ),
            { fill: hair },
          ) +
          strands(
            '#e0ad70',
            0.6,
            [-142, 10, -146, -50, -112, -90, 4],
            [-60, -60, -60, -84, -30, -104, 4],
            [40, -74, 40, -92, 20, -108, 4],
          ),
        // A beret.
        above:
          outlined(
            3,
            path(
              smooth(
                '-150,-96 -196,-150 -170,-224 -60,-262 70,-250 140,-190 138,-110 120,-92 0,-122 -120,-86',
              ),
              { fill: cloth(ink, '#4676c9', 0.3) },
            ) + path('M-30 -256Q-36 -284 -22 -290L-8 -284Q-16 -270 -14 -256Z', { fill: '#2f529a' }),
          ) +
          path('M-140 -92Q0 -128 122 -96', { stroke: '#274582', thick: 9 }) +
          path(smooth('60,-214 88,-204 92,-180 70,-172 50,-190'), { fill: '#ffd04a' }),
        // Paint on his cheek and nose. `marks` would lie below the nose.
        moustache:
          path(smooth('24,50 42,44 54,56 50,72 34,75 22,64'), { fill: '#3f8fd6' }) +
          oval(34, 54, 5, 4, { fill: '#fff', opacity: 0.7 }) +
          path('M-104 52Q-92 66 -70 62', { stroke: '#3f8fd6', thick: 10 }),
      };
    },
  },
  Annette: {
    backdrop: ['#e2f8cf', '#9bd65f'],
    skin: 'fair',
    hair: '#d29a34',
    cloth: '#e8615a',
    shoulders: 186,
    neck: 46,
    face: { temples: 142, cheeks: 140, jaw: 110, jawLevel: 110, chin: 42, chinLevel: 160 },
    eyes: { iris: irises.blue, lashes: 1, width: 33, height: 36 },
    nose: ['button', 1.05],
    brows: { thick: 6 },
    tilt: 4,
    ear: 0,
    lips: '#e06a62',
    mouthWidth: 50,
    nature: 'warm',
    draw(ink) {
      const hair = ink.slant('#ffeaa6', '#f3c85c', '#cf9436');
      return {
        hairBehind: path(
          smooth(
            '0,-234 -116,-214 -186,-120 -198,0 -206,90 -176,150! -150,134 -120,162! -80,120 100,120 126,160! 152,130 186,150! 206,80 192,0 178,-124 110,-214',
          ),
          { fill: ink.down('#d39a3a', '#9a611c') },
        ),
        pattern: path([300, 336, 372, 408, 444].map((y) => `M-200 ${y}Q0 ${y + 40} 200 ${y}`).join(''), {
          stroke: '#b93f3c',
          thick: 5,
          opacity: 0.35,
        }),
        clothes:
          collar('#fffaf0', 46) +
          // A whistle on a string.
          path('M-58 262Q-50 360 -4 386Q56 356 66 262', { stroke: '#3f8fd6', thick: 8 }) +
          group(
            { move: 'translate(-4 398) rotate(14)' },
            outlined(
              3,
              path('M-30 -16H44V4H14Q14 26 -8 26Q-32 26 -32 2Z', { fill: cloth(ink, '#ffd04a', 0.4) }) +
                disc(-9, 5, 8, { fill: '#b9761c' }),
            ),
          ),
        hair:
          path(
            smooth(
              '60,-226! -40,-244 -140,-190 -184,-80 -186,30 -170,100 -126,128! -136,60 -130,-10 -100,-70 -30,-104 50,-142 78,-166! 92,-110 128,-50 136,40 126,124! 168,96 182,10 170,-110 126,-196',
            ),
            { fill: hair },
          ) +
          strands(
            '#fff6cf',
            0.75,
            [-156, 50, -172, -70, -90, -176, 6],
            [-126, -30, -90, -120, 40, -172, 6],
            [-60, -104, 0, -140, 56, -190, 5],
            [96, -160, 150, -90, 152, 10, 5],
          ),
        // A hair slide.
        above: group(
          { move: 'translate(-128 -62) rotate(-64)' },
          outlined(3, path('M-32 -8H32Q38 0 32 8H-32Q-38 0 -32 -8Z', { fill: '#e8615a' })),
        ),
      };
    },
  },
  Eve: {
    backdrop: ['#ffdcd6', '#f58e7e'],
    skin: 'fair',
    hair: '#2c1b2e',
    cloth: '#d63f58',
    size: 0.84,
    shoulders: 122,
    neck: 32,
    shoulderLevel: 206,
    face: { temples: 142, cheeks: 142, jaw: 104, jawLevel: 104, chin: 34, chinLevel: 150 },
    eyes: { iris: irises.brown, lashes: 1, width: 38, height: 43, gap: 62, y: 14 },
    nose: ['button', 0.8],
    noseLevel: 64,
    mouthLevel: 100,
    brows: { thick: 5, length: 30, y: -2 },
    tilt: 8,
    ear: 0,
    mouthWidth: 38,
    draw(ink) {
      const hair = ink.slant('#6a4a76', '#3a2540', '#1e1222');
      return {
        pattern: path(
          [...Array(4)].map((_, i) => `M-150 ${310 + i * 44}Q0 ${336 + i * 44} 150 ${310 + i * 44}`).join(''),
          { stroke: '#fff6e4', thick: 11, opacity: 0.85 },
        ),
        hairBehind: path(
          smooth(
            '0,-222 -120,-204 -184,-110 -190,20 -184,120 -164,156! -80,146 90,146 160,156! 184,110 186,0 176,-114 110,-206',
          ),
          { fill: '#1e1222' },
        ),
        clothes: path(smooth('-50,214 -78,236 -64,268 -10,276 0,262 14,276 70,266 84,236 56,214 0,254'), {
          fill: '#fff6e4',
        }),
        hair:
          path(
            smooth(
              '0,-228 -116,-206 -178,-106 -182,20 -168,140! -140,142 -134,60 -128,-28! -84,-38 -20,-44 50,-42 110,-34 126,-28! 134,60 138,142! 166,138 180,10 170,-110 104,-208',
            ),
            { fill: hair },
          ) +
          strands(
            '#a888b8',
            0.75,
            [-120, -60, -104, -150, -20, -204, 6],
            [-80, -52, -64, -130, 0, -190, 5],
            [60, -52, 62, -130, 24, -190, 5],
            [108, -48, 112, -130, 50, -196, 5],
            [-156, 100, -166, 0, -140, -90, 6],
          ) +
          path('M-60 -42L-52 -66L-44 -43Z M18 -46L26 -72L34 -46Z', { fill: '#1e1222', opacity: 0.6 }),
        // A bow.
        above: group(
          { move: 'translate(96 -196) rotate(24)' },
          outlined(
            3,
            path('M0 0Q-34 -38 -52 -14Q-56 18 0 0Q34 -38 52 -14Q56 18 0 0Z', {
              fill: cloth(ink, '#ffcf4a'),
            }) + disc(0, -2, 11, { fill: '#f0a030' }),
          ),
        ),
        // A toy rabbit in her arm.
        hand: outlined(
          3,
          group(
            { move: 'translate(-104 262) rotate(-10)' },
            path(smooth('-34,-58 -56,-130 -46,-176 -24,-178 -12,-130 -10,-66'), {
              fill: cloth(ink, '#d9cfe6', 0.5),
            }) +
              path(smooth('18,-62 30,-120 70,-142 104,-112! 84,-98 62,-100 44,-50'), {
                fill: cloth(ink, '#d9cfe6', 0.5),
              }) +
              path(leaf(-32, -80, -40, -130, -34, -162, 7), { fill: '#f7a8b8' }) +
              oval(4, -20, 62, 54, { fill: cloth(ink, '#e6def0', 0.5) }) +
              path(smooth('-50,30 0,20 58,30 88,260 -78,260'), { fill: cloth(ink, '#d9cfe6', 0.4) }) +
              oval(-18, -26, 7, 9, { fill: LINE }) +
              oval(28, -26, 7, 9, { fill: LINE }) +
              path('M-4 -8H14L5 3Z', { fill: '#e8708a' }) +
              path('M5 3V12M5 12Q-4 20 -12 14M5 12Q14 20 22 14', { stroke: LINE, thick: 3.5 }) +
              path('M-36 30H44V40H-36Z', { fill: '#ea4b55' }),
          ) +
            path(smooth('-42,330 -50,300 -34,280 0,276 12,290 6,320 -8,342'), { fill: skins.fair.tones[1] }) +
            path('M-40 298Q-20 290 6 296M-42 314Q-20 306 4 312', { stroke: skins.fair.line, thick: 4 }),
        ),
      };
    },
  },
  Lotty: {
    backdrop: ['#ffe3ee', '#ff9dbf'],
    skin: 'rosy',
    hair: '#d9588a',
    cloth: '#8a5cd6',
    shoulders: 158,
    neck: 38,
    face: { temples: 138, cheeks: 134, jaw: 96, jawLevel: 106, chin: 30, chinLevel: 154 },
    eyes: { iris: irises.violet, lashes: 1, width: 35, height: 40 },
    nose: ['button', 0.85],
    noseLevel: 58,
    mouthLevel: 100,
    brows: { thick: 6, colour: '#b9457a' },
    tilt: 7,
    ear: 0.9,
    mouthWidth: 42,
    y: 30,
    x: -14,
    nature: 'warm',
    draw(ink, at) {
      const hair = ink.slant('#ffc4da', '#f07ba6', '#b9457a');
      return {
        hairBehind:
          outlined(3, oval(-64, -232, 66, 60, { fill: hair }) + oval(70, -236, 60, 56, { fill: hair })) +
          path(
            'M-100 -244Q-64 -276 -30 -240M-92 -220Q-60 -246 -36 -216M40 -250Q70 -276 104 -240M46 -224Q72 -246 98 -220',
            { stroke: '#b9457a', thick: 5, opacity: 0.6 },
          ) +
          path(smooth('0,-206 -110,-186 -154,-90 -150,20 -122,60 110,50 140,0 142,-90 100,-186'), {
            fill: '#b9457a',
          }),
        clothes:
          path('M-56 226Q4 340 66 226Q4 290 -56 226Z', { fill: skins.rosy.tones[1] }) +
          path('M-60 230Q4 344 72 230', { stroke: '#ffd9ea', thick: 10 }) +
          // The strap of a bag.
          path('M-136 262L-96 244L120 520H60Z', { fill: cloth(ink, '#a8683a') }) +
          path('M-116 256L80 510', { stroke: '#f0c48a', thick: 4, dash: '11 8' }),
        // Freckles.
        marks: (
          [
            [-66, 52],
            [-52, 62],
            [-78, 64],
            [74, 50],
            [86, 60],
            [64, 62],
          ] as const
        )
          .map(([x, y]) => oval(x, y, 3.6, 3.2, { fill: '#b9603f', opacity: 0.6 }))
          .join(''),
        hair:
          path(
            smooth(
              '-138,20! -152,-70 -116,-164 -10,-206 90,-184 140,-110 136,-4! 122,-50 104,-92! 60,-58 -10,-50 -84,-62! -110,-40 -124,10',
            ),
            { fill: hair },
          ) +
          strands(
            '#fff0f6',
            0.7,
            [-124, -40, -100, -130, -10, -186, 6],
            [-80, -70, -40, -130, 20, -180, 6],
            [40, -90, 60, -140, 50, -180, 5],
            [112, -80, 110, -140, 70, -176, 5],
          ),
        glasses: glasses('cat', '#6a3fb0', [at.left, at.right, at.eyeLevel], 0.98, 7),
        hand: fist(ink, {
          skin: skins.rosy,
          at: [216, 330],
          turn: 6,
          sleeve: '#8a5cd6',
          cuff: '#ffd9ea',
          // A love letter.
          holds: group(
            { move: 'translate(4 -86) rotate(-8)' },
            path('M-84 -56H84V56H-84Z', { fill: cloth(ink, '#fffaf0', 0) }) +
              path('M-84 -56L0 14L84 -56M-84 56L-26 -6M84 56L26 -6', { stroke: '#d9c4a4', thick: 5 }) +
              path(heart(0, 8, 2.1), { fill: '#ea4b68' }),
          ),
        }),
      };
    },
  },
} satisfies Record<string, Person>;
