import { disc, group, type Ink, oval, path } from '../../ui/draw';
import { collar, fist, lapels } from '../clothes';
import { irises, skins } from '../colours';
import { eye } from '../eyes';
import { beardOutline, glasses, lensPlace } from '../features';
import type { Features, Person } from '../Person';
import { cloth, LINE, leaf, mix, outlined, smooth, strands } from '../strokes';

/** Radius of Joan's magnifying glass. */
const LENS = 64;

/** Joan's magnifying glass with her far eye behind it, and the hand that holds it. */
function magnifier(ink: Ink, at: Features): string {
  const [x, y] = lensPlace(at);
  const glass = ink.clip(disc(x, y, LENS, { fill: '#000' }));
  const large = `translate(${x} ${y + 4}) scale(1.62) translate(${-at.right} ${-at.eyeLevel + 2})`;
  const lens = [
    path(`M${x + 46} ${y + 54}L${x + 122} ${y + 168}`, { stroke: '#7a4a2a', thick: 24 }),
    path(`M${x + 44} ${y + 54}L${x + 60} ${y + 78}`, { stroke: '#e0a83a', thick: 28 }),
    disc(x, y, LENS, { fill: ink.slant(mix(at.skin.tones[0], '#d9f4ff', 0.3), at.skin.tones[1]) }),
    group(
      { clip: glass },
      group(
        { move: large },
        eye(ink, at.skin, at.eyes, at.mood, { side: 1, x: at.right, y: at.eyeLevel - 2 }),
      ),
    ),
    path(leaf(x - 50, y + 6, x - 44, y - 36, x - 8, y - 50, 6), { fill: '#fff', opacity: 0.75 }),
    disc(x, y, 66, { stroke: '#e0a83a', thick: 13 }),
    disc(x, y, 69, { stroke: '#ffe08a', thick: 4 }),
  ];
  const hand = fist(ink, {
    skin: at.skin,
    at: [226, 222],
    // Steeper than the handle, so that the sleeve ends at the lower edge of the picture and not at its side.
    turn: -6,
    sleeve: '#e6c592',
    cuff: '#c79a5c',
    holds: path('M-24 -34L11 59', { stroke: '#7a4a2a', thick: 20 }),
    length: 330,
  });
  return outlined(3, group({ move: at.head }, ...lens)) + hand;
}

type Curl = readonly [x: number, y: number, radius: number];

