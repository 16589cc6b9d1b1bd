import {
  Component,
  call,
  component,
  ease,
  fadeTo,
  globalEvents,
  type Node,
  NodeEvent,
  run,
  sequence,
  set,
} from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { service } from '#scripts/common/services';
import type { EffectName } from '#scripts/configs/general/sounds';
import { userStorage } from '../../saved-data/userStorage';
import { SoundEvents } from '../../sound/SoundEvents';
import { playOnce } from '../items/taskAnimations/playOnce';
import type { introFrame } from './introFrame';

/** Types a text letter by letter. */
interface Subtitles extends Component {
  typeText(text: string, onTextEnd?: () => void): void;
}

/** Seconds from the moment when the curtain has disappeared until taps count. */
const TOUCHES_AFTER = 0.5;
/** Seconds from the end of a subtitle until the next picture comes without a tap. */
const NEXT_AFTER = 10;
/** Keyed by the number of the picture, from 1. */
const frameSounds: Readonly<Record<number, EffectName>> = { 3: 'introFrame3', 6: 'introFrame6' };

/** The opening story, told picture by picture. */
@component('intro')
export class intro extends Component {
  introFrames: introFrame[] = [];
  tapArea: Node | null = null;
  /** The paper behind the subtitles. The scene sets this field, but the intro never changes the paper. */
  textBg: Node | null = null;
  /** Leads to the next picture, like a tap anywhere else. */
  skipBtn: Node | null = null;
  subtitles: Subtitles | null = null;
  /** Seconds in which a picture fades in, and the one before it out. */
  oneFrameMoveTime = 0.6;

  currentFrameIdx = 0;
  touchesBlocked = true;
  introCompleted = false;
  /** True while the next picture is due to come without a tap. */
  private isAdvanceDue = false;
  private lastSound: EffectName | null = null;

  override onLoad(): void {
    this.tapArea?.on(NodeEvent.TOUCH_END, this.onTouchEnd, this);
    globalEvents.once(SceneEvents.FADE_OUT_END, this.begin, this);
  }

  override start(): void {
    report('game:intro', { type: 'started' });
    globalEvents.emit('playMusic', 'introMusic');
    if (this.skipBtn) this.skipBtn.opacity = 0;
  }

  onTouchEnd(): void {
    if (!this.touchesBlocked) this.showNextFrame();
  }

  onTypingTextEnd(): void {
    if (this.isAdvanceDue || this.introCompleted) return;
    this.isAdvanceDue = true;
    this.scheduleOnce(this.showNextFrame, NEXT_AFTER);
  }

  showNextFrame(): void {
    this.unschedule(this.showNextFrame);
    this.isAdvanceDue = false;
    const current = this.introFrames[this.currentFrameIdx];
    const next = this.introFrames[this.currentFrameIdx + 1];
    if (!next) {
      if (!this.introCompleted) this.finishIntro();
      return;
    }
    this.touchesBlocked = true;
    this.currentFrameIdx++;
    // Clears the subtitle; an empty text would leave it as it is.
    this.subtitles?.typeText('  ');
    const disappear = ease(fadeTo(this.oneFrameMoveTime, 0), 'sineIn');
    void run(current.node, sequence(disappear, set<Node>({ active: false })));
    this.enter(next);
  }

  playFrameSound(frame: number): void {
    this.stopSound();
    const sound = frameSounds[frame];
    if (!sound) return;
    this.lastSound = sound;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound);
  }

  stopSound(): void {
    if (this.lastSound) globalEvents.emit(SoundEvents.STOP_SOUND, this.lastSound);
    this.lastSound = null;
  }

  finishIntro(): void {
    this.introCompleted = true;
    this.stopSound();
    userStorage.setParam('introViewed', true);
    report('game:intro', { type: 'finished' });
    void runAction('sceneManagerChangeScene', { sceneName: 'main' });
  }

  private begin(): void {
    this.scheduleOnce(() => {
      this.touchesBlocked = false;
      if (this.skipBtn) void run(this.skipBtn, fadeTo(0.3, 255));
    }, TOUCHES_AFTER);
    this.tell();
  }

  private enter({ node, spine }: introFrame): void {
    // A scene may have the pictures side by side.
    const first = this.introFrames[0].node.position;
    node.setPosition(first.x, first.y);
    node.active = true;
    node.opacity = 0;
    // Only the second picture has a movement that is played once, before the one that repeats.
    if (spine && this.currentFrameIdx === 1)
      playOnce(spine, 'start', () => spine.setAnimation(0, 'play', true));
    else spine?.setAnimation(0, 'play', true);
    const appear = ease(fadeTo(this.oneFrameMoveTime, 255), 'sineOut');
    const arrived = call(() => {
      this.touchesBlocked = false;
      this.tell();
    });
    void run(node, sequence(appear, arrived));
  }

  private tell(): void {
    const frame = this.introFrames[this.currentFrameIdx];
    this.playFrameSound(this.currentFrameIdx + 1);
    const text = String(service('languageHelper').get(frame?.text ?? '', ''));
    this.subtitles?.typeText(text, () => this.onTypingTextEnd());
  }
}
