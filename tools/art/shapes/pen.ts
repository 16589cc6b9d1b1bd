/** Marks the place in a shape's SVG where other things are drawn: inside the shape, or on its front. */
export const contents = '<!--contents-->';

/** Returns SVG for a field of 32 × 32, in the given colour. */
export type Shape = (paint: string) => string;

export const wood = '#c08148';
export const darkWood = '#8a5230';
export const steel = '#b9c0d8';
export const gold = '#ffc533';
export const cream = '#fff3da';
export const ink = '#4a3050';
export const leaf = '#52b84f';

const parse = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** Returns a colour between the two: 0 is `from`, 1 is `to`. */
export function mix(from: string, to: string, part: number) {
  const target = parse(to);
  const mixed = parse(from).map((value, i) => Math.round(value + (target[i]! - value) * part));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Adds this share of white. */
export const pale = (colour: string, part = 0.35) => mix(colour, '#ffffff', part);
/** Adds this share of dark violet. */
export const deep = (colour: string, part = 0.3) => mix(colour, '#3b1745', part);

/** Light from above. Equal gradients have equal ids, so drawing one twice does no harm. */
function downwards(colour: string) {
  const id = `down${colour.slice(1)}`;
  return {
    text: `<linearGradient id="${id}" x1="0.3" y1="0" x2="0.6" y2="1"><stop stop-color="${pale(colour, 0.3)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${deep(colour, 0.24)}"/></linearGradient>`,
    fill: `url(#${id})`,
  };
}

/** Light from the upper left, for round things. */
function roundish(colour: string) {
  const id = `round${colour.slice(1)}`;
  return {
    text: `<radialGradient id="${id}" cx=".36" cy=".28" r=".85"><stop stop-color="${pale(colour, 0.45)}"/><stop offset=".45" stop-color="${colour}"/><stop offset="1" stop-color="${deep(colour, 0.32)}"/></radialGradient>`,
    fill: `url(#${id})`,
  };
}

/** A filled path, lit from above. */
export const path = (d: string, colour: string) => {
  const { text, fill } = downwards(colour);
  return `${text}<path d="${d}" fill="${fill}"/>`;
};

/** A filled path in one even colour. */
export const flat = (d: string, colour: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}" opacity="${opacity}"/>`;

export const box = (x: number, y: number, width: number, height: number, corner: number, colour: string) => {
  const { text, fill } = downwards(colour);
  return `${text}<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;
};

export const oval = (x: number, y: number, rx: number, ry: number, colour: string) => {
  const { text, fill } = roundish(colour);
  return `${text}<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
};

export const ball = (x: number, y: number, radius: number, colour: string) =>
  oval(x, y, radius, radius, colour);

export const line = (d: string, colour: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;

/** A round rod along a path, brightest along its middle. */
export const rod = (d: string, colour: string, width: number) =>
  line(d, deep(colour, 0.2), width) +
  line(d, colour, width * 0.72) +
  line(d, pale(colour, 0.5), width * 0.22, 0.8);

export const shine = (d: string, width = 1, opacity = 0.55) => line(d, '#ffffff', width, opacity);

/** Turns the parts clockwise around the field's middle. */
export const turned = (degrees: number, ...parts: string[]) =>
  `<g transform="rotate(${degrees} 16 16)">${parts.join('')}</g>`;

/**
 * Scales the parts around the field's upper left corner, then moves them. With both numbers at
 * 16 × (1 - `scale`), they stay in the middle.
 */
export const moved = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;

export const translucent = (opacity: number, ...parts: string[]) =>
  `<g opacity="${opacity}">${parts.join('')}</g>`;

export const times = (amount: number, draw: (index: number) => string) =>
  Array.from({ length: amount }, (_, index) => draw(index)).join('');

/** Like `flat`, but always opaque: one side of something cut or folded. */
export const facet = (d: string, colour: string) => `<path d="${d}" fill="${colour}"/>`;

export const starPath = (x: number, y: number, outer: number, inner: number, points = 5) =>
  `M${times(points * 2, (i) => {
    const angle = (i * Math.PI) / points - Math.PI / 2;
    const radius = i % 2 ? inner : outer;
    return `${i ? 'L' : ''}${(x + radius * Math.cos(angle)).toFixed(2)} ${(y + radius * Math.sin(angle)).toFixed(2)}`;
  })}Z`;

/** An upright handle whose lower end is at y = 28. */
export const handle = (length: number, colour: string) => rod(`M16 28V${28 - length}`, colour, 2.6);