/** People who fit into none of the other files. */
export const neighbours = {
  Grannie: {
    backdrop: ['#efe4ff', '#c4a4f0'],
    skin: 'rosy',
    hair: '#b9aec6',
    cloth: '#9a7bd0',
    size: 0.86,
    shoulders: 186,
    neck: 44,
    shoulderLevel: 206,
    face: { temples: 138, cheeks: 142, jaw: 114, jawLevel: 104, chin: 44, chinLevel: 150 },
    eyes: { iris: irises.dark, width: 31, height: 26, tilt: 4, hasCrease: false, lashes: 1, irisSize: 1.1 },
    nose: ['soft', 1.1],
    noseLevel: 56,
    mouthLevel: 100,
    brows: { thick: 6, colour: '#a79ab4' },
    tilt: 7,
    ear: 0.95,
    mouthWidth: 40,
    x: -24,
    nature: 'warm',
    draw(ink, at) {
      const hair = ink.slant('#ffffff', '#e4dcec', '#ac9fba');
      return {
        hairBehind:
          outlined(3, oval(-30, -236, 74, 62, { fill: hair })) +
          path('M-74 -250Q-30 -286 14 -250M-66 -228Q-30 -256 8 -226', {
            stroke: '#a596b4',
            thick: 5,
            opacity: 0.7,
          }) +
          path(smooth('0,-204 -110,-186 -154,-90 -148,20 -120,60 110,50 138,0 142,-90 100,-186'), {
            fill: '#b3a6c0',
          }),
        clothes:
          path('M-58 218Q4 320 70 218L80 260Q4 350 -70 260Z', { fill: '#fff6ee' }) +
          path('M-72 262Q4 350 84 260', { stroke: '#f2b5cf', thick: 7, dash: '1 14' }) +
          path('M-76 240Q-60 400 -80 520H-210L-190 300Z M86 240Q70 400 90 520H214L194 300Z', {
            fill: cloth(ink, '#8262bb'),
          }) +
          path(
            [310, 350, 390, 430]
              .map((y) => `M-178 ${y}q12 -12 24 0t24 0t24 0M96 ${y}q12 -12 24 0t24 0t24 0`)
              .join(''),
            { stroke: '#cdb6f2', thick: 5, opacity: 0.7 },
          ),
        marks:
          path('M-108 26Q-120 34 -122 46M-104 36Q-112 46 -110 56M108 26Q118 34 118 46', {
            stroke: at.skin.line,
            thick: 3.5,
            opacity: 0.55,
          }) +
          path('M-36 78Q-48 92 -44 108M88 74Q98 90 92 106', {
            stroke: at.skin.line,
            thick: 3.5,
            opacity: 0.45,
          }),
        hair:
          path(
            smooth(
              '-138,10! -152,-70 -118,-160 -20,-202 80,-186 138,-110 134,-10! 116,-56 76,-104 16,-130! -50,-108 -106,-60 -122,0',
            ),
            { fill: hair },
          ) +
          strands(
            '#a596b4',
            0.7,
            [-120, -40, -90, -120, 0, -180, 4],
            [-70, -94, -40, -140, 10, -176, 4],
            [50, -120, 50, -150, 24, -180, 4],
            [116, -60, 104, -130, 40, -176, 4],
          ),
        glasses:
          glasses('round', '#c98f3a', [at.left, at.right, at.eyeLevel + 4], 0.9, 5.5) +
          path(`M${at.left - 60} 6Q-160 90 -110 214`, { stroke: '#f2c14e', thick: 4.5, dash: '2 8' }),
        hand: fist(ink, {
          skin: skins.rosy,
          at: [238, 330],
          turn: 8,
          sleeve: '#8262bb',
          cuff: '#cdb6f2',
          // A ladle of soup.
          holds:
            path('M-7 -170H7V60H-7Z', { fill: '#c7ccd6' }) +
            path('M-7 -170H0V60H-7Z', { fill: '#eef1f6' }) +
            path(smooth('-54,-220! 54,-220! 46,-176 0,-156 -46,-176'), {
              fill: ink.across('#f4f6fa', '#c7ccd6', '#8d95a6'),
            }) +
            oval(0, -220, 54, 13, { fill: '#f2a33c' }) +
            oval(-16, -222, 11, 5, { fill: '#ffe08a' }) +
            oval(18, -219, 8, 4, { fill: '#74b84e' }) +
            path('M-18 -246Q-30 -262 -16 -278T-20 -308M16 -246Q4 -262 18 -278T14 -308', {
              stroke: '#fff',
              thick: 7,
              opacity: 0.85,
            }),
        }),
      };
    },
  },
  Henry: {
    backdrop: ['#e7f3d4', '#adc97a'],
    skin: 'rosy',
    hair: '#9a8e86',
    cloth: '#7a5233',
    shoulders: 188,
    neck: 48,
    face: { temples: 120, cheeks: 126, jaw: 116, jawLevel: 118, chin: 48, chinLevel: 176, top: -214 },
    eyes: { iris: irises.grey, width: 30, height: 31, tilt: -3 },
    nose: ['bulb', 1],
    noseLevel: 62,
    mouthLevel: 138,
    brows: { thick: 11, arch: 14, colour: '#a89c92', length: 34, turn: -7, y: -4 },
    tilt: 2,
    ear: 1.15,
    farEar: 0.9,
    mouthWidth: 30,
    nature: 'warm',
    draw(ink, at) {
      const grey = ink.slant('#efe8e0', '#b9aea6', '#857970');
      return {
        hairBehind:
          path(
            smooth(
              '-84,-110 -134,-110 -164,-60 -160,10 -134,50 -100,50 100,40 132,40 150,0 150,-60 126,-100 90,-100',
            ),
            { fill: grey },
          ) + strands('#fff', 0.6, [-146, 20, -158, -40, -120, -96, 5], [140, 10, 146, -40, 116, -86, 4]),
        pattern: path(
          [...Array(11)].map((_, i) => `M${-220 + i * 44} 220V520`).join('') +
            [...Array(7)].map((_, i) => `M-220 ${250 + i * 44}H220`).join(''),
          { stroke: '#d9a86c', thick: 3.5, opacity: 0.4 },
        ),
        clothes:
          path('M-70 228L0 450L80 228Q0 320 -70 228Z', { fill: '#fffaf0' }) +
          path('M-66 300L4 470L76 300L60 520H-50Z', { fill: cloth(ink, '#6a8f3f') }) +
          lapels('#7a5233', cloth(ink, '#5e3d25'), 50, 430) +
          outlined(
            3,
            path(
              smooth('4,280 -50,246 -74,262 -70,306 -48,320') + smooth('4,280 58,246 82,262 78,306 56,320'),
              { fill: cloth(ink, '#e8615a') },
            ) + oval(4, 283, 15, 17, { fill: '#c4423f' }),
          ) +
          (
            [
              [-52, 276],
              [-40, 300],
              [-60, 296],
              [44, 272],
              [62, 290],
              [46, 302],
            ] as const
          )
            .map(([x, y]) => disc(x, y, 5, { fill: '#fff3d6' }))
            .join('') +
          // A rose in his buttonhole.
          group(
            { move: 'translate(-128 352)' },
            path('M0 14Q6 50 -4 80', { stroke: '#4f8a3a', thick: 7 }) +
              outlined(3, oval(0, 0, 30, 28, { fill: cloth(ink, '#ff8fae', 0.4) })) +
              path('M-12 -4Q0 -18 12 -4Q14 12 0 12Q-10 10 -6 0Q0 -6 6 2', { stroke: '#c43f68', thick: 4.5 }),
          ),
        marks:
          path('M-50 -112Q10 -126 70 -110M-40 -138Q10 -150 60 -136', {
            stroke: at.skin.line,
            thick: 4,
            opacity: 0.35,
          }) + oval(-40, -170, 44, 20, { fill: '#fff', opacity: 0.45, move: 'rotate(-20 -40 -170)' }),
        hair: path(leaf(-20, -206, 20, -262, 66, -222, 5) + leaf(-6, -208, 10, -240, 44, -236, 4), {
          fill: '#b9aea6',
        }),
        moustache:
          path(
            smooth(
              '20,84 -14,80 -56,90 -88,112 -112,102! -108,136 -78,152 -36,142 0,126 20,119 42,126 82,142 116,138 134,98! 114,108 86,88 52,78',
            ),
            { fill: grey },
          ) +
          strands(
            '#857970',
            0.65,
            [-88, 130, -50, 118, 0, 96, 4],
            [-50, 136, -20, 122, 10, 104, 3],
            [38, 98, 70, 116, 108, 120, 4],
            [30, 106, 50, 126, 78, 132, 3],
          ),
        glasses: glasses('half', '#4a3020', [at.left, at.right, at.eyeLevel + 22], 0.84, 6),
      };
    },
  },
  Vincent: {
    backdrop: ['#dde6ff', '#93a8ee'],
    skin: 'deep',
    hair: '#2a1a16',
    cloth: '#4fb0a0',
    shoulders: 216,
    neck: 60,
    face: { temples: 130, cheeks: 130, jaw: 116, jawLevel: 120, chin: 48, chinLevel: 176 },
    eyes: { iris: irises.brown, width: 32, height: 33 },
    nose: ['broad', 1.0],
    noseLevel: 62,
    mouthLevel: 114,
    brows: { thick: 9, arch: 11 },
    tilt: 5,
    ear: 0,
    lips: '#86493c',
    mouthWidth: 52,
    y: 4,
    x: -30,
    lean: -1,
    nature: 'warm',
    draw(ink, at) {
      const beard = beardOutline(at.face, 10, 114, 50, 2, 22);
      const dread = (d: string, thick = 25) =>
        path(d, { stroke: '#2a1814', thick: thick + 5 }) +
        path(d, { stroke: '#4a2e27', thick }) +
        path(d, { stroke: '#8a5f50', thick: thick * 0.5, dash: '2.5 14', opacity: 0.75 });
      return {
        hairBehind:
          path(smooth('0,-214 -110,-180 -150,-60 -140,60 110,50 142,-50 106,-180'), { fill: '#241412' }) +
          [
            'M-100 -130Q-176 -40 -160 60T-182 170',
            'M-84 -130Q-150 -10 -134 90T-140 196',
            'M100 -130Q168 -40 154 50T176 160',
            'M84 -130Q146 0 130 90T140 186',
          ]
            .map((d) => dread(d))
            .join(''),
        pattern: path(
          [290, 322, 354, 386, 418, 450]
            .map((y) => `M-60 ${y}l14 10l14 -10l14 10l14 -10l14 10l14 -10l14 10l14 -10`)
            .join(''),
          { stroke: '#2f8578', thick: 5, opacity: 0.7 },
        ),
        clothes:
          collar('#fff6e4', 60) +
          path(
            'M-84 226Q-40 360 -44 520H-170L-186 300Q-140 240 -84 226Z M94 226Q50 360 54 520H180L196 300Q150 240 94 226Z',
            { fill: cloth(ink, '#a9683a') },
          ) +
          path('M-84 230Q-42 360 -46 500M94 230Q52 360 56 500', {
            stroke: '#6b3a1c',
            thick: 5,
            opacity: 0.8,
          }) +
          path('M-150 400H-76', { stroke: '#6b3a1c', thick: 6 }) +
          path('M-176 330Q-110 346 -52 338M186 330Q120 346 62 338', {
            stroke: '#c98a55',
            thick: 5,
            opacity: 0.7,
          }),
        marks: path(beard, { fill: '#1c100c', opacity: 0.5, filter: 'url(#soft3)' }),
        hair:
          path(
            smooth(
              '-124,-20! -146,-100 -108,-196 0,-226 104,-198 140,-106 122,-20! 108,-70 66,-110 4,-126 -64,-110 -106,-66',
            ),
            { fill: '#2a1814' },
          ) +
          [
            'M2 -206Q-60 -196 -92 -130T-128 -10T-136 92',
            'M-2 -210Q-96 -214 -128 -120T-154 20',
            'M12 -206Q72 -196 98 -130T130 -10T136 84',
            'M14 -210Q100 -212 128 -120T152 16',
            'M4 -204Q-30 -180 -56 -122',
            'M10 -204Q40 -180 62 -122',
            'M6 -204Q2 -170 4 -132',
          ]
            .map((d) => dread(d, 23))
            .join(''),
        glasses: glasses('square', '#3d3550', [at.left, at.right, at.eyeLevel + 2], 1, 8),
        // A hen in his arm.
        hand: outlined(
          3,
          group(
            { move: 'translate(176 404) scale(1.34)' },
            path(
              smooth(
                '-84,-52! -62,10 -20,70 40,70 66,-10 58,-84 82,-112 70,-142 42,-146 26,-122 22,-84 -14,-44 -50,-50',
              ),
              { fill: ink.slant('#ffffff', '#fff3e0', '#e2bd96') },
            ) +
              path(smooth('34,-140 26,-166 42,-162 48,-180 60,-162 74,-170 70,-140'), { fill: '#e8483f' }) +
              path('M80 -124L106 -111L80 -103Z', { fill: '#ffb02e' }) +
              path(smooth('70,-100 82,-84 72,-74 64,-88'), { fill: '#e8483f' }) +
              oval(60, -122, 5.5, 6.5, { fill: LINE }) +
              disc(58, -124.5, 2, { fill: '#fff' }) +
              path('M52 -132Q60 -137 68 -131', { stroke: LINE, thick: 3 }) +
              path(smooth('-46,-24 0,-38 34,-26 18,10 -22,12'), { fill: '#e9c9a4' }) +
              path('M-26 -8Q-4 2 16 -12M-18 2Q0 10 14 0', { stroke: '#b98a5c', thick: 3.5 }) +
              path('M34 -66q6 8 12 0M40 -50q6 8 12 0M30 -40q6 8 12 0', { stroke: '#dcb48c', thick: 3.5 }),
          ) +
            path(smooth('70,530 92,440 150,416 206,424 210,470 160,480 150,530'), {
              fill: cloth(ink, '#4fb0a0'),
            }) +
            path(smooth('196,420 226,410 262,414 268,428 254,436 264,448 252,458 258,470 236,480 204,474'), {
              fill: at.skin.tones[1],
            }) +
            path('M230 434H254M230 454H254', { stroke: at.skin.line, thick: 4 }),
        ),
      };
    },
  },
  Emily: {
    backdrop: ['#e6e4ff', '#a9a4f2'],
    skin: 'olive',
    hair: '#33222e',
    cloth: '#f2b53c',
    shoulders: 150,
    neck: 38,
    face: { temples: 124, cheeks: 118, jaw: 84, jawLevel: 108, chin: 22, chinLevel: 158 },
    eyes: { iris: irises.brown, lashes: 1, width: 36, height: 40 },
    nose: ['button', 0.9],
    noseLevel: 60,
    mouthLevel: 102,
    brows: { thick: 6, arch: 12, y: -6 },
    tilt: 5,
    lean: 3,
    ear: 0,
    mouthWidth: 40,
    y: 18,
    x: -6,
    laugh: 'grin',
    draw(ink, at) {
      const hair = '#46303f';
      const curls: readonly Curl[] = [
        [-130, -130, 50],
        [-80, -190, 54],
        [-10, -212, 56],
        [62, -200, 54],
        [118, -152, 48],
        [-166, -70, 46],
        [-176, -4, 44],
        [-170, 60, 44],
        [-176, 120, 40],
        [-140, 160, 36],
        [146, -90, 42],
        [158, -26, 42],
        [156, 38, 42],
        [164, 98, 40],
        [134, 148, 36],
      ];
      const fringe: readonly Curl[] = [
        [-100, -104, 36],
        [-56, -140, 40],
        [0, -150, 40],
        [54, -136, 38],
        [96, -100, 32],
        [-126, -58, 28],
        [118, -56, 24],
      ];
      /** Only their shine is drawn, as one shape covers the top of the head. */
      const crown: readonly Curl[] = [
        [-40, -190, 40],
        [40, -186, 40],
        [100, -160, 34],
        [-104, -160, 36],
      ];
      const shine = ([x, y, R]: Curl) =>
        leaf(x - R * 0.6, y + R * 0.25, x - R * 0.5, y - R * 0.85, x + R * 0.45, y - R * 0.45, 3.6) +
        leaf(x + R * 0.45, y - R * 0.45, x + R * 0.75, y + R * 0.4, x - R * 0.05, y + R * 0.35, 3);
      const curl = ([x, y, R]: Curl) => disc(x, y, R, { fill: hair });
      const curled = (all: readonly Curl[]) =>
        all.map(curl).join('') + path(all.map(shine).join(''), { fill: '#a57f97', opacity: 0.75 });
      return {
        hairBehind:
          path(smooth('0,-190 -120,-150 -150,0 -130,140 110,130 140,0 110,-150'), { fill: '#2c1d28' }) +
          curled(curls),
        clothes:
          collar('#fffaf0', 38) +
          path('M4 296L-14 320L4 420L22 320Z', { fill: '#c23b5a' }) +
          path('M-12 300H20L14 322H-6Z', { fill: '#a82c4a' }),
        hair:
          path(smooth('-130,-60 -110,-170 0,-220 100,-180 124,-70 60,-120 0,-130 -60,-120'), { fill: hair }) +
          fringe.map(curl).join('') +
          path([...fringe, ...crown].map(shine).join(''), { fill: '#a57f97', opacity: 0.75 }),
        glasses: glasses('round', '#e0455c', [at.left, at.right, at.eyeLevel], 1.08, 8),
        // A price tag as an earring.
        above:
          path('M-128 66V84', { stroke: '#f2c14e', thick: 4 }) +
          group(
            { move: 'translate(-128 84) rotate(8)' },
            outlined(3, path('M0 0L20 18V62H-20V18Z', { fill: '#fffaf0' })) +
              disc(0, 16, 4, { fill: LINE }) +
              path('M-9 34H9M-9 46H5', { stroke: '#e0455c', thick: 4.5 }),
          ),
        // A notepad in her hand, and a pencil.
        hand:
          outlined(
            3,
            group(
              { move: 'translate(116 330) rotate(8)' },
              path('M-72 -70H70V150H-72Z', { fill: cloth(ink, '#3fa99b') }) +
                path('M-56 -60H80V150H-56Z', { fill: '#fffaf0' }) +
                path('M-72 -70H-48V150H-72Z', { fill: '#2a7f74' }) +
                path('M-34 -30H60M-34 -6H60M-34 18H40', { stroke: '#c9bba6', thick: 5 }) +
                path('M-78 -50H-42M-78 -20H-42M-78 10H-42M-78 40H-42', { stroke: '#c7ccd6', thick: 7 }) +
                path('M-30 40l10 12l22 -26', { stroke: '#3fb55a', thick: 8 }),
            ) +
              path(smooth('140,500 134,368 150,348 184,342 192,356 184,372 194,384 186,398 192,500'), {
                fill: skins.olive.tones[1],
              }) +
              path('M160 368H184M160 386H186', { stroke: skins.olive.line, thick: 4 }),
          ) +
          group(
            { move: 'translate(212 330) rotate(24)' },
            outlined(
              3,
              path('M-7 -80H7V60H-7Z', { fill: '#e0455c' }) + path('M-7 -80H7L0 -100Z', { fill: '#ffe0b0' }),
            ),
          ),
      };
    },
  },
  Joan: {
    backdrop: ['#d8fbe8', '#77d9a8'],
    skin: 'brown',
    hair: '#7a4fd0',
    cloth: '#d9b27c',
    shoulders: 176,
    neck: 42,
    face: { temples: 120, cheeks: 112, jaw: 94, jawLevel: 120, chin: 30, chinLevel: 174 },
    eyes: { iris: irises.amber, lashes: 1, width: 33, height: 33, tilt: 6, lens: LENS },
    nose: ['soft', 1.05],
    noseLevel: 62,
    mouthLevel: 114,
    brows: { thick: 8, arch: 10, colour: '#3a2350' },
    tilt: -4,
    ear: 0.95,
    lips: '#a84458',
    mouthWidth: 40,
    x: -16,
    nature: 'wry',
    draw(ink, at) {
      const hair = ink.slant('#c9a4ff', '#8a5ce0', '#4a2a90');
      return {
        hairBehind:
          path(smooth('0,-200 -90,-180 -130,-90 -130,0 -112,40 100,30 118,-10 122,-90 84,-180'), {
            fill: '#4a2f48',
          }) + strands('#6f4c78', 0.6, [-118, -10, -122, -60, -100, -120, 5]),
        clothes:
          path('M-64 230Q4 300 72 230L84 520H-76Z', { fill: cloth(ink, '#d8578a') }) +
          path('M-62 234Q4 310 70 234', { stroke: '#a83462', thick: 6 }) +
          lapels('#c79a5c', cloth(ink, '#e6c592'), 46, 450) +
          path('M-50 190L-124 206L-150 272L-92 330L-34 262Z', { fill: cloth(ink, '#f0d4a6') }) +
          path('M58 190L132 206L158 272L100 330L42 262Z', { fill: cloth(ink, '#f0d4a6') }) +
          path('M-50 196L-34 262L-92 330L-150 272M58 196L42 262L100 330L158 272', {
            stroke: '#8f6a38',
            thick: 5,
            opacity: 0.8,
          }) +
          disc(-74, 430, 10, { fill: '#8f6a38' }) +
          disc(84, 430, 10, { fill: '#8f6a38' }),
        marks: path(smooth('-130,-130! -130,10! -106,0 -100,-60 -84,-110!'), {
          fill: '#4a2f48',
          opacity: 0.75,
        }),
        hair:
          path(
            smooth(
              '-70,-110! -112,-170 -80,-238 0,-274 100,-260 164,-200 170,-130 140,-60 120,-20! 116,-70 90,-104 40,-112 -10,-100!',
            ),
            { fill: hair },
          ) +
          strands(
            '#ecdcff',
            0.7,
            [-60, -130, -40, -220, 60, -246, 7],
            [-26, -116, 10, -200, 110, -218, 7],
            [30, -118, 80, -170, 146, -170, 6],
            [100, -100, 130, -120, 148, -140, 5],
          ) +
          strands('#3a1f78', 0.5, [-44, -118, -10, -210, 90, -236, 4], [10, -112, 60, -180, 136, -196, 4]),
        // Earrings.
        above: disc(-124, 62, 8, { fill: '#ffd04a' }) + disc(-130, 40, 5, { fill: '#ffd04a' }),
        hand: magnifier(ink, at),
      };
    },
  },
} satisfies Record<string, Person>;
