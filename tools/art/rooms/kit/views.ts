import type { View } from '#assets/rooms/art/design';
import { box, disc, group, type Ink, path, round } from '../../ui/draw';
import { cloud } from '../shapes/ground';
import { foliage } from '../shapes/plants';
import { dice, times } from '../shapes/scatter';

type Tone = { light: string; base: string; deep: string };

const sky = (ink: Ink, ...colours: string[]) => box(-700, -420, 1400, 520, 0, { fill: ink.down(...colours) });

/** Hills up to this height, which rise from the ground. */
const ridge = (ink: Ink, seed: number, height: number, top: string, foot: string) => {
  const { between } = dice(seed);
  const points = times(
    8,
    (i) =>
      `${i ? 'S' : 'C'}${i ? '' : '-640 0 '}${round(-600 + i * 190 - 60)} ${round(-between(height * 0.5, height))} ${-600 + i * 190 + 40} ${round(-between(height * 0.4, height * 0.9))}`,
  );
  return path(`M-700 10V${-height * 0.6}${points.join('')}L760 10Z`, { fill: ink.down(top, foot) });
};

const trees = (seed: number, y: number, size: number, tone: Tone, gap = 0.95) => {
  const { between } = dice(seed);
  return times(Math.ceil(1400 / (size * gap)), (i) =>
    foliage(-690 + i * size * gap, y - size * between(0.3, 0.75), size * between(0.75, 1.15), tone, seed + i),
  ).join('');
};

const firs = (seed: number, y: number, size: number, light: string, deep: string) => {
  const { between } = dice(seed);
  return times(Math.ceil(1400 / (size * 0.7)), (i) => {
    const tall = size * between(1.2, 2.2);
    return path(
      `M0 ${-tall}L${round(size * 0.26)} ${-tall * 0.55}H${round(size * 0.14)}L${round(size * 0.42)} 4H${round(-size * 0.42)}L${round(-size * 0.14)} ${-tall * 0.55}H${round(-size * 0.26)}Z`,
      {
        fill: i % 3 ? deep : light,
        move: `translate(${round(-690 + i * size * 0.7)} ${y})`,
      },
    );
  }).join('');
};

const palms = (seed: number, y: number, size: number, fill: string, gap = 1.7) => {
  const { between } = dice(seed);
  return times(Math.ceil(1400 / (size * gap)), (i) => {
    const tall = round(size * between(1.1, 1.9));
    const lean = round(size * between(-0.25, 0.25));
    const fronds = [-160, -125, -90, -55, -20, 15, 165]
      .map((turn) =>
        path(
          `M0 0Q${round(size * 0.34)} ${round(-size * 0.2)} ${round(size * 0.66)} ${round(size * 0.12)}Q${round(size * 0.3)} ${round(-size * 0.02)} 0 0Z`,
          {
            fill,
            move: `translate(${lean} ${-tall}) rotate(${turn})`,
          },
        ),
      )
      .join('');
    return group(
      { move: `translate(${round(-690 + i * size * gap)} ${y})` },
      path(`M0 4Q${lean * 0.2} ${-tall * 0.5} ${lean} ${-tall}`, { stroke: fill, thick: round(size * 0.09) }),
      fronds,
    );
  }).join('');
};

/** A row of houses: wide ones with a pointed roof, or the flat-roofed towers of a city. */
function houses(seed: number, tall: number, paints: readonly string[], lit: string, hasRoofs: boolean) {
  const { between, one, next } = dice(seed);
  const wide = hasRoofs ? 118 : 66;
  return times(Math.ceil(1400 / wide), (i) => {
    const height = round(tall * between(0.55, 1));
    const x = -700 + i * wide;
    const columns = hasRoofs ? 3 : 2;
    const rows = Math.floor(height / (hasRoofs ? 52 : 24)) - (hasRoofs ? 0 : 1);
    const windows = times(rows * columns, (k) => {
      const [column, row] = [k % columns, Math.floor(k / columns)];
      const size = hasRoofs ? [17, 27] : [11, 10];
      return box(
        x + 14 + column * ((wide - 20) / columns),
        -height + 16 + row * (hasRoofs ? 52 : 24),
        size[0]!,
        size[1]!,
        2,
        { fill: next() < 0.35 ? lit : '#ffffff', opacity: next() < 0.5 ? 0.75 : 0.4 },
      );
    });
    const roof = hasRoofs
      ? path(`M${x - 4} ${-height + 3}L${x + wide / 2} ${-height - 38}L${x + wide + 4} ${-height + 3}Z`, {
          fill: i % 2 ? '#b9606a' : '#8f6a8a',
        })
      : '';
    return roof + box(x, -height, wide - 3, height + 8, 3, { fill: one(paints) }) + windows.join('');
  }).join('');
}

