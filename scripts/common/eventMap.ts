import type { Node, RenderGroup, Vec2 } from '@quorvane/stage';
import type { EffectName, TuneName } from '#scripts/configs/general/sounds';
import type { baseResourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/baseResourceInterfaceMetaComponent';
import type { effectsLayer } from '#scripts/legacy/components/interface/effectsLayer';
import type { HideRequest, ShowRequest } from '#scripts/legacy/components/interface/HudRequest';
import type { PaidTask, RewardStart } from '#scripts/legacy/components/interface/tasks/RewardDelivery';
import type { tasksOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/tasks/tasksOpenInterfaceMetaComponent';
import type { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import type { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import type { ShowOptions } from '#scripts/legacy/components/meta/items/itemControlMetaComponent';
import type { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import type {
  PlacementOptions,
  RemovalOptions,
} from '#scripts/legacy/components/meta/items/PlacementOptions';
import type { RoomItemConfig, RoomItemRecord } from '#scripts/legacy/components/meta/items/RoomItemRecord';
import type { LightOptions } from '#scripts/legacy/components/meta/items/taskAnimations/fireplaceTaskAnimationMetaComponent';
import type { TaskAnimationOptions } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import type { ActionTasks, RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import type { CleaningRequest } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import type { EffectRequest } from '#scripts/legacy/components/particles/EffectRequest';
import type {
  GET_PARTS,
  House_Artist_Garden_Fountain_Part,
} from '#scripts/legacy/components/prefab-particles/House_Artist_Garden_Fountain_Part';
import type { ShowCharactersOptions } from '#scripts/legacy/components/room-scene/characters/roomCharactersAnimationsMetaComponent';
import type { BathSceneEvents } from '#scripts/legacy/components/room-scene/rooms/BathSceneEvents';
import type { BathRequest } from '#scripts/legacy/components/room-scene/rooms/bathScene';
import type { FrontYardEvents } from '#scripts/legacy/components/room-scene/rooms/FrontYardEvents';
import type { MakeoverEvents } from '#scripts/legacy/components/room-scene/rooms/MakeoverEvents';
import type { NightEvents } from '#scripts/legacy/components/room-scene/rooms/NightEvents';
import type { PartyEvents } from '#scripts/legacy/components/room-scene/rooms/officePartyFunTimeMetaComponent';
import type { StoryTask } from '#scripts/legacy/components/room-scene/story/StoryTask';
import type { ResourceChange } from '#scripts/legacy/components/saved-data/ResourceChange';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import type { StoreProduct } from '#scripts/legacy/components/shop/products';
import type { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';
import type { SoundEvents } from '#scripts/legacy/components/sound/SoundEvents';
import type { PanelEvents } from '#scripts/merge-game/panels/PanelEvents';
import type { ActionEvents } from './ActionEvents';
import type { DialogEvents, DialogRequest, MaskArea, PointerRequest } from './DialogEvents';
import type { GameEvents } from './GameEvents';
import type { HudEvents } from './HudEvents';
import type { InterfaceEvents } from './InterfaceEvents';
import type { RoomSceneEvents, SCENERY_UPDATE } from './RoomSceneEvents';
import type { SceneEvents } from './SceneEvents';

type Done = () => void;
/** False and null both mean none. */
type Item = baseItemMetaComponent | false | null;
type Manager = itemsManagerMetaComponent;

/** All events on the stage's `globalEvents`, with what they carry. Each new event gets a line here. */
declare module '@quorvane/stage' {
  interface GlobalEventMap {
    [GameEvents.RESOURCE]: [change: ResourceChange];
    [GameEvents.CHECK_DAILY_TASKS]: [];
    [GameEvents.LEVEL_UP]: [];
    [GameEvents.ERROR]: [error: unknown, isUncaught?: boolean];
    [GameEvents.PUSH_UPDATE]: [];
    [GameEvents.MERGE_UPDATE]: [];
    [GameEvents.DEVICE_IS_FULL]: [];
    [GameEvents.CONFLICT]: [];
    [GameEvents.PLAYER_DELETED]: [];
    [GameEvents.CHANGE_LANGUAGE]: [locale: string, former?: string | null];
    [GameEvents.APP_TIME_UPDATED]: [seconds: number];
    [GameEvents.ROOM_MANAGER_UPDATE_STATE]: [];
    [GameEvents.MERGE_MANAGER_UPDATE_STATE]: [];
    [GameEvents.GET_MERGE_ITEM_FROM_INVENTORY]: [
      item: SavedMergeItem,
      choice?: { targetCell?: unknown; slotIndex?: number },
    ];
    [GameEvents.BLOCK_USER_INPUT]: [isBlocked: boolean, showVisual?: boolean];
    [GameEvents.START_GAME_EVENT]: [event?: unknown];
    [GameEvents.END_GAME_EVENT]: [event?: unknown];
    [GameEvents.START_AWAIT_EXTENSION]: [event?: unknown];
    [GameEvents.END_AWAIT_EXTENSION]: [event?: unknown];
    [GameEvents.GAME_TASK_EXECUTED]: [task: unknown];
    [GameEvents.BOARD_GAME_MULTIPLIER_UNLOCK]: [];

    [SceneEvents.SCENE_BUILT]: [];
    [SceneEvents.FADE_OUT_START]: [];
    [SceneEvents.FADE_OUT_END]: [];
    [SceneEvents.GAME_LOADED]: [];
    [SceneEvents.FIRST_LOAD]: [];
    [SceneEvents.FADER_OUT]: [];
    [SceneEvents.PROGRESS]: [start: number, end?: number];
    [SceneEvents.RESIZED]: [];
    [SceneEvents.FRAME_UPDATE]: [seconds: number];
    /** These two close and open the curtain of `faderScript`. */
    fadeIn: [callback?: Done];
    fadeOut: [callback?: Done];

    [InterfaceEvents.HIDE]: [request?: HideRequest];
    [InterfaceEvents.SHOW]: [request?: ShowRequest];
    [InterfaceEvents.HIGHLIGHT]: [
      isOn: boolean,
      items?: readonly string[],
      options?: { evenLocked?: boolean },
    ];
    [InterfaceEvents.PAUSE_COUNTERS]: [isPaused: boolean];
    [InterfaceEvents.RESOURCES_UPDATED]: [];
    [InterfaceEvents.HOT_KEYS_DISABLED]: [isDisabled: boolean];
    [InterfaceEvents.PLAY_SOUND]: [name: EffectName, isLooped?: boolean];
    [InterfaceEvents.OFFER_PURCHASED]: [
      offerId: string,
      product?: StoreProduct,
      give?: ShopReward | readonly ShopReward[] | null,
    ];
    [InterfaceEvents.TASKS_LIST_NEW_MARK]: [];
    [InterfaceEvents.CHECK_NEW_ROOMS]: [];
    [InterfaceEvents.EVENT_BAR_ACCENT]: [element: string];
    [InterfaceEvents.EVENT_BAR_RESET]: [element: string];
    [InterfaceEvents.META_TASK_INFO_SHOWN]: [];
    [InterfaceEvents.STUDIO_NAME]: [];
    [InterfaceEvents.LANGUAGES_READY]: [];
    /** For scenes that bring fonts of their own. There are none yet. */
    languageFontsLoaded: [fonts: unknown];

    [HudEvents.BLUR]: [isOn: boolean];
    [HudEvents.BLOCK]: [request: { state?: boolean }];
    [HudEvents.LOCK]: [items: readonly string[]];
    [HudEvents.UNLOCK]: [items: readonly string[]];
    [HudEvents.ITEM_MOVED]: [item: { name: string; state: boolean; withoutAnimation: boolean }];
    [HudEvents.EFFECTS_LAYER]: [callback: (layer: effectsLayer) => void];
    [HudEvents.UPDATE_COUNTERS]: [];
    [HudEvents.SPENDING]: [resource: number, amount: number];
    [HudEvents.WIGGLE_COUNTER]: [resource: number, callback?: Done];
    [HudEvents.COUNTERS_CONTEXT]: [callback: (counter: baseResourceInterfaceMetaComponent) => void];
    [HudEvents.TASKS_BUTTON_CONTEXT]: [callback: (button: tasksOpenInterfaceMetaComponent) => void];
    [HudEvents.WIGGLE_TASKS_BUTTON]: [];
    [HudEvents.FLY_STAR]: [from: Node, callback?: Done];
    [HudEvents.HIDE_DAILY_TASKS]: [];
    [HudEvents.LONG_ORDER_COMPLETE]: [];
    [HudEvents.SHOW_TUTORIAL_STEP]: [];
    [HudEvents.HIDE_TUTORIAL_STEP]: [];

    [ActionEvents.REWARDS_GIVEN]: [];
    [ActionEvents.EVENT_LEVEL_PAID]: [event: { eventName: string }];
    [ActionEvents.MUSIC_CHANGED]: [];
    [ActionEvents.LOAD_SCENE]: [request: { scene: string }];

    [SoundEvents.STOP_SOUND]: [name: EffectName];
    [SoundEvents.STOP_ALL_SOUND]: [];
    [SoundEvents.PLAY_MUSIC]: [name: TuneName];
    [SoundEvents.STOP_MUSIC]: [];
    [SoundEvents.SOFT_FADE_MUSIC]: [volume: number];
    [SoundEvents.TOGGLE_SOUND]: [isMuted?: boolean, withoutSaving?: boolean];
    [SoundEvents.TOGGLE_MUSIC]: [isMuted?: boolean, withoutSaving?: boolean];
    [SoundEvents.SETTINGS_CHANGED]: [];
    [SoundEvents.RECEIVE_GESTURE]: [];
    [SoundEvents.GESTURE_RECEIVED]: [];

    [DialogEvents.EXECUTE]: [request: DialogRequest];
    [DialogEvents.CLICK]: [];
    [DialogEvents.SET_CAST]: [names: readonly string[], shownBy: object];
    [DialogEvents.SKIP]: [];
    [DialogEvents.ENABLE_CLICKS]: [];
    [DialogEvents.DISABLE_CLICKS]: [];
    [DialogEvents.SET_GROUP]: [group: RenderGroup];
    [DialogEvents.SHOW_BACKDROP]: [];
    [DialogEvents.HIDE_BACKDROP]: [];
    [DialogEvents.SET_MASK]: [area?: MaskArea, instantly?: boolean];
    [DialogEvents.CLOSE_MASK]: [];
    [DialogEvents.HIDE_NODES]: [];
    [DialogEvents.SHOW_POINTER]: [request: PointerRequest];
    [DialogEvents.HIDE_MOVING_HINT]: [];

    [ShopEvents.OFFER_PURCHASE_CANCEL]: [offerId: string];
    [ShopEvents.TAKE_ADVERTISING]: [offerId: string, watched: number];
    [ShopEvents.CATEGORY_UPDATE]: [category: string];
    [ShopEvents.UPDATE_ALL]: [];
    [ShopEvents.ANIMATION_BEGIN]: [resource: number];
    [ShopEvents.ANIMATION_END]: [resourceOrItem?: number];

    [PanelEvents.CHECK_OPENED_ITEMS]: [];
    [PanelEvents.HIDE_ITEM_INFO]: [];
    [PanelEvents.SLOT_PURCHASED]: [];

    [RoomSceneEvents.MANAGER_LOADED]: [manager: unknown];
    [RoomSceneEvents.STATE_UPDATED]: [];
    [RoomSceneEvents.CLEAN_UP_ROOM]: [];
    [RoomSceneEvents.CHECK_NEW_EVENTS]: [];
    [RoomSceneEvents.FLY_TASK_REWARDS]: [
      task?: PaidTask & { taskId?: number },
      start?: RewardStart,
      callback?: Done,
    ];
    [RoomSceneEvents.CHECK_NEW_TASKS]: [request: { cb?: (hasNew: boolean) => void }];
    [RoomSceneEvents.TASKS_LIST_UPDATE]: [];
    [RoomSceneEvents.ROOM_REWARD_RECEIVED]: [part: 'first' | 'second'];
    [RoomSceneEvents.GET_CHARACTER]: [
      itemId: number,
      callback: (character: characterItemMetaComponent) => void,
    ];
    [RoomSceneEvents.GREET]: [callback?: Done];
    [RoomSceneEvents.TUTORIAL_UPDATED]: [];
    [RoomSceneEvents.HIGHLIGHT_NODE]: [request: { id: number; noPointer?: boolean }, meant?: Node];
    [RoomSceneEvents.START_SNOWBALL_FIGHT]: [fight: string, callback?: Done];
    [RoomSceneEvents.MARKERS_CONTEXT]: [callback: unknown];
    [RoomSceneEvents.WIGGLE_PLAY_BUTTON]: [];

    [RoomEvents.ITEMS_CONTEXT]: [callback: (manager: Manager) => void];
    [RoomEvents.PLACE_ITEM]: [subject: RoomItemRecord | number, options?: PlacementOptions];
    [RoomEvents.REMOVE_ITEM]: [subject: baseItemMetaComponent | string, options?: RemovalOptions];
    [RoomEvents.SORT_ITEMS]: [];
    [RoomEvents.ITEMS_SORTED]: [manager: Manager];
    [RoomEvents.ITEMS_UPDATED]: [manager: Manager];
    [RoomEvents.BEFORE_UPDATE_ITEMS]: [manager: Manager];
    [RoomEvents.FITTING_START]: [item: baseItemMetaComponent];
    [RoomEvents.FITTING_CANCEL]: [item: baseItemMetaComponent];
    [RoomEvents.ITEM_APPLY]: [item: baseItemMetaComponent];
    [RoomEvents.ITEM_APPLIED]: [item: Item];
    [RoomEvents.ITEM_CANCELED]: [item: baseItemMetaComponent];
    [RoomEvents.CHECK_COMPOSITE]: [
      request?: { item?: baseItemMetaComponent; state?: boolean; forAll?: boolean },
    ];
    [RoomEvents.SHOW_PANEL]: [item: Item, state: boolean, options?: ShowOptions];
    [RoomEvents.BLOCK_PANEL]: [isBlocked?: boolean];
    [RoomEvents.SELECT_ITEM]: [variant: RoomItemConfig | null];
    [RoomEvents.UNSELECT_ALL]: [];
    [RoomEvents.SET_MOVE_ICON]: [state: boolean, item?: baseItemMetaComponent | null];
    [RoomEvents.CANCEL_PANEL]: [];
    [RoomEvents.PANEL_CLOSED]: [];
    [RoomEvents.ITEM_MOVED]: [item: baseItemMetaComponent];
    [RoomEvents.UPDATE_MARKERS]: [];
    [RoomEvents.UPDATE_TASKS_LIST]: [look?: { animate?: boolean; onEnd?: Done }];
    [RoomEvents.SHOW_CHARACTERS]: [isShown: boolean, options?: ShowCharactersOptions, callback?: Done];
    [RoomEvents.HIDE_CHARACTERS]: [isHidden: boolean, callback?: Done];
    [RoomEvents.UPDATE_CHARACTERS]: [options?: ShowCharactersOptions];
    [RoomEvents.ANIMATE_APPROVAL]: [callback?: Done];
    [RoomEvents.START_CLEANING]: [request: { onEnd?: Done }];
    [RoomEvents.LOOK_TO_ITEM]: [isOn: boolean, item?: baseItemMetaComponent | null];
    [RoomEvents.LOOK_TO_POINT]: [isOn: boolean, point?: Vec2];
    [RoomEvents.PLAY_PARTICLE]: [request: EffectRequest];
    [RoomEvents.SET_PERSIST_NODE]: [node?: Node | null];
    [RoomEvents.FIRST_CLEAN_STARTED]: [];
    [RoomEvents.FIRST_CLEAN_COMPLETE]: [];
    [RoomEvents.OPEN_NEW_ROOM_ICON]: [isShown: boolean];

    /** Plays the scene of a room task. The event's name ends with the task's `actionId`. */
    [action: `actionTasks:${string}`]: unknown[];
    [ActionTasks.RUN]: [task: StoryTask];
    [ActionTasks.CHECK_COMPLETION]: [task?: CleaningRequest];
    [ActionTasks.FIRST_CLEANING]: [task?: CleaningRequest];
    [ActionTasks.FURNITURE_CLEANING]: [task?: CleaningRequest];
    [ActionTasks.ITEM_BY_TASK]: [taskId: number | undefined, callback: (node: Node | false) => void];
    [ActionTasks.COMPOSITE_ITEMS]: [task?: TaskAnimationOptions];
    [ActionTasks.ANIMATION_ITEM]: [callback: (node: Node) => void];
    [ActionTasks.LIGHT_FIREPLACE]: [task?: LightOptions];
    [ActionTasks.SNUFF_FIREPLACE]: [];
    [ActionTasks.START_FOUNTAIN]: [];
    [ActionTasks.START_GRAMOPHONE]: [];
    [ActionTasks.STOP_GRAMOPHONE]: [];
    [SCENERY_UPDATE]: [task: { taskId?: number; onEnd?: Done }];

    [GET_PARTS]: [callback: (part: House_Artist_Garden_Fountain_Part) => void];
    showWaterInArtistsFountain: [request?: { state?: boolean }];
    animateYacht: [callback?: Done];
    animateYachtEnd: [callback?: Done];
    [FrontYardEvents.ANIMATE_TRUCK]: [callback?: Done];
    [FrontYardEvents.SHOW_BOXES]: [isShown?: boolean, callback?: Done];
    [FrontYardEvents.BREAK_DOORPLATE]: [callback?: Done];
    [FrontYardEvents.SHOW_STUDIO_NAME]: [isShown?: boolean];
    [NightEvents.CHECK_TIME]: [request?: { animate?: boolean; forceDayTime?: boolean }];
    [NightEvents.CHECK_LIGHTS]: [];
    [MakeoverEvents.RUN_SHOWER]: [callback?: Done];
    [MakeoverEvents.APPLY_MASK]: [callback?: Done];
    [MakeoverEvents.WASH_OFF_MASK]: [callback?: Done];
    [MakeoverEvents.APPLY_PERFUME]: [callback?: Done];
    [MakeoverEvents.START_PODIUM]: [];
    [PartyEvents.START]: [];
    [PartyEvents.END]: [];
    [PartyEvents.PLAY]: [callback?: Done];
    [PartyEvents.PLAY_LONG]: [callback?: Done, seconds?: number];
    [BathSceneEvents.CHECK_TASK]: [request: BathRequest];
    [BathSceneEvents.SHOW_BY_TASK]: [request: BathRequest & { state?: boolean }];
    [BathSceneEvents.HIDE_SHADE]: [];
    [BathSceneEvents.END_SCENE]: [];
    [BathSceneEvents.CHECK_BATHTUB]: [request: BathRequest];
    [BathSceneEvents.RUN_BATH]: [request: BathRequest];
    [BathSceneEvents.DORAVI_SURPRISED]: [request: BathRequest];
    [BathSceneEvents.HIDE_DORAVI]: [];
  }
}
