import { instantiateFrom, type Node, type Prefab } from '@quorvane/stage';
import type { TranslationHandler } from '../../translation-handler';
import { DialogComponent } from '../../ui/dialogs';
import type { ScenarioItem } from '../ScenarioBuilder';
import { TutorialScenarioBuilder } from './TutorialScenarioBuilder';

export type SpeechTranslation = Pick<TranslationHandler, 'translate'> | ((key: string) => string);

/** The latest builder to use each dialog box. When a dialog ends, only this one may remove the box. */
const latestBuilders = new WeakMap<DialogComponent, DialogScenarioBuilder>();

/**
 * Lets characters speak to the player in a dialog box. Once the player skips the rest of a dialog, actions
 * added with `addAction` no longer run. Those that must run anyway, such as removing the box, use
 * `super.addAction`.
 */
export class DialogScenarioBuilder extends TutorialScenarioBuilder {
  private _dialog: DialogComponent | null = null;
  /** The parent of the box. If null, the box stays in the scene when the dialog ends. */
  private _holder: Node | null = null;
  private _isShowed = false;
  private _speechIndex = 0;
  private _translationHandler: SpeechTranslation | null = null;

  override addAction(item: ScenarioItem): this {
    return super.addAction(() => {
      if (this._dialog?.isSkipAll) return;
      return typeof item === 'function' ? item() : item.run();
    });
  }

  /** The same as `addAction`. */
  addSkipAction(item: ScenarioItem): this {
    return this.addAction(item);
  }

  /** Takes effect at once, not when the scenario plays: also for speeches that were added before. */
  setSpeechTranslation(handler: SpeechTranslation | null): this {
    this._translationHandler = handler;
    return this;
  }

  /** Uses the dialog box that the holder already has, or else creates one. */
  createDialog(prefab: Prefab | Node | string, holder: unknown): this {
    return this.addNewDialog(() => {
      this._holder = this.resolveHolder(holder);
      if (!this._holder) return null;
      return boxIn(this._holder) ?? instantiateFrom(prefab).getComponent(DialogComponent);
    });
  }

  setDialogFromHolder(holder: unknown): this {
    return this.addNewDialog(() => {
      this._holder = this.resolveHolder(holder);
      return this._holder && boxIn(this._holder);
    });
  }

  setDialog(dialog: DialogComponent): this {
    return this.addNewDialog(() => dialog);
  }

  setDialogId(id: unknown): this {
    return this.addCall((box) => box.setId(id));
  }

  /** Tells the box which `DialogRecord` is played first. Speeches are counted from its index. */
  setSpeechBeginIndex(index: number): this {
    return this.addCall(async (box) => {
      this._speechIndex = index;
      await box.setSpeechBeginIndex(index);
      await box.setSpeechIndex(index);
    });
  }

  /** Tells the box after which `DialogRecord` the player first has to tap, but adds no wait for the tap. */
  setSpeechStartIndex(index: number): this {
    return this.addCall((box) => box.setSpeechStartIndex(index));
  }

  setSpeechEndIndex(index: number): this {
    return this.addCall((box) => box.setSpeechEndIndex(index));
  }

  setSkippable(flag: boolean): this {
    return this.addCall((box) => box.setSkippable(flag));
  }

  beginDialog(): this {
    return this.addCall((box) => box.begin());
  }

  showDialog(options?: unknown): this {
    super.addAction(() => {
      if (!this._isShowed) this.emitEvent(DialogComponent.Events.SHOW, this._dialog);
      this._isShowed = true;
    });
    this.addCall((box) => {
      const holder = this._holder;
      // Even if the box is shown twice, it has to be closed only once.
      this.changes.forget('dialog', box);
      this.changes.add('dialog', box, () => close(box, holder));
      if (holder) box.node.setParent(holder);
      box.node.active = true;
    });
    this.addCall((box) => this._highlight(box.node));
    return this.addCall((box) => box.show(options));
  }

