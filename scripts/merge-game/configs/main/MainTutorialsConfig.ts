import type { ScenarioStep } from '@quorvane/playrig';
import { HudEvents } from '#scripts/common/HudEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import {
  activeEvent,
  all,
  any,
  bought,
  canPay,
  emptyCell,
  has,
  type ItemQuery,
  not,
  notOnBoard,
  noWindow,
  onBoard,
  state,
  taskDone,
} from '../tutorials/conditions';
import {
  firstOrder,
  firstTap,
  fromStorage,
  mergeIntoWeb,
  tapOn,
  toTheRoom,
  toTheTask,
} from '../tutorials/lessons';
import {
  activeOf,
  cell,
  dim,
  dimAfterLanding,
  dimAgain,
  endTalk,
  eventBar,
  first,
  free,
  handMoves,
  handTaps,
  hideHand,
  highlight,
  inTurn,
  keepOnBoard,
  LEFT_OR_TOP,
  light,
  moveAbove,
  SHOWN_LEFT_OR_TOP,
  say,
  stays,
  steps,
  type TutorialEntry,
  type TutorialsRecord,
  toTopOfColumn,
  waitForTouch,
  wakeBoard,
} from '../tutorials/steps';
import { MainGameParams } from './MainGameParams';

const { officeFrontYard: YARD } = rooms;

/** From two boxes to the first order: three merges, one tap, two more merges. */
const start: TutorialEntry = {
  steps: steps(
    {
      start: {
        play: inTurn(
          dim,
          keepOnBoard('design-box-1'),
          highlight('selection', 'cursor', cell(3, 5), cell(3, 4)),
          // Whichever of the two is dragged, the new box appears here and opens its neighbours.
          stays(3, 4),
          handMoves(cell(3, 5), cell(3, 4)),
          say('tutorialMerge'),
        ),
      },
      complete: { when: state('merge'), play: inTurn(light, endTalk(), hideHand) },
    },
    mergeIntoWeb('design-box-2'),
    mergeIntoWeb('design-box-3'),
    firstTap('design-box-4', 'design-tool-1', 'tutorialTapBox'),
    mergeIntoWeb('design-tool-1'),
    mergeIntoWeb('design-tool-2'),
    firstOrder,
  ),
};

/**
 * Teaches the player to tap an item of an event. A tap is enough, whatever its result, so that a lack of
 * energy holds nobody up.
 */
const tapEventItem = (type: MergeItemName, event: string): TutorialEntry => ({
  condition: all(noWindow, activeEvent(event), onBoard(free(type)), emptyCell),
  steps: steps(tapOn({ type }, any(state('tap'), notOnBoard({ type })))),
});

/**
 * Sends the player to the event's room once the event's level is 2. The back button may lead to another room,
 * so the hand shows the event's widget.
 */
const newEventLevel = (event: string, level: ResourceName): TutorialEntry => {
  const widget = `${event}Info`;
  return {
    condition: all(noWindow, activeEvent(event), has(level, 2)),
    steps: steps({
      start: {
        play: [
          ...inTurn(
            dimAfterLanding,
            eventBar('scrollTo', widget),
            highlight(widget, 'cursor'),
            handTaps(widget),
          ),
          [say('tutorialToRoom'), waitForTouch(widget)],
          [hideHand, endTalk(), dimAgain(widget)],
          [wakeBoard],
          [windowsClosed],
          [light],
        ],
      },
      complete: { when: state('input'), play: [] },
    }),
  };
};

/** Teaches the player to take an item of an event out of the storage. */
const takeEventItem = (item: MergeItemName, event: string) =>
  fromStorage(item, 'tutorialStorage', activeEvent(event));

/** Shows the last item of a long order. Completing this lesson also completes the order. */
const finishLongOrder = (type: MergeItemName, event: string): TutorialEntry => ({
  condition: all(noWindow, activeEvent(event), onBoard({ type })),
  steps: steps(
    tapOn({ type }, any({ type: 'input', entity: { type } }, notOnBoard({ type })), 'tutorialOrder'),
  ),
});

/** Chests are explained from the level at which the studio's story first sends the player to the storage. */
const levelForChests = has('experienceLevel', MainGameParams.minLevelForStorageTutorial);
const EGG = free('easter-egg-1');
const BASKET = { type: 'closed-easter-basket-1' } as const;
/**
 * Never an item that an open order wants, nor one that took long to make, as the next order may ask for it.
 */
const ITEM_TO_SELL: ItemQuery = {
  enabledComponents: ['sale', 'drag'],
  // The mark on the item would come too late: as the board opens, no item has one.
  isWanted: false,
  level: { lt: 3 },
  line: 'design-tool',
  // Otherwise only `enabledComponents` would count.
  compositeComponentsCondition: true,
};

/** The inventory's button, which is beside the board or below it. */
const BAG = activeOf('bag', 'bag-bottom');
const SALE_BUTTON = 'sale-button';

