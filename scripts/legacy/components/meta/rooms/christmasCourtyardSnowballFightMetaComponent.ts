import {
  Component,
  cloneNode,
  component,
  globalEvents,
  globals,
  type Label,
  type Node,
  type Tween,
  tween,
  type Vec2,
  view,
} from '@quorvane/stage';
import { blockInput, finished } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { config } from '#scripts/configs/config';
import type { EffectName } from '#scripts/configs/general/sounds';
import type { characterItemMetaComponent } from '../items/characterItemMetaComponent';
import { RoomEvents } from '../RoomEvents';
import { fighters, snowballFights } from './snowballFights';

const THROW = 'snowballThrow';
const DODGE = 'snowballDodge';
/** Seconds until a ball leaves the hand, then of its flight, and of its splash. */
const [RELEASE, FLIGHT, SPLASH] = [0.95, 0.25, 0.2];
/** Seconds from the beginning of a step until the `startSound` and the `endSound` of its moves. */
const [START_SOUND, END_SOUND] = [1, 1.2];
/** Above the feet. */
const HEAD_HEIGHT = 105;
/** How far the ball flies beyond a character who has ducked. */
const OVERSHOOT = 110;

/** A snowball fight. Each press of the player's button plays the next step. */
@component('christmasCourtyardSnowballFightMetaComponent', {
  menu: 'Ruzid/Main/Items/ChristmasCourtyardSnowballFightMetaComponent',
})
export class christmasCourtyardSnowballFightMetaComponent extends Component {
  interfaceNode: Node | null = null;
  counterLabel: Label | null = null;
  /** For the text of a button that skips the fight. There is no such button yet. */
  skipLabel: Label | null = null;
  /** The snowball, which is copied for each throw. Without it the characters only move. */
  ball: Node | null = null;

  currentFightConfig: (typeof snowballFights)[string] = [];
  /** Number of the next step, from 1. */
  currentFightStep = 1;
  onEnd: (() => void) | null = null;
  _isAnimating = false;
  _isEnding = false;
  tween: Tween<Node> | null = null;

  override onLoad(): void {
    globalEvents.on(RoomSceneEvents.START_SNOWBALL_FIGHT, this.startFight, this);
  }

  startFight(name: string, onEnd?: () => void): void {
    const fight = snowballFights[name];
    if (!fight) {
      onEnd?.();
      return;
    }
    // The node takes up the whole screen, in units of the room.
    const { width, height } = view.visibleSize;
    const scale = globals.roomScale || 1;
    this.node.setSize(width / scale, height / scale);
    for (const { character, place } of fighters) {
      const person = findCharacter(character);
      if (person?.data) Object.assign(person.data, { ...place, position: { ...place.position } });
      person?.updateState();
    }
    globalEvents.emit(RoomEvents.SORT_ITEMS);
    // The story has blocked touches, but the player has to press the button.
    blockInput(false);
    Object.assign(this, {
      currentFightConfig: fight,
      currentFightStep: 1,
      _isEnding: false,
      _isAnimating: false,
    });
    this.onEnd = onEnd ?? null;
    this.updateCounter();
    this.showInterface(true);
  }

  updateCounter(): void {
    const { currentFightStep, currentFightConfig } = this;
    if (this.counterLabel) this.counterLabel.string = `${currentFightStep - 1}/${currentFightConfig.length}`;
  }

  showInterface(show: boolean): void {
    const { interfaceNode: node } = this;
    if (!node) return;
    this.tween?.stop();
    if (show) node.active = true;
    const fade = tween(node).to(0.35, { opacity: show ? 255 : 0 });
    this.tween = (show ? fade : fade.set({ active: false })).start();
  }

  async onPlayButton(): Promise<void> {
    const moves = this.currentFightConfig[this.currentFightStep - 1];
    if (this._isAnimating || this._isEnding || !moves) return;
    this._isAnimating = true;
    for (const { startSound, endSound } of moves) {
      if (startSound) this.playSoundLater(startSound, START_SOUND);
      if (endSound) this.playSoundLater(endSound, END_SOUND);
    }
    this.throwBalls(moves);
    await Promise.all(moves.map(({ character, animation }) => act(character, animation)));
    this.currentFightStep++;
    this.updateCounter();
    this._isAnimating = false;
    if (this.currentFightStep > this.currentFightConfig.length) await this.endFight();
  }

  async endFight(): Promise<void> {
    if (this._isEnding) return;
    this._isEnding = true;
    for (const { laughter } of fighters) globalEvents.emit(InterfaceEvents.PLAY_SOUND, laughter);
    await Promise.all(fighters.map(({ character }) => act(character, 'laugh')));
    this.showInterface(false);
    this._isEnding = false;
    const { onEnd } = this;
    this.onEnd = null;
    onEnd?.();
  }

  private throwBalls(moves: (typeof snowballFights)[string][number]): void {
    const target = moves.find(({ animation }) => animation !== THROW);
    const to = target && findCharacter(target.character)?.node;
    for (const { character, animation } of moves) {
      const from = findCharacter(character)?.node;
      if (animation !== THROW || !from || !to) continue;
      const overshoot = target.animation === DODGE ? Math.sign(to.x - from.x) * OVERSHOOT : 0;
      const goal = { x: to.x + overshoot, y: to.y + HEAD_HEIGHT };
      this.scheduleOnce(() => this.launchBall({ x: from.x, y: from.y + HEAD_HEIGHT }, goal), RELEASE);
    }
  }

  private launchBall(hand: Vec2, goal: Vec2): void {
    if (!this.ball) return;
    const ball = cloneNode(this.ball);
    Object.assign(ball, { active: true, position: hand });
    this.node.addChild(ball);
    tween(ball)
      .to(FLIGHT, { position: goal })
      .to(SPLASH, { opacity: 0, scale: 2 * ball.scaleX })
      .call(() => ball.destroy())
      .start();
  }

  private playSoundLater(sound: EffectName, seconds: number): void {
    this.scheduleOnce(() => globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound), seconds);
  }
}

function findCharacter(name: string): characterItemMetaComponent | undefined {
  const found: characterItemMetaComponent[] = [];
  const collect = (character: characterItemMetaComponent): void => void found.push(character);
  globalEvents.emit(RoomSceneEvents.GET_CHARACTER, Number(config.meta.items[name]), collect);
  return found[0];
}

/** Plays the character's animation. Resolves at once when the character isn't there. */
async function act(name: string, animation: string): Promise<void> {
  const character = findCharacter(name);
  if (!character) return;
  await finished((done) => character.animateCustom(animation, false, done));
  character.animateIdle();
}
