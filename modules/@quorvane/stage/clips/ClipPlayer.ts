import { addFrameStep, Phase, reportError } from '../frame';
import { Component, component } from '../nodes';
import { CopyOnWriteList } from '../nodes/CopyOnWriteList';
import type { Clip } from './Clip';
import { ClipState } from './ClipState';

const players = new CopyOnWriteList<ClipPlayer>();

/** Plays clips on its node and the nodes below it. They pause while `isRunning` is false. */
@component('ClipPlayer')
export class ClipPlayer extends Component {
  readonly #states = new Map<string, ClipState>();
  #current: ClipState | null = null;

  clips: Clip[] = [];
  defaultClip: Clip | null = null;
  playOnLoad = false;

  /** The clip that was started last, playing or not. */
  get current(): ClipState | null {
    return this.#current;
  }

  addClip(clip: Clip, name = clip.name): ClipState {
    this.#states.get(name)?.stop();
    const state = new ClipState(name, clip, this.node);
    this.#states.set(name, state);
    return state;
  }

  getState(name: string): ClipState | null {
    const cached = this.#states.get(name);
    if (cached) return cached;
    const clip = [...this.clips, this.defaultClip].find((one) => one?.name === name);
    return clip ? this.addClip(clip) : null;
  }

  /**
   * Plays a clip from the beginning and stops all others; without a name, the default clip. Returns null if
   * there is no such clip.
   */
  play(name = this.defaultClip?.name ?? ''): ClipState | null {
    const state = this.getState(name);
    if (!state) return null;
    for (const other of this.#states.values()) if (other !== state) other.stop();
    return this.begin(state);
  }

  /** Plays a clip from the beginning, alongside those that are already playing. */
  playAdditive(name: string): ClipState | null {
    const state = this.getState(name);
    return state && this.begin(state);
  }

  /** Without a name, stops all clips. */
  stop(name?: string): void {
    for (const state of [...this.#states.values()]) {
      if (name === undefined || state.name === name) state.stop();
    }
  }

  override onLoad(): void {
    if (this.playOnLoad && !this.#current) this.play();
  }
  override onEnable(): void {
    players.insert(this, players.length);
  }
  override onDisable(): void {
    players.remove(this);
  }
  /** Lets callers that wait for the end of a clip go on. */
  override onDestroy(): void {
    this.stop();
  }

  /** Internal: advances the clips by one frame. */
  $advance(dt: number): void {
    // A clip that is started by `onStop` begins in the next frame.
    const playing = [...this.#states.values()].filter((state) => state.isPlaying);
    for (const state of playing) {
      if (!state.isPlaying || !this.isRunning) continue;
      try {
        state.advance(dt);
      } catch (error) {
        // It would fail again in every frame, and a caller may wait for its end.
        reportError(error);
        state.stop();
      }
    }
  }

  private begin(state: ClipState): ClipState {
    // Lets callers that wait for the end of the previous run go on.
    state.stop();
    this.#current = state;
    state.start();
    return state;
  }
}

addFrameStep(Phase.Skeletons, (dt) => {
  for (const player of players.snapshot()) if (player.isRunning) player.$advance(dt);
});
