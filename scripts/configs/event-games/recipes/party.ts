import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import type { Subject } from '#assets/locales/TextKey';
import { opensDuring } from '#scripts/common/opensDuring';
import { sale } from '#scripts/meta/actions/shop/saleWindow';
import { eventOffers } from '#scripts/meta/actions/shop/shopGroups';
import { shopLooks } from '#scripts/meta/actions/shop/shopLooks';
import { EventExtensionLimitMetCondition } from '#scripts/meta/conditions/eventRecords';
import { EventExtensionRejectedCondition } from '#scripts/meta/conditions/liveEvents';
import type { EventHook, EventHooks } from '#scripts/meta/modules/events/EventGame';
import { caller } from '../../ConfigShortcuts';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { WINDOWS } from '../../constants/WindowConstants';
import { all, any, type Condition, eventSince, not } from '../conditions';
import type { EventName } from '../EventNames';
import { leaveBoard, leaveEventRoom, showWindow } from '../hooks/hookKit';
import { type EventFacts, hasLasted, hasRequiredLevel } from './event';
import { roomEvent } from './roomEvent';

/** True if the player has declined more time, can't get more, or has taken too long to decide. */
const isExtensionOver = ({ name, record }: EventFacts): Condition => {
  const { extensionCountLimit, durationAfterStarted = 0, awaitExtensionDuration = 0 } = record;
  return any(
    DI.instance(EventExtensionRejectedCondition, DI.self(), name),
    DI.instance(EventExtensionLimitMetCondition, {
      eventName: name,
      extensionCountLimit,
      eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
    }),
    eventSince(name, { sinceStartedgte: durationAfterStarted + awaitExtensionDuration }),
  );
};

/** Asks whether the player wants more time, again and again until there is an answer. */
const offerExtension: EventHook = async (actions, game) => {
  const { awaitExtensionDuration, showEventExtensionWindowAction: window } = game.config;
  const refusal =
    (await leaveEventRoom(actions, game, 'preventExtensionStart')) ??
    (await leaveBoard(actions, 'preventExtensionStart'));
  if (refusal || !awaitExtensionDuration || !window) return refusal;
  await showWindow(actions, window);
  // The event doesn't begin to wait: the next check asks again if there is no answer yet.
  return { preventExtensionStart: true, stopPropagation: true };
};

/** An event in a room of its own. When its time is up, the player can buy more days. */
export const party = (event: EventFacts, hooks: EventHooks) =>
  roomEvent(event, {
    awaitExtensionStartCondition: all(
      hasLasted(event),
      not(hasRequiredLevel(event)),
      not(isExtensionOver(event)),
    ),
    // Ends the wait once days are bought, as these are added to the event's start. `offerExtension` only lets
    // an event wait if it has no window that sells them.
    awaitExtensionEndCondition: not(hasLasted(event)),
    endCondition: all(hasLasted(event), isExtensionOver(event)),
    onAwaitExtensionStarted: offerExtension,
    ...hooks,
  });

/** Sells more time. To close the window without buying, the player has to confirm that the event may end. */
export const extensionWindow = (eventName: EventName & Subject<'ExtensionTitle'>): InstanceBuilderDI =>
  sale(
    WINDOWS.EVENT_EXTENSION,
    {
      eventExtensionPacks: eventOffers(eventName, {
        category: 'eventExtensionPacks',
        shopManagerAvailabilityMethod: 'isEventExtensionPackSaleAllowed',
      }),
    },
    {
      ...opensDuring.checks,
      window: {
        key: WINDOWS.EVENT_EXTENSION,
        options: {
          layouts: { ...shopLooks.untitled.layouts, header: { title: `${eventName}ExtensionTitle` } },
        },
      },
      handleEventClose: false,
      actions: [{ event: WindowComponent.EVENT_CLOSE, caller: 'reject' }],
      caller: caller([['reject', eventFollowUps.ASK_BEFORE_END, { eventName }]]),
    },
  );
