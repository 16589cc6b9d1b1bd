import { closeSync, openSync, readFileSync, readSync } from 'node:fs';
import { deflateRawSync, inflateRawSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';

/** Where the visible part lies in the whole picture. */
export interface Trim {
  width: number;
  height: number;
  left: number;
  top: number;
  wholeWidth: number;
  wholeHeight: number;
}

/** Bytes before the pixels in a file: the six numbers of its trim. */
const headerSize = 24;

/** Changes the pixels in place. The renderer multiplies colours by alpha, but files hold them plain. */
function unmultiply(data: Uint8Array) {
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++)
      data[channel] = Math.min(255, Math.round((data[channel]! * 255) / alpha));
  }
}

export function readTrim(file: string): Trim {
  const header = Buffer.alloc(headerSize);
  const handle = openSync(file, 'r');
  readSync(handle, header, 0, headerSize, 0);
  closeSync(handle);
  const [width, height, left, top, wholeWidth, wholeHeight] = Array.from({ length: 6 }, (_, i) =>
    header.readUInt32LE(i * 4),
  ) as [number, number, number, number, number, number];
  return { width, height, left, top, wholeWidth, wholeHeight };
}

/** Anything fainter, of 255, counts as empty. */
const FAINTEST = 3;

function visibleBox(data: Uint8Array, width: number, height: number) {
  let [left, right, top, bottom] = [width, -1, height, -1];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3]! < FAINTEST) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
}

function cut(data: Uint8Array, rowWidth: number, left: number, top: number, width: number, height: number) {
  const part = new Uint8Array(width * height * 4);
  for (let y = 0; y < height; y++) {
    const from = ((top + y) * rowWidth + left) * 4;
    part.set(data.subarray(from, from + width * 4), y * width * 4);
  }
  return part;
}

export interface Drawing {
  svg: string;
  /** A picture that is stretched keeps its empty borders, as its insets are measured from them. */
  stretches: boolean;
  /** Pixels on each side that are drawn, too, and then cut off. */
  margin?: number;
}

/** Room for shadows, which reach beyond the shapes. */
const SHADOW_MARGIN = 64;

/**
 * Returns the area that is actually drawn on, as an empty field takes as long to render as a full one.
 * Returns nothing if it is nearly the whole drawing, or if the drawing can't be cropped.
 */
function usedField(svg: string, drawing: Resvg) {
  const { width, height } = drawing;
  const box = drawing.getBBox();
  // Cropping works in units of the drawing, so these must be pixels.
  const isUnscaled = svg.slice(0, svg.indexOf('>')).includes(`viewBox="0 0 ${width} ${height}"`);
  if (!box || !isUnscaled) return undefined;
  const [x, y] = [
    Math.max(0, Math.floor(box.x) - SHADOW_MARGIN),
    Math.max(0, Math.floor(box.y) - SHADOW_MARGIN),
  ];
  const right = Math.min(width, Math.ceil(box.x + box.width) + SHADOW_MARGIN);
  const bottom = Math.min(height, Math.ceil(box.y + box.height) + SHADOW_MARGIN);
  const isWorth = right > x && bottom > y && (right - x) * (bottom - y) < 0.8 * width * height;
  // `cropByBBox` only takes an object that `getBBox` has made.
  return isWorth ? Object.assign(box, { x, y, width: right - x, height: bottom - y }) : undefined;
}

/** Returns the visible part of a drawing, preceded by its trim. */
export function render(drawing: Drawing, fonts: string[], canCrop = true): Buffer {
  const { svg, stretches, margin = 0 } = drawing;
  const font = { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fonts : [] };
  const picture = new Resvg(svg, { font });
  const field = canCrop && !stretches && !margin ? usedField(svg, picture) : undefined;
  const { width: fullWidth, height: fullHeight } = picture;
  if (field) picture.cropByBBox(field);
  const image = picture.render();
  const [width, height] = [image.width - 2 * margin, image.height - 2 * margin];
  const data = margin ? cut(image.pixels, image.width, margin, margin, width, height) : image.pixels;
  const whole = { left: 0, top: 0, width, height };
  const box = stretches ? whole : visibleBox(data, width, height);
  if (box.width <= 0) throw new Error('the picture is empty');
  const part = cut(data, width, box.left, box.top, box.width, box.height);
  unmultiply(part);
  const header = Buffer.alloc(headerSize);
  const trim = [box.width, box.height, box.left, box.top, width, height];
  if (field) {
    // What is visible at a cropped edge may go on beyond it. Then the whole drawing is needed.
    const isCut =
      (field.x > 0 && box.left === 0) ||
      (field.y > 0 && box.top === 0) ||
      (field.x + width < fullWidth && box.left + box.width === width) ||
      (field.y + height < fullHeight && box.top + box.height === height);
    if (isCut) return render(drawing, fonts, false);
    // Left, top and the whole size are those of the uncropped drawing.
    trim.splice(2, 4, field.x + box.left, field.y + box.top, fullWidth, fullHeight);
  }
  for (const [i, value] of trim.entries()) header.writeUInt32LE(value, i * 4);
  return Buffer.concat([header, deflateRawSync(part, { level: 1 })]);
}

/** The pixels that `render` has stored: straight RGBA, rows from the top. */
export const readPixels = (file: string): Uint8Array =>
  inflateRawSync(readFileSync(file).subarray(headerSize));
