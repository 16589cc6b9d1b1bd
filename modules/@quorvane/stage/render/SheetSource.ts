import { ExtensionType, type GLTextureUploader, TextureSource, type WebGLRenderer } from 'pixi.js';
import { downloads, NotFoundError, noteArrival, type Sheet, viewer } from '../assets';
import { reportError } from '../frame';
import { decodeImage } from './decodeImage';
import type { Strip } from './decodeWorker';
import { addSheet, removeSheet } from './textureMemory';
import { UploadBudget } from './UploadBudget';

const EMPTY_PIXEL = new Uint8Array(4);
const LOW_DETAIL = 0.5;
/** The scale of all pictures. A phone with 1 GB of memory would end the game if they came in full size. */
let detail = ((navigator as { deviceMemory?: number }).deviceMemory ?? 4) <= 1 ? LOW_DETAIL : 1;
/** Rows sent at once. On a phone, a large sheet as a whole would hold up the game for a third of a second. */
const STRIP_HEIGHT = 128;

/** A sheet on its way to the graphics card. Once it is complete, its texture replaces the empty one. */
interface Delivery {
  source: SheetSource;
  strips: Strip[];
  texture: WebGLTexture | null;
  /** The number of strips sent so far. */
  sent: number;
  done(): void;
}

const deliveries: Delivery[] = [];
const sendingTime = new UploadBudget();
/** Whether a frame is due because a sheet failed to load: only drawing the sheet requests it again. */
let needsRetry = false;
/** Sheets that got no picture: the server didn't know them, or `viewer.isWatching` was false. */
const empty = new Set<SheetSource>();

/** From now on, loads pictures at half their size, because the phone can't hold them all. */
export function saveMemory(): void {
  detail = LOW_DETAIL;
}

/** A sheet on the graphics card. It is loaded when it is drawn, and again after the card has lost it. */
export class SheetSource extends TextureSource {
  override uploadMethodId = 'sheet';
  private coming: Promise<void> | null = null;
  private isLoaded = false;

  constructor(private readonly sheet: Sheet) {
    const { width, height } = sheet;
    super({
      width,
      height,
      // Pictures are made for large screens and often shown on small ones.
      autoGenerateMipmaps: true,
      autoGarbageCollect: true,
    });
    this.on('unload', () => {
      this.isLoaded = false;
      removeSheet(this);
    });
  }

  /** Called when something that is drawn lacks the sheet. */
  ask(): void {
    this.isLoaded = false;
    if (viewer.isWatching) noteArrival(this.bring());
    else empty.add(this);
  }

  /** Brings the sheet to the card, even before anything shows it. Resolves even if that fails. */
  bring(): Promise<void> {
    if (this.isLoaded) return Promise.resolve();
    this.coming ??= this.come();
    return this.coming;
  }

  private async come(): Promise<void> {
    try {
      const strips = await this.unpack();
      await new Promise<void>((done) => {
        deliveries.push({ source: this, strips, texture: null, sent: 0, done });
      });
      this.isLoaded = true;
      addSheet(this);
    } catch (error) {
      reportError(error);
      if (error instanceof NotFoundError) empty.add(this);
      else setTimeout(() => this.miss(), downloads.retryInterval);
    } finally {
      this.coming = null;
    }
  }

  /** Treats the sheet as lost by the card, so that the next frame that shows it asks for it again. */
  private miss(): void {
    // Another request may have brought it in the meantime.
    if (this.isLoaded || this.coming) return;
    this.unload();
    needsRetry = true;
  }

  /** Makes the next frame that shows the sheet ask for it again, unless the server has just refused it. */
  retry(): void {
    if (this.sheet.isRefused) return;
    empty.delete(this);
    if (!this.isLoaded && !this.coming) this.unload();
  }

  private async unpack(): Promise<Strip[]> {
    const file = await this.sheet.fetch();
    this.pixelWidth = Math.ceil(this.sheet.width * detail);
    this.pixelHeight = Math.ceil(this.sheet.height * detail);
    try {
      return await decodeImage(file, this.pixelWidth, this.pixelHeight, STRIP_HEIGHT);
    } catch (error) {
      this.sheet.forget(file);
      throw new Error(`Cannot decode ${this.sheet.url}`, { cause: error });
    }
  }
}

/** PixiJS calls this whenever the graphics card has nothing for the source. */
export const sheetUploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  id: 'sheet',
  upload(source, { target, internalFormat, format, type }, gl) {
    gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, EMPTY_PIXEL);
    if (source instanceof SheetSource) source.ask();
  },
};

/**
 * Called before a frame that is drawn anyway: missing sheets may exist by now, such as those of a new
 * version.
 */
export function retryMissingSheets(): void {
  for (const source of empty) source.retry();
}

/** Sends as much as a frame has time for. Returns whether the scene has to be drawn because of a sheet. */
export function sendSheets(pixi: WebGLRenderer): boolean {
  const now = performance.now();
  const end = now + sendingTime.next(now);
  let needsDrawing = needsRetry;
  needsRetry = false;
  if (deliveries.length === 0) return needsDrawing;
  do {
    const delivery = deliveries[0]!;
    sendStrip(pixi, delivery);
    if (delivery.sent < delivery.strips.length) continue;
    deliveries.shift();
    replaceTexture(pixi, delivery);
    needsDrawing = true;
  } while (deliveries.length > 0 && performance.now() < end);
  pixi.texture.resetState();
  return needsDrawing;
}

/** When the graphics card has lost everything, sheets that were partly sent start again. */
export function resendSheets(): void {
  for (const delivery of deliveries) {
    delivery.texture = null;
    delivery.sent = 0;
  }
}

function sendStrip({ gl }: WebGLRenderer, delivery: Delivery): void {
  const { source, strips, sent } = delivery;
  const { TEXTURE_2D, RGBA, RGBA8, UNSIGNED_BYTE } = gl;
  const { pixelWidth: width, pixelHeight: height } = source;
  if (delivery.texture) gl.bindTexture(TEXTURE_2D, delivery.texture);
  else {
    delivery.texture = gl.createTexture();
    gl.bindTexture(TEXTURE_2D, delivery.texture);
    gl.texStorage2D(TEXTURE_2D, Math.floor(Math.log2(Math.max(width, height))) + 1, RGBA8, width, height);
  }
  // The bytes are premultiplied already, but PixiJS turns this on again when it prepares its own textures.
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
  const strip = strips[sent]!;
  if (strip instanceof ImageBitmap) gl.texSubImage2D(TEXTURE_2D, 0, 0, 0, RGBA, UNSIGNED_BYTE, strip);
  else {
    const rows = strip.length / 4 / width;
    gl.texSubImage2D(TEXTURE_2D, 0, 0, sent * STRIP_HEIGHT, width, rows, RGBA, UNSIGNED_BYTE, strip);
  }
  delivery.sent++;
}

function replaceTexture(pixi: WebGLRenderer, { source, texture, done }: Delivery): void {
  const { gl } = pixi;
  gl.generateMipmap(gl.TEXTURE_2D);
  const glSource = pixi.texture.getGlSource(source);
  gl.deleteTexture(glSource.texture);
  glSource.texture = texture!;
  // The new texture doesn't have its filter settings yet.
  source.emit('styleChange', source);
  done();
}
