import { stillBust } from './people/bust';
import type { CastName } from './people/cast';
import type { Emotion } from './people/moods';
import type { BundleRecipes } from './recipe';
import { box, disc, glintPath, group, type Ink, inset, type Picture, path, picture, round } from './ui/draw';

type Look = `${CastName}_${Emotion}`;
type Trio = readonly [middle: Look, left: Look, right: Look];

/**
 * Who stands in front of the loading curtain, and how they feel. `roomProfiles` chooses the trio by its name,
 * whose number isn't that of a room: several rooms may share a trio.
 */
const trios: Readonly<Record<string, Trio>> = {
  'rooms/1': ['Doravi_happy', 'Rirov_wink', 'Eve_happy'],
  'rooms/2': ['Ravadu_happy', 'Doravi_wink', 'Tom_happy'],
  'rooms/3': ['Annette_happy', 'Lotty_happy', 'Doravi_love'],
  'rooms/4': ['Eve_wink', 'Vincent_happy', 'Joan_happy'],
  'rooms/5': ['Karima_happy', 'Sheikh_happy', 'Hakim_wink'],
  'rooms/6': ['Amber_happy', 'William_happy', 'Ravadu_wink'],
  'rooms/7': ['Kiana_happy', 'Surfer_wink', 'Doravi_happy'],
  'rooms/8': ['Hakim_happy', 'Diego_happy', 'Karima_love'],
  'rooms/9': ['Cheng_happy', 'Grannie_happy', 'Lotty_wink'],
  'rooms/10': ['Rudur_wink', 'Lotty_happy', 'Doravi_happy'],
  'rooms/11': ['Joan_happy', 'Diego_happy', 'Rirov_happy'],
  'rooms/12': ['Margo_happy', 'Cavalier_wink', 'Doravi_happy'],
  'rooms/13': ['Henry_happy', 'Joan_wink', 'Doravi_happy'],
  'rooms/14': ['Tom_happy', 'Lotty_wink', 'Rudur_happy'],
  'events/1': ['Grannie_happy', 'Annette_happy', 'Doravi_wink'],
  'events/2': ['Rudur_happy', 'Ravadu_happy', 'Lotty_wink'],
  'events/3': ['Lotty_love', 'Doravi_happy', 'Eve_happy'],
  'events/4': ['Annette_love', 'Rudur_happy', 'Lotty_happy'],
  // No room uses "events/5".
  'events/6': ['Doravi_love', 'Rirov_happy', 'Grannie_happy'],
  'events/7': ['Eve_surprised', 'Vincent_surprised', 'Ravadu_wink'],
};

const width = 1440;
const height = 820;

/** Left edge, top and height of each bust. Those at the sides stand behind the middle one. */
const places = [
  { x: 390, y: 20, size: 810 },
  { x: 20, y: 160, size: 670 },
  { x: 890, y: 160, size: 670 },
];

const glints = [
  [150, 170, 46],
  [330, 70, 28],
  [1300, 150, 52],
  [1120, 60, 26],
  [60, 330, 24],
  [1390, 330, 26],
].map(([x, y, size]) => path(glintPath(x!, y!, size!), { fill: '#fff', opacity: 0.85 }));

function drawTrio(looks: Trio): Picture {
  const figures = looks.map((look, i) => {
    const [name, emotion] = look.split('_') as [CastName, Emotion];
    const { x, y, size } = places[i]!;
    return inset(stillBust(name, emotion), look, x, y, size);
  });
  return picture(width, height, () => [...glints, group({}, ...figures.reverse())]);
}

const trioPictures = () =>
  Object.entries(trios).map(([icon, looks]) => [`images/foreground/characters/${icon}`, drawTrio(looks)]);

/** The game's name in four layers, from the dark outer edge to the face of the letters. */
const letters = (ink: Ink) => {
  const line = (look: string) =>
    `<text x="560" y="226" text-anchor="middle" font-family="Nunito" font-weight="800" font-size="178" letter-spacing="-3" stroke-linejoin="round" ${look}>Hearthmoor</text>`;
  return [
    group(
      { filter: ink.shadow(10, 7, '#2b0f33', 0.5) },
      line('fill="#5a2146" stroke="#5a2146" stroke-width="46"'),
    ),
    line('fill="#ffb13d" stroke="#ffb13d" stroke-width="24"'),
    line('fill="#a3363f" stroke="#a3363f" stroke-width="13"'),
    line(`fill="${ink.down('#fffdf0', '#ffedb4', '#ffc964')}"`),
  ];
};

/** A roof over the name, with a light in its window. */
const logo = () =>
  picture(1120, 320, (ink) => [
    path('M560 22L712 104H408Z', { fill: '#5a2146', stroke: '#5a2146', thick: 34 }),
    box(624, 24, 32, 56, 6, { fill: '#a3363f', stroke: '#5a2146', thick: 10 }),
    path('M560 26L700 102H420Z', { fill: ink.down('#f0685c', '#c23f4d'), stroke: '#ffb13d', thick: 10 }),
    disc(560, 74, 17, { fill: '#fff3b0', stroke: '#7a2a38', thick: 6 }),
    ...letters(ink),
  ]);

/**
 * Soft rays behind the characters, brightest around them. The picture is opaque, as light in a see-through
 * one has visible steps.
 */
function sunburst(): Picture {
  const [width, height] = [1024, 576];
  const [x, y, far, rays] = [width / 2, 340, 720, 14];
  const edge = (place: number) => {
    const angle = (place / rays) * Math.PI;
    return `L${round(x + far * Math.cos(angle))} ${round(y + far * Math.sin(angle))}`;
  };
  const rayPaths = Array.from(
    { length: rays },
    (_, i) => `M${x} ${y}${edge(2 * i - 0.5)}${edge(2 * i + 0.5)}Z`,
  );
  return picture(width, height, (ink) => [
    disc(x, y, far, { fill: ink.round('#fff', '#f9ebe6', '#efd9d2', '#e2c6c2', '#d0b0b4') }),
    path(rayPaths.join(''), {
      fill: ink.round('#fff/0.2', '#fff/0.6', '#fff/0.6', '#fff/0.5'),
      filter: ink.blur(2),
    }),
  ]);
}

/** What the curtain between two scenes shows. The game tints its background, `pixel_white`. */
export const curtainSets = (): BundleRecipes[] => [
  {
    bundle: 'fader',
    pictures: {
      'images/background/pixel_white': sunburst(),
      'images/foreground_background/gradient_low': picture(512, 288, (ink) =>
        box(0, 0, 512, 288, 0, {
          fill: ink.down(...[0, 0, 0, 0, 0, 0.1, 0.3].map((dark) => `#24123c/${dark}`)),
        }),
      ),
      'images/logo': logo(),
      ...Object.fromEntries(trioPictures()),
    },
  },
];
