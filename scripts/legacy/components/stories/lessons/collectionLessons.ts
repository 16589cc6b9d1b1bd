import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { service } from '#scripts/common/services';
import { CollectionGameActions } from '#scripts/configs/card-collection/CollectionGameActions';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { allowTaps } from '#scripts/meta/windows/collection/CollectionGameCardLayoutComponent';
import { HMWindowLayoutComponent } from '#scripts/window-manager/HMWindowLayoutComponent';
import { isTargetThere, leadTo } from '../lead';
import type { DialogOrCue } from '../Story';
import { openWindow, promptTap, say, teach } from './lesson';

/** What is first in this place of the album. Finds nothing if the player has just opened another window. */
const firstIn = (place: string) => {
  const content = service('WindowsHelper').getCurrentWindow()?.getLayout('content', HMWindowLayoutComponent);
  return content?._holders.find(({ key }) => key === place)?.node?.children[0];
};

// Targets in the album's window, with the ids that the lessons give them.
const firstPage = { id: 3002, find: () => firstIn('collections') };
/** The button with which the player begins a completed album anew, for more rewards. */
const newBeginning = { id: 1000, find: () => firstIn('moreRewards') };

/** Makes the first page ignore taps until the album is shown again: the lesson opens the page by itself. */
const holdFirstPage = (): void => {
  const page = firstPage.find();
  if (page) allowTaps(page, false);
};

/** Target id of the season's button in the room. */
const iconOf = (eventName: string): number => (eventName === EventNames.WINTER_2025_COLLECTION ? 3011 : 3001);

const cardsWindowOf = (eventName: string) =>
  eventName === EventNames.WINTER_2025_COLLECTION
    ? CollectionGameActions.ShowCardsWinterWindow
    : CollectionGameActions.ShowCardsWindow;

const lesson =
  (linesFor: (season: CollectionEventGame) => readonly DialogOrCue[]) =>
  async (eventName: string, onEnd?: () => void): Promise<void> => {
    const season = service('EventGameManager').getEventByName<CollectionEventGame>(eventName);
    await teach(...(season ? linesFor(season) : []));
    onEnd?.();
  };

export const collectionLessons = {
  launchCollectionTutorialChain: lesson((eventGame) => {
    const { eventName, config } = eventGame;
    // Outside its dates a season has no button, and the way to the album can't be shown.
    if (!isTargetThere(iconOf(eventName))) return [];
    return [
      say('collectionGameTutorial_part_1', {
        width: 1300,
        anchor: 1,
        afterLine: { 1: leadTo('eventIcons', iconOf(eventName)) },
      }),
      // Despite its name, the action opens the album.
      openWindow(config.openEventRoomAction, { eventGame }),
      say('collectionGameTutorial_part_2'),
      holdFirstPage,
      promptTap('collectionGameTutorial_part_3', firstPage),
      openWindow(cardsWindowOf(eventName), { eventGame, collectionId: '1' }),
      say('collectionGameTutorial_part_4'),
    ];
  }),

  launchCollectionPrestigeTutorialChain: lesson((eventGame) => [
    openWindow(eventGame.config.openEventRoomAction, { eventGame }),
    // Narrower and on the right: the hand would cover the left end of the usual bubble.
    promptTap('collectionGamePrestigeTutorial', newBeginning, { width: 1440, anchor: 1 }),
  ]),
};
