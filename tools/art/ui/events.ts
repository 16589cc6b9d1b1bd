import { seasonTones } from '#scripts/configs/windows/emblems';
import { box, disc, glintPath, group, type Ink, oval, type Picture, path, picture, starPath } from './draw';
import { colours, type Tone, type ToneName, tones } from './palette';

const [WIDTH, HEIGHT, CORNER] = [1124, 376, 48];
const MIDDLE = WIDTH / 2;

/** Where the emblem will stand. */
const ground = (fill: string) => oval(MIDDLE, HEIGHT + 24, 560, 96, { fill });

function stage(ink: Ink, edge: string, ...shapes: string[]): string[] {
  const clip = ink.clip(
    `<rect x="6" y="6" width="${WIDTH - 12}" height="${HEIGHT - 12}" rx="${CORNER - 4}"/>`,
  );
  return [
    box(2, 2, WIDTH - 4, HEIGHT - 4, CORNER, { fill: edge }),
    group({ clip }, ...shapes),
    box(10, 10, WIDTH - 20, HEIGHT - 20, CORNER - 8, { stroke: '#fff', thick: 5, opacity: 0.45 }),
  ];
}

/** Little flags on a string, from one upper corner to the other. */
function bunting({ lip }: Tone, flags: readonly ToneName[]): string {
  const count = 13;
  const hang = (part: number) => 16 + 4 * 62 * part * (1 - part);
  const pennants = Array.from({ length: count }, (_, i) => {
    const part = (i + 0.5) / count;
    const [x, y] = [part * WIDTH, hang(part)];
    const { base, deep } = tones[flags[i % flags.length]!];
    const flag = `M${x - 25} ${y - 2}H${x + 25}L${x} ${y + 46}Z`;
    return path(flag, { fill: base, stroke: deep, thick: 3 });
  });
  return [path(`M0 16Q${MIDDLE} 140 ${WIDTH} 16`, { stroke: lip, thick: 5 }), ...pennants].join('');
}

/** Sun, flags and confetti in the colour of an event: it begins. */
const festive = (name: ToneName): Picture =>
  picture(WIDTH, HEIGHT, (ink) => {
    const tone = tones[name];
    const { light, base, deep, lip } = tone;
    const others = (['yellow', 'pink', 'blue', 'green', 'orange'] as const).filter((other) => other !== name);
    const confetti = Array.from({ length: 26 }, (_, i) => {
      const x = MIDDLE + (i % 2 ? 1 : -1) * (200 + ((i * 53) % 330));
      const y = 120 + ((i * 37) % 180);
      const fill = tones[others[i % others.length]!].light;
      return i % 3
        ? box(x, y, 20, 10, 4, { fill, opacity: 0.9, move: `rotate(${(i * 47) % 180} ${x} ${y})` })
        : disc(x, y, 7, { fill, opacity: 0.9 });
    });
    return stage(
      ink,
      lip,
      box(0, 0, WIDTH, HEIGHT, 0, { fill: ink.down(light, base) }),
      path(starPath(MIDDLE, 190, 18, 540, 60, -85), { fill: '#fff', opacity: 0.2 }),
      ground(deep),
      disc(MIDDLE, 190, 270, { fill: ink.round('#fffbe0', '#fff6c4/0.65', '#fff6c4/0') }),
      ...confetti,
      bunting(tone, ['cream', ...others.slice(0, 2)]),
    );
  });

/** The moon is up, and everybody has gone home: it is over. */
const evening = (): Picture =>
  picture(WIDTH, HEIGHT, (ink) => {
    const stars = Array.from({ length: 22 }, (_, i) => {
      const [x, y] = [40 + ((i * 397) % (WIDTH - 80)), 34 + ((i * 59) % 170)];
      return path(glintPath(x, y, 6 + (i % 4) * 4), { fill: '#fff3c4', opacity: 0.5 + (i % 3) * 0.2 });
    });
    return stage(
      ink,
      colours.night,
      box(0, 0, WIDTH, HEIGHT, 0, { fill: ink.down('#4a4289', '#7d6cb4', '#c79ac0') }),
      ...stars,
      disc(930, 100, 92, { fill: ink.round('#fff8da/0.6', '#fff8da/0') }),
      disc(930, 100, 44, { fill: '#fff3c9' }),
      ground('#5b4a90'),
      disc(MIDDLE, 190, 240, { fill: ink.round('#ffeebb/0.75', '#ffe2b0/0.35', '#ffe2b0/0') }),
    );
  });

/** What stands behind the emblem in a window of an event. */
export const eventPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries(seasonTones.map((tone) => [`passes/${tone}/stage`, festive(tone)])),
  'passes/evening/stage': evening(),
});
