import { ExtensionType, type GLTextureUploader, TextureSource, type WebGLRenderer } from 'pixi.js';
import { downloads, NotFoundError, noteArrival, onlooker, type Sheet } from '../assets';
import { reportError } from '../frame';
import { leaveRoom, takeRoom } from './cardRoom';
import { SendingTime } from './SendingTime';
import { unpack } from './unpack';

const NOTHING = new Uint8Array(4);
const SMALL = 0.5;
/** A small phone would rather end the game than hold all pictures in full size. */
let detail = ((navigator as { deviceMemory?: number }).deviceMemory ?? 4) <= 1 ? SMALL : 1;
/** Rows sent at once. On a phone, a large sheet as a whole would hold up the game for a third of a second. */
const STRIP = 128;

/** On its way to the graphics card, whose texture takes the place of the empty one when it is complete. */
interface Delivery {
  source: SheetSource;
  strips: Uint8ClampedArray[];
  texture: WebGLTexture | null;
  sent: number;
  done(): void;
}

const deliveries: Delivery[] = [];
const sendingTime = new SendingTime();
/** One that did not come is asked for when it is drawn, and a still scene draws nothing by itself. */
let isOneMissed = false;
/** Drawn without a picture: the server didn't know them, or nobody looked at what the game drew for itself. */
const empty = new Set<SheetSource>();

/** The phone can't hold them all: from now on pictures come in half the size. */
export function saveMemory(): void {
  detail = SMALL;
}

/** A sheet on the graphics card. Its pixels come when it is drawn, also when the card has lost them since. */
export class SheetSource extends TextureSource {
  override uploadMethodId = 'sheet';
  private coming: Promise<void> | null = null;
  private isThere = false;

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
      this.isThere = false;
      leaveRoom(this);
    });
  }

  /** Something that is drawn lacks it. */
  ask(): void {
    this.isThere = false;
    if (onlooker.isThere) noteArrival(this.bring());
    else empty.add(this);
  }

  /** Also before anything shows it. */
  bring(): Promise<void> {
    if (this.isThere) return Promise.resolve();
    this.coming ??= this.come();
    return this.coming;
  }

  private async come(): Promise<void> {
    try {
      const strips = await this.unpack();
      await new Promise<void>((done) => {
        deliveries.push({ source: this, strips, texture: null, sent: 0, done });
      });
      this.isThere = true;
      takeRoom(this);
    } catch (error) {
      reportError(error);
      if (error instanceof NotFoundError) empty.add(this);
      else setTimeout(() => this.miss(), downloads.retryInterval);
    } finally {
      this.coming = null;
    }
  }

  /** As if the card had lost it: the next frame that shows it asks anew. */
  private miss(): void {
    // Somebody else may have brought it meanwhile.
    if (this.isThere || this.coming) return;
    this.unload();
    isOneMissed = true;
  }

  /** Whoever draws it asks for it, unless the server has refused it a moment ago. */
  askAnew(): void {
    if (this.sheet.isRefused) return;
    empty.delete(this);
    if (!this.isThere && !this.coming) this.unload();
  }

  private async unpack(): Promise<Uint8ClampedArray[]> {
    const file = await this.sheet.fetch();
    this.pixelWidth = Math.ceil(this.sheet.width * detail);
    this.pixelHeight = Math.ceil(this.sheet.height * detail);
    try {
      return await unpack(file, this.pixelWidth, this.pixelHeight, STRIP);
    } catch (error) {
      this.sheet.forget();
      throw new Error(`${this.sheet.url} can't be shown`, { cause: error });
    }
  }
}

/** PixiJS calls it whenever the graphics card has nothing of the source. */
export const sheetUploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  id: 'sheet',
  upload(source, { target, internalFormat, format, type }, gl) {
    gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, NOTHING);
    if (source instanceof SheetSource) source.ask();
  },
};

/** Before a frame that is drawn anyway. Perhaps they are there by now, as those of a new version on its way are. */
export function askForEmpty(): void {
  for (const source of empty) source.askAnew();
}

/** Sends as much as a frame has time for. Whether the scene has to be drawn for the sake of a sheet. */
export function sendSheets(pixi: WebGLRenderer): boolean {
  const now = performance.now();
  const end = now + sendingTime.next(now);
  let isNew = isOneMissed;
  isOneMissed = false;
  if (deliveries.length === 0) return isNew;
  do {
    const delivery = deliveries[0]!;
    sendStrip(pixi, delivery);
    if (delivery.sent < delivery.strips.length) continue;
    deliveries.shift();
    hangUp(pixi, delivery);
    isNew = true;
  } while (deliveries.length > 0 && performance.now() < end);
  pixi.texture.resetState();
  return isNew;
}

/** When the graphics card has lost everything, half a sheet is lost as well. */
export function sendSheetsAnew(): void {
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
  // The bytes are premultiplied already, and PixiJS asks for it again while it prepares textures of its own.
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
  const strip = strips[sent]!;
  const rows = strip.length / 4 / width;
  gl.texSubImage2D(TEXTURE_2D, 0, 0, sent * STRIP, width, rows, RGBA, UNSIGNED_BYTE, strip);
  delivery.sent++;
}

function hangUp(pixi: WebGLRenderer, { source, texture, done }: Delivery): void {
  const { gl } = pixi;
  gl.generateMipmap(gl.TEXTURE_2D);
  const held = pixi.texture.getGlSource(source);
  gl.deleteTexture(held.texture);
  held.texture = texture!;
  // The new one knows nothing of filters yet.
  source.emit('styleChange', source);
  done();
}
