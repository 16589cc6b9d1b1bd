import {
  BlockInput,
  type Color,
  Component,
  color,
  component,
  type GlobalListener,
  globalEvents,
  globals,
  type Node,
  NodeEvent,
  type RenderGroup,
  type TouchEvent,
  tween,
  WHITE,
} from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import {
  type DialogBackdrop,
  DialogEvents,
  type DialogLine,
  type DialogRequest,
} from '#scripts/common/DialogEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { dialogManagerState as State } from '#scripts/configs/general/dialogManagerState';
import type { languageTranslator } from '../language/languageTranslator';
import { gameHelper } from '../services/gameHelper';
import type { DialogCharacterEntry } from './DialogCharacterEntry';
import { NamePlate } from './NamePlate';
import { characterId, charactersOf, facesComplete, fetchFaces, Portraits, readSide } from './Portraits';
import { SpeechBubble } from './SpeechBubble';
import { speechOf } from './speech';

/** Seconds between the end of a dialog and what its caller does next. */
const END_DELAY = 0.3;
/**
 * Seconds until those who have talked are seen in the room again. If the caller has waited for the end, it only now
 * begins the next dialog or puts them elsewhere.
 */
const CAST_DELAY = 0.05;
/** Seconds during which a player who taps quickly through a dialog must not hit what appears below it. */
const TAP_GUARD = 0.6;
/** Seconds for which a line stays that a tap has completed: a finger that trembles touches twice. */
const SHORTEST_STAY = 0.3;
/** Rewards from a window fly over the characters. A dialog waits for them for this many seconds at most. */
const FLIGHT_TIMEOUT = 3;
const FLIGHT_FLAGS = [GameFlags.REWARDS_FLYING, GameFlags.TASK_REWARDS_FLYING];

/** Plays the dialogs. They are requested by the events of `DialogEvents`. */
@component('dialogManager', { requires: [BlockInput] })
export class dialogManager extends Component {
  maskedBackgroundNode: Node | null = null;
  /** Holds `textField`. Hidden while the dialog waits to begin, and in dialogs without words. */
  dialogNode: Node | null = null;
  text: languageTranslator | null = null;
  /** The whole speech bubble. `dialogBubble` is the part of it that holds the words. */
  textField: Node | null = null;
  dialogBubble: Node | null = null;
  nameLeft: Node | null = null;
  nameRight: Node | null = null;
  /** How often letters appear in a second, two at a time. */
  lettersPerSecond = 1;
  /** Looks of a character: "on" while speaking, "off" while listening. */
  colorOn: Readonly<Color> = WHITE;
  colorOff: Readonly<Color> = color('#c6c0cc');
  scaleOn = 1;
  scaleOff = 0.9;
  /** Seconds for which the first words wait for their speaker at most. */
  longestFetch = 1.5;
  skipButton: Node | null = null;
  /** Shows that a tap anywhere leads to the next line. */
  tapHint: Node | null = null;
  leftCharacter: Node | null = null;
  rightCharacter: Node | null = null;
  /** The same two nodes once more. */
  characters: DialogCharacterEntry[] = [];

  currentDialog: readonly DialogLine[] | null = null;
  step = 0;
  state: number = State.SpotlightOff;

  /** The dialog being played, until its caller has been told of its end. */
  #request: DialogRequest | null = null;
  readonly #markTalking = busy.switch(GameFlags.DIALOG_IS_ACTIVE);
  readonly #markTakingTaps = busy.switch(GameFlags.DIALOG_TAKES_TAPS);
  readonly #waiting: DialogRequest[] = [];
  /** Each dialog is played once in a scene. */
  readonly #played = new Set<string>();
  #portraits!: Portraits;
  #bubble!: SpeechBubble;
  #plates: NamePlate[] = [];
  #isPlaced = false;
  /** Seconds for which the dialog may still wait for flying rewards. */
  #patience = 0;
  /** Seconds for which it may still wait for the faces of its first line. */
  #fetchTime = 0;
  #isSkipped = false;
  #takesTaps = false;
  /** Seconds until the caller is told of the end. */
  #endDelay: number | null = null;
  /** Seconds for which touches are still kept from the room after a dialog. */
  #tapGuard = 0;
  /** Seconds for which a line stays that a tap has completed. */
  #stay = 0;

