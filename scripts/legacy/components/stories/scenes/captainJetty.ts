import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import type { itemsManagerMetaComponent } from '../../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import { find, take } from '../actors';
import {
  act,
  aside,
  enter,
  exit,
  forcedOnSpots,
  hide,
  pause,
  playOnce,
  request,
  show,
  stand,
  tell,
  wait,
} from '../cues';
import type { Cue } from '../Story';
import { clearStage, taskScene } from '../taskScene';

const SAIL_IN = 'animateYacht';
const SAIL_OUT = 'animateYachtEnd';

const updateRoom = tell(GameEvents.ROOM_MANAGER_UPDATE_STATE);
/** Lets people stand behind the furniture that is in front of them. */
const sortItems = tell(RoomEvents.SORT_ITEMS);

/**
 * Nothing places this item yet. The ribbon that players see is a fixed part of the room, and fades with
 * `showRoomWithoutTape`.
 */
const takeRibbonAway = tell(RoomEvents.ITEMS_CONTEXT, (manager: itemsManagerMetaComponent) => {
  const ribbon = manager.getItemsInRoomByConfigId(Number(config.meta.items.House_Captain_Jetty_RedRibbon))[0];
  if (ribbon) ribbon.node.active = false;
});

/** Seconds until the scissors close. */
const CUT_TIME = 1;

/** Doravi steps up to the ribbon to cut it. Her saved position doesn't change. */
const cut: Cue = async () => {
  const doravi = find('Doravi');
  if (!doravi) return;
  const { scaleRatio = 1 } = doravi.data ?? {};
  take('Doravi', { scaleRatio: 0.8, scaleX: -Math.abs(doravi.data?.scaleX ?? 1) });
  doravi.node.setPosition(255, -22);
  await playOnce('Doravi', ['cut']);
  // Otherwise she would be seen to jump to the others.
  exit('Doravi')();
  await wait(0.3);
  take('Doravi', { scaleRatio, scaleX: Math.abs(doravi.data?.scaleX ?? 1) });
};

export const jettyScenes = {
  launchCaptainReedPaperTask: taskScene('dialog_captain_jetty_read_paper'),
  launchDrainWaterTask: taskScene(
    stand('Doravi', -208, -126, 1),
    stand('Robin', 122, -116, 1),
    updateRoom,
    'dialog_captain_jetty_draw_water',
    request(SAIL_IN),
    show(['William'], forcedOnSpots),
    stand('William', 206, 68, 0.78, -1),
    updateRoom,
    'dialog_captain_jetty_draw_water_next',
  ),
  launchGoTripTask: taskScene(clearStage, hide('Doravi', 'Robin', 'William'), pause(0.3), request(SAIL_OUT)),
  launchCaptainCutTapeTask: (onEnd?: () => void, showRoomWithoutTape?: () => void): Promise<void> =>
    taskScene(
      aside(pause(CUT_TIME), takeRibbonAway, () => showRoomWithoutTape?.()),
      stand('Robin', -95, -24, 0.94),
      stand('William', 70, 51, 0.8),
      sortItems,
      aside(act('William', 'approve')),
      cut,
      stand('Doravi', 0, -24, 0.9),
      enter('Doravi'),
      sortItems,
      aside(act('Robin', 'approve')),
      act('Doravi', 'approve'),
      'dialog_captain_jetty_ribbon_cut',
    )(onEnd),
};