/** A paint case that is neither locked nor empty. */
const PAINT_CASE: ItemQuery = { type: 'design-box-4', enabledComponents: ['drag', 'emitOnTap'] };

/** Shows, after the first order, where the items for the next ones come from. */
const moreFromCase: TutorialEntry = {
  condition: all(
    noWindow,
    not(taskDone(YARD, 1)),
    not(canPay(YARD, 1)),
    has('energy', 1),
    emptyCell,
    onBoard(PAINT_CASE),
  ),
  steps: steps(
    tapOn(
      PAINT_CASE,
      any(
        state('emit'),
        not(has('energy', 1)),
        notOnBoard({ type: 'design-box-4', enabledComponents: ['emitOnTap'] }),
      ),
      'tutorialMoreOrders',
      dimAfterLanding,
    ),
  ),
};

/** The lesson ends with the next unit of energy, and nobody could read it in less time. */
const outOfEnergy = all(not(has('energy', 1)), { type: 'energyPause', seconds: 6 });
const freeEnergyTaken = bought('energyPacks', 'energyOffer3');
/**
 * Windows leave the screen dimmed if they found it so. The lesson lights it up again when they have closed.
 */
const windowsClosed = { type: 'action', key: ACTIONS.WAIT_CLOSE_WINDOWS } as ScenarioStep;
/** Otherwise the counter may still show the last unit of energy for a second. */
const countNow = { type: 'gameEvent', action: 'emit', event: HudEvents.UPDATE_COUNTERS } as ScenarioStep;

/**
 * Saved games contain the names of lessons, and the number of the step that the player has reached: if a lesson changes,
 * he goes on at that number.
 */