const summer: Tone = { light: '#b5dd88', base: '#7fbd6b', deep: '#569c60' };
const far: Tone = { light: '#b9dfb0', base: '#93c9a0', deep: '#74b193' };

/** What lies outside a window or behind a room. The ground begins at 0. */
const views: Record<View, (ink: Ink) => string> = {
  garden: (ink) =>
    sky(ink, '#7fcdf3', '#c8edfa', '#fff3d6') +
    cloud(-330, -210, 0.7) +
    cloud(250, -250, 0.6, 0.8) +
    ridge(ink, 5, 90, '#c7e6b4', '#a8d69c') +
    trees(3, -14, 58, far) +
    trees(9, 2, 42, summer, 0.8),
  hills: (ink) =>
    sky(ink, '#8fd0ef', '#ffe9c8') +
    cloud(-200, -220, 0.8) +
    ridge(ink, 8, 190, '#a9c4d8', '#c4dcd4') +
    ridge(ink, 2, 120, '#a8d2a0', '#c3e0a0') +
    ridge(ink, 6, 60, '#9acb78', '#84bb62'),
  sea: (ink) =>
    sky(ink, '#5fc0ef', '#b9e8f8', '#fff0cf') +
    cloud(-380, -190, 0.8) +
    cloud(180, -240, 0.7) +
    cloud(430, -130, 0.5, 0.8) +
    // An island.
    path('M250 -56Q330 -120 420 -84T580 -56Z', { fill: '#8fc3b4' }) +
    box(-700, -58, 1400, 80, 0, { fill: ink.down('#3fa9cf', '#57c3d6', '#7fd8dc') }) +
    times(26, (i) =>
      path(`M${-640 + ((i * 211) % 1270)} ${-50 + ((i * 13) % 52)}h${26 + (i % 4) * 12}`, {
        stroke: '#fff',
        thick: 2.4,
        opacity: 0.5,
      }),
    ).join('') +
    // A sailing boat.
    path('M-236 -58H-170L-182 -44H-226ZM-204 -62V-124L-168 -66ZM-208 -62V-112L-232 -66Z', {
      fill: '#fffaf0',
    }),
  lagoon: (ink) =>
    sky(ink, '#3fb4e6', '#a5e6f2', '#fff6d8') +
    cloud(-420, -220, 0.6) +
    cloud(330, -200, 0.9) +
    cloud(40, -250, 0.45, 0.8) +
    // Two islands.
    [
      [-520, 120, 44],
      [420, 170, 64],
    ]
      .map(([x, wide, high]) =>
        path(`M${x! - wide!} -56Q${x! - wide! * 0.4} ${-56 - high!} ${x} ${-52 - high!}T${x! + wide!} -56Z`, {
          fill: ink.down('#7fcf9a', '#4fa98c'),
        }),
      )
      .join('') +
    box(-700, -58, 1400, 90, 0, { fill: ink.down('#1f9fc4', '#3cc4cf', '#7fe6d4', '#d8f7e0') }) +
    times(9, (i) =>
      path(`M${-620 + i * 150} ${-30 + (i % 3) * 9}q40 -9 90 0t70 2q-60 12 -160 -2Z`, {
        fill: '#1b8fae',
        opacity: 0.28,
      }),
    ).join('') +
    times(22, (i) =>
      path(`M${-640 + ((i * 211) % 1270)} ${-48 + ((i * 13) % 40)}h${24 + (i % 4) * 12}`, {
        stroke: '#fff',
        thick: 2.2,
        opacity: 0.6,
      }),
    ).join('') +
    // The surf on the beach.
    path('M-700 -2Q-600 -14 -500 -3T-300 -4T-100 -2T100 -5T300 -2T500 -5T700 -2V4H-700Z', {
      fill: '#ffffff',
      opacity: 0.85,
    }),
  sunset: (ink) =>
    sky(ink, '#8f7cc8', '#f39aa6', '#ffc98e', '#ffeab0') +
    disc(170, -74, 54, { fill: ink.down('#fffbe0', '#ffd884') }) +
    disc(170, -74, 120, { fill: ink.round('#fff0b8/0.6', '#ffd08a/0.2', '#ffd08a/0') }) +
    times(5, (i) =>
      path(`M${-560 + i * 250} ${-210 + (i % 3) * 34}q60 -22 130 -4t110 4q-110 16 -240 0Z`, {
        fill: i % 2 ? '#ffd9c0' : '#f7a7b4',
        opacity: 0.7,
      }),
    ).join('') +
    path('M-640 -56Q-540 -116 -450 -92T-250 -56Z', { fill: '#9a6f9e' }) +
    box(-700, -58, 1400, 80, 0, { fill: ink.down('#e98f92', '#c983a6', '#9a86c0') }) +
    times(9, (i) =>
      path(`M${170 - 60 + i * 5} ${-52 + i * 7}h${120 - i * 10}`, {
        stroke: '#fff3c4',
        thick: 4,
        opacity: 0.8,
      }),
    ).join('') +
    times(22, (i) =>
      path(`M${-640 + ((i * 211) % 1270)} ${-50 + ((i * 13) % 50)}h${24 + (i % 4) * 12}`, {
        stroke: '#ffe3cf',
        thick: 2.2,
        opacity: 0.5,
      }),
    ).join(''),
  dusk: (ink) =>
    sky(ink, '#2b2a5c', '#7a4f8f', '#e8848a', '#ffc48a') +
    times(24, (i) =>
      disc(-640 + ((i * 197) % 1280), -400 + ((i * 61) % 140), 1.3 + (i % 3) * 0.6, {
        fill: '#fff6d8',
        opacity: 0.8,
      }),
    ).join('') +
    houses(3, 250, ['#6b5590', '#7a6099', '#614d88'], '#ffdf8a', false) +
    houses(8, 170, ['#3f3768', '#4a4074', '#38315e'], '#ffd267', false) +
    houses(11, 90, ['#2a2549', '#332c55'], '#ffe7a0', false),
  city: (ink) =>
    sky(ink, '#8ec9f0', '#ffe2c9') +
    cloud(-300, -260, 0.6) +
    houses(3, 240, ['#b9cbe3', '#c9d5e8', '#a9c0dc'], '#fff2b0', false) +
    houses(8, 150, ['#8fa9cc', '#a3b4d8', '#9fb9c8'], '#ffe28a', false),
  street: (ink) =>
    sky(ink, '#8ccdf1', '#fbeed6') +
    cloud(100, -300, 0.7) +
    houses(5, 230, ['#f2c9a0', '#e9a99a', '#f5dca8', '#b9d3c4', '#c8b6dc'], '#fff2b0', true) +
    trees(7, 4, 26, summer, 3.4),
  forest: (ink) =>
    sky(ink, '#a9dbe6', '#e6f3cf') +
    firs(4, 0, 130, '#a3cdb4', '#8fbfa8') +
    firs(7, 2, 100, '#6fac82', '#5c9a76') +
    firs(2, 6, 70, '#4f8f62', '#3f7c58'),
  jungle: (ink) =>
    sky(ink, '#8fd6e8', '#d9f2d8', '#fff2c4') +
    disc(300, -170, 36, { fill: '#fffbe0' }) +
    disc(300, -170, 110, { fill: ink.round('#fff6c8/0.7', '#fff0b8/0.2', '#fff0b8/0') }) +
    palms(4, 0, 120, '#a6d8b4', 1.3) +
    trees(12, -24, 96, { light: '#9fd49a', base: '#7fc08c', deep: '#68ac82' }) +
    palms(9, 4, 104, '#4f9f70') +
    trees(6, 2, 62, { light: '#8fc96a', base: '#5fa658', deep: '#3f8650' }, 0.8),
  desert: (ink) =>
    sky(ink, '#76c3e8', '#ffe9b8', '#ffd49a') +
    disc(360, -250, 42, { fill: '#fff6cf' }) +
    ridge(ink, 4, 130, '#eebb84', '#f3cd94') +
    ridge(ink, 9, 70, '#e5a566', '#f0c283'),
  snow: (ink) =>
    sky(ink, '#8fc1e6', '#dff0fa') +
    ridge(ink, 7, 230, '#ffffff', '#bcd6ea') +
    firs(5, 0, 80, '#8fb8bd', '#74a3ad') +
    firs(3, 6, 54, '#5d9298', '#4b7f8a') +
    ridge(ink, 3, 30, '#ffffff', '#e6f1f8'),
  night: (ink) =>
    sky(ink, '#1f2a5c', '#45478a', '#8a63a0') +
    disc(330, -250, 38, { fill: '#fff4c8' }) +
    times(60, (i) =>
      disc(-640 + ((i * 197) % 1280), -380 + ((i * 61) % 300), 1.4 + (i % 3) * 0.7, {
        fill: '#fff6d8',
        opacity: 0.9,
      }),
    ).join('') +
    houses(4, 130, ['#39406f', '#454a80', '#32386a'], '#ffd76b', false) +
    trees(6, 2, 34, { light: '#4a6a78', base: '#34506a', deep: '#28405c' }),
};

