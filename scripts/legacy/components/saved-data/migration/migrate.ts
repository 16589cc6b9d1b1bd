import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { boardSteps } from './boardSteps';
import { eventSteps } from './eventSteps';
import { isEmpty, type OldRecord, type Steps } from './oldRecord';
import { paramSteps } from './paramSteps';
import { roomSteps } from './roomSteps';

/** The version of a converted record. Saved games contain it, so steps must keep their numbers. */
export const dataVersion = 103;

/** By step number: whether the record is too old to be converted. */
const tooOld: Record<number, (record: OldRecord) => boolean> = {
  6: (record) => !record.getResource(resourcesEnum.experienceLevel),
  19: ({ data }) => !data.merge && isEmpty(data.mergeGames?.['main']),
};

const subjects: Steps[] = [roomSteps, paramSteps, eventSteps, boardSteps];

/** Runs every step that the record's version still lacks, in memory. */
export function migrate(record: OldRecord, version: number): 'done' | 'too old' {
  for (let number = version; number < dataVersion; number++) {
    if (tooOld[number]?.(record)) return 'too old';
    for (const steps of subjects) run(number, steps, record);
  }
  return 'done';
}

/** One damaged part of an old save must not keep the player out of the game. */
function run(number: number, steps: Steps, record: OldRecord): void {
  try {
    steps[number]?.(record);
  } catch (error) {
    console.error(`The old save could not be converted in step ${number}:`, error);
  }
}
