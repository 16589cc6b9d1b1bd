import { Component, component, globalEvents, globals, type ProgressBar } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { service } from '#scripts/common/services';
import type { languageTranslator } from '../language/languageTranslator';

/**
 * Shows the progress of the first load. It moves on slowly between reports, so as not to look stuck.
 * Not used yet.
 */
@component('onFirstLoad')
export class onFirstLoad extends Component {
  bar: ProgressBar | null = null;
  label: languageTranslator | null = null;
  /** In percent. */
  #progress = 0;
  /** How far it may go on before the next report, in percent. */
  #end: number | null = null;

  override onLoad(): void {
    globalEvents.on(SceneEvents.FIRST_LOAD, () => this.setOpacity(255), this);
    // The curtain opens.
    globalEvents.on('fadeOut', () => this.setOpacity(0), this);
    globalEvents.on(SceneEvents.PROGRESS, this.setProgress, this);
    if (!globals._isLoaded) this.setOpacity(255);
    if (this.bar) this.bar.node.active = service('sdks').platform.hasLoadingProgress();
    this.show(0);
    this.scheduleAdvance();
  }

  private setOpacity(opacity: number): void {
    this.node.opacity = opacity;
  }

  private setProgress(start: number, end?: number): void {
    this.#end = end === undefined ? null : Math.trunc(end);
    this.show(Math.trunc(start));
  }

  private scheduleAdvance(): void {
    this.scheduleOnce(this.advance, 0.5 + 2 * Math.random());
  }

  private advance(): void {
    if (this.#end !== null && this.#progress < this.#end) this.show(this.#progress + 1);
    this.scheduleAdvance();
  }

  private show(percent: number): void {
    this.#progress = percent;
    if (this.bar) this.bar.progress = percent / 100;
    this.label?.setString('percentAmount', percent);
  }
}
