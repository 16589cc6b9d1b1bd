// How furniture is moved, shown by a hand.

import {
  call,
  cloneNode,
  director,
  ease,
  fadeOut,
  globalEvents,
  moveTo,
  node,
  removeSelf,
  run,
  Skeleton,
  sequence,
  stopAllActions,
} from '@quorvane/stage';
import { DialogEvents } from '#scripts/common/DialogEvents';
import type { baseItemMetaComponent } from '../../meta/items/baseItemMetaComponent';

/** How far the hand stays to the right of the furniture's middle. */
const HAND_OFFSET = 150;
const DRAG_DISTANCE = 500;
const DRAG_SECONDS = 1.6;
const GHOST_OPACITY = 150;

function tapOnce(hand: Skeleton | null, done: () => void): void {
  if (!hand?.setAnimation(0, 'tap')) {
    done();
    return;
  }
  hand.onComplete = () => {
    hand.onComplete = null;
    hand.setAnimation(0, 'stat', true);
    done();
  };
}

/**
 * A hand pulls a pale copy of the furniture aside, over and over, until `HIDE_MOVING_HINT`. Then the hand is
 * destroyed, so this works once in each scene. Not used yet.
 */
export function showHintOfMovingFurniture({
  viewComponent,
}: Pick<baseItemMetaComponent, 'viewComponent'>): void {
  const stage = director.scene?.child('CinematicManager');
  const hand = stage?.find('tutorialFrontLayer/tutorialHandSofa');
  const dialogBlock = stage?.find('dialogManager/DialogBlock');
  const image = viewComponent?.roomImage;
  if (!hand?.parent || !dialogBlock || !image || hand.active) return;
  const layer = hand.parent;
  // `a` is the horizontal scale on the screen, negative if the furniture is mirrored.
  const scale = image.worldMatrix().a / dialogBlock.worldMatrix().a;
  const copy = Object.assign(cloneNode(image), { x: 0, y: 0, scaleX: scale, scaleY: Math.abs(scale) });
  copy.opacity = GHOST_OPACITY;
  const ghost = node({ name: 'movedFurniture', zIndex: -1, children: [copy] });
  dialogBlock.addChild(ghost);

  const { x, y } = dialogBlock.toLocal(image.toWorld({ x: 0, y: 0 }));
  const handAt = (offset: number) => layer.toLocal(dialogBlock.toWorld({ x: x + HAND_OFFSET + offset, y }));
  const dragTo = (end: { x: number; y: number }) => ease(moveTo(DRAG_SECONDS, end), 'sineInOut');
  const show = (): void => {
    ghost.position = { x, y };
    hand.position = handAt(0);
    tapOnce(hand.getComponent(Skeleton), () => {
      void run(hand, dragTo(handAt(DRAG_DISTANCE)));
      void run(ghost, sequence(dragTo({ x: x + DRAG_DISTANCE, y }), call(show)));
    });
  };
  hand.active = true;
  show();

  globalEvents.once(
    DialogEvents.HIDE_MOVING_HINT,
    () => {
      stopAllActions(ghost);
      void run(ghost, sequence(fadeOut(0.3), removeSelf(true)));
      hand.destroy();
    },
    hand,
  );
  hand.whenDestroyed(() => globalEvents.offOwner(hand));
}
