import { type Services, service } from '#scripts/common/services';

/** The service that tells the story; missing where a room is shown without one. */
export const story = (): Services['tutorialMetaHelper'] | null | undefined => service('tutorialMetaHelper');
