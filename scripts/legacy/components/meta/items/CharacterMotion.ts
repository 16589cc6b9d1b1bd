import { type Action, call, globals, run, type Skeleton, sequence, stopAllActions } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import type { QueueStep } from '../../services/gameHelper';
import type { Point } from '../roomGlobals';
import { baseItemMetaComponent } from './baseItemMetaComponent';
import type { LockedData } from './RoomItemRecord';

type Done = () => void;

interface AnimationOptions {
  /** Plays even while the story has locked the character's animation. */
  forceAnimation?: boolean;
}

/** One step of a scripted scene. Scales are relative to how large the character is in its room. */
export interface CharacterStep {
  position?: Point;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  /** Added to the current one. */
  zIndex?: number;
  opacity?: number;
  anim?: string;
  loop?: boolean;
  /** Run on the character's node before `anim` starts. */
  beforeAnim?: readonly Action[];
  /** Run on the node in a step without `anim`. */
  action?: readonly Action[];
}

const IDLE_VARIANTS = ['idleAction'];
/** Usual variants while the room still has tasks to do. */
const BUSY_VARIANTS = [...IDLE_VARIANTS, 'point', 'pace', 'carry'];
/** Chance in 101 that a variant follows the first pass of the idle animation. None follows later ones. */
const VARIANT_CHANCE = 35;
/** Seconds in which arms get from a dance to what follows, and back. */
const DANCE_MIX = 0.15;
/** The task of the desert house that cheers up the camel. */
const GLAD_CAMEL_TASK = 12;
/** Small movements of a character at rest. They play over its breathing and last as long. */
const STIRS = ['stir1', 'stir2', 'stir3'];
const STIR_TRACK = 1;
const STIR_CHANCE = 0.4;

/** Of all characters at rest, only one at a time does more than breathe. */
let mover: CharacterMotion | null = null;

/** Plays the animations of a character. */
export abstract class CharacterMotion extends baseItemMetaComponent {
  characterSpine: Skeleton | null = null;
  idleVariants: string[] = [];
  customApproveAnimation = '';
  /** How large it is drawn in this room. */
  roomCharacterScale = 1;
  /** Callbacks that wait for the end of an animation, or of one pass of a loop. */
  callbacks: Done[] = [];
  /** True while something other than idling plays, perhaps in a loop. */
  _isAnimation = false;
  /** Decides by chance, at the end of a pass, whether a variant follows. */
  private nextDraw: Done | null = null;
  private stirCount = 0;

  protected get locks(): LockedData {
    return this.data?.lockedData ?? {};
  }

  override onDisable(): void {
    this.releaseAllCallbacks();
  }

  releaseAllCallbacks(): void {
    const released = this.callbacks;
    this.callbacks = [];
    for (const callback of released) callback();
  }

  animateIdle(): void {
    this.unscheduleAll();
    const { characterSpine, idleVariants } = this;
    if (!characterSpine || this._isAnimation) return;
    const defaultVariants = globals.currentRoom?.tasksComplete ? IDLE_VARIANTS : BUSY_VARIANTS;
    const variants = idleVariants.length > 0 ? idleVariants : defaultVariants;
    const variant = variants[Math.floor(Math.random() * variants.length)];
    const draw = (): void => {
      if (!this.mayMove()) return;
      if (Math.floor(Math.random() * 101) >= VARIANT_CHANCE) return;
      mover = this;
      this.animateCustom(variant, false, () => this.animateIdle());
    };
    // However often idling starts, there is only one draw at the end of the pass.
    const others = this.callbacks.filter((callback) => callback !== this.nextDraw && callback !== this.stir);
    this.callbacks = [...others, draw, this.stir];
    this.nextDraw = draw;
    characterSpine.clearTrack(STIR_TRACK);
    this.playOn(characterSpine, this.idleAnimation(), true);
  }

  /**
   * Calls `onEnd` at the end, after the first pass of a loop, or at once when nothing can be played.
   * `_interruptible` has no effect.
   */
  animateCustom(
    name: string,
    loop = false,
    onEnd?: Done,
    _interruptible?: boolean,
    { forceAnimation }: AnimationOptions = {},
  ): void {
    this.unscheduleAll();
    const { characterSpine } = this;
    const isLocked = this.locks.isAnimationLocked && !forceAnimation;
    if (!characterSpine || !this.isAnimationAvailable(name) || isLocked) {
      onEnd?.();
      return;
    }
    this._isAnimation = true;
    stopAllActions(characterSpine.node);
    characterSpine.clearTrack(STIR_TRACK);
    // Callers that wait for the former animation needn't wait for a pass of the loop.
    if (loop) this.releaseAllCallbacks();
    this.callbacks.push(() => {
      if (!loop) this._isAnimation = false;
      onEnd?.();
    });
    this.playOn(characterSpine, name, loop);
  }

  /** Dances begin and end with raised arms, which would otherwise be up or down from one frame to the next. */
  private playOn(spine: Skeleton, name: string, loop: boolean): void {
    const former = spine.animation;
    if (former.startsWith('dance') || name.startsWith('dance')) spine.setMix(former, name, DANCE_MIX);
    spine.setAnimation(0, name, loop);
  }

