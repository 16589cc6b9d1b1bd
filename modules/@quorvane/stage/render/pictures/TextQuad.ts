import { type Container, ImageSource, Texture } from 'pixi.js';
import { type Color, colorToHex, type Rect } from '../../geometry';
import { fontOf } from '../../view/canvasMeasurer';
import { Quad } from '../batch/Quad';

/** A piece of text with a single style. */
export interface Letters {
  text: string;
  /** The left end and the vertical middle, measured from the node's anchor. `y` grows upwards. */
  x: number;
  y: number;
  width: number;
  color: Readonly<Color>;
  outline: { readonly color: Readonly<Color>; readonly width: number } | null;
  underline: boolean;
}

export interface Writing {
  letters: readonly Letters[];
  family: string;
  size: number;
  bold: boolean;
  /** Physical pixels per unit. */
  scale: number;
  /** Nothing is drawn outside this box. */
  clip: Rect | null;
}

/** Pixels. Textures grow in steps, so that a counter doesn't need a new one for every number. */
const STEP = 32;
const MAX_SIZE = 4096;
/** The results of `capitalHeight`, by font. */
const capitals = new Map<string, number>();

/** Text as a picture: letters are drawn once and then moved about like any other sprite. */
export class TextQuad {
  readonly quad: Quad;
  private readonly canvas = document.createElement('canvas');
  private readonly context = this.canvas.getContext('2d')!;
  private written = '';

  constructor(container: Container) {
    this.quad = new Quad(container);
  }

  write(writing: Writing): void {
    const key = JSON.stringify(writing);
    if (key === this.written) return;
    this.written = key;
    const area = areaOf(writing);
    const scale = Math.min(writing.scale, MAX_SIZE / area.width, MAX_SIZE / area.height);
    const width = Math.min(MAX_SIZE, Math.ceil((area.width * scale) / STEP) * STEP);
    const height = Math.min(MAX_SIZE, Math.ceil((area.height * scale) / STEP) * STEP);
    const isNew = this.quad.texture === Texture.EMPTY;
    if (isNew || width !== this.canvas.width || height !== this.canvas.height) this.resize(width, height);
    this.paint(writing, area, scale);
    this.quad.texture.source.update();
    this.quad.lay(area.x, area.y, width / scale, height / scale);
  }

  destroy(): void {
    if (this.quad.texture !== Texture.EMPTY) this.quad.texture.destroy(true);
    this.quad.texture = Texture.EMPTY;
    // Safari frees a canvas that nobody needs only much later, unless it is empty.
    this.canvas.width = 0;
  }

  private resize(width: number, height: number): void {
    this.destroy();
    this.canvas.width = width;
    this.canvas.height = height;
    const alphaMode = 'premultiply-alpha-on-upload';
    this.quad.texture = new Texture({
      source: new ImageSource({ resource: this.canvas, alphaMode, autoGenerateMipmaps: true }),
    });
  }

  private paint({ letters, family, size, bold, clip }: Writing, area: Rect, scale: number): void {
    const { context, canvas } = this;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, canvas.width, canvas.height);
    context.setTransform(scale, 0, 0, scale, -area.x * scale, -area.y * scale);
    context.save();
    if (clip) {
      context.beginPath();
      context.rect(clip.x, -clip.y - clip.height, clip.width, clip.height);
      context.clip();
    }
    context.font = fontOf(family, size, bold);
    context.lineJoin = 'round';
    // How far the baseline lies below the middle of a line.
    const drop = (capitalHeight(context) * size) / 2;
    const underlineHeight = Math.max(1, size / 14);
    // All outlines come first, so that none covers a neighbour's letters.
    for (const { text, x, y, width, outline, underline } of letters) {
      if (!outline || outline.width <= 0) continue;
      context.strokeStyle = colorToHex(outline.color);
      context.lineWidth = outline.width * 2;
      context.strokeText(text, x, drop - y);
      if (underline) context.strokeRect(x, drop - y + underlineHeight, width, underlineHeight);
    }
    for (const { text, x, y, width, color, underline } of letters) {
      context.fillStyle = colorToHex(color);
      context.fillText(text, x, drop - y);
      if (underline) context.fillRect(x, drop - y + underlineHeight, width, underlineHeight);
    }
    context.restore();
  }
}

/** Returns the area that letters may cover, y down, with room for those that reach beyond their box. */
function areaOf({ letters, size }: Writing): Rect {
  let [left, top, right, bottom] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY, -Infinity, -Infinity];
  for (const { x, y, width, outline } of letters) {
    // 2 units more keep soft edges from being cut off.
    const margin = (outline?.width ?? 0) + 2;
    left = Math.min(left, x - size * 0.2 - margin);
    right = Math.max(right, x + width + size * 0.2 + margin);
    top = Math.min(top, -y - size * 0.8 - margin);
    bottom = Math.max(bottom, -y + size * 0.8 + margin);
  }
  return { x: left, y: top, width: right - left, height: bottom - top };
}

/**
 * Returns the height of capitals as a share of the font size. Capitals and digits are centred in their line.
 */
function capitalHeight(context: CanvasRenderingContext2D): number {
  const { font } = context;
  const cached = capitals.get(font);
  if (cached !== undefined) return cached;
  const size = Number.parseFloat(font.slice(font.search(/[\d.]+px/)));
  const height = context.measureText('H').actualBoundingBoxAscent / size;
  capitals.set(font, height);
  return height;
}

/** Must be called when a font has loaded, because its capitals differ from the fallback's. */
export function forgetFonts(): void {
  capitals.clear();
}
