import { box, disc, type Insets, type Picture, path, picture } from './draw';
import { type Tone, type ToneName, tones } from './palette';
import { plump, plumpDisc } from './plump';

const buttonTones: ToneName[] = ['yellow', 'green', 'blue', 'red', 'purple'];
const roundTones: ToneName[] = [...buttonTones, 'orange', 'pink', 'cream'];

const shapes: Record<string, { width: number; height: number; corner: number; lip: number; insets: Insets }> =
  {
    button: { width: 176, height: 128, corner: 46, lip: 13, insets: [60, 58, 60, 62] },
    large: { width: 224, height: 168, corner: 60, lip: 17, insets: [78, 76, 78, 80] },
    small: { width: 128, height: 88, corner: 34, lip: 10, insets: [44, 44, 44, 42] },
  };

const pressedTone = (tone: Tone): Tone => ({ ...tone, light: tone.base, base: tone.deep });

function body(shapeName: string, tone: Tone): Picture {
  const { width, height, corner, lip, insets } = shapes[shapeName]!;
  return picture(
    width,
    height,
    (ink) => plump(ink, { x: 4, y: 3, width: width - 8, height: height - 12, corner }, tone, lip),
    insets,
  );
}

function roundButton(tone: Tone, pressed: boolean): Picture {
  return picture(112, 112, (ink) =>
    plumpDisc(
      ink,
      56,
      pressed ? 56 : 53,
      pressed ? 47 : 50,
      pressed ? pressedTone(tone) : tone,
      pressed ? 4 : 10,
    ),
  );
}

/** Around a round picture on a button. */
const ring = ({ light, line }: Tone): Picture =>
  picture(84, 84, () => [
    disc(42, 42, 37, { stroke: line, thick: 7 }),
    disc(42, 42, 40, { stroke: light, thick: 2.5, opacity: 0.8 }),
  ]);

const colouredButtons = () =>
  buttonTones.flatMap((tone) =>
    Object.keys(shapes).map((shapeName) => {
      const name = shapeName === 'button' ? tone : `${tone}-${shapeName}`;
      return [`buttons/${name}`, body(shapeName, tones[tone])] as const;
    }),
  );

const disabledButtons = () =>
  Object.keys(shapes).map(
    (name) => [`buttons/disabled${name === 'button' ? '' : `-${name}`}`, body(name, tones.clay)] as const,
  );

const roundButtons = () =>
  roundTones.map((tone) => [`buttons/round-${tone}`, roundButton(tones[tone], false)] as const);

function tab(active: boolean): Picture {
  const tone = active ? tones.cream : tones.wood;
  const top = active ? 4 : 16;
  return picture(
    200,
    112,
    (ink) => [
      path(`M6 112V${top + 34}Q6 ${top} 40 ${top}H160Q194 ${top} 194 ${top + 34}V112Z`, { fill: tone.line }),
      path(`M12 112V${top + 36}Q12 ${top + 6} 42 ${top + 6}H158Q188 ${top + 6} 188 ${top + 36}V112Z`, {
        fill: ink.down(tone.light, tone.base, active ? tone.base : tone.deep),
      }),
      path(`M24 ${top + 36}Q24 ${top + 14} 44 ${top + 14}H156Q176 ${top + 14} 176 ${top + 36}`, {
        stroke: '#fff',
        thick: 5,
        opacity: active ? 0.9 : 0.35,
      }),
    ],
    [60, 56, 60, 20],
  );
}

function checkBox(on: boolean): Picture {
  return picture(96, 96, (ink) => [
    box(6, 6, 84, 84, 26, { fill: tones.cream.line }),
    box(12, 12, 72, 72, 20, { fill: ink.down('#eac88f', '#fff3d6', '#fffaf0') }),
    on ? path('M26 50L42 66L72 28', { stroke: tones.green.line, thick: 22 }) : '',
    on
      ? path('M26 50L42 66L72 28', { stroke: ink.down(tones.green.light, tones.green.deep), thick: 13 })
      : '',
  ]);
}

function spinner(): Picture {
  const dots = Array.from({ length: 8 }, (_, i) => {
    const angle = (i * Math.PI) / 4;
    return disc(48 + 32 * Math.cos(angle), 48 + 32 * Math.sin(angle), 5 + i * 0.7, {
      fill: '#fff',
      stroke: '#7a4a20',
      thick: 2.5,
      opacity: 0.3 + i * 0.1,
    });
  });
  return picture(96, 96, () => dots);
}

/** A halo around a button, or around a card in a chain of offers. */
const accent = () =>
  picture(
    224,
    176,
    (ink) => [
      box(22, 22, 180, 132, 54, { stroke: '#ffe45c', thick: 22, opacity: 0.75, filter: ink.blur(9) }),
      box(22, 22, 180, 132, 54, { stroke: '#fffbd8', thick: 9 }),
    ],
    [84, 82, 84, 82],
  );

export const buttonPictures = (): Record<string, Picture> => ({
  ...Object.fromEntries([...colouredButtons(), ...disabledButtons(), ...roundButtons()]),
  'buttons/orange-small': body('small', tones.orange),
  'buttons/round-yellow-pressed': roundButton(tones.yellow, true),
  'buttons/round-blue-pressed': roundButton(tones.blue, true),
  'buttons/round-disabled': roundButton(tones.clay, false),
  'buttons/accent': accent(),
  'offers/ring': ring(tones.yellow),
  'buttons/spinner': spinner(),
  'toggles/check-on': checkBox(true),
  'toggles/check-off': checkBox(false),
  'tabs/active': tab(true),
  'tabs/idle': tab(false),
});
