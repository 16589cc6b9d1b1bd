import { basename } from 'node:path';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Those for which all others would wait in the end. */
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

/** What has run here before is sorted by its time; on a new machine only these files are known to be long. */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    return (await super.sort(files)).sort(
      (a, b) =>
        a.project.config.sequence.groupOrder - b.project.config.sequence.groupOrder || rank(a) - rank(b),
    );
  }
}
