import type { EventEmitter } from '@quorvane/corebits';
import { DialogScenarioBuilder, type SpeechTranslation } from '../builders';
import type { Scenario } from '../Scenario';
import {
  type DialogRecord,
  type DialogState,
  type DialogStep,
  listOf,
  rangeOf,
  type Speech,
} from './dialogStep';
import { type TargetProducerOptions, TargetScenarioProducer } from './TargetScenarioProducer';

export interface DialogProducerOptions extends TargetProducerOptions {
  translationHandler?: SpeechTranslation | null;
  eventEmitter?: EventEmitter | null;
  /** Serves all steps and keeps the dialog box between them. If missing, each step gets a new builder. */
  builder?: DialogScenarioBuilder | null;
}

/** Lets heroes speak to the player, who taps to go on. */
export class DialogScenarioProducer extends TargetScenarioProducer {
  // See `DialogState` for their meaning.
  static readonly STATE_SHOW = 'show';
  static readonly STATE_CLOSE = 'close';
  static readonly STATE_STAY = 'stay';
  static readonly STATE_SKIP = 'skip';
  static readonly STATE_END = 'end';

  private readonly _translationHandler: SpeechTranslation | null;
  private readonly _eventEmitter: EventEmitter | null;
  private readonly _builder: DialogScenarioBuilder | null;
  private _waitInput = true;

  constructor({
    translationHandler = null,
    eventEmitter = null,
    builder = null,
    ...options
  }: DialogProducerOptions) {
    super(options);
    this._translationHandler = translationHandler;
    this._eventEmitter = eventEmitter;
    this._builder = builder;
  }

  /** Sets whether the player must tap to go on, in all steps produced from now on. */
  setWaitInput(flag: boolean): void {
    this._waitInput = flag;
  }

  override undoAll(): void {
    super.undoAll();
    this._builder?.changes.undoAll();
  }

  override produce(step: DialogStep): Scenario {
    const { holder, prefab, id, duration, skippable = false } = step;
    const state = step.state ?? DialogScenarioProducer.STATE_CLOSE;
    const records = listOf(step.dialog);
    const { begin, start, end } = rangeOf(records, step);
    const builder = this._builder ?? this._createBuilder();

    // A step that only says "close" must not fail if another step has already closed the dialog.
    if (!prefab && records.length === 0 && step.state === DialogScenarioProducer.STATE_CLOSE)
      return builder.endTalkAt(holder, duration).reset().build();
    if (prefab) builder.createDialog(prefab, holder);
    else builder.setDialogFromHolder(holder);
    if (id !== undefined) builder.setDialogId(id);
    builder
      .setSpeechTranslation(this._translationHandler)
      .setSpeechBeginIndex(begin)
      .setSpeechStartIndex(start)
      .setSpeechEndIndex(end)
      .setSkippable(skippable)
      .beginDialog();
    if (records.length > 0) this.setSpeakers(builder, records[0]);
    builder.showDialog(duration).addState(DialogScenarioProducer.STATE_SHOW);

    for (let index = begin; index <= end; index++) {
      const recordState = index < start ? DialogScenarioProducer.STATE_SKIP : state;
      this.addRecord(builder, records[index], recordState, index === end);
    }

    if (state !== DialogScenarioProducer.STATE_SHOW) builder.addState(state);
    if (state === DialogScenarioProducer.STATE_END) builder.endDialog();
    if (state === DialogScenarioProducer.STATE_CLOSE) builder.hideDialog(duration).reset();
    return builder.build();
  }

  protected override _createBuilder(): DialogScenarioBuilder {
    return new DialogScenarioBuilder({
      targetResolver: this._targetResolver,
      backdropManager: this._backdropManager,
      eventEmitter: this._eventEmitter,
      changes: this._changes,
    });
  }

  /**
   * Sets the heroes before the box appears, so that it isn't empty; the speaker, too, unless the speech is
   * only a name. Gets the list's first record, even if `dialogBegin` skips it.
   */
  private setSpeakers(builder: DialogScenarioBuilder, { speakers, speech }: DialogRecord): void {
    if (speakers) builder.setHeroes(Object.keys(speakers));
    const [first] = listOf<Speech>(speech);
    if (typeof first === 'object' && first.speaker) builder.addSpeaker(first.speaker);
  }

  private addRecord(
    builder: DialogScenarioBuilder,
    record: DialogRecord,
    state: DialogState,
    isLast: boolean,
  ): void {
    const { speakers, options, translation, speech } = record;
    if (speakers) builder.setHeroes(Object.keys(speakers));
    if (options !== undefined) builder.addOptions(options);
    if (!translation || !speech) return;
    const speeches = listOf<Speech>(speech);
    speeches.forEach((entry, i) => {
      if (i > 0 && this._waitInput) builder.addWaitInput();
      this.addSpeech(builder, entry, Array.isArray(speech) ? `${translation}.${i}` : translation, speakers);
    });
    if (isLast && state !== DialogScenarioProducer.STATE_STAY) builder.endDialog();
    if (this._waitInput && state !== DialogScenarioProducer.STATE_SKIP) builder.addWaitInput();
  }

  private addSpeech(
    builder: DialogScenarioBuilder,
    entry: Speech,
    key: string,
    speakers: DialogRecord['speakers'] = {},
  ): void {
    const speaker = typeof entry === 'string' ? entry : entry.speaker;
    const entryEmotion = typeof entry === 'string' ? undefined : entry.emotion;
    const emotion = entryEmotion ?? speakers[speaker]?.emotion;
    const heroes = Object.entries(speakers);
    for (const [hero, options] of heroes) {
      if (options.emotion?.speech) builder.setHeroEmotion(hero, options.emotion.speech);
    }
    builder.addSpeaker(speaker);
    if (emotion?.speech) builder.addEmotion(emotion.speech);
    builder.addSpeech(key);
    if (emotion?.complete) builder.addEmotion(emotion.complete);
    for (const [hero, options] of heroes) {
      if (options.emotion?.complete) builder.setHeroEmotion(hero, options.emotion.complete);
    }
  }
}
