import { basename } from 'node:path';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Test files that would keep all others waiting if they ran last. */
const LONGEST = [
  'firstHour',
  'stories',
  'textFit',
  'bench',
  'firstLesson',
  'soak',
  'start',
  'eventWindows',
  'dailyTasks',
  'stageDrawing',
  'buying',
  'friends',
  'wholeRoom',
  'gameWindows',
  'stage',
  'board',
  'cards',
  'connection',
  'sheets',
  'room',
  'roomStory',
  'cashDash',
  'sounds',
  'studio',
  'languages',
  'stageTree',
  'bag',
];

const rank = ({ moduleId }: TestSpecification): number => {
  const place = LONGEST.indexOf(basename(moduleId, '.test.ts'));
  return place < 0 ? LONGEST.length : place;
};

/** Sorts tests by their last duration. On a new machine, only these files are known to take long. */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    return (await super.sort(files)).sort(
      (a, b) =>
        a.project.config.sequence.groupOrder - b.project.config.sequence.groupOrder || rank(a) - rank(b),
    );
  }
}
