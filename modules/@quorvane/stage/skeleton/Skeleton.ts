import { addFrameStep, Phase, reportError } from '../frame';
import { component } from '../nodes';
import { CopyOnWriteList } from '../nodes/CopyOnWriteList';
import { watched } from '../widgets/fields';
import { RenderComponent } from '../widgets/RenderComponent';
import { Pose, type SlotPose } from './Pose';
import type { EventFile, SkeletonData } from './SkeletonData';
import { Track } from './Track';
import { TrackEntry } from './TrackEntry';

export interface SkeletonEvent {
  name: string;
  int: number;
  float: number;
  string: string;
}

/** What track 0 plays, in a form that copies of the skeleton take over. */
interface Playing {
  name: string;
  loop: boolean;
  isDone: boolean;
}

const skeletons = new CopyOnWriteList<Skeleton>();

/** Plays the animations of its data. It pauses while `isRunning` is false. */
@component('Skeleton')
export class Skeleton extends RenderComponent {
  readonly #tracks: Track[] = [];
  #pose: Pose | null = null;
  /** Whether the pose no longer shows what the tracks play. */
  #isStale = false;

  @watched skeletonData: SkeletonData | null = null;
  @watched defaultSkin = '';
  /** Plays from the next frame on, unless something else is played before. Loops unless `loop` is off. */
  @watched defaultAnimation = '';
  timeScale = 1;
  paused = false;
  /** Called after every pass on any track, including those of loops. */
  onComplete: ((entry: TrackEntry) => void) | null = null;
  onEvent: ((entry: TrackEntry, event: SkeletonEvent) => void) | null = null;

  /** Chosen by `setSkin`; empty for the default skin. */
  $skin = '';
  $playing: Playing | null = null;
  /** Whether `animation` and `defaultAnimation` loop. */
  $loops = true;
  /** Whether the default animation may begin. Whatever plays or is cleared on track 0 rules it out. */
  $isUntouched = true;
  /** The seconds of `setMix`, by the names of both animations. */
  $mixes = new Map<string, number>();

