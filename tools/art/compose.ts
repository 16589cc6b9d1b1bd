import { emojiBody } from './emoji';
import type { ComposedPicture, Layer, Look } from './recipe';
import { contents, shapeBody } from './shapes';
import { mix, pale } from './shapes/pen';
import { round, withOwnIds } from './ui/draw';

const channels = ['R', 'G', 'B'] as const;

/** A ramp from a deep shade over the tint to nearly white, which keeps the object's light and shade. */
function tintSteps(tint: string) {
  const ramp = [
    mix(tint, '#4b1c3c', 0.7),
    mix(tint, '#7a2a3c', 0.45),
    mix(tint, '#a8452c', 0.2),
    tint,
    pale(tint, 0.75),
  ];
  return channels
    .map((channel, i) => {
      const steps = ramp.map((colour) =>
        round(Number.parseInt(colour.slice(1 + i * 2, 3 + i * 2), 16) / 255),
      );
      return `<feFunc${channel} type="table" tableValues="${steps.join(' ')}"/>`;
    })
    .join('');
}

function colourFilter({ tint, hue, saturation, light }: Layer, id: string) {
  const steps: string[] = [];
  if (tint) {
    steps.push('<feColorMatrix type="saturate" values="0"/>');
    steps.push(`<feComponentTransfer>${tintSteps(tint)}</feComponentTransfer>`);
  }
  if (hue) steps.push(`<feColorMatrix type="hueRotate" values="${hue}"/>`);
  if (saturation !== undefined) steps.push(`<feColorMatrix type="saturate" values="${saturation}"/>`);
  if (light !== undefined) {
    const slopes = channels.map((channel) => `<feFunc${channel} type="linear" slope="${light}"/>`);
    steps.push(`<feComponentTransfer>${slopes.join('')}</feComponentTransfer>`);
  }
  if (!steps.length) return '';
  const region = 'x="-2" y="-2" width="36" height="36" filterUnits="userSpaceOnUse"';
  return `<filter id="${id}" ${region} color-interpolation-filters="sRGB">${steps.join('')}</filter>`;
}

/** Draws the entry in a field of 32 × 32. All ids in it begin with `id`, so that they are unique. */
export function drawLayer(entry: string | Layer, id: string): string {
  const layer: Layer = typeof entry === 'string' ? { name: entry } : entry;
  const { name, x = 0.5, y = 0.5, scale = 1, turn = 0, flip = false, opacity, paint } = layer;
  const held = (layer.holds ?? []).map((thing, i) => drawLayer(thing, `${id}${i}-`)).join('');
  const drawn = withOwnIds(name.startsWith(':') ? shapeBody(name.slice(1), paint) : emojiBody(name), id);
  if (held && !drawn.includes(contents)) throw new Error(`"${name}" cannot hold other drawings`);
  const body = drawn.replace(contents, () => held);
  const filter = colourFilter(layer, `${id}colour`);
  const place = `translate(${round(x * 32)} ${round(y * 32)}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(-16 -16)`;
  const seen = opacity === undefined ? '' : ` opacity="${opacity}"`;
  return `<g transform="${place}"${seen}>${filter}<g${filter && ` filter="url(#${id}colour)"`}>${body}</g></g>`;
}

function drawPlate({ paint, frame = '#fff6e0' }: NonNullable<Look['plate']>) {
  const light =
    '<linearGradient id="plate" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".45"/><stop offset=".6" stop-color="#fff" stop-opacity="0"/></linearGradient>';
  const ground = (fill: string) =>
    `<circle cx="16" cy="16" r="14" fill="${fill}" stroke="${frame}" stroke-width="1.6"/>`;
  return light + ground(paint) + ground('url(#plate)');
}

const drawGlow = (paint: string) =>
  `<radialGradient id="glow"><stop stop-color="${paint}" stop-opacity=".95"/><stop offset=".55" stop-color="${paint}" stop-opacity=".6"/><stop offset="1" stop-color="${paint}" stop-opacity="0"/></radialGradient><circle cx="16" cy="16" r="16" fill="url(#glow)"/>`;

const glintPlaces = [
  [27, 5.5, 3.6],
  [4.5, 9, 2.6],
  [26.5, 25, 2.4],
  [7, 26.5, 2],
  [16, 2.8, 1.8],
] as const;

function drawGlints(amount: number) {
  const glint = (x: number, y: number, size: number) => {
    const c = size * 0.14;
    return `<path d="M${x} ${y - size}Q${x + c} ${y - c} ${x + size} ${y}Q${x + c} ${y + c} ${x} ${y + size}Q${x - c} ${y + c} ${x - size} ${y}Q${x - c} ${y - c} ${x} ${y - size}Z" fill="#fffbe0" stroke="#ffb820" stroke-width=".55" stroke-linejoin="round"/>`;
  };
  return glintPlaces
    .slice(0, amount)
    .map(([x, y, size]) => glint(x, y, size))
    .join('');
}

/**
 * Lifts an object off its background. A thin dark edge separates pale objects from cream, a white rim
 * separates dark ones from wood, and both get a soft shadow. Rim and edge are the blurred shape, with slopes
 * so steep that it ends sharply. Sizes are in pixels. A blur below 2 takes the renderer several times longer.
 */
function liftFilter(width: number, height: number) {
  return `<filter id="lift" x="0" y="0" width="${width}" height="${height}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="2" result="wide"/>
<feComponentTransfer in="wide" result="rim"><feFuncA type="linear" slope="9.3" intercept="-1.37"/></feComponentTransfer>
<feFlood flood-color="#fffaf0"/><feComposite in2="rim" operator="in" result="white"/>
<feComponentTransfer in="wide" result="line"><feFuncA type="linear" slope="4.5" intercept="-1.02"/></feComponentTransfer>
<feFlood flood-color="#7a4a2a" flood-opacity=".72"/><feComposite in2="line" operator="in" result="edge"/>
<feOffset in="rim" dy="3.5"/><feGaussianBlur stdDeviation="2.6"/><feComponentTransfer result="soft"><feFuncA type="linear" slope=".42"/></feComponentTransfer>
<feFlood flood-color="#4a2a10"/><feComposite in2="soft" operator="in" result="shadow"/>
<feMerge><feMergeNode in="shadow"/><feMergeNode in="white"/><feMergeNode in="edge"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`;
}

/**
 * Returns the SVG of a composed picture. Throws if it names an unknown emoji or shape, or one that can't hold
 * what it should.
 */
export function compose({ width, height, look, lifted = !look.isFlat }: ComposedPicture): string {
  const size = Math.min(width, height);
  // Room for rim and shadow.
  const margin = lifted ? size * 0.045 : 0;
  const scale = (size - 2 * margin) / 32;
  const left = (width - 32 * scale) / 2;
  // A little higher than the middle, as the shadow falls down.
  const top = (height - 32 * scale) / 2 - (lifted ? size * 0.012 : 0);
  // The scale needs four decimals, as it is multiplied by up to 32.
  const place = `transform="translate(${round(left)} ${round(top)}) scale(${round(scale * 100) / 100})"`;
  const objects = [
    look.plate ? drawPlate(look.plate) : '',
    ...look.layers.map((layer, i) => drawLayer(layer, `l${i}-`)),
  ].join('');
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    lifted ? liftFilter(width, height) : '',
    look.glow ? `<g ${place}>${drawGlow(look.glow)}</g>` : '',
    `<g${lifted ? ' filter="url(#lift)"' : ''}><g ${place}>${objects}</g></g>`,
    look.sparkle ? `<g ${place}>${drawGlints(look.sparkle)}</g>` : '',
    '</svg>',
  ].join('');
}