  override onLoad(): void {
    this.node.opacity = 255;
    this.#portraits = new Portraits(
      this.characters.flatMap((entry) => entry.node ?? []),
      { color: this.colorOn, scale: this.scaleOn },
      { color: this.colorOff, scale: this.scaleOff },
    );
    const { textField: field, dialogBubble: bubble, text } = this;
    this.#bubble = new SpeechBubble({ field, bubble, text, pause: 1 / this.lettersPerSecond });
    this.#plates = [new NamePlate(this.nameLeft), new NamePlate(this.nameRight)];
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
  }

  override onDestroy(): void {
    this._disableClickOnAllScreen();
  }

  override update(dt: number): void {
    if (this.#endDelay !== null) this.finish(dt);
    if (this.#tapGuard > 0) this.guardTaps(dt);
    this.#stay -= dt;
    // `enter` brings in and lights the characters, so the two states after it only last a frame each.
    if (this.state === State.SpotlightOff) this.currentDialog ? this.enter(dt) : this.leave(dt);
    else if (this.state === State.Positioning && this.#portraits.slide(dt)) this.state = State.SpotlightOn;
    else if (this.state === State.SpotlightOn && this.#portraits.spotlight(dt, this.speaker)) this.speak();
    else if (this.state === State.ShowingText) this.write(dt);
    this.#portraits.speak(this.state === State.ShowingText ? this.speaker : '');
    if (this.tapHint) this.tapHint.active = this.#takesTaps && this.state === State.TextEndShown;
  }

  /**
   * Plays one dialog at a time. Later requests wait for their turn, and each caller is told of the end. A
   * dialog that has no lines or was played before ends at once.
   */
  executeDialog(request: DialogRequest): void {
    if (this.#request) {
      this.#waiting.push(request);
      return;
    }
    const isNew = !this.#played.has(request.dialogName);
    const lines = isNew ? gameHelper.getDialog(request.dialogName) : [];
    if (lines.length > 0) this.begin(request, lines);
    else request.cb?.();
  }

  onClick(event?: TouchEvent): void {
    event?.stopPropagation();
    // A tap on what the dialog points at comes without its touch and always counts, as the target has gone back.
    if (this.#isSkipped || (event && this.#stay > 0)) return;
    globalEvents.emit(DialogEvents.HIDE_NODES);
    if (this.state === State.ShowingText) {
      this.#bubble.hurry();
      this.#stay = SHORTEST_STAY;
    }
    if (!this.currentDialog || this.state !== State.TextEndShown) return;
    this.hidePlates();
    if (this.step < this.currentDialog.length - 1) {
      this.nextLine(this.currentDialog[++this.step]!);
      return;
    }
    this.hidePointer();
    this.end();
  }

  onSkip(event?: TouchEvent): void {
    event?.stopPropagation();
    if (!this.currentDialog || this.#bubble.isEmpty || this.#request?.isUnskippable) return;
    this.step = this.currentDialog.length - 1;
    this.#isSkipped = true;
    this.hidePlates();
    this.hidePointer();
    this.tell('skipped');
    this.end();
  }

  _enableClickOnAllScreen(): void {
    this._disableClickOnAllScreen();
    this.#takesTaps = true;
    this.#markTakingTaps(this.currentDialog !== null);
    this.node.on(NodeEvent.TOUCH_END, this.onClick, this);
  }

  _disableClickOnAllScreen(): void {
    this.#takesTaps = false;
    this.#markTakingTaps(false);
    this.node.off(NodeEvent.TOUCH_END, this.onClick, this);
  }

  private get speaker(): number | '' {
    return characterId(this.currentDialog?.[this.step]?.TalkingCharacter);
  }

  private begin(request: DialogRequest, lines: readonly DialogLine[]): void {
    this.#request = request;
    this.#markTalking(true);
    this.#played.add(request.dialogName);
    this.currentDialog = lines;
    this.step = 0;
    this.#isSkipped = false;
    void fetchFaces(lines);
    this.#portraits.dismiss();
    this.node.active = true;
    if (!request.withTarget) this._enableClickOnAllScreen();
    this.#tapGuard = 0;
    this.getComponent(BlockInput)!.enabled = true;
    if (this.skipButton) this.skipButton.active = !request.isUnskippable && lines.length > 1;
    this.#bubble.open(request);
    this.prepareEntrance();
    globalEvents.emit(DialogEvents.SHOW_BACKDROP);
    globalEvents.emit(DialogEvents.SET_CAST, charactersOf(lines), this);
    // The dialog has a shade of its own; of the backdrop, only `isReady` is needed.
    if (this.maskedBackgroundNode) this.maskedBackgroundNode.opacity = 0;
    this.#patience = FLIGHT_TIMEOUT;
    this.awaitFaces(request, lines[0]!);
    // Hides the bubble from the first frame on, if it has to wait.
    this.awaitEntrance(0);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'characterAppear');
    this.tell('started');
  }

  /** Prepares the entrance of the characters in the current line. */
  private prepareEntrance(): void {
    this.state = State.SpotlightOff;
    this.#isPlaced = false;
  }

  private awaitFaces(request: DialogRequest, line: DialogLine): void {
    this.#fetchTime = this.longestFetch;
    const endFetch = (): void => {
      if (this.#request === request) this.#fetchTime = 0;
    };
    // A missing picture is reported when it is needed.
    facesComplete(line).then(endFetch, endFetch);
  }

  /** Whether rewards are still flying or the first faces still loading. The bubble is hidden meanwhile. */
  private awaitEntrance(dt: number): boolean {
    this.#patience -= dt;
    this.#fetchTime -= dt;
    const isFlying = this.#patience > 0 && FLIGHT_FLAGS.some((flag) => globals[flag]);
    if (!isFlying) this.#patience = 0;
    const isAwaited = isFlying || this.#fetchTime > 0;
    if (this.dialogNode) this.dialogNode.opacity = isAwaited || this.#request?.noDialog ? 0 : 255;
    return isAwaited;
  }

  private enter(dt: number): void {
    if (this.step === 0 && !this.#isPlaced && this.awaitEntrance(dt)) return;
    const backdrop = this.maskedBackgroundNode?.getComponent('MaskedBackground') as DialogBackdrop | null;
    if (backdrop && !backdrop.isReady) return;
    if (!this.#isPlaced) this.place(this.currentDialog![this.step]!);
    const isThere = this.#portraits.slide(dt);
    if (isThere && this.#portraits.spotlight(dt, this.speaker)) this.state = State.Positioning;
  }

  private place({ Left, Right, TalkingCharacter }: DialogLine): void {
    this.#isPlaced = true;
    this.#portraits.place(this.leftCharacter, Left, false);
    this.#portraits.place(this.rightCharacter, Right, true);
    for (const [index, side] of [Left, Right].entries()) {
      const [name] = readSide(side);
      if (TalkingCharacter && name === TalkingCharacter) this.#plates[index]!.show(TalkingCharacter);
    }
  }

  private speak(): void {
    if (this.#request?.noDialog) {
      this.endLine();
      return;
    }
    this.state = State.ShowingText;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'textAppear');
    this.#bubble.say(speechOf(this.currentDialog![this.step]!.Dialog_ID));
    // An empty text is complete at once.
    this.write(0);
  }

  private write(dt: number): void {
    this.#bubble.update(dt);
    if (this.#bubble.isComplete) this.endLine();
  }

  private endLine(): void {
    this.state = State.TextEndShown;
    this.#request?.onTextEnd?.(this.step + 1);
  }

  private nextLine({ TriggerID }: DialogLine): void {
    this.#bubble.wipe();
    this.prepareEntrance();
    // `onTextEnd` may have shown a pointer, which goes with its line.
    if (this.#request?.onTextEnd) this.hidePointer();
    this.#request?.stepCb?.(this.step);
    if (TriggerID) globalEvents.emit(TriggerID);
    this.tell('step');
  }

  private end(): void {
    if (!this.#isSkipped) this.tell('finished');
    this.state = State.SpotlightOff;
    this.currentDialog = null;
    this.#portraits.dismiss();
    this.#bubble.close();
    if (this.skipButton) this.skipButton.active = false;
    this.#tapGuard = this.#takesTaps ? TAP_GUARD : 0;
    this.guardTaps(0);
    this._disableClickOnAllScreen();
    globalEvents.emit(DialogEvents.HIDE_BACKDROP);
    globalEvents.emit(DialogEvents.HIDE_NODES);
    this.#endDelay = this.#request?.cb ? END_DELAY : 0;
    if (this.#endDelay === 0) this.finish(0);
  }

  /** The caller may start another dialog at once; waiting requests come after that. */
  private finish(dt: number): void {
    this.#endDelay! -= dt;
    if (this.#endDelay! > 0) return;
    const request = this.#request;
    this.#endDelay = null;
    this.#request = null;
    this.#markTalking(false);
    try {
      request?.cb?.();
    } finally {
      while (!this.#request && this.#waiting.length > 0) this.executeDialog(this.#waiting.shift()!);
      tween(this)
        .delay(CAST_DELAY)
        .call(() => this.releaseCast())
        .start();
    }
  }

  private releaseCast(): void {
    if (!this.#request) globalEvents.emit(DialogEvents.SET_CAST, [], this);
  }

  private guardTaps(dt: number): void {
    this.#tapGuard -= dt;
    this.getComponent(BlockInput)!.enabled = this.#tapGuard > 0;
  }

  private leave(dt: number): void {
    const isDone = this.#portraits.spotlight(dt, '') && this.#portraits.slide(dt);
    if (isDone && this.#endDelay === null && this.#tapGuard <= 0) this.node.active = false;
  }

  private hidePlates(): void {
    for (const plate of this.#plates) plate.hide();
  }

  private hidePointer(): void {
    globalEvents.emit(DialogEvents.SHOW_POINTER, { state: false });
  }

  private tell(type: 'started' | 'step' | 'skipped' | 'finished'): void {
    const lines = this.currentDialog ?? [];
    report('game:room:dialog', {
      type,
      // How far the story has come, despite the name.
      dialogId: service('userStorage').getParam('tutorialStep'),
      step: this.step,
      // The last step, as they count from 0.
      stepTotal: lines.length - 1,
      dialogName: lines[this.step]?.Dialog_ID ?? '',
    });
  }

  /** Puts the whole layer above or below the windows. */
  private setGroup(group: RenderGroup): void {
    if (this.node.parent) this.node.parent.group = group;
  }

  private listeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [DialogEvents.EXECUTE, this.executeDialog],
      [DialogEvents.CLICK, this.onClick],
      [DialogEvents.SKIP, this.onSkip],
      [DialogEvents.ENABLE_CLICKS, this._enableClickOnAllScreen],
      [DialogEvents.DISABLE_CLICKS, this._disableClickOnAllScreen],
      [DialogEvents.SET_GROUP, this.setGroup],
    ] satisfies GlobalListener[];
  }
}