  override fieldChanged(field: string): void {
    if (field === 'skeletonData') {
      for (const track of this.#tracks) track.clear();
      this.$playing = null;
      this.#pose = null;
    }
    if (field === 'defaultSkin') this.$skin = '';
    // Lets the default animation begin, unless something else is playing. `enabled` counts as a field, too.
    else this.$isUntouched = !this.$playing;
    this.#isStale = true;
    this.redraw();
  }

  /** The name of the animation on track 0, or empty. A new one plays from the next frame on. */
  get animation(): string {
    return this.$playing?.name ?? '';
  }
  set animation(name: string) {
    this.clearTrack(0);
    this.$playing = name === '' ? null : { name, loop: this.$loops, isDone: false };
  }

  /** Whether track 0 loops; before it plays, whether the default animation will. */
  get loop(): boolean {
    return this.$playing?.loop ?? this.$loops;
  }
  set loop(loop: boolean) {
    this.$loops = loop;
    const current = this.getCurrent(0);
    if (current) current.loop = loop;
    if (this.$playing) this.$playing.loop = loop;
  }

  hasAnimation(name: string): boolean {
    return this.skeletonData?.hasAnimation(name) === true;
  }

  getCurrent(track = 0): TrackEntry | null {
    return this.#tracks[track]?.current ?? null;
  }

  /**
   * Plays immediately and replaces what is on the track. For an unknown name, returns null and changes
   * nothing.
   */
  setAnimation(track: number, name: string, loop = false): TrackEntry | null {
    const entry = this.makeEntry(name, loop);
    if (!entry) return null;
    this.trackAt(track).play(entry);
    this.tracksChanged();
    return entry;
  }

  /**
   * Plays after what is on the track, `delay` seconds after the end of a pass. On an empty track it begins
   * at once, whatever the delay.
   */
  addAnimation(track: number, name: string, loop = false, delay = 0): TrackEntry | null {
    // What was set as `animation` only begins in the next frame, but it comes first.
    if (track === 0 && this.$playing && !this.getCurrent(0)) this.resumePlaying();
    const entry = this.makeEntry(name, loop);
    if (!entry) return null;
    this.trackAt(track).add(entry, delay);
    this.tracksChanged();
    return entry;
  }

  /** The pose stays as it is. */
  clearTrack(index: number): void {
    this.refresh();
    this.#tracks[index]?.clear();
    if (index !== 0) return;
    this.$playing = null;
    this.$isUntouched = false;
  }

  clearTracks(): void {
    this.clearTrack(0);
    for (const track of this.#tracks) track.clear();
  }

  setToSetupPose(): void {
    // Without a pose nothing has been shown yet, and the first pose begins as the set-up one.
    if (!this.#pose) return;
    this.#isStale = false;
    this.#pose.reset(this.skin);
    this.redraw();
  }

  get skin(): string {
    return this.$skin || this.defaultSkin || 'default';
  }
  setSkin(name: string): void {
    if (name === this.skin) return;
    this.$skin = name;
    this.#isStale = true;
    this.redraw();
  }

  /** Sets how many seconds one animation takes to blend into the other. */
  setMix(from: string, to: string, seconds: number): void {
    this.$mixes.set(`${from}\n${to}`, seconds);
  }

  /** What is to be drawn, the rearmost first. */
  get slots(): readonly SlotPose[] {
    this.refresh();
    return this.#pose?.slots ?? [];
  }

  override onEnable(): void {
    skeletons.insert(this, skeletons.length);
  }

  override onDisable(): void {
    skeletons.remove(this);
  }

  /** Internal: advances the tracks by one frame. Calm animations are only drawn if `isBeat`. */
  $advance(dt: number, isBeat: boolean): void {
    if (this.paused || this.timeScale <= 0) return;
    if (!this.getCurrent(0)) this.playFirst();
    const seconds = dt * this.timeScale;
    let isMoving = false;
    let isCalm = true;
    for (const track of this.#tracks) {
      const before = track.current;
      if (before?.movesWithin(seconds)) {
        isMoving = true;
        isCalm &&= before.isCalm;
      }
      track.advance(seconds, (entry, event) => this.tell(entry, event));
      if (track.current !== before) this.tracksChanged();
    }
    if (!isMoving || (isCalm && !isBeat)) return;
    this.#isStale = true;
    this.redraw();
  }

  private playFirst(): void {
    try {
      if (this.$playing) this.resumePlaying();
      else if (this.$isUntouched && this.defaultAnimation) {
        this.setAnimation(0, this.defaultAnimation, this.$loops);
      }
    } catch (error) {
      // Faulty data would fail again in every frame, and hold up all other skeletons.
      this.$playing = null;
      reportError(error);
    }
    this.$isUntouched = false;
  }

  /** Starts what was set as `animation` or, in a copy, what the original played. */
  private resumePlaying(): void {
    const { name, loop, isDone } = this.$playing!;
    const entry = this.setAnimation(0, name, loop);
    if (!entry) this.$playing = null;
    if (isDone) entry?.skipToEnd();
  }

  private makeEntry(name: string, loop: boolean): TrackEntry | null {
    const animation = this.skeletonData?.rig.animation(name);
    return animation ? new TrackEntry(animation, loop) : null;
  }

  private trackAt(index: number): Track {
    while (this.#tracks.length <= index) {
      this.#tracks.push(new Track((from, to) => this.mixTime(from, to)));
    }
    return this.#tracks[index];
  }

  /** Returns 0 for a hidden skeleton: mixing never ends there, so replaced animations would pile up. */
  private mixTime(from: TrackEntry, to: TrackEntry): number {
    if (!this.isRunning) return 0;
    return this.$mixes.get(`${from.animationName}\n${to.animationName}`) ?? 0;
  }

  private tracksChanged(): void {
    this.noteCurrent();
    this.#isStale = true;
    this.redraw();
  }

  private noteCurrent(): void {
    const current = this.getCurrent(0);
    if (!current) return;
    this.$playing = { name: current.animationName, loop: current.loop, isDone: current.complete };
    this.$isUntouched = false;
  }

  /** Calls the listener. Returns false if it has switched the skeleton off. */
  private tell(entry: TrackEntry, event: EventFile | null): boolean {
    if (entry === this.getCurrent(0)) this.noteCurrent();
    try {
      if (event) {
        const { name, int = 0, float = 0, string = '' } = event;
        this.onEvent?.(entry, { name, int, float, string });
      } else this.onComplete?.(entry);
    } catch (error) {
      reportError(error);
    }
    return this.isRunning;
  }

  private refresh(): void {
    if (!this.#isStale || !this.skeletonData) return;
    this.#isStale = false;
    this.#pose ??= new Pose(this.skeletonData.rig, this.skin);
    const entries = this.#tracks.flatMap((track) => track.current ?? []);
    this.#pose.apply(entries, this.skin);
  }
}

/**
 * Steps per second in which calm motions are drawn. All use the same steps, so that the frames in between
 * have nothing to draw.
 */
const BEATS_PER_SECOND = 20;
let beat = 0;

addFrameStep(Phase.Skeletons, (dt) => {
  const before = Math.floor(beat);
  beat += dt * BEATS_PER_SECOND;
  const isBeat = Math.floor(beat) > before;
  for (const skeleton of skeletons.snapshot()) if (skeleton.isRunning) skeleton.$advance(dt, isBeat);
});
