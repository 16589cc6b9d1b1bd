import { globals } from '@quorvane/stage';
import { userStorage } from '../saved-data/userStorage';
import { listOf, type Story, type StoryStep } from './Story';

/** The player's `tutorialStep` before the first dialog of the game. */
const BEGINNING = -10;

/** Returns how far the story has come. First raises a counter that is below the story's beginning. */
export function counterOf({ sharedCounterStart }: Story): number {
  if (sharedCounterStart === undefined) {
    if (!globals.currentRoom?.roomTutorialStep) setCounter({}, 1);
    return globals.currentRoom?.roomTutorialStep ?? 1;
  }
  const step = userStorage.getTutorial() ?? BEGINNING;
  if (step >= sharedCounterStart) return step;
  userStorage.setTutorial(sharedCounterStart);
  return sharedCounterStart;
}

/** Stories without `sharedCounterStart` have a counter of their own, in the record of the current room. */
export function setCounter({ sharedCounterStart }: Pick<Story, 'sharedCounterStart'>, step: number): void {
  if (sharedCounterStart !== undefined) {
    userStorage.setTutorial(step);
    return;
  }
  if (!globals.currentRoom) return;
  globals.currentRoom.roomTutorialStep = step;
  userStorage.save();
}

const numbersOf = ({ steps }: Story): number[] =>
  Object.keys(steps)
    .map(Number)
    .sort((a, b) => a - b);

/** Returns the number of the step that the counter means. */
export function stepNumber(story: Story, counter: number): number | undefined {
  const matches = (step: StoryStep): boolean => step.formerNumbers?.includes(counter) === true;
  return numbersOf(story).find((number) => number === counter || listOf(story.steps[number]).some(matches));
}

export function stepAfter(story: Story, number: number): number {
  return numbersOf(story).find((other) => other > number) ?? number + 1;
}
