// Repeats an action while the player holds a finger on something.

import type { EventEmitter } from '@quorvane/corebits';
import { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { Input } from './Input';
import { RawInputHandler } from './InputSystem';

/** Present while the player holds a finger on something. */
export class HoldInputComponent extends Component {
  static override readonly KEY: ComponentKey<HoldInputComponent> = ComponentKeys.hold;

  constructor(readonly input: Input) {
    super();
  }
}

/**
 * Starts and ends a hold. It doesn't act on touches, but inherits `capture`, by which each of them makes the
 * board's rules run.
 */
export class HoldInputHandler extends RawInputHandler {
  override handle(current: Input, _previous: Input | null, world: World): boolean {
    switch (current.type) {
      case Input.TYPE_HOLD_START:
        world.addComponent(HoldInputComponent.KEY, new HoldInputComponent(current));
        return true;
      case Input.TYPE_HOLD_END:
        world.removeComponent(HoldInputComponent.KEY);
        return true;
      default:
        return false;
    }
  }
}

const DEFAULT_DELAY = 0.2;
const EVENT_ANIMATIONS_END = 'end';

export interface HoldInputOptions {
  world: World;
  /** Emits "end" when the animations of a run have played. */
  gameActionSystem: { readonly events: EventEmitter };
  /** Seconds from the end of the animations to the next repetition; 0 means the default. */
  delay?: number;
  /** Any of these ends the hold. */
  resetStates?: StateKey[];
}

/** Repeats the held input: once after every run, its animations and a short delay. */
export class HoldInputSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<HoldInputSystem> = SystemKeys.HoldInputSystem.KEY;
  /** "input" asks the game to pass the given `Input` to the board once more. */
  static readonly Events = { Input: 'input' } as const;

  private readonly _world: World;
  private readonly _animations: EventEmitter;
  private readonly _delay: number;
  private readonly _resetStates: readonly StateKey[];
  /** The hold whose next repetition is on its way. There is never more than one. */
  private _pending: HoldInputComponent | null = null;
  private _timer: ReturnType<typeof setTimeout> | undefined;

  constructor({ world, gameActionSystem, delay = 0, resetStates = [] }: HoldInputOptions) {
    super();
    this._world = world;
    this._animations = gameActionSystem.events;
    this._delay = delay > 0 ? delay : DEFAULT_DELAY;
    this._resetStates = resetStates;
  }

  override process(): boolean {
    if (this._hold && this._mustReset) this._removeHold();
    return false;
  }

  override postProcess(): void {
    // Checked again, as the tutorial sets a state only after the last pass.
    if (this._hold && this._mustReset) this._removeHold();
    const hold = this._hold;
    if (hold === this._pending) return;
    this._cancel();
    if (!hold) return;
    this._pending = hold;
    this._awaitAnimations(hold);
  }

  private get _hold(): HoldInputComponent | null {
    return this._world.getEnabledComponent(HoldInputComponent.KEY);
  }

  private get _mustReset(): boolean {
    return this._resetStates.some((state) => this._world.hasState(state));
  }

  private _removeHold(): void {
    this._world.removeComponentByClass(HoldInputComponent);
    this._cancel();
  }

  private _cancel(): void {
    clearTimeout(this._timer);
    this._animations.remove(EVENT_ANIMATIONS_END, null, this);
    this._pending = null;
  }

  private _awaitAnimations(hold: HoldInputComponent): void {
    this._animations.once(EVENT_ANIMATIONS_END, () => this._repeatLater(hold), this);
  }

  private _repeatLater(hold: HoldInputComponent): void {
    this._timer = setTimeout(() => {
      // That was the end of a run without animations, and the locked board would ignore the input.
      if (!this._world.getEnabledComponent(ComponentKeys.input)) {
        this._awaitAnimations(hold);
        return;
      }
      this._pending = null;
      // The finger may have been lifted, or a window opened, without a run in between.
      if (this._hold !== hold) return;
      const { data } = hold.input;
      const input = new Input({ type: data.inputType || Input.TYPE_RAW, data });
      this.events.emit(HoldInputSystem.Events.Input, input);
    }, this._delay * 1000);
  }
}
