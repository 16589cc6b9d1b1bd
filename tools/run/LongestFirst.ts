import { basename } from 'node:path';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Test files for which the whole run would have to wait if they began last. */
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

/** Starts with the files of `LONGEST`, in that order. The others follow in Vitest's own order. */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    return (await super.sort(files)).sort(
      (a, b) =>
        a.project.config.sequence.groupOrder - b.project.config.sequence.groupOrder || rank(a) - rank(b),
    );
  }
}
