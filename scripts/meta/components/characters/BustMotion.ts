import { Component, component, type Node } from '@quorvane/stage';

/**
 * How many times a second breath, eyes and mouth are drawn. They are so slow that more wouldn't be seen.
 * Gestures are drawn in every frame.
 */
const FRAME_RATE = 20;
const FRAME_TIME = 1 / FRAME_RATE;

const BREATH = { seconds: 3.4, growth: 0.008 };
const BLINK = { seconds: 0.13, every: [2.2, 5] } as const;
/** The mouths that are shown in turn while a character speaks; 0 is the one of the face itself. */
const SPEECH = [1, 0, 2, 1, 0, 1, 2, 0] as const;
/** Leaves out the first mouth: it smiles, which doesn't suit every mood. */
const GRIM_SPEECH = [2, 0, 2, 0] as const;
const grimMoods = ['sad', 'angry'];
/** Moods in which nobody blinks: the eyes are too wide or the brows too low. */
const staringMoods = ['surprised', 'angry'];
/** Seconds for which each mouth is shown. */
const SYLLABLE = 0.1;

interface Gesture {
  seconds: number;
  /** How far the bust has moved up after this share of the time, in design units. */
  rise?(share: number): number;
  /** By how many degrees it leans towards the partner. */
  lean?(share: number): number;
  /** The bust stays where the gesture has moved it. */
  isKept?: true;
}

const arc = (share: number): number => Math.sin(share * Math.PI);
const nod: Gesture = { seconds: 0.15, rise: (share) => -9 * arc(share) };

/** The gesture with which each mood begins. */
const gestures: Readonly<Record<string, Gesture>> = {
  surprised: { seconds: 0.32, rise: (share) => 46 * arc(share) },
  angry: { seconds: 0.15, lean: (share) => 5 * share, isKept: true },
  happy: { seconds: 0.24, rise: (share) => 18 * arc(share) },
  sad: { seconds: 0.15, rise: (share) => -12 * share, isKept: true },
};

/** Makes a bust breathe, blink, speak and move as its mood demands. */
@component('BustMotion')
export class BustMotion extends Component {
  /** These nodes lie on top of each other and move as one. */
  _layers: readonly Node[] = [];
  _lids: Node | null = null;
  _mouths: readonly Node[] = [];
  isSpeaking = false;

  #time = 0;
  /** The last step that was drawn; there are `FRAME_RATE` in a second. */
  #drawn = -1;
  #nextBlink: number = BLINK.every[0];
  #speech: readonly number[] = SPEECH;
  #isStaring = false;
  #gesture: Gesture | null = null;
  /** When the gesture began. */
  #since = 0;

  override onEnable(): void {
    this.#gesture = null;
    this.#show();
  }

  feel(emotion: string): void {
    this.#speech = grimMoods.includes(emotion) ? GRIM_SPEECH : SPEECH;
    this.#isStaring = staringMoods.includes(emotion);
    this.#gesture = gestures[emotion] ?? nod;
    this.#since = this.#time;
  }

  override update(dt: number): void {
    this.#time += dt;
    if (this.#time > this.#nextBlink + BLINK.seconds) {
      const [least, most] = BLINK.every;
      this.#nextBlink = this.#time + least + Math.random() * (most - least);
    }
    const step = Math.floor(this.#time / FRAME_TIME);
    // A step longer than the gesture, so that its end is drawn, too.
    const isQuick = this.#gesture !== null && this.#time - this.#since < this.#gesture.seconds + FRAME_TIME;
    if (step === this.#drawn && !isQuick) return;
    this.#drawn = step;
    this.#show();
  }

  #show(): void {
    const time = this.#time;
    const breath = 1 + BREATH.growth * Math.sin((time / BREATH.seconds) * 2 * Math.PI);
    const { seconds = 1, rise, lean, isKept } = this.#gesture ?? {};
    const passed = Math.min(1, (time - this.#since) / seconds);
    const share = passed < 1 || isKept ? passed : 0;
    for (const layer of this._layers) {
      layer.scaleY = breath;
      layer.y = rise?.(share) ?? 0;
      layer.angle = -(lean?.(share) ?? 0);
    }
    if (this._lids) this._lids.opacity = time >= this.#nextBlink && !this.#isStaring ? 255 : 0;
    const mouth = this.isSpeaking ? this.#speech[Math.floor(time / SYLLABLE) % this.#speech.length] : 0;
    for (const [i, layer] of this._mouths.entries()) layer.opacity = mouth === i + 1 ? 255 : 0;
  }
}
