import { type Action, type Component, delay, globalEvents, globals, type Node, set } from '@quorvane/stage';
import { finished } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { firstAnswer } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import type { characterItemMetaComponent } from '../../meta/items/characterItemMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import type { Point } from '../../meta/roomGlobals';
import { isInRoom, type RoomKey } from '../currentRoom';
import { type CleaningStep, cleaningScenes, HIGH_FIVE_SCALE, highFiveScales } from './cleaningScenes';

type Character = characterItemMetaComponent;

const HIGH_FIVE_MAX_SECONDS = 10;
/** How large Robin and Doravi are drawn in the yard once it is clean, instead of their usual sizes. */
const SCALE_IN_CLEAN_YARD = 1.1;

export interface CleaningStage {
  /** The component that waits for the end of the high five. */
  waiter: Component;
  robin: Character;
  doravi: Character;
  roomOwners: readonly Character[];
  cleaningSpots: readonly Node[];
  /** Where Doravi and Robin stand afterwards, in this order. */
  endSpots: readonly Node[];
  highFiveSpot: Node | null;
}

/** Shows Doravi and Robin cleaning the open room. */
export async function playCleaning(stage: CleaningStage): Promise<void> {
  const { robin, doravi, roomOwners } = stage;
  const key = config.meta.rooms[globals.currentRoom?.configId ?? -1] as RoomKey;
  const scene = cleaningScenes[key];
  const onlookers = scene?.onlookers;
  const present = roomOwners.filter(({ node }) => node.active);
  // First, the residents leave, except those who watch. Where nobody does, those stay who are always there while
  // the room is decorated.
  const stays = ({ itemUid, isDesigner, stateSystem }: Character): boolean =>
    onlookers ? onlookers.includes(itemUid) : isDesigner && !stateSystem;
  for (const owner of roomOwners) if (!stays(owner)) owner.showCharacter(false, { isForced: true });
  // Robin and Doravi may live here, too, or have left already, as in a room that is opened beyond its story. If they
  // were hidden, the cleaning would never end.
  for (const one of [robin, doravi]) one.showCharacter(true, { withoutAnimation: true, isForced: true });
  if (!scene) return;
  await Promise.all([
    perform(robin, scene.robin, stage.cleaningSpots),
    perform(doravi, scene.doravi, stage.cleaningSpots),
  ]);
  if (scene.endsWithApproval) {
    for (const one of [robin, doravi]) {
      one.node.opacity = 255;
      one.updateState();
      one.animateApprove();
    }
    return;
  }
  // The effect draws both of them. Robin is invisible by now, but Doravi may only have watched.
  doravi.node.opacity = 0;
  await playHighFive(stage, key);
  placeAfterwards(stage);
  // Elsewhere, `RoomEvents.UPDATE_CHARACTERS` follows the cleaning, and brings back those residents who are
  // there while the room is decorated.
  if (onlookers)
    for (const owner of present) owner.showCharacter(true, { isForced: true, withoutAnimation: true });
}

async function perform(
  character: Character,
  steps: readonly CleaningStep[],
  spots: readonly Node[],
): Promise<void> {
  const before = character.data?.position ?? character.node.position;
  for (const [index, step] of steps.entries()) {
    const { at, z: zIndex, scale, scaleX, scaleY, popsIn, waits = 0, plays: anim, leaves } = step;
    const places: Record<string, Point> = { start: character.roomStartPos, before };
    const position = typeof at === 'number' ? spots[at]?.position : places[at ?? ''];
    const isUnseen = popsIn !== undefined || leaves !== undefined;
    const appear: Action[] = popsIn === undefined ? [] : [delay(popsIn), set<Node>({ opacity: 255 })];
    const play = character.characterAction({
      position,
      zIndex,
      scale,
      scaleX,
      scaleY,
      anim,
      opacity: isUnseen ? 0 : undefined,
      beforeAnim: waits ? [delay(waits)] : appear,
      action: anim ? [] : [delay(leaves ?? waits)],
    });
    const next = steps[index + 1];
    await finished((onEnd) =>
      play(() => {
        // The next step begins a frame later, and until then the character would idle at the size of this one.
        if (next?.popsIn || next?.leaves !== undefined) character.node.opacity = 0;
        onEnd();
      }),
    );
    if (leaves !== undefined) character.animateIdle();
  }
}

async function playHighFive({ waiter, highFiveSpot }: CleaningStage, key: RoomKey): Promise<void> {
  const { roomScale = 1 } = globals;
  const { x, y, scale: size } = highFiveSpot ?? { x: 0, y: 0, scale: 1 };
  const scale = size * roomScale * (highFiveScales[key] ?? HIGH_FIVE_SCALE);
  globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'cleaningFinal');
  const effect = {
    name: 'charactersHighFive',
    pos: { x: x * roomScale, y: y * roomScale },
    zIndex: 1,
    // In the yard, Robin has been working on the left.
    scaleX: isInRoom('officeFrontYard') ? -scale : scale,
    scaleY: scale,
  };
  await firstAnswer({
    waiter,
    event: RoomEvents.PLAY_PARTICLE,
    limit: HIGH_FIVE_MAX_SECONDS,
    question: (onEnd) => [{ ...effect, onEnd }],
  });
}

function placeAfterwards({ robin, doravi, endSpots }: CleaningStage): void {
  const isYard = isInRoom('officeFrontYard');
  const facesLeft = isInRoom('richladyGarden', 'richladyBathroom');
  const places = [
    { character: robin, spot: endSpots[1], scaleX: isYard ? 1 : facesLeft ? -1 : undefined },
    { character: doravi, spot: endSpots[0], scaleX: isYard ? -1 : undefined },
  ];
  for (const { character, spot, scaleX } of places) {
    const { data, node, roomCharacterScale } = character;
    if (data) {
      data.scaleRatio = isYard ? SCALE_IN_CLEAN_YARD : roomCharacterScale;
      if (scaleX !== undefined) data.scaleX = scaleX;
      if (spot) data.position = spot.position;
    }
    node.opacity = 255;
    character.updateState();
    character.animateIdle();
  }
}
