import { type Services, service } from '#scripts/common/services';

/** None in a room that is shown without its story. */
export const story = (): Services['tutorialMetaHelper'] | null | undefined => service('tutorialMetaHelper');
