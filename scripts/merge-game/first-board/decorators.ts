/*
 * Builds the renderer that gives entities their pictures and signs, and keeps a generator's signs
 * in step with its charge. The decorator names listed in items.ts are the keys in createRenderer,
 * so a new name there needs an entry here. Once the timer sign is attached, showCharge sets the
 * generator's signs for the first time; the reactions and rules call it again after a merge, an
 * emission, a lock or an unlock.
 */
import { type Node, ProgressBar } from '@quorvane/stage';
import { ChargeComponent, type Entity, LockComponent, TimerComponent } from '@quorvane/tesselix/engine';
import {
  CellRenderDecorator,
  EntityRenderDecorator,
  EntityRenderer,
  EntityViewComponent,
  PrefabFactory,
  PrefabRenderDecorator,
  RadialTimerViewComponent,
  type ShownTimer,
  SpriteEntityViewComponent,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { itemPicture } from './art';
import { isInWeb } from './webs';

/**
 * Each name is both the key of a prefab and its file name, so a decorator can only use a prefab
 * that is listed here.
 */
const PREFABS = 'cell entity cellTask emitChargeBar lightning maxLevel task timerBar web'.split(' ');

class Picture extends EntityRenderDecorator {
  override decorate(_name: string, { type }: Entity, node: Node): void {
    node.getComponent(SpriteEntityViewComponent)?.setSpriteFrame(itemPicture(type));
  }
}

class Web extends PrefabRenderDecorator {
  override decorate(name: string, entity: Entity, node: Node): void {
    if (isInWeb(entity)) super.decorate(name, entity, node);
  }
}

/** The last of a generator's signs. From here on they tell the truth. */
class Rest extends PrefabRenderDecorator {
  /**
   * The sign has to be attached first, because showCharge gives up when it finds no timer. For the
   * same reason items.ts lists timer after lightning and emitChargeBar.
   */
  override decorate(name: string, entity: Entity, node: Node): void {
    super.decorate(name, entity, node);
    showCharge(entity);
  }
}

/** Is shown when an order asks for the item. */
class OrderSign extends PrefabRenderDecorator {
  /**
   * Starts hidden, until markWanted decides which signs are seen.
   */
  protected override _prepareDecorator(_name: string, sign: Node): void {
    sign.active = false;
  }
}

export function createRenderer(): EntityRenderer {
  const addresses = PREFABS.map((name) => [name, `resources/merge/prefabs/${name}`]);
  const factory = new PrefabFactory(Object.fromEntries(addresses), { defaultPrefab: 'entity' });
  const prefab = (name: string) => new PrefabRenderDecorator({ prefab: name, factory });
  return new EntityRenderer({
    prefabFactory: factory,
    entityDecorators: {
      sprite: new Picture(),
      cell: new CellRenderDecorator(),
      cellTask: new OrderSign({ prefab: 'cellTask', factory }),
      task: new OrderSign({ prefab: 'task', factory }),
      maxLevel: prefab('maxLevel'),
      web: new Web({ prefab: 'web', factory }),
      lightning: prefab('lightning'),
      emitChargeBar: prefab('emitChargeBar'),
      timer: new Rest({ prefab: 'timerBar', factory }),
    },
  });
}

/** How much a generator still holds, or how long it rests. */
export function showCharge(entity: Entity): void {
  // Anything without a charge or without these signs is left alone, so celebrate can pass the
  // result of any merge. The lock decides what is seen: a free generator with 18 of 24 parts fills
  // its bar to 0.75, a locked one hides bar and lightning and runs the timer.
  const view = viewNodeOf(entity)?.getComponent(EntityViewComponent);
  const charge = entity.getComponent(ChargeComponent.KEY);
  const bar = view?.getDecorator('emitChargeBar');
  const timer = view?.getDecorator('timer')?.getComponent(RadialTimerViewComponent);
  if (!charge || !bar || !timer) return;
  const isResting = entity.hasEnabledComponent(LockComponent.KEY);
  bar.active = !isResting;
  bar.getComponent(ProgressBar)!.progress = charge.currentPartCount / charge.maxPartCount;
  view!.getDecorator('lightning')!.active = !isResting;
  if (isResting) timer.startTimer(restOf(entity, charge));
  else timer.stopTimer();
}

/** It opens again when several parts are back, and each of them has a timer of its own. */
function restOf(entity: Entity, charge: ChargeComponent): ShownTimer {
  // One duration counts for all parts, which fits the single entry in items.ts: 6 parts of 10000
  // make a rest of 60000.
  const part = charge.currentPartRestoreDuration;
  return {
    duration: charge.restoreLimit * part,
    // Worked out anew at each reading, so the shown time follows the engine. With 2 of 6 parts
    // back, 3 wait behind the running one: 3 * 10000 plus, say, 4000 left makes 34000.
    get timeLeft() {
      const others = Math.max(charge.restoreLimit - charge.restored - 1, 0);
      return others * part + (entity.getComponent(TimerComponent.KEY)?.timeLeft ?? 0);
    },
    // The lock ends the rest, not a time that has reached zero.
    get isExpired() {
      return !entity.hasEnabledComponent(LockComponent.KEY);
    },
  };
}
