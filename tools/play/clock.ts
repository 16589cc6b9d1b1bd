/** How the page's time stands. */
export interface PlayClock {
  /** Milliseconds that were given to the game, or jumped over, since the page opened. */
  passed: number;
  isPainting: boolean;
  /** Work that is done beside the game, such as requests, and not yet over. */
  asked: number;
  /** From now on time only passes by `pass`. Until then it hurries, but waits for what comes over the line. */
  stop(): void;
  /** Time hurries again. */
  goOn(): void;
  /** Timers that are due ring, then comes a frame. */
  pass(milliseconds: number): void;
  /** Leaves the machine to others for a moment, in which the game's time doesn't pass. */
  rest(): Promise<void>;
  /** Whatever this draws is for the screen. */
  watch(screen: { draw(): void }): void;
  /** Paints from now on, with all pictures that have come meanwhile. */
  paint(): Promise<void>;
}

/** As the game asks for a picture's bytes. */
interface Parcel {
  id: number;
  file: Blob;
  width: number;
  height: number;
  strip: number;
}

declare global {
  interface Window {
    playClock?: PlayClock;
  }
}

/** Runs in the page before anything else: the game's time is the player's from then on. */
export function takeClock(date: string): void {
  const EARLIER = 'play-clock';
  /** How often time passes while the screen shows one frame. */
  const PACE = 6;
  /** Milliseconds that pass at once, and while a finger is down. */
  const [STEP, SHORT_STEP] = [50, 16];
  /** Milliseconds. */
  const REST = 5;
  /** Higher than those of any real timer. */
  let lastId = 1e12;
  const RealDate = Date;
  const earlier = Number(sessionStorage.getItem(EARLIER));
  let isStopped = false;
  let isPassing = false;
  let isForScreen = false;
  const firstFrame = performance.now();
  let given = 0;
  let frames: FrameRequestCallback[] = [];
  const timers = new Map<number, { due: number; every: number; ring: () => void }>();
  /** A named day stands still: a page that opens later goes on where the last one stopped. */
  const realTime = () => (date ? RealDate.parse(date) : RealDate.now());
  const openedAt = realTime();

  const clock: PlayClock = {
    passed: 0,
    isPainting: false,
    asked: 0,
    stop() {
      isStopped = true;
    },
    goOn() {
      isStopped = false;
      keepPassing();
    },
    pass(milliseconds) {
      given += milliseconds;
      clock.passed += milliseconds;
      const due = [...timers].filter(([, timer]) => timer.due <= given).sort(([, a], [, b]) => a.due - b.due);
      for (const [id, timer] of due) {
        // An earlier one may have taken it back.
        if (!timers.has(id)) continue;
        if (timer.every) timer.due = given + timer.every;
        else timers.delete(id);
        try {
          timer.ring();
        } catch (error) {
          reportError(error);
        }
      }
      const now = frames;
      frames = [];
      for (const frame of now) frame(firstFrame + given);
    },
    rest: () => new Promise((resolve) => realTimeout(resolve, REST)),
    async paint() {
      clock.isPainting = true;
      await Promise.all([...unseen.keys()].map(show));
    },
    watch(screen) {
      const draw = screen.draw.bind(screen);
      screen.draw = () => {
        isForScreen = true;
        try {
          draw();
        } finally {
          isForScreen = false;
        }
      };
    },
  };
  const now = () => openedAt + earlier + clock.passed;
  window.playClock = clock;
  window.addEventListener('pagehide', () => sessionStorage.setItem(EARLIER, String(now() - realTime())));
  window.Date = new Proxy(RealDate, {
    construct: (real, parts: []) => (parts.length > 0 ? new real(...parts) : new real(now())),
    get: (real, name) => (name === 'now' ? now : Reflect.get(real, name)),
  });

  // What only waits for its turn has it while time stands still, too, and without the pause of a real timer.
  const turns = new Set<number>();
  const start =
    (isEvery: boolean) =>
    (ring: (...values: unknown[]) => void, wait = 0, ...values: unknown[]) => {
      const id = ++lastId;
      const call = () => ring(...values);
      if (wait > 0 || isEvery) {
        timers.set(id, { due: given + wait, every: isEvery ? Math.max(wait, 1) : 0, ring: call });
      } else {
        turns.add(id);
        void scheduler.postTask(() => {
          if (turns.delete(id)) call();
        });
      }
      return id;
    };
  const end = (id?: number) => void (timers.delete(id!) || turns.delete(id!));
  const realTimeout = window.setTimeout.bind(window);
  Object.assign(window, {
    setTimeout: start(false),
    clearTimeout: end,
    setInterval: start(true),
    clearInterval: end,
  });

  // A touch lasts as long as the finger stays, however fast the game is.
  let isTouched = false;
  window.addEventListener('touchstart', () => (isTouched = true), true);
  for (const end of ['touchend', 'touchcancel'])
    window.addEventListener(end, () => (isTouched = false), true);
  const ask = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (frame) => frames.push(frame);
  const passByItself = async () => {
    for (let step = 0; step < (isTouched ? 1 : PACE) && !isStopped; step++) {
      if (clock.asked === 0) clock.pass(isTouched ? SHORT_STEP : STEP);
      await new Promise((resolve) => setTimeout(resolve));
    }
    isPassing = !isStopped;
    if (isPassing) ask(passByItself);
  };
  /** However often it is told to go on, time passes once. */
  const keepPassing = () => {
    if (!isPassing) ask(passByItself);
    isPassing = true;
  };
  keepPassing();
  const count = async <Result>(work: Promise<Result>): Promise<Result> => {
    clock.asked++;
    try {
      return await work;
    } finally {
      clock.asked--;
    }
  };
  const fetchReally = window.fetch.bind(window);
  // Of a picture that nobody sees only the address comes, unless the line is down.
  const isPicture = (address: string) => address.endsWith('.webp');
  window.fetch = async (...request) => {
    const isUnseen = !clock.isPainting && navigator.onLine && isPicture(String(request[0]));
    return isUnseen ? new Response(String(request[0])) : count(fetchReally(...request));
  };
  const wholeFile = async (file: Blob): Promise<Blob> => {
    const address = file.size < 1000 ? await file.text() : '';
    return isPicture(address) ? (await fetchReally(address)).blob() : file;
  };
  const decodeReally = BaseAudioContext.prototype.decodeAudioData;
  BaseAudioContext.prototype.decodeAudioData = function (sound) {
    return count(decodeReally.call(this, sound));
  };

  // Nobody sees a picture until something is painted. Till then its strips are empty, and never sent.
  interface Unseen {
    worker: Worker;
    /** Where the card keeps it. */
    place?: { gl: WebGL2RenderingContext; texture: WebGLTexture };
    shown?: Promise<void>;
  }
  const unseen = new Map<Parcel, Unseen>();
  const parcelOf = new WeakMap<object, Parcel>();
  const emptyStrips = (parcel: Parcel) => {
    const { width, height, strip } = parcel;
    return Array.from({ length: Math.ceil(height / strip) }, (_, index) => {
      const bytes = new Uint8ClampedArray(width * Math.min(strip, height - index * strip) * 4);
      parcelOf.set(bytes, parcel);
      return bytes;
    });
  };
  const card = WebGL2RenderingContext.prototype;
  const textureOf = (gl: WebGL2RenderingContext): WebGLTexture => gl.getParameter(gl.TEXTURE_BINDING_2D);
  /** Nor do they take room on the card, which is wiped first. */
  const withoutRoom = new WeakMap<WebGLTexture, Parameters<typeof card.texStorage2D>>();
  const { texStorage2D: takeRoom, generateMipmap: shrink } = card;
  card.texStorage2D = function (...size) {
    withoutRoom.set(textureOf(this), size);
  };
  card.generateMipmap = function (target) {
    if (!withoutRoom.has(textureOf(this))) shrink.call(this, target);
  };
  const send = card.texSubImage2D as (...values: unknown[]) => void;
  const sendStrip = (gl: WebGL2RenderingContext, ...values: unknown[]) => {
    const size = withoutRoom.get(textureOf(gl));
    if (size) takeRoom.apply(gl, size);
    withoutRoom.delete(textureOf(gl));
    send.apply(gl, values);
  };
  card.texSubImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
    const parcel = parcelOf.get(Object(values.at(-1)));
    if (parcel) {
      unseen.get(parcel)!.place = { gl: this, texture: textureOf(this) };
      // It was under way when the painting began.
      if (clock.isPainting) void show(parcel);
    } else sendStrip(this, ...values);
  };
  /** The game has given them up, and they answer nobody any more. */
  const broken = new WeakSet<Worker>();
  const unpack = (parcel: Parcel, worker: Worker) =>
    new Promise<Uint8ClampedArray[]>((resolve) => {
      if (broken.has(worker)) return resolve([]);
      worker.addEventListener('error', () => resolve([]));
      worker.addEventListener('message', function answer({ data }) {
        if (data.id !== parcel.id) return;
        worker.removeEventListener('message', answer);
        resolve(data.strips ?? []);
      });
      worker.postMessage(parcel);
    });
  const show = async (parcel: Parcel): Promise<void> => {
    const picture = unseen.get(parcel)!;
    const { worker, place } = picture;
    if (!place) return;
    picture.shown ??= unpack(parcel, worker).then((strips) => {
      const { gl, texture } = place;
      if (!gl.isTexture(texture)) return;
      const bound = textureOf(gl);
      gl.bindTexture(gl.TEXTURE_2D, texture);
      gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
      for (const [index, bytes] of strips.entries()) {
        const { width, strip } = parcel;
        const area = [0, index * strip, width, bytes.length / 4 / width];
        sendStrip(gl, gl.TEXTURE_2D, 0, ...area, gl.RGBA, gl.UNSIGNED_BYTE, bytes);
      }
      gl.generateMipmap(gl.TEXTURE_2D);
      gl.bindTexture(gl.TEXTURE_2D, bound);
    });
    await picture.shown;
  };
  // Who unpacks pictures answers each question once.
  window.Worker = class extends Worker {
    private open = 0;

    constructor(...address: ConstructorParameters<typeof Worker>) {
      super(...address);
      this.addEventListener('message', () => this.note(-1));
      this.addEventListener('error', () => {
        broken.add(this);
        this.note(-this.open);
      });
    }

    override postMessage(parcel: Parcel): void {
      this.note(1);
      if (clock.isPainting) void this.postWhole(parcel);
      else {
        unseen.set(parcel, { worker: this });
        void scheduler.postTask(() => this.answer({ id: parcel.id, strips: emptyStrips(parcel) }));
      }
    }

    private async postWhole(parcel: Parcel): Promise<void> {
      try {
        super.postMessage({ ...parcel, file: await wholeFile(parcel.file) });
      } catch (error) {
        this.answer({ id: parcel.id, failure: String(error) });
      }
    }

    private answer(data: { id: number; strips?: Uint8ClampedArray[]; failure?: string }): void {
      this.dispatchEvent(new MessageEvent('message', { data }));
    }

    private note(change: number): void {
      this.open += change;
      clock.asked += change;
    }
  };
  const { prototype } = WebGL2RenderingContext;
  for (const paint of ['clear', 'drawElements', 'drawArrays'] as const) {
    const own = prototype[paint] as (...values: unknown[]) => void;
    prototype[paint] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      // A photo of the game is none of the screen's business, and can't be made up for later.
      const isPhoto = !isForScreen && this.getParameter(this.FRAMEBUFFER_BINDING);
      if (clock.isPainting || isPhoto) own.apply(this, values);
    };
  }
}