export const MainTutorialsConfig: TutorialsRecord = {
  start,
  moreFromCase,
  firstTaskMoney: toTheTask(YARD, 1, 'tutorialToRoom'),
  secondTaskMoney: toTheTask(YARD, 2, 'tutorialToRoom'),
  storage: fromStorage('design-box-4', 'tutorialStorage'),
  buyEnergy: {
    condition: all(noWindow, outOfEnergy),
    steps: steps(
      {
        async: true,
        // A player who closes the game here may come back with new energy.
        givesWay: true,
        start: {
          when: outOfEnergy,
          play: [
            ...inTurn(
              countNow,
              dim,
              highlight('energy', 'cursor'),
              handTaps('energy', { input: ['energy'] }),
            ),
            // Together, as a quick player taps while the words are still appearing.
            [say('tutorialEnergy'), waitForTouch('energy')],
            ...inTurn(hideHand, endTalk(), windowsClosed, light),
          ],
        },
        // Energy also comes back by itself, so the player is never held here.
        complete: { when: has('energy', 1), play: inTurn(hideHand, endTalk(), windowsClosed, light) },
      },
      // The shop only gives energy away during this lesson, so it goes on until the player takes it.
      {
        givesWay: true,
        completeImmediately: true,
        start: { when: freeEnergyTaken, play: [] },
        complete: { when: freeEnergyTaken, play: [] },
      },
    ),
  },
  sell: {
    condition: all(
      noWindow,
      has('experienceLevel', MainGameParams.minLevelForEnableSelling),
      onBoard(ITEM_TO_SELL),
    ),
    // The item touched last may be for sale, too, but the lesson is about the one that it marks.
    steps: steps(
      tapOn(
        ITEM_TO_SELL,
        { type: 'input', entity: { components: ['sale', 'tutorialTarget'] } },
        'tutorialSell',
      ),
      {
        async: true,
        // Only a hint: players who would rather keep the item go on playing.
        start: { play: inTurn(handTaps(SALE_BUTTON)) },
        complete: { when: state('input'), play: inTurn(hideHand) },
      },
    ),
  },
  inventory: {
    condition: all(
      noWindow,
      has('experienceLevel', MainGameParams.minLevelForEnableInventory),
      not(emptyCell),
    ),
    steps: steps({
      async: true,
      start: {
        play: [
          ...inTurn(dim, highlight(BAG, 'cursor'), handTaps(BAG)),
          // Taps anywhere else may still be meant for the generator that has just filled the board.
          [say('tutorialInventory', LEFT_OR_TOP), waitForTouch(BAG)],
          ...inTurn(hideHand, endTalk(SHOWN_LEFT_OR_TOP), windowsClosed, light, wakeBoard),
        ],
      },
      complete: { when: state('input'), play: [] },
    }),
  },
  chest: {
    condition: all(noWindow, levelForChests, onBoard(free('chest-1'))),
    steps: steps(
      tapOn(
        { type: 'chest-1' },
        any({ type: 'input', entity: { type: 'chest-1' } }, notOnBoard({ type: 'chest-1' })),
        'tutorialChest',
        // Chests come flying out of the storage, and the dialog must not stand where this one lands.
        dimAfterLanding,
      ),
    ),
  },

  cashDashTutorial: tapEventItem('money-1', 'cashDash'),
  cashDashTutorialTicket: {
    condition: all(noWindow, activeEvent('cashDash'), has('cashDashLevel', 1)),
    steps: steps({
      async: true,
      // The event's card moves above the orders for the lesson, as nobody would see the hand below them.
      start: {
        play: inTurn(
          moveAbove('cashDashEventTask', 'orders'),
          toTopOfColumn,
          handTaps('cashDashEventTask'),
          waitForTouch(),
          hideHand,
          // Moves the card back below the other parts of the column.
          ...['orders', 'noOrders', 'championship'].map((part) => moveAbove(part, 'cashDashEventTask')),
          wakeBoard,
        ),
      },
      complete: { when: state('input'), play: [] },
    }),
  },

  halloweenStoragePumpkinPatch: takeEventItem('pumpkin-patch-1', 'halloween'),
  halloweenPumpkinGenerator: tapEventItem('pumpkin-patch-1', 'halloween'),
  pumpkinCollect: tapEventItem('pumpkin-1', 'halloween'),
  halloweenLevelUp: newEventLevel('halloween', 'halloweenLevel'),

  xmasGeneratorStorage: takeEventItem('xmas2024-fireplace-1', 'xmas'),
  xmasGeneratorUse: tapEventItem('xmas2024-fireplace-2', 'xmas'),
  xmasCollectSweets: tapEventItem('xmas2024-sweets-1', 'xmas'),
  xmasCollectSupersweet: tapEventItem('xmas2024-supersweets-1', 'xmas'),

  easterGeneratorStorage: takeEventItem('closed-easter-basket-1', 'easter'),
  easterGeneratorUnlock: {
    condition: all(noWindow, activeEvent('easter'), onBoard(EGG), onBoard(BASKET)),
    steps: steps({
      start: { play: inTurn(handMoves(first(EGG), first(BASKET))) },
      complete: {
        when: any(state('unlockByEntity'), notOnBoard(EGG), notOnBoard(BASKET)),
        play: inTurn(hideHand),
      },
    }),
  },
  easterGeneratorEmit: tapEventItem('open-easter-basket-1', 'easter'),
  // The prize for the last egg is given in the room.
  easterLastEgg: toTheRoom(
    all(noWindow, activeEvent('easter'), onBoard(free('easter-egg-5'))),
    any(state('exitGame'), notOnBoard({ type: 'easter-egg-5' })),
    'tutorialLastEgg',
  ),

  gardenPartyStorageVinylStack: takeEventItem('vinyl-stack-1', 'gardenParty'),
  gardenPartyStorageDjConsole: takeEventItem('closed-djconsole-1', 'gardenParty'),
  gardenPartyLevelUp: newEventLevel('gardenParty', 'gardenPartyLevel'),

  officePartyNewResourcesTutorial: tapEventItem('new-cocktail-1', 'officePartyNew'),
  officePartyNewLevelUp: newEventLevel('officePartyNew', 'officePartyNewLevel'),

  artGalleryStoragePaint: takeEventItem('paint-tin-1', 'artGallery'),
  artGalleryCollectPalette: tapEventItem('palette-1', 'artGallery'),
  artGallery2025StoragePaint: takeEventItem('artGallery2025-paint-tin-1', 'artGallery2025'),
  artGallery2025CollectPalette: tapEventItem('artGallery2025-palette-1', 'artGallery2025'),
  photoGalleryStorageCamera: takeEventItem('photo-camera-1', 'photoGallery'),
  photoGalleryCollectRoll: tapEventItem('photo-roll-1', 'photoGallery'),

  makeover1StorageHandbag: takeEventItem('makeover1-handbag-1', 'makeover1'),
  makeover1StorageMirror: takeEventItem('closed-makeover1-mirror-1', 'makeover1'),
  makeover1MirrorTutorial: tapEventItem('open-makeover1-mirror-1', 'makeover1'),
  makeover1LevelUp: newEventLevel('makeover1', 'makeover1Level'),

  makeoverRudur1StorageHandbag: takeEventItem('makeoverrudur1-handbag-1', 'makeoverRudur1'),
  makeoverRudur1StorageMirror: takeEventItem('closed-makeoverrudur1-mirror-1', 'makeoverRudur1'),
  makeoverRudur1MirrorTutorial: tapEventItem('open-makeoverrudur1-mirror-1', 'makeoverRudur1'),
  makeoverRudur1LevelUp: newEventLevel('makeoverRudur1', 'makeoverRudur1Level'),

  longOrderHouseTutorial: finishLongOrder('longorder-cattoy-10', 'longOrder'),
  rudurLongOrderCakeTutorial: finishLongOrder('longorder-rudurscake-10', 'longOrderRudur'),
  evaLongOrderToyTutorial: finishLongOrder('longorder-evatoys-10', 'longOrderEva'),
};
