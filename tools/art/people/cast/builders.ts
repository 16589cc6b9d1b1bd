import { disc, group, oval, path } from '../../ui/draw';
import { collar, fist, lapels } from '../clothes';
import { irises, skins } from '../colours';
import { glasses } from '../features';
import type { Person } from '../Person';
import { cloth, hairPaint, heart, LINE, leaf, outlined, smooth, strands } from '../strokes';

/** Doravi and Rirov, and the friends who find their clients and do their accounts. */
export const builders = {
  Doravi: {
    backdrop: ['#fff1c4', '#ffc861'],
    skin: 'fair',
    hair: '#c4521f',
    cloth: '#2fae9b',
    shoulders: 166,
    neck: 42,
    face: { temples: 132, cheeks: 124, jaw: 90, jawLevel: 114, chin: 26, chinLevel: 166 },
    eyes: { iris: irises.green, lashes: 2, width: 34, height: 39 },
    nose: ['button', 1],
    brows: { thick: 6 },
    tilt: 5,
    ear: 0,
    x: -26,
    draw(ink) {
      const hair = hairPaint(ink, '#cb5a25');
      const shaded = ink.down('#a63f17', '#6f240d');
      return {
        hairBehind:
          path(
            smooth(
              '-10,-246 -106,-222 -170,-130 -176,-10 -184,90 -222,168! -176,206 -110,214 0,190 104,212 160,196 208,150! 172,92 164,-10 156,-126 96,-216',
            ),
            { fill: shaded },
          ) +
          strands(
            '#e8773a',
            0.5,
            [-152, 20, -160, 110, -190, 166, 5],
            [-134, 60, -134, 140, -150, 196, 5],
            [150, 40, 156, 110, 180, 152, 5],
          ),
        paint: cloth(ink, '#2fae9b'),
        clothes:
          collar('#fff6e4', 42) +
          path('M-118 262L-82 246L-66 380H-112Z M118 262L84 246L72 380H116Z', {
            fill: cloth(ink, '#ffc34f'),
          }) +
          path('M-118 372Q0 384 120 372V520H-118Z', { fill: cloth(ink, '#ffc34f') }) +
          path('M-108 388Q0 399 110 388', { stroke: '#fff0bf', thick: 5, dash: '12 9' }) +
          path('M-56 418H62V520H-56Z', { fill: '#d98622', opacity: 0.35 }) +
          disc(-90, 376, 12, { fill: '#fff3c4' }) +
          disc(94, 376, 12, { fill: '#fff3c4' }),
        hair:
          path(
            smooth(
              '34,-242 -60,-240 -136,-176 -164,-70 -160,30 -140,96! -126,30 -122,-20 -84,-62 -20,-98 38,-152! 66,-104 106,-66 126,-24 134,40! 158,-14 154,-110 112,-200',
            ),
            { fill: hair },
          ) +
          path(smooth('26,-236 10,-268 -26,-272! -14,-254 -8,-234'), { fill: '#cb5a25' }) +
          strands(
            '#ffb077',
            0.65,
            [-140, -60, -116, -170, 10, -224, 5],
            [-116, -46, -76, -120, 22, -176, 6],
            [-60, -92, -12, -116, 28, -166, 4],
            [62, -150, 98, -120, 132, -56, 5],
            [60, -206, 116, -180, 142, -90, 5],
          ),
        // A pencil.
        above: group(
          { move: 'translate(-128 -92) rotate(-30)' },
          outlined(
            3,
            path('M-78 -9H48V9H-78Z', { fill: '#ffc93f' }) +
              path('M-78 -4H48V3H-78Z', { fill: '#ffe690' }) +
              path('M48 -9L76 0L48 9Z', { fill: '#f6d3a8' }) +
              path('M66 -3.4L76 0L66 3.4Z', { fill: LINE }) +
              path('M-96 -9H-78V9H-96Z', { fill: '#ff8a94' }),
          ),
        ),
        hand: fist(ink, {
          skin: skins.fair,
          at: [232, 300],
          turn: 12,
          sleeve: '#2fae9b',
          cuff: '#fff6e4',
          // A paint brush.
          holds:
            path('M-9 -150H9V60H-9Z', { fill: '#d69a5c' }) +
            path('M-25 -178H25V-136H-25Z', { fill: '#c7ccd6' }) +
            path('M-27 -244Q0 -268 27 -244L25 -176H-25Z', { fill: '#ff6f61' }) +
            path('M-13 -240V-184M0 -248V-184M13 -240V-184', { stroke: '#d94a3f', thick: 4 }),
        }),
      };
    },
  },
  Rirov: {
    backdrop: ['#d8f1ff', '#7cc4ee'],
    skin: 'tan',
    hair: '#6b3f22',
    cloth: '#3f8fe0',
    shoulders: 196,
    neck: 50,
    y: -4,
    face: { temples: 124, cheeks: 120, jaw: 104, jawLevel: 124, chin: 46, chinLevel: 190, top: -190 },
    eyes: { iris: irises.hazel, width: 31, height: 33, lid: 0.96 },
    nose: ['long', 1.12],
    noseLevel: 72,
    mouthLevel: 122,
    brows: { thick: 9, length: 38, arch: 7 },
    tilt: -3,
    ear: 1.12,
    farEar: 0.9,
    mouthWidth: 52,
    nature: 'dry',
    draw(ink) {
      const hair = hairPaint(ink, '#7a4827');
      const cap = cloth(ink, '#e8703c');
      return {
        hairBehind: path(
          smooth('0,-214 -90,-196 -138,-120 -142,-10 -128,60 -96,80 90,60 128,-20 130,-120 84,-196'),
          { fill: '#54301a' },
        ),
        clothes:
          path(
            smooth(
              '-78,214 -120,250 -128,296 -70,330 4,346 80,328 134,292 122,248 84,214 70,262 4,292 -62,262',
            ),
            { fill: cloth(ink, '#3f8fe0', 0.3) },
          ) +
          path('M-40 330V398M50 330V388', { stroke: '#fff6e6', thick: 8 }) +
          oval(-40, 402, 6, 9, { fill: '#d9c9b0' }) +
          oval(50, 392, 6, 9, { fill: '#d9c9b0' }) +
          // A tape measure around his neck.
          outlined(
            3,
            path('M-96 226Q-104 300 -92 420M104 226Q118 300 108 470', {
              stroke: '#ffd23f',
              thick: 26,
              cap: 'butt',
            }),
          ) +
          path(
            [...Array(9)]
              .map(
                (_, i) =>
                  `M-${108 - i * 0.2} ${256 + i * 18}h${i % 2 ? 9 : 15}M${121} ${256 + i * 20}h-${i % 2 ? 9 : 15}`,
              )
              .join(''),
            { stroke: LINE, thick: 3, cap: 'butt' },
          ) +
          outlined(3, path('M-110 418H-74V436H-110Z', { fill: '#c7ccd6' })),
        hair:
          path(
            smooth(
              '-132,-86 -140,-30 -128,28! -114,20 -110,-30 -100,-70! -40,-96 30,-100 96,-84 116,-50! 128,-80 110,-120 0,-134 -110,-122',
            ),
            { fill: hair },
          ) +
          path(
            smooth('-96,-96! -74,-58 -34,-46! -40,-76 -20,-100!') +
              smooth('-30,-100! 6,-62 46,-64! 28,-84 34,-104!'),
            { fill: hair },
          ),
        // A cap with a house on it.
        above:
          outlined(
            3,
            path(smooth('-142,-92! -146,-170 -90,-236 0,-250 88,-232 130,-164 128,-98! 0,-126'), {
              fill: cap,
            }) +
              path(smooth('-70,-104! 10,-136 120,-122 204,-88 216,-64! 150,-72 60,-88 -6,-94'), {
                fill: cloth(ink, '#c9552a'),
              }),
          ) +
          path('M-12 -248Q-50 -190 -48 -122M10 -248Q70 -200 78 -122', {
            stroke: '#b34a22',
            thick: 4,
            opacity: 0.6,
          }) +
          oval(0, -250, 13, 8, { fill: '#c9552a' }) +
          path('M-20 -196L18 -222L56 -196V-158H-20Z', { fill: '#fff3d6' }) +
          path('M8 -158V-178H28V-158Z', { fill: '#e8703c' }),
      };
    },
  },
  Ravadu: {
    backdrop: ['#eadcff', '#b793ee'],
    skin: 'olive',
    hair: '#2c1b18',
    cloth: '#7b3fa6',
    shoulders: 190,
    neck: 50,
    face: { temples: 128, cheeks: 126, jaw: 104, jawLevel: 116, chin: 30, chinLevel: 172 },
    eyes: { iris: irises.brown, width: 32, height: 34 },
    nose: ['hook', 1],
    noseLevel: 60,
    mouthLevel: 120,
    brows: { thick: 8, arch: 17, length: 38 },
    tilt: 5,
    lean: 3,
    ear: 1,
    mouthWidth: 38,
    nature: 'proud',
    draw(ink, at) {
      const hair = hairPaint(ink, '#3a2420');
      return {
        hairBehind: path(
          smooth('0,-222 -100,-206 -146,-120 -146,0 -124,66 -90,60 100,40 130,-30 134,-130 84,-206'),
          { fill: '#241412' },
        ),
        clothes:
          path('M-70 230L0 470L78 230Q0 330 -70 230Z', { fill: '#fffaf0' }) +
          path(smooth('-66,226 -30,290 -60,330 0,392 62,330 36,290 74,226 0,296'), {
            fill: cloth(ink, '#f2b53c'),
          }) +
          path('M-30 292Q4 312 36 290M0 312V380', { stroke: '#b9761c', thick: 4, opacity: 0.7 }) +
          lapels('#7b3fa6', cloth(ink, '#5b2a80'), 50, 440) +
          // A sandwich in his breast pocket.
          outlined(
            3,
            group(
              { move: 'translate(-122 366) rotate(-8)' },
              path('M-40 30L-34 -44L40 30Z', { fill: cloth(ink, '#f7d79a', 0.5) }) +
                path('M-26 30L-24 -22L28 30Z', { fill: '#fff1cf' }) +
                path('M-44 14Q-34 -2 -28 8T-12 6', { stroke: '#74b84e', thick: 9 }) +
                path('M-34 -44L44 34', { stroke: '#c98a45', thick: 7 }),
            ),
          ) +
          path('M-172 388L-70 380L-74 404L-168 412Z', { fill: '#5b2a80' }) +
          path('M-170 390L-72 382', { stroke: '#a874d0', thick: 4 }),
        hair:
          path(
            smooth(
              '-140,-10! -150,-96 -118,-186 -40,-232 50,-230 116,-190 138,-110 128,-26! 116,-40 112,-84 80,-124! 0,-118 -66,-150! -92,-116 -112,-70 -114,0 -128,26!',
            ),
            { fill: hair },
          ) +
          strands(
            '#8a6a70',
            0.7,
            [-64, -154, 0, -196, 100, -160, 5],
            [-50, -170, 20, -222, 108, -186, 4],
            [-124, -60, -116, -140, -76, -188, 4],
          ),
        moustache:
          path(
            smooth(
              '18,82! -10,80 -40,98 -76,104 -96,80 -88,62! -78,78 -62,78 -40,70 0,66 20,72 44,66 74,72 98,74 108,58 112,76 98,100 66,104 40,94',
            ),
            { fill: '#2c1b18' },
          ) + strands('#8a6a70', 0.6, [-70, 92, -40, 84, 4, 74, 3], [36, 74, 66, 86, 92, 86, 3]),
        // A monocle on a chain.
        glasses:
          outlined(
            3,
            path(`M${at.right - 38} ${at.eyeLevel}a38 42 0 1 0 76 0a38 42 0 1 0 -76 0Z`, {
              stroke: '#f2c14e',
              thick: 8,
            }),
          ) +
          path(
            leaf(
              at.right - 22,
              at.eyeLevel + 6,
              at.right - 18,
              at.eyeLevel - 18,
              at.right + 6,
              at.eyeLevel - 28,
              4,
            ),
            { fill: '#fff', opacity: 0.7 },
          ) +
          path(`M${at.right + 34} ${at.eyeLevel + 18}Q${at.right + 56} 120 ${at.right + 30} 260`, {
            stroke: '#f2c14e',
            thick: 4,
            dash: '7 5',
          }),
      };
    },
  },
  Rudur: {
    backdrop: ['#fff0ba', '#f9c440'],
    skin: 'deep',
    hair: '#2a1a16',
    cloth: '#f08a2c',
    shoulders: 160,
    neck: 40,
    face: { temples: 124, cheeks: 118, jaw: 92, jawLevel: 112, chin: 30, chinLevel: 164 },
    eyes: { iris: irises.dark, lashes: 1, width: 33, height: 34 },
    nose: ['broad', 0.78],
    brows: { thick: 6, arch: 9 },
    tilt: 3,
    ear: 0.85,
    lips: '#a84a4c',
    mouthWidth: 42,
    x: -26,
    y: 44,
    size: 0.97,
    nature: 'dry',
    draw(ink, at) {
      const hair = hairPaint(ink, '#4a2c26');
      const dread = (x1: number, y1: number, bendX: number, bendY: number, x2: number, y2: number) =>
        path(`M${x1} ${y1}Q${bendX} ${bendY} ${x2} ${y2}`, { stroke: '#2f1c18', thick: 22 }) +
        path(`M${x1} ${y1}Q${bendX} ${bendY} ${x2} ${y2}`, {
          stroke: '#6b443a',
          thick: 9,
          dash: '3 13',
          opacity: 0.8,
        });
      return {
        hairBehind: path(smooth('0,-200 -90,-190 -134,-110 -130,0 -110,50 100,40 122,-10 124,-110 84,-190'), {
          fill: '#241412',
        }),
        clothes:
          path('M-66 230Q0 350 74 230L92 520H-84Z', { fill: '#fff3dc' }) +
          path('M-50 300Q0 320 56 300M-66 340Q0 358 70 340M-70 380Q0 398 74 380M-72 420Q0 438 78 420', {
            stroke: '#e0704a',
            thick: 7,
            opacity: 0.75,
          }) +
          path('M-58 224Q-96 330 -62 520H-112L-124 250Z M66 224Q102 330 72 520H122L132 250Z', {
            fill: cloth(ink, '#d36f1c'),
          }) +
          path(
            'M-114 300L-74 306M-112 330L-74 336M-110 360L-74 366M-108 390L-74 396M-106 420L-74 426M122 300L84 306M122 330L84 336M120 360L84 366M118 390L82 396',
            { stroke: '#a54f10', thick: 4, opacity: 0.55 },
          ) +
          disc(-88, 350, 9, { fill: '#fff0c8' }) +
          disc(-84, 420, 9, { fill: '#fff0c8' }),
        hair:
          path(
            smooth(
              '-132,0! -142,-80 -112,-160 0,-206 104,-166 130,-90 122,-20! 108,-64 78,-104 10,-118 -60,-104 -104,-60 -116,0',
            ),
            { fill: hair },
          ) +
          strands(
            '#8a6052',
            0.7,
            [-124, -30, -110, -120, -20, -188, 4],
            [-98, -66, -70, -130, -6, -184, 4],
            [-46, -108, -26, -150, 4, -186, 4],
            [20, -116, 24, -150, 14, -186, 4],
            [76, -104, 64, -150, 24, -184, 4],
            [114, -50, 104, -130, 36, -180, 4],
          ),
        above:
          dread(-6, -196, -70, -232, -116, -190) +
          dread(0, -198, -60, -280, -112, -252) +
          dread(4, -200, -30, -306, -66, -304) +
          dread(8, -200, 10, -300, -10, -326) +
          dread(14, -200, 50, -306, 52, -314) +
          dread(18, -198, 84, -290, 104, -268) +
          dread(20, -196, 80, -234, 122, -206) +
          outlined(
            3,
            path(smooth('-34,-214 10,-226 52,-212 50,-186 8,-196 -34,-188'), { fill: cloth(ink, '#f5c44e') }),
          ),
        glasses: glasses('square', '#e2574c', [at.left, at.right, at.eyeLevel + 3], 1.02, 8),
        hand: fist(ink, {
          skin: skins.deep,
          at: [226, 306],
          turn: 4,
          sleeve: '#f08a2c',
          cuff: '#d36f1c',
          // A mug of coffee.
          holds:
            path('M-58 -84H46Q50 10 36 30H-48Q-62 10 -58 -84Z', { fill: cloth(ink, '#fffaf0', 0) }) +
            oval(-6, -84, 52, 11, { fill: '#a8623a' }) +
            path('M-58 -84Q-6 -66 46 -84', { stroke: '#fffaf0', thick: 6 }) +
            path(heart(-8, -56, 1.0), { fill: '#ea6690' }) +
            path('M-24 -112Q-38 -132 -22 -150T-26 -186M12 -112Q-2 -132 14 -150T10 -186', {
              stroke: '#ffffff',
              thick: 8,
              opacity: 0.85,
            }),
        }),
      };
    },
  },
} satisfies Record<string, Person>;
