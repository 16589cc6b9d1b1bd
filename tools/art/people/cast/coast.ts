import { disc, group, oval, path } from '../../ui/draw';
import { lapels } from '../clothes';
import { irises, skins } from '../colours';
import { beardOutline } from '../features';
import { gull } from '../gull';
import type { Person } from '../Person';
import { cloth, LINE, leaf, outlined, smooth, strands } from '../strokes';

type Curl = readonly [x: number, y: number, radius: number];

/** People by the sea. */
export const coast = {
  William: {
    backdrop: ['#d6f3fb', '#6cc3dd'],
    skin: 'rosy',
    hair: '#cfc4b8',
    cloth: '#2b4a80',
    shoulders: 226,
    neck: 60,
    face: { temples: 142, cheeks: 144, jaw: 122, jawLevel: 112, chin: 54, chinLevel: 166 },
    eyes: { iris: irises.blue, width: 30, height: 30, lid: 0.96 },
    nose: ['bulb', 1.12],
    noseLevel: 52,
    mouthLevel: 106,
    brows: { thick: 8, arch: 10, length: 34, colour: '#fffaf2', y: 16 },
    tilt: -4,
    ear: 1,
    y: 22,
    mouthWidth: 33,
    size: 0.98,
    nature: 'warm',
    draw(ink, at) {
      const white = ink.slant('#ffffff', '#f6efe6', '#cfc0b4');
      const beard = beardOutline(at.face, 96, 106, 34, 14);
      return {
        hairBehind: path(
          smooth('0,-196 -120,-170 -158,-60 -152,60 -120,100 110,90 142,40 144,-70 110,-170'),
          { fill: '#d9cdc2' },
        ),
        clothes:
          path('M-80 230L0 470L90 230Z', { fill: '#fffaf0' }) +
          lapels('#2b4a80', cloth(ink, '#223a68'), 66, 450) +
          (
            [
              [-60, 410],
              [70, 410],
            ] as const
          )
            .map(([x, y]) =>
              disc(x, y, 13, { fill: cloth(ink, '#ffd04a', 0.5), stroke: '#8a5a12', thick: 3 }),
            )
            .join('') +
          path('M-220 330Q-170 296 -130 290M220 330Q180 296 140 290', { stroke: '#ffd04a', thick: 11 }),
        beard:
          path(beard, { fill: white }) +
          strands(
            '#bcaea2',
            0.7,
            [-118, 80, -110, 150, -60, 214, 4],
            [-80, 130, -60, 200, -20, 246, 4],
            [-30, 160, -20, 220, 4, 256, 4],
            [40, 160, 44, 210, 30, 250, 4],
            [84, 140, 80, 190, 54, 236, 4],
            [120, 80, 118, 130, 96, 180, 4],
          ),
        moustache:
          path(
            smooth(
              '18,74 -10,72 -56,80 -96,112 -108,104 -100,130 -60,132 -10,112 18,100 46,112 88,128 122,122 126,98 112,106 84,78 44,72',
            ),
            { fill: white },
          ) + strands('#bcaea2', 0.8, [-84, 116, -40, 112, 0, 88, 4], [36, 88, 70, 112, 104, 112, 4]),
        hair: path(
          smooth('-140,-84! -158,-30 -146,40! -128,30 -130,-30 -118,-84!') +
            smooth('112,-84! 136,-40 128,30! 142,-10 140,-84!'),
          { fill: white },
        ),
        above:
          outlined(
            3,
            path(
              smooth('-150,-104! -196,-160 -170,-214 -50,-236 70,-232 176,-204 190,-152 142,-104! 0,-130'),
              { fill: ink.slant('#ffffff', '#f7efe0', '#cdbfa8') },
            ) +
              path('M-152 -108Q0 -140 144 -108L140 -70Q0 -100 -146 -68Z', { fill: cloth(ink, '#2b4a80') }) +
              path(smooth('-120,-80! 0,-104 124,-80! 138,-56 90,-50 0,-66 -90,-46 -134,-56'), {
                fill: '#1b2c50',
              }),
          ) +
          path('M-146 -76Q0 -106 140 -76', { stroke: '#ffd04a', thick: 6 }) +
          group(
            { move: 'translate(0 -138)' },
            // An anchor.
            path('M0 -18V18M-14 4Q-12 20 0 20Q12 20 14 4M-9 -8H9', { stroke: '#e0a32a', thick: 7 }),
          ) +
          // A gull on his cap.
          group(
            { move: 'translate(96 -226) scale(.92)' },
            gull(ink, (body) => outlined(3, body)),
          ),
      };
    },
  },
  Surfer: {
    backdrop: ['#cff6f3', '#56cfd0'],
    skin: 'tan',
    hair: '#c29238',
    cloth: '#ff7a4d',
    shoulders: 204,
    neck: 56,
    face: { temples: 126, cheeks: 122, jaw: 110, jawLevel: 122, chin: 46, chinLevel: 178 },
    eyes: { iris: irises.sea, width: 32, height: 31, tilt: 0 },
    nose: ['soft', 1.25],
    noseLevel: 66,
    mouthLevel: 116,
    brows: { thick: 8, arch: 8, colour: '#9a6a24' },
    tilt: 9,
    ear: 0,
    mouthWidth: 48,
    nature: 'dry',
    draw(ink) {
      const lock = (d: string, thick = 30, colour = '#e2b04e') =>
        outlined(3, path(d, { stroke: colour, thick })) +
        path(d, { stroke: '#fbe29a', thick: thick * 0.4, dash: '3 19', opacity: 0.6 }) +
        path(d, { stroke: '#a87428', thick: thick * 0.9, dash: '2.5 20', cap: 'butt', opacity: 0.45 });
      return {
        hairBehind: [
          'M-90 -150Q-200 -60 -176 90T-214 270',
          'M-70 -150Q-160 0 -140 130T-160 300',
          'M90 -150Q190 -40 160 90T206 260',
          'M70 -140Q150 20 132 120T150 290',
        ]
          .map((d) => lock(d, 36, '#c8923a'))
          .join(''),
        clothes:
          path('M-70 228Q4 380 80 228Q4 300 -70 228Z', { fill: skins.tan.tones[1] }) +
          path('M-74 232Q4 384 84 232', { stroke: '#c9502a', thick: 7 }) +
          (
            [
              [-140, 330, '#ffd04a'],
              [-60, 410, '#fff6e4'],
              [60, 420, '#ffd04a'],
              [146, 340, '#fff6e4'],
              [-150, 440, '#46c0b4'],
              [150, 450, '#46c0b4'],
            ] as const
          )
            .map(([x, y, colour]) =>
              group(
                { move: `translate(${x} ${y}) rotate(${x})` },
                [0, 72, 144, 216, 288]
                  .map((angle) => oval(0, -16, 10, 15, { fill: colour, move: `rotate(${angle})` }))
                  .join('') + disc(0, 0, 7, { fill: '#e0455c' }),
              ),
            )
            .join('') +
          path('M-60 244Q4 346 70 244', { stroke: '#6b4220', thick: 5 }) +
          // A shell on a string.
          group(
            { move: 'translate(5 312)' },
            outlined(
              3,
              path('M0 34Q-34 18 -32 -8Q-20 -26 0 -22Q20 -26 32 -8Q34 18 0 34Z', {
                fill: cloth(ink, '#fff0dc', 0.4),
              }) + path('M-9 28H9V40H-9Z', { fill: '#f2c9a0' }),
            ) + path('M0 28L-20 -12M0 28L-7 -18M0 28L8 -18M0 28L21 -12', { stroke: '#d98a6a', thick: 4 }),
          ),
        hair:
          path(
            smooth(
              '0,-226 -100,-206 -146,-120 -140,-30 -118,-30 -104,-76 -50,-106 10,-146! 50,-104 96,-76 112,-30 130,-40 138,-120 96,-206',
            ),
            { fill: ink.slant('#ffe9a6', '#eebb58', '#b9802e') },
          ) +
          strands(
            '#a87428',
            0.5,
            [-120, -60, -110, -140, 0, -212, 4],
            [-84, -90, -60, -150, 6, -206, 4],
            [-30, -120, -16, -160, 8, -200, 3],
            [60, -110, 54, -160, 16, -206, 4],
            [110, -70, 104, -150, 20, -214, 4],
          ),
        above:
          lock('M-112 -90Q-168 0 -144 90T-172 210', 30) +
          lock('M112 -80Q156 10 136 90T168 200', 28) +
          outlined(
            3,
            group(
              { move: 'translate(2 -146) rotate(2)' },
              // Sunglasses.
              path(
                'M-112 -10Q-110 -34 -60 -34Q-8 -36 -8 -12Q-8 26 -58 26Q-108 26 -112 -10Z M8 -12Q8 -36 60 -34Q108 -34 108 -10Q106 26 58 26Q8 26 8 -12Z',
                { fill: ink.down('#5a5f9a', '#2a2a3a', '#ff8a5c') },
              ) +
                path('M-12 -18Q0 -26 12 -18M-110 -14L-132 0M106 -14L126 0', { stroke: '#2a2a3a', thick: 7 }),
            ),
          ) +
          path('M-88 -158L-66 -166M30 -156L52 -164', { stroke: '#fff', thick: 6, opacity: 0.7 }),
      };
    },
  },
  Kiana: {
    backdrop: ['#ffe5c4', '#ffb35c'],
    lean: 2,
    skin: 'brown',
    hair: '#2b1a18',
    cloth: '#3fb55a',
    shoulders: 160,
    neck: 40,
    face: { temples: 122, cheeks: 116, jaw: 88, jawLevel: 112, chin: 26, chinLevel: 164 },
    eyes: { iris: irises.amber, lashes: 2, width: 35, height: 38, tilt: 6 },
    nose: ['broad', 0.74],
    brows: { thick: 6, arch: 13 },
    tilt: -6,
    ear: 0.85,
    lips: '#c4504e',
    mouthWidth: 44,
    y: 8,
    draw(ink) {
      const ring = Array.from({ length: 13 }, (_, i): Curl => {
        const angle = ((-213 + i * 20.5) * Math.PI) / 180;
        return [Math.cos(angle) * 150, -74 + Math.sin(angle) * 146, 50 + (i % 3) * 5];
      });
      const inner = ring.map(([x, y]): Curl => [x * 0.78, -74 + (y + 74) * 0.76, 40]);
      const hair = '#40241e';
      return {
        hairBehind:
          ring.map(([x, y, R]) => disc(x, y, R, { fill: hair })).join('') +
          oval(0, -74, 160, 156, { fill: hair }) +
          path(
            [...ring, ...inner]
              .map(
                ([x, y, R]) =>
                  leaf(x - R * 0.5, y + R * 0.1, x - R * 0.3, y - R * 0.75, x + R * 0.4, y - R * 0.3, 3.4) +
                  leaf(x + R * 0.4, y - R * 0.3, x + R * 0.5, y + R * 0.3, x + R * 0.05, y + R * 0.2, 2.6),
              )
              .join(''),
            { fill: '#8f5f4c', opacity: 0.75 },
          ),
        clothes:
          path('M-62 228Q4 390 70 228Q4 300 -62 228Z', { fill: skins.brown.tones[1] }) +
          path('M-66 232Q4 392 76 232', { stroke: '#ffe08a', thick: 9 }) +
          (
            [
              [-120, 340],
              [-84, 430],
              [90, 430],
              [120, 346],
            ] as const
          )
            .map(([x, y]) =>
              path(leaf(x - 24, y + 10, x, y - 20, x + 26, y - 12, 14), { fill: '#8fe08a', opacity: 0.7 }),
            )
            .join(''),
        hair:
          path(
            smooth(
              '-126,-40! -144,-110 -104,-190 0,-216 100,-190 138,-110 118,-36! 100,-76 40,-104 -40,-104 -100,-76',
            ),
            { fill: '#40241e' },
          ) +
          path(
            (
              [
                [-70, -176],
                [-20, -190],
                [34, -190],
                [80, -172],
              ] as const
            )
              .map(([x, y]) => leaf(x - 18, y + 6, x - 8, y - 22, x + 20, y - 6, 3))
              .join(''),
            { fill: '#8f5f4c', opacity: 0.75 },
          ) +
          path(
            smooth(
              '-136,-84 -110,-138 -40,-172 40,-172 106,-138 130,-86 116,-74 60,-118 0,-130 -60,-118 -120,-68',
            ),
            // A headband.
            { fill: cloth(ink, '#ff6f8f', 0.35) },
          ) +
          strands('#fff', 0.5, [-104, -120, -50, -158, 20, -156, 4]),
        // An earring.
        above: disc(-122, 70, 16, { stroke: '#ffd04a', thick: 7 }),
        // A parrot on her shoulder.
        hand: group(
          { move: 'translate(184 286) scale(1.1)' },
          outlined(
            3,
            path(smooth('-24,60 -38,10 -30,-50 0,-80 34,-68 44,-34 36,20 18,66 40,150! 0,150 -10,84'), {
              fill: cloth(ink, '#e8483f'),
            }) +
              path(smooth('-30,-10 -4,0 6,40 -2,96 -26,130! -40,70'), {
                fill: ink.down('#ffd04a', '#3f9fd6', '#2f5fb0'),
              }) +
              path(smooth('-26,-58 -58,-44 -62,-16! -40,-26 -24,-28'), { fill: cloth(ink, '#f5dfb4', 0.4) }),
          ) +
            oval(2, -46, 15, 16, { fill: '#fff8ea' }) +
            oval(-1, -46, 6.5, 7.5, { fill: LINE }) +
            disc(-3, -49, 2.4, { fill: '#fff' }) +
            path(leaf(10, -78, 14, -104, 36, -106, 6) + leaf(18, -74, 32, -92, 50, -88, 5), {
              fill: '#ffd04a',
            }),
        ),
      };
    },
  },
} satisfies Record<string, Person>;