  hideDialog(options?: unknown): this {
    super.addAction(() => {
      this.emitEvent(DialogComponent.Events.HIDE, this._dialog);
    });
    return super.addAction(() => this.removeBox(this.box, options));
  }

  /** Removes the dialog box from the holder, if it has one. */
  endTalkAt(holder: unknown, options?: unknown): this {
    return super.addAction(async () => {
      this._holder = this.resolveHolder(holder);
      const box = this._holder && boxIn(this._holder);
      if (!box) return;
      latestBuilders.set(box, this);
      this.emitEvent(DialogComponent.Events.HIDE, box);
      await this.removeBox(box, options);
    });
  }

  endDialog(): this {
    super.addAction(() => {
      if (this._dialog?.isSkipAll) this.emitEvent(DialogComponent.Events.SKIP, this._dialog);
    });
    return this.addCall((box) => box.end());
  }

  addSpeaker(name: string): this {
    return this.addCall((box) => box.setSpeaker(name));
  }

  addEmotion(emotion: string): this {
    return this.addCall((box) => box.setEmotion(emotion));
  }

  addSpeech(key: string): this {
    // Skipped speeches count, too.
    super.addAction(() => this.box.setSpeechIndex(this._speechIndex++));
    this.addCall((box) => {
      this.emitEvent(DialogComponent.Events.SPEECH, box);
    });
    return this.addCall((box) => box.setSpeech(this.translate(key)));
  }

  addOptions(options: unknown): this {
    return this.addCall((box) => box.setOptions(options));
  }

  addState(state: string): this {
    return this.addCall((box) => box.setState(state));
  }

  setHeroes(names: readonly string[]): this {
    return this.addCall((box) => box.setHeroes(names));
  }

  setHeroEmotion(hero: string, emotion: string): this {
    return this.addCall((box) => box.setHeroEmotion(hero, emotion));
  }

  /** Forgets the current dialog, so that the next one starts afresh. */
  reset(): this {
    return super.addAction(() => {
      this._dialog = null;
      this._holder = null;
      this._isShowed = false;
      this._speechIndex = 0;
    });
  }

  private get box(): DialogComponent {
    if (!this._dialog) throw new Error('Not found Dialog');
    return this._dialog;
  }

  private async removeBox(box: DialogComponent, options?: unknown): Promise<void> {
    const isMine = (): boolean => latestBuilders.get(box) === this;
    if (!isMine()) return;
    this.changes.forget('dialog', box);
    // The highlight disappears with the box.
    this.changes.forget('highlight', box.node);
    await box.hide(options);
    if (this._holder && isMine()) box.node.destroy();
  }

  private addCall(call: (box: DialogComponent) => unknown): this {
    return this.addAction(() => call(this.box));
  }

  /**
   * Starts a dialog in the box that `find` returns. Stops skipping, so that a skip of the previous dialog in
   * this box doesn't silence this one.
   */
  private addNewDialog(find: () => DialogComponent | null): this {
    return super.addAction(() => {
      this._dialog = find();
      if (!this._dialog) return;
      latestBuilders.set(this._dialog, this);
      this._dialog.stopSkipping();
    });
  }

  private resolveHolder(target: unknown): Node | null {
    const [holder] = this._targetResolver.resolveTarget(target);
    if (!holder) console.warn(`Not resolved holder by target '${JSON.stringify(target, null, 2)}'`);
    return holder ?? null;
  }

  private translate(key: string): string {
    const handler = this._translationHandler;
    if (typeof handler === 'function') return handler(key);
    return handler ? handler.translate(key) : key;
  }
}

/** Ignores the holder's own components, since it may be a dialog box itself. */
function boxIn(holder: Node): DialogComponent | null {
  for (const child of holder.children) {
    const box = child.getComponentInChildren(DialogComponent);
    if (box) return box;
  }
  return null;
}

async function close(box: DialogComponent, holder: Node | null): Promise<void> {
  await box.hide();
  if (holder) box.node.destroy();
}
