import {
  type Action,
  director,
  ease,
  type Node,
  rotateTo,
  run,
  runningAction,
  scaleTo,
  sequence,
  tagged,
  type Vec2,
} from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { collisionDetector } from './collisionDetector';
import { gameHelper } from './gameHelper';
import { generateId, hash } from './ids';
import { getInterfaceItemName, getInterfaceItemNodeByName, getLocation } from './interfaceItems';
import { RoomSequence } from './RoomSequence';
import { storage } from './storage';

export interface WiggleOptions {
  /** The icon's scale before and afterwards. */
  initScale?: number;
  /** Seconds. */
  duration?: number;
  /** How much larger it becomes meanwhile: 1.2 adds a fifth. */
  scaleTo?: number;
  /** Degrees to each side. */
  deltaAngle?: number;
  /** Run at the end, in place of scaling back. */
  finishActions?: Action | readonly Action[];
  /** Only returns the animation, for the caller to run. */
  dontRun?: boolean;
}

const WIGGLE = 'wiggleAction';

/** What the parts of the room game need all the time: rooms, their assets, and where things fly. */
export class MetaHelper extends RoomSequence {
  readonly call = gameHelper.call;
  readonly queueRun = gameHelper.queueRun;
  readonly convertPos = gameHelper.convertPos;
  readonly checkCollision = collisionDetector.check;
  readonly hash = hash;
  readonly generateId = generateId;
  readonly getLocation = getLocation;
  readonly getInterfaceItemName = getInterfaceItemName;
  readonly getInterfaceItemNodeByName = getInterfaceItemNodeByName;

  /**
   * Returns the interface item to which the resource flies, or false if it isn't shown. `isForOtherBoard`
   * tells whether the reward belongs to a merge board other than the current one.
   */
  getResourceInterfaceItemNode(resource: number, isForOtherBoard = false): Node | false {
    // These points always come with as many coins, and only the coins fly.
    if (resource === resourcesEnum.cashDashPoint) return false;
    return getInterfaceItemNodeByName(getInterfaceItemName(resource, isForOtherBoard));
  }

  /** `done` gets the point to which the resource flies, in the coordinates of `from`'s parent, or nothing. */
  getResourceEndPoint(
    resource: number,
    from: Node | null | undefined,
    done: (point?: Vec2) => void,
    isForOtherBoard = false,
  ): void {
    const item = this.getResourceInterfaceItemNode(resource, isForOtherBoard);
    if (!item) {
      done();
      return;
    }
    const counter = item.getComponent('resourceInterfaceMetaComponent') as { icon?: Node } | null;
    const { parent, position } = counter?.icon ?? item;
    const point = parent ? parent.toWorld(position) : position;
    done(from?.parent ? from.parent.toLocal(point) : point);
  }

  /** Draws attention to an icon. Returns undefined if it is wiggling already. */
  wiggleIcon(node: Node | null | undefined, options: WiggleOptions = {}): Action | undefined {
    if (!node || runningAction(node, WIGGLE)) return undefined;
    const { initScale = 1, duration = 0.7, scaleTo: grown = 1.2, deltaAngle = 5 } = options;
    const turning = 0.6 * duration;
    const { finishActions = scaleTo(0.2 * duration, initScale) } = options;
    const wiggle = tagged(
      sequence(
        ease(scaleTo(0.2 * duration, grown * initScale), 'sineOut'),
        rotateTo(0.17 * turning, -deltaAngle),
        rotateTo(0.33 * turning, deltaAngle),
        rotateTo(0.33 * turning, -deltaAngle),
        rotateTo(0.17 * turning, 0),
        ...[finishActions].flat(),
      ),
      WIGGLE,
    );
    if (!options.dontRun) void run(node, wiggle);
    return wiggle;
  }

  setAnimationSpeed(speed: number | string = 1): void {
    director.speed = Number(speed);
    storage.set('animation-speed', Number(speed));
  }
}

export const metaHelper = new MetaHelper();

declare module '#scripts/common/services' {
  interface Services {
    metaHelper: MetaHelper;
  }
}
