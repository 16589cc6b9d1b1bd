import {
  type Button,
  component,
  ease,
  fadeOut,
  findNode,
  type Node,
  NodeEvent,
  parallel,
  run,
  scaleTo,
  stopAllActions,
} from '@quorvane/stage';
import type { I18NLabel } from '../../i18n';
import type { TypableTextComponent } from '../typable-text';
import { DialogComponent } from './DialogComponent';
import type { Hero } from './Hero';
import { SpeakerComponent } from './SpeakerComponent';

/** Shows one hero at a time, with their name and a text that is typed out. */
@component('SingleViewDialogComponent', { menu: 'UI-Kit/Dialogs/SingleViewDialogComponent' })
export class SingleViewDialogComponent extends DialogComponent {
  _heroes: Hero[] = [];
  _heroName: I18NLabel | null = null;
  _text: TypableTextComponent | null = null;
  /** Shows that the player can tap to go on. */
  _buttonNext: Button | null = null;
  /** A touch anywhere, even on another button, speeds up the typing. */
  _canvasAsButtonNext = true;
  /** Seconds in which `_buttonNext` disappears. */
  _toggleButtonDuration = 0.2;
  /** This and `_showDuration` are for subclasses that animate the box. None does yet. */
  _hideDuration = 1;
  _showDuration = 1;

  #currentHero: Node | null = null;
  /** Functions that end the running waits early. */
  #waiting: (() => void)[] = [];

  override onLoad(): void {
    super.onLoad();
    if (this._canvasAsButtonNext) findNode('Canvas')?.on(NodeEvent.TOUCH_END, this.skipSpeech, this, true);
  }

  override onDisable(): void {
    this.#endWaits();
  }

  override async setSpeaker(key: string): Promise<void> {
    const hero = this.#heroBy(key);
    if (!hero) return;
    this.#currentHero = hero.node;
    this._heroName?.setString(hero.name);
    for (const { node } of this._heroes) if (node && node !== hero.node) node.active = false;
    if (hero.node) hero.node.active = true;
  }

  override async setEmotion(emotion: string): Promise<void> {
    await this.#showEmotion(this.#currentHero, emotion);
  }

  override async setHeroEmotion(key: string, emotion: string): Promise<void> {
    await this.#showEmotion(this.#heroBy(key)?.node, emotion);
  }

  override async setSpeech(text: string): Promise<void> {
    if (this._text) await this.#whileSeen(this._text.type(text));
  }

  override async setState(state: string): Promise<void> {
    const next = this._buttonNext?.node;
    if (!next) return;
    if (state === 'show') this.#showNext(next);
    // "skip" means that the dialog doesn't wait for a tap.
    if (state === 'skip') await this.#hideNext(next);
  }

  override skipSpeech(): void {
    if (this._text?.isTyping()) this._text.skip();
  }

  #showNext(next: Node): void {
    // The promise of a stopped action never resolves, so the wait for it is ended here.
    stopAllActions(next);
    this.#endWaits();
    next.scale = 1;
    next.opacity = 255;
  }

  #hideNext(next: Node): Promise<void> {
    const seconds = this._toggleButtonDuration;
    const shrink = parallel(scaleTo(seconds, 0), fadeOut(seconds));
    return this.#whileSeen(run(next, ease(shrink, 'backIn')));
  }

  /** Doesn't wait while the box is hidden: its animations pause, and a tutorial must not wait for them. */
  async #whileSeen(work: Promise<void>): Promise<void> {
    if (!this.isRunning) return;
    await new Promise<void>((resolve) => {
      this.#waiting.push(resolve);
      void work.then(resolve);
    });
  }

  #endWaits(): void {
    for (const resolve of this.#waiting.splice(0)) resolve();
  }

  #heroBy(key: string): Hero | undefined {
    return this._heroes.find((hero) => hero.key === key);
  }

  async #showEmotion(figure: Node | null | undefined, emotion: string): Promise<void> {
    await figure?.getComponent(SpeakerComponent)?.setEmotion(emotion);
  }
}
