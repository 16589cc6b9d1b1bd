import { director, reportError } from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { reportFault } from '#scripts/common/reportFault';
import { roomProgress } from './conditions';
import { counterOf, setCounter, stepAfter, stepNumber } from './counter';
import { attempt, perform } from './cues';
import { hideHud, restoreHud } from './hud';
import { listOf, type MovesOn, type Story, type StoryStep } from './Story';

interface DueStep {
  readonly story: Story;
  readonly number: number;
  readonly step: StoryStep;
}

/** The state of the story during one scene. */
class Visit {
  isDisabled = false;
  isPlaying = false;
  readonly notAgain = new Set<StoryStep>();
  constructor(readonly scene = director.scene) {}
}

/** Plays what is due in the story of the room, one step at a time. */
export class StoryTeller {
  #visit = new Visit();

  constructor(
    /** Returns the story of the room that the player is in; not every room has one. */
    private readonly currentStory: () => Story | undefined,
    private readonly leaveRoom: () => unknown,
  ) {}

  private get visit(): Visit {
    if (this.#visit.scene !== director.scene) this.#visit = new Visit();
    return this.#visit;
  }

  /** With false, holds the story back until it is enabled again or the scene has gone. */
  enable(isEnabled: boolean): void {
    this.visit.isDisabled = !isEnabled;
  }

  /** Returns the dialogs that may come next, whatever their steps still wait for. */
  dialogsAhead(): string[] {
    return this.stepsAhead.flatMap(({ play }) => listOf(play)).filter((beat) => typeof beat === 'string');
  }

  /** True when the story goes on as soon as the room is ready. */
  get waitsForNothing(): boolean {
    return this.stepsAhead.some(({ when }) => !when);
  }

  private get stepsAhead(): readonly StoryStep[] {
    const story = this.currentStory();
    const number = story && stepNumber(story, counterOf(story));
    return number === undefined ? [] : listOf(story!.steps[number]);
  }

  /** Whether `check` would begin a step now. */
  get isDue(): boolean {
    return !this.visit.isPlaying && this.findDue(this.visit) !== undefined;
  }

  check(): void {
    const { visit } = this;
    if (visit.isPlaying) return;
    const dueStep = this.findDue(visit);
    if (dueStep) busy.during(GameFlags.CHECKING_TUTORIAL, () => this.tell(dueStep, visit)).catch(reportError);
  }

  private findDue({ notAgain, isDisabled }: Visit): DueStep | undefined {
    const story = isDisabled ? undefined : this.currentStory();
    if (!story) return undefined;
    story.always?.();
    const counter = counterOf(story);
    const number = stepNumber(story, counter);
    if (number === undefined) return undefined;
    if (number !== counter && listOf(story.steps[number]).some(({ setsCounter }) => setsCounter))
      setCounter(story, number);
    const isMet = roomProgress();
    const step = listOf(story.steps[number]).find(
      (candidate) =>
        !notAgain.has(candidate) && listOf(candidate.when).every((condition) => isMet(condition)),
    );
    return step && { story, number, step };
  }

  private async tell(first: DueStep, visit: Visit): Promise<void> {
    visit.isPlaying = true;
    try {
      let due: DueStep | undefined = first;
      while (due) {
        const shouldContinue = await this.tryToPlay(due, visit);
        due = shouldContinue ? this.findDue(visit) : undefined;
      }
    } finally {
      visit.isPlaying = false;
    }
  }

  private async tryToPlay(due: DueStep, visit: Visit): Promise<boolean> {
    try {
      return await this.play(due, visit);
    } catch (error) {
      // Otherwise it would fail again at every check.
      visit.notAgain.add(due.step);
      reportFault('The story was stopped by an error:', error);
      void restoreHud();
      return false;
    }
  }

  /** Plays a step. Returns whether the next one may follow at once. */
  private async play({ story, number, step }: DueStep, visit: Visit): Promise<boolean> {
    const { leaves, rests = leaves, next = stepAfter(story, number) } = step;
    const movesOn = step.movesOn ?? (leaves ? 'atEnd' : 'afterwards');
    const reached = (moment: MovesOn): void => {
      if (moment === movesOn && this.visit === visit) setCounter(story, next);
    };
    const beats = listOf(step.play);

    // If its number stays, it is still due at the next check.
    if (rests) visit.notAgain.add(step);
    reached('beforeScene');
    if (step.before) await perform(listOf(step.before));
    if (beats.length > 0) {
      void hideHud();
      await perform(beats);
    }
    reached('atEnd');
    const hudReturns = beats.length > 0 && !step.keepsHudHidden ? restoreHud() : undefined;
    if (movesOn !== 'atEnd') await hudReturns;
    if (this.visit !== visit) return false;
    for (const cue of listOf(step.after)) attempt(cue);
    reached('afterwards');
    if (leaves) this.leaveRoom();
    return !rests;
  }
}
