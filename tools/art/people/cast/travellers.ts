import { disc, group, oval, path } from '../../ui/draw';
import { collar } from '../clothes';
import { irises, skins } from '../colours';
import { beardOutline, glasses } from '../features';
import type { Person } from '../Person';
import { cloth, hairPaint, LINE, leaf, outlined, smooth, strands } from '../strokes';

/** People from the desert, and Cheng, who carries a cat in a vase. */
export const travellers = {
  Sheikh: {
    backdrop: ['#ffe9c2', '#efb04e'],
    skin: 'olive',
    hair: '#3a2a24',
    cloth: '#c9982f',
    shoulders: 200,
    neck: 52,
    face: { temples: 126, cheeks: 120, jaw: 98, jawLevel: 122, chin: 34, chinLevel: 184 },
    eyes: { iris: irises.dark, width: 33, height: 32, tilt: 3 },
    nose: ['hook', 1.14],
    noseLevel: 70,
    mouthLevel: 134,
    brows: { thick: 10, arch: 12, length: 40 },
    tilt: -3,
    ear: 0,
    lips: '#96604c',
    mouthWidth: 33,
    x: -10,
    nature: 'innocent',
    draw(ink, at) {
      const white = ink.slant('#ffffff', '#fff3dc', '#e2cdae');
      const beard = beardOutline(at.face, 24, 126, 36, 2);
      return {
        hairBehind: path(
          smooth(
            '0,-236 -110,-212 -164,-110 -172,20 -200,160 -236,286! -120,330 120,320 226,280! 186,150 164,20 156,-110 100,-212',
          ),
          { fill: ink.down('#f2e2c6', '#cdb48e') },
        ),
        clothes:
          path('M-70 230L4 470L78 230Q0 310 -70 230Z', { fill: '#fffaf0' }) +
          path('M4 300V470', { stroke: '#d9c49a', thick: 5 }) +
          disc(4, 340, 6, { fill: '#c9982f' }) +
          disc(4, 376, 6, { fill: '#c9982f' }) +
          path('M-70 224Q-58 360 -6 480H-60L-116 250Z M80 224Q66 360 14 480H68L126 250Z', {
            fill: cloth(ink, '#8a5f14'),
          }) +
          path('M-72 232Q-60 362 -12 478M82 232Q68 362 20 478', { stroke: '#ffe28a', thick: 8 }),
        beard:
          path(beard, { fill: hairPaint(ink, '#4a342c') }) +
          strands(
            '#8a6a58',
            0.6,
            [-96, 70, -90, 120, -56, 160, 3],
            [-60, 130, -40, 176, -4, 190, 3],
            [70, 130, 60, 170, 34, 190, 3],
            [100, 70, 96, 110, 80, 140, 3],
          ),
        moustache: path(
          smooth('20,88 -6,84 -40,94 -62,112! -36,106 0,98 22,98 44,98 74,104 92,106! 76,88 44,82'),
          { fill: '#3a2822' },
        ),
        // A headcloth.
        hair:
          path(
            smooth(
              '0,-226 -106,-204 -156,-104 -160,30 -184,160 -206,250! -150,262 -128,180 -124,60 -126,-30 -104,-96 0,-124 96,-98 118,-30 118,60 128,170 150,250! 196,236 170,140 158,20 150,-108 96,-206',
            ),
            { fill: white },
          ) +
          strands(
            '#d9c19a',
            0.8,
            [-146, 30, -160, 140, -176, 230, 5],
            [-140, -20, -138, 90, -150, 200, 4],
            [138, 10, 150, 120, 170, 210, 5],
            [-70, -190, -120, -130, -130, -50, 5],
            [60, -196, 120, -140, 132, -50, 5],
          ),
        // The cord that holds it, with a jewel.
        above:
          path('M-146 -118Q0 -176 142 -122M-140 -146Q0 -204 136 -150', { stroke: '#2a1a1a', thick: 17 }) +
          path('M-144 -122Q0 -180 140 -126M-138 -150Q0 -208 134 -154', {
            stroke: '#6b4a3a',
            thick: 5,
            dash: '10 8',
          }) +
          outlined(
            3,
            group(
              { move: 'translate(2 -168) rotate(45)' },
              path('M-15 -15H15V15H-15Z', { fill: cloth(ink, '#46c0b4', 0.5) }),
            ),
          ),
        // A gift.
        hand:
          outlined(
            3,
            group(
              { move: 'translate(196 330) rotate(12)' },
              path('M-66 -50H66V160H-66Z', { fill: cloth(ink, '#ea5f86') }) +
                path('M-74 -70H74V-38H-74Z', { fill: cloth(ink, '#f27a9c') }) +
                path('M-14 -70H14V160H-14Z', { fill: '#ffe08a' }) +
                path(smooth('0,-70 -50,-118 -76,-92 -50,-70') + smooth('0,-70 50,-118 76,-92 50,-70'), {
                  fill: cloth(ink, '#ffd04a'),
                }) +
                oval(0, -74, 13, 12, { fill: '#f0a030' }),
            ),
          ) +
          outlined(
            3,
            path(smooth('104,520 96,440 112,384 160,366 180,384 160,410 156,470 170,520'), {
              fill: cloth(ink, '#c9982f'),
            }) +
              path(
                smooth(
                  '118,392 146,356 190,352 206,368 192,384 206,392 194,408 202,418 186,428 150,424 124,420',
                ),
                { fill: skins.olive.tones[1] },
              ) +
              path('M164 386H194M162 406H194', { stroke: skins.olive.line, thick: 4 }),
          ),
      };
    },
  },
  Karima: {
    backdrop: ['#ffe4d0', '#ffab78'],
    skin: 'olive',
    hair: '#2c1b18',
    cloth: '#1f7f92',
    shoulders: 168,
    neck: 40,
    face: { temples: 118, cheeks: 114, jaw: 86, jawLevel: 114, chin: 26, chinLevel: 166 },
    eyes: { iris: irises.amber, lashes: 2, width: 35, height: 35, shadow: '#3fa0a8', tilt: 10 },
    nose: ['soft', 1],
    brows: { thick: 6, arch: 15, length: 38 },
    tilt: 6,
    ear: 0,
    lips: '#c24552',
    mouthWidth: 42,
    nature: 'wry',
    draw(ink) {
      const silk = ink.slant('#8fe6e6', '#2fa6b8', '#17687c');
      return {
        hairBehind: path(
          smooth(
            '0,-232 -112,-206 -164,-100 -166,20 -150,130 -120,230 120,230 150,130 160,10 154,-104 104,-208',
          ),
          { fill: '#17687c' },
        ),
        clothes:
          path(smooth('-90,130 90,130 110,200 112,260 0,290 -110,260 -112,200'), { fill: '#1f7f92' }) +
          path(
            smooth('-118,190 -150,260 -140,330 -60,384 40,378 130,330 146,260 118,190 66,196 0,204 -66,196'),
            { fill: silk },
          ) +
          strands(
            '#b5f2ef',
            0.6,
            [-120, 230, -90, 320, 10, 350, 7],
            [-110, 210, -60, 290, 50, 310, 6],
            [120, 230, 90, 300, 10, 330, 6],
          ) +
          strands('#0f5466', 0.6, [-130, 270, -90, 350, -10, 372, 4], [130, 260, 100, 320, 30, 352, 4]) +
          path(
            smooth('70,232! 130,236 176,276 190,350 176,430 196,520! 96,520! 104,430 100,360 60,310 20,290!'),
            { fill: silk },
          ) +
          strands('#b5f2ef', 0.6, [96, 250, 160, 300, 150, 470, 6], [80, 270, 130, 330, 124, 480, 5]) +
          strands('#0f5466', 0.6, [110, 262, 178, 330, 166, 500, 4]) +
          // Golden drops along the edge of her shawl.
          path('M-110 318Q-50 370 40 342', { stroke: '#f2c14e', thick: 6 }) +
          (
            [
              [-88, 338],
              [-50, 352],
              [-10, 354],
              [28, 346],
            ] as const
          )
            .map(([x, y]) =>
              outlined(
                3,
                path(`M${x} ${y}Q${x + 13} ${y + 24} ${x} ${y + 32}Q${x - 13} ${y + 24} ${x} ${y}Z`, {
                  fill: cloth(ink, '#ffd04a', 0.5),
                }),
              ),
            )
            .join(''),
        // A veil with an opening for the face.
        hair:
          `<path fill-rule="evenodd" d="${smooth('0,-230 -106,-206 -154,-104 -156,20 -138,120 -110,200 0,236 108,200 136,120 150,10 146,-106 100,-208')}${smooth('6,-112 -66,-94 -106,-36 -112,40 -84,110 -30,156 12,168 54,154 92,108 108,40 106,-36 72,-94')}" fill="${silk}"/>` +
          strands(
            '#b5f2ef',
            0.7,
            [-130, 10, -142, -110, -50, -200, 7],
            [-112, 110, -140, 40, -130, -30, 5],
            [-80, -110, -30, -170, 60, -190, 6],
            [124, 40, 138, -60, 90, -150, 6],
          ) +
          strands(
            '#0f5466',
            0.55,
            [-100, -60, -60, -130, 40, -150, 4],
            [-124, 80, -96, 150, -40, 190, 4],
            [110, 100, 80, 170, 20, 200, 4],
          ),
        above:
          path('M-98 -54Q-70 -112 6 -114Q76 -112 102 -54Q76 -92 6 -94Q-70 -92 -98 -54Z', {
            fill: '#145a6c',
          }) +
          path('M-108 -36Q-74 -114 6 -117Q78 -114 110 -36', { stroke: '#f2c14e', thick: 4, opacity: 0.9 }),
      };
    },
  },
  Hakim: {
    backdrop: ['#fdf0c6', '#e9c46a'],
    skin: 'brown',
    hair: '#2a1a16',
    cloth: '#f5e2b8',
    shoulders: 196,
    neck: 54,
    face: { temples: 136, cheeks: 138, jaw: 116, jawLevel: 112, chin: 46, chinLevel: 166 },
    eyes: { iris: irises.dark, width: 32, height: 33 },
    nose: ['broad', 1.0],
    noseLevel: 60,
    mouthLevel: 124,
    brows: { thick: 10, arch: 14, length: 38 },
    tilt: 5,
    ear: 1.05,
    lips: '#8f5344',
    mouthWidth: 40,
    y: 14,
    x: -38,
    nature: 'warm',
    draw(ink, at) {
      const beard = beardOutline(at.face, 30, 112, 42, 6);
      const silk = ink.slant('#ffa25c', '#e5672f', '#a83c1c');
      return {
        // A rolled-up carpet on his back.
        behind: outlined(
          3,
          group(
            { move: 'translate(176 250) rotate(24)' },
            path('M-56 -300H56V330H-56Z', { fill: ink.across('#5a8fe0', '#3c68b8', '#26427e') }) +
              path('M-56 -240H56M-56 -120H56M-56 0H56M-56 120H56', { stroke: '#ffd04a', thick: 12 }) +
              [-180, -60, 60]
                .map(
                  (y) =>
                    path(`M0 ${y - 40}L34 ${y}L0 ${y + 40}L-34 ${y}Z`, { fill: '#ff8a6b' }) +
                    path(`M0 ${y - 18}L15 ${y}L0 ${y + 18}L-15 ${y}Z`, { fill: '#ffe9b0' }),
                )
                .join('') +
              oval(0, -300, 56, 22, { fill: '#8fb6f2' }) +
              path('M-34 -300a34 13 0 1 0 68 0a26 9 0 1 0 -50 2a15 5 0 1 0 30 -1', {
                stroke: '#26427e',
                thick: 5,
              }),
          ),
        ),
        hairBehind: path(smooth('0,-190 -100,-170 -146,-60 -130,40 110,40 132,-50 100,-170'), {
          fill: '#241412',
        }),
        clothes:
          path('M-60 228L4 372L70 228Q4 300 -60 228Z', { fill: skins.brown.tones[1] }) +
          path('M-66 230L4 380L76 230', { stroke: '#e5672f', thick: 13 }) +
          path('M-66 230L4 380L76 230', { stroke: '#ffd04a', thick: 4, dash: '9 8' }) +
          path('M-114 250Q-96 400 -110 520H-170L-190 320Z M122 250Q106 400 120 520H180L196 320Z', {
            fill: cloth(ink, '#2f7f86'),
          }) +
          path('M-114 256Q-96 400 -110 500M122 256Q106 400 120 500', { stroke: '#ffd04a', thick: 6 }),
        beard:
          path(beard, { fill: hairPaint(ink, '#3a2420') }) +
          strands(
            '#7a5a4c',
            0.65,
            [-110, 70, -104, 120, -64, 164, 3],
            [-70, 130, -44, 176, -4, 190, 3],
            [70, 140, 60, 172, 34, 188, 3],
            [112, 70, 108, 110, 90, 140, 3],
          ),
        moustache: path(
          smooth('20,80 -8,76 -46,88 -70,108! -40,104 0,94 20,92 42,96 76,104 96,104! 74,84 44,74'),
          { fill: '#2a1a16' },
        ),
        hair: path(smooth('-134,-40! -142,-90 -120,-110 -110,-60 -124,0!'), { fill: '#2a1a16' }),
        // A turban.
        above:
          outlined(
            3,
            path(
              smooth(
                '-146,-62! -186,-130 -150,-224 -40,-270 80,-260 160,-196 166,-110 130,-62! 70,-96 0,-104 -74,-96',
              ),
              { fill: silk },
            ),
          ) +
          strands(
            '#ffc894',
            0.75,
            [-140, -80, -40, -170, 120, -226, 9],
            [-160, -130, -80, -220, 40, -250, 8],
            [150, -110, 90, -180, 0, -214, 7],
          ) +
          strands(
            '#8a2f16',
            0.6,
            [-126, -74, 0, -140, 140, -190, 5],
            [-164, -104, -80, -190, 80, -246, 5],
            [130, -76, 60, -130, -40, -156, 5],
            [158, -130, 110, -190, 40, -220, 4],
          ) +
          strands('#8a2f16', 0.5, [20, -86, 30, -130, 90, -164, 5]),
      };
    },
  },
  Cheng: {
    backdrop: ['#ffe0d4', '#f7957c'],
    skin: 'fair',
    hair: '#20202c',
    cloth: '#d9403a',
    shoulders: 168,
    neck: 42,
    face: { temples: 124, cheeks: 120, jaw: 96, jawLevel: 116, chin: 32, chinLevel: 172 },
    eyes: { iris: irises.dark, width: 33, height: 28, tilt: 7, hasCrease: false, irisSize: 1.08 },
    nose: ['soft', 0.95],
    noseLevel: 60,
    mouthLevel: 112,
    brows: { thick: 6, arch: 7, length: 36 },
    tilt: -3,
    ear: 1,
    mouthWidth: 34,
    x: -8,
    nature: 'warm',
    draw(ink, at) {
      const hair = ink.slant('#6a6c86', '#2e2e3e', '#17171f');
      return {
        hairBehind: path(
          smooth('0,-216 -96,-204 -140,-124 -142,-10 -126,50 -96,50 100,30 124,-30 128,-130 84,-204'),
          { fill: '#17171f' },
        ),
        pattern:
          path([...Array(12)].map((_, i) => `M${-230 + i * 42} 230V520`).join(''), {
            stroke: '#a82826',
            thick: 5,
            opacity: 0.3,
          }) +
          path(
            'M-230 398L-200 372L-170 398L-140 372L-110 398L-80 372L-50 398L-20 372L10 398L40 372L70 398L100 372L130 398L160 372L190 398L220 372V392L190 418L160 392L130 418L100 392L70 418L40 392L10 418L-20 392L-50 418L-80 392L-110 418L-140 392L-170 418L-200 392L-230 418Z',
            { fill: '#fff0dc', opacity: 0.85 },
          ),
        clothes:
          collar('#fffaf0', 42) +
          path('M-9 296H18L14 318H-4Z M-4 320H14L22 372L5 388L-11 372Z', { fill: '#2e3550' }),
        hair:
          path(
            smooth(
              '-136,6! -146,-90 -128,-176 -90,-226! -60,-214 -30,-242! 0,-222 36,-242! 60,-216 96,-220! 130,-160 134,-80 122,-10! 110,-30 106,-84 92,-112! 40,-104 -30,-116 -76,-108! -104,-84 -112,-30 -122,24!',
            ),
            { fill: hair },
          ) +
          strands(
            '#9a9cba',
            0.75,
            [-118, -70, -116, -150, -84, -206, 5],
            [-64, -118, -56, -170, -34, -222, 5],
            [-6, -116, 6, -170, 30, -222, 5],
            [56, -112, 70, -160, 90, -204, 5],
          ),
        glasses: glasses('round', '#3a2a24', [at.left, at.right, at.eyeLevel], 0.98, 5.5),
        // The vase with the cat.
        hand: outlined(
          3,
          group(
            { move: 'translate(150 350) scale(1.12)' },
            path(smooth('-56,-58 -70,-124 -58,-132! -30,-100 0,-104 30,-100 56,-132! 70,-122 58,-60 0,-30'), {
              fill: cloth(ink, '#e9a253', 0.45),
            }) +
              path('M-52 -110L-46 -90L-34 -98Z M52 -110L46 -90L34 -98Z', { fill: '#f7b0a8' }) +
              path(
                leaf(-4, -100, -4, -90, -4, -78, 4) +
                  leaf(-18, -98, -16, -88, -14, -80, 3) +
                  leaf(10, -98, 9, -88, 7, -80, 3),
                { fill: '#b9692a' },
              ) +
              path('M-34 -66Q-24 -76 -14 -66M14 -66Q24 -76 34 -66', { stroke: LINE, thick: 5 }) +
              path('M-6 -56H8L1 -49Z', { fill: '#e8708a' }) +
              path('M1 -49Q-6 -40 -13 -45M1 -49Q8 -40 15 -45', { stroke: LINE, thick: 3.5 }) +
              path('M-40 -54L-66 -58M-40 -47L-64 -44M42 -54L68 -58M42 -47L66 -44', {
                stroke: LINE,
                thick: 2.5,
                opacity: 0.6,
              }) +
              path(
                smooth(
                  '-62,-42 -66,-26 -48,-12 -90,40 -84,120 -50,160 54,160 90,120 94,40 52,-12 70,-26 66,-42 0,-30',
                ),
                { fill: ink.across('#ffffff', '#f2f7fb', '#b9cfe0') },
              ) +
              path('M-64 -30Q0 -16 68 -30M-84 30Q0 52 88 30', { stroke: '#3f78c4', thick: 7 }) +
              path('M-50 90Q-30 50 0 86Q26 120 52 78M-30 70Q-40 56 -54 62M28 100Q40 112 54 104', {
                stroke: '#3f78c4',
                thick: 7,
              }),
          ) +
            path(smooth('44,430 40,396 62,372 96,366 104,380 92,398 104,410 94,424 100,438 84,452 56,450'), {
              fill: skins.fair.tones[1],
            }) +
            path('M70 396H92M70 416H94M72 434H92', { stroke: skins.fair.line, thick: 4 }),
        ),
      };
    },
  },
} satisfies Record<string, Person>;
