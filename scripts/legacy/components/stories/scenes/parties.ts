import type { TuneName } from '#scripts/configs/general/sounds';
import { RoomEvents } from '../../meta/RoomEvents';
import { PartyEvents } from '../../room-scene/rooms/officePartyFunTimeMetaComponent';
import { SoundEvents } from '../../sound/SoundEvents';
import { type Actor, find } from '../actors';
import { act, aside, forcedOnSpots, hideAtOnce, keep, request, show, stand, tell } from '../cues';
import type { Cue, DialogOrCue } from '../Story';
import { andThen, clearStage, quickTaskScene } from '../taskScene';

const Doravi = 'Party_Office_Doravi';
const Rudur = 'Party_Office_Rudur';
const Robin = 'Party_Office_Robin';
const Amber = 'Party_Garden_Amber';

/** Seconds after which Amber's dance is repeated. */
const AMBER_STEP_SECONDS = 1.3333;
const LONG_RECORD_SECONDS = 13.3667;

type Place = readonly [x: number, y: number, scaleRatio: number];

/** Where they stand while they talk, and dance. */
const officeFloor = {
  [Doravi]: [-260, -110, 1.24],
  [Rudur]: [60, -75, 1.22],
  [Robin]: [-85, -100, 1.24],
} as const;
/** Where Robin stands after his turn at the disc jockey's console. */
const afterConsole = [-105, -100, 1.24] as const;
const gardenFloor = {
  [Doravi]: [-280, -100, 1.24],
  [Rudur]: [70, -65, 1.22],
  [Robin]: [-45, -120, 1.24],
  [Amber]: [-185, -145, 1.24],
} as const;

const takePlaces = (floor: Partial<Record<Actor, Place>>): Cue[] =>
  Object.entries(floor).map(([actor, place]) => stand(actor as Actor, ...place));

const music = (track: TuneName): Cue => tell(SoundEvents.PLAY_MUSIC, track);

/** Decorates the room for the party until the interface is back; then the usual music returns. */
const party = (...beats: readonly DialogOrCue[]) =>
  andThen(
    quickTaskScene(tell(PartyEvents.START), clearStage, ...beats),
    tell(PartyEvents.END),
    music('musicRoom2'),
  );

/** While the record plays, Robin is part of the animated console. */
const leaveFloor = hideAtOnce(Robin);

export const partyScenes = {
  launchOfficePartyFunTimeTask: party(
    show([Robin], forcedOnSpots),
    ...takePlaces(officeFloor),
    tell(RoomEvents.SORT_ITEMS),
    'dialog_party_dancefloor',

    music('officePartyFun'),
    leaveFloor,
    keep(Rudur, 'dance1', 'dance2', 'dance1', 'dance2'),
    keep(Doravi, 'dance2', 'dance1', 'dance1', 'dance2', 'dance1'),
    request(PartyEvents.PLAY),

    show([Robin], forcedOnSpots),
    stand(Robin, ...afterConsole, -1),
    act(Robin, 'dance3', 'dance1', 'dance2'),
    stand(Rudur, ...officeFloor[Rudur], -1),
    stand(Robin, ...afterConsole),
    aside(act(Rudur, 'idleAction')),
    aside(act(Robin, 'approve')),
    act(Doravi, 'approve'),
    'dialog_party_dance',
  ),

  launchGardenPartyFunTimeTask: party(
    show([Robin, Amber], forcedOnSpots),
    ...takePlaces(gardenFloor),
    tell(RoomEvents.SORT_ITEMS),
    'dialog_garden_party_dance',

    music('gardenPartyFun'),
    leaveFloor,
    keep(Rudur, 'dance1', 'dance2', 'dance1', 'dance2', 'dance1', 'dance2'),
    keep(Doravi, 'dance2', 'dance1', 'dance1', 'dance2', 'dance1', 'dance1', 'dance2', 'dance1'),
    () => find(Amber)?.animateCustomLoop('dance', AMBER_STEP_SECONDS),
    request(PartyEvents.PLAY_LONG, (done) => [done, LONG_RECORD_SECONDS]),

    show([Robin], forcedOnSpots),
    stand(Robin, ...gardenFloor[Robin], -1),
    keep(Robin, 'dance3', 'dance1', 'dance2', 'dance1', 'dance2'),
    act(Amber, 'dance'),
    stand(Rudur, ...gardenFloor[Rudur], -1),
    stand(Robin, ...gardenFloor[Robin]),
    aside(act(Rudur, 'idleAction')),
    aside(act(Robin, 'idle')),
    aside(act(Amber, 'joy')),
    act(Doravi, 'approve'),
    music('officePartyMusic'),
    'dialog_garden_party_after_dance',
  ),
};