/** Colours of the ground, which fills a window below its view. The default is grass. */
const grounds: Partial<Record<View, string>> = {
  sea: '#7fd8dc',
  lagoon: '#8fe6d6',
  sunset: '#f0b98e',
  dusk: '#3d3560',
  snow: '#eef6fb',
  desert: '#efc384',
  night: '#2c3a5c',
};
/** Windows show more of the left side of these views, and more of the right side of all others. */
const isLeftShown = (view: View): boolean => view === 'sea' || view === 'lagoon' || view === 'sunset';

/** Draws the view behind a whole room. `ground` is how far the ground begins below the picture's middle. */
export const outside = (ink: Ink, view: View, ground: number): string =>
  group({ move: `translate(0 ${ground})` }, views[view](ink));

/** How large a window of this width shows the view. */
export const viewScale = (width: number): number => Math.max(0.36, width / 1150);

/** Draws a small version of the view behind glass. The origin is the middle of the pane's lower edge. */
export function pane(ink: Ink, view: View, width: number, height: number, isArched = false): string {
  const shape = isArched
    ? `M${-width / 2} 0V${-height + width / 2}A${width / 2} ${width / 2} 0 0 1 ${width / 2} ${-height + width / 2}V0Z`
    : `M${-width / 2} 0V${-height}H${width / 2}V0Z`;
  const scale = viewScale(width);
  // The shift must not reach beyond the edge of the sky.
  const spare = 640 * scale - width / 2;
  const shift = isLeftShown(view) ? Math.min(40, spare) : Math.max(-90, -spare);
  return (
    group(
      { clip: ink.clip(`<path d="${shape}"/>`) },
      group(
        { move: `translate(${shift} ${-height * 0.26}) scale(${scale})` },
        views[view](ink),
        box(-700, 0, 1400, 400, 0, {
          fill: grounds[view] ?? '#8cc46c',
        }),
      ),
    ) +
    path(`M${-width * 0.42} 0L${-width * 0.1} ${-height}H${width * 0.06}L${-width * 0.26} 0Z`, {
      fill: '#fff',
      opacity: 0.2,
    })
  );
}