  /** Plays the animation every `interval` seconds, until something else is played. */
  animateCustomLoop(name: string, interval: number): void {
    this.animateCustom(name);
    this.scheduleOnce(() => this.animateCustomLoop(name, interval), interval);
  }

  animateWave(onEnd?: Done): void {
    this.animateOnce('wave', onEnd);
  }
  animateApprove(onEnd?: Done): void {
    this.animateOnce(this.customApproveAnimation || 'approve', onEnd);
  }
  animateSurpriseStart(): void {
    this.animateCustom('surpriseStart', false, () => this.animateCustom('surpriseIdle', true));
  }
  animateSurpriseEnd(): void {
    this.animateOnce('surpriseEnd');
  }
  override animateFloat(): void {
    this.animateCustom('float', true);
  }
  override animatePutDown(): void {
    this.animateOnce('putDown');
  }

  getCurrentAnimationName(): string {
    return this.characterSpine?.animation ?? '';
  }

  isAnimationAvailable(name: string): boolean {
    return this.node.active && name !== '' && this.characterSpine?.hasAnimation(name) === true;
  }

  setSkin(name: string): void {
    this.characterSpine?.setSkin(name);
  }

  /** Returns a step for `queueRun`. One that neither plays nor acts ends its queue. */
  characterAction(step: CharacterStep): QueueStep {
    const size = this.roomCharacterScale || 1;
    return (next) => {
      this.takeStepPlace(step, size);
      const { anim, loop, beforeAnim = [], action = [] } = step;
      // Begins in the frame in which `beforeAnim` shows the character, as its old pose may have another size.
      if (anim) void this.act([...beforeAnim, call(() => this.animateCustom(anim, loop, next))]);
      else if (action.length > 0) void this.act(action).then(next);
    };
  }

  private takeStepPlace({ position, scale, scaleX, scaleY, zIndex, opacity }: CharacterStep, size: number) {
    const { node } = this;
    if (position) node.setPosition(position.x, position.y);
    if (scale !== undefined) node.scale = scale * size;
    if (scaleX !== undefined) node.scaleX = scaleX * size;
    if (scaleY !== undefined) node.scaleY = scaleY * size;
    if (zIndex) node.zIndex += zIndex;
    if (opacity !== undefined) node.opacity = opacity;
  }

  private async act(actions: readonly Action[]): Promise<void> {
    if (actions.length > 0) await run(this.node, sequence(...actions));
  }

  /** Worried people cheer up at once, not only after their breath: they stand beside what is new. */
  cheerUp(): void {
    if (this.getCurrentAnimationName() !== 'idleWorried') return;
    if (this.idleAnimation() !== 'idleWorried') this.animateIdle();
  }

  /** Runs after each breath, until something else is played. One who has just stirred lets others go next. */
  private readonly stir = (): void => {
    const { characterSpine } = this;
    if (!characterSpine || this._isAnimation || !this.isValid) return;
    // A task has been done meanwhile.
    if (characterSpine.animation !== this.idleAnimation()) {
      this.animateIdle();
      return;
    }
    const hasStirred = characterSpine.getCurrent(STIR_TRACK) !== null;
    characterSpine.clearTrack(STIR_TRACK);
    this.callbacks.push(this.stir);
    if (hasStirred) return;
    const animations = STIRS.filter((name) => characterSpine.hasAnimation(name));
    if (
      animations.length === 0 ||
      !this.node.activeInHierarchy ||
      !this.mayMove() ||
      Math.random() >= STIR_CHANCE
    )
      return;
    mover = this;
    characterSpine.setAnimation(STIR_TRACK, animations[this.stirCount++ % animations.length]!);
  };

  private get isMoving(): boolean {
    const isHere = this.isValid && this.node.activeInHierarchy;
    return isHere && (this._isAnimation || Boolean(this.characterSpine?.getCurrent(STIR_TRACK)));
  }

  private mayMove(): boolean {
    if (this._isAnimation || this.locks.isRandomAnimationLocked || !this.isValid) return false;
    return mover === this || !mover?.isMoving;
  }

  private animateOnce(name: string, onEnd?: Done): void {
    this.animateCustom(name, false, () => {
      this.animateIdle();
      onEnd?.();
    });
  }

  /**
   * Characters are worried until something has been done in their room, and happy once everything has.
   * One camel only cheers up after a task of the desert house.
   */
  private idleAnimation(): string {
    if (this.itemUid !== 'Character_Camel') {
      const { tasksComplete, firstCleanComplete, tasks = {} } = globals.currentRoom ?? {};
      const mood = tasksComplete ? 'idleHappy' : 'idleWorried';
      // Most rooms have no first cleaning.
      const isBegun = firstCleanComplete || Object.values(tasks).some(({ completed }) => completed);
      const hasMood = tasksComplete || !isBegun;
      return hasMood && this.characterSpine?.hasAnimation(mood) ? mood : 'idle';
    }
    const house = Number(config.meta.rooms.desertHouse);
    const { tasks }: Partial<RoomState> = userStorage.getRoomByConfigId(house) || {};
    return tasks?.[GLAD_CAMEL_TASK]?.completed ? 'idleHappy' : 'sadIdle';
  }
}
