import { Component, component, globalEvents, instantiate, type Prefab } from '@quorvane/stage';
import { RoomEvents } from '../meta/RoomEvents';
import type { EffectRequest } from './EffectRequest';
import { insaComponentPool, type Pooled } from './insaComponentPool';

/** Drawing order of the node with the effects: above the scene. */
const PLAYER_DEPTH = 800;
/** Drawing order of a new effect within that node. */
const EFFECT_DEPTH = 100;

/** Plays short effects on request. They are created beforehand; a request is skipped if all are in use. */
@component('particlePlayer')
export class particlePlayer extends Component {
  furnitureSpawn: Prefab | null = null;
  endTrail: Prefab | null = null;
  charactersHighFive: Prefab | null = null;
  furnitureSpawnAlt: Prefab | null = null;
  broomCleaning: Prefab | null = null;
  officeFloorSpawn: Prefab | null = null;

  readonly #pools = new Map<string, insaComponentPool>();

  override onLoad(): void {
    globalEvents.on(RoomEvents.PLAY_PARTICLE, this.playParticle, this);
    this.node.zIndex = PLAYER_DEPTH;
    this.fill('furnitureSpawn', this.furnitureSpawn);
    this.fill('trailParticle', this.endTrail, 4);
    this.fill('charactersHighFive', this.charactersHighFive);
    this.fill('furnitureSpawnAlt', this.furnitureSpawnAlt);
    this.fill('broomCleaning', this.broomCleaning);
    this.fill('officeFloorSpawn', this.officeFloorSpawn);
  }

  /** Creates as many effects of a kind as can play at once. */
  private fill(name: string, prefab: Prefab | null, count = 1): void {
    if (!prefab) return;
    const pool = new insaComponentPool();
    for (let i = 0; i < count; i++) {
      const effect = instantiate(prefab).getComponent<Pooled>(name);
      if (!effect) throw new Error(`The prefab of the effect "${name}" has no component of that name`);
      effect.node.zIndex = EFFECT_DEPTH;
      pool.put(effect, true, this.node);
    }
    this.#pools.set(name, pool);
  }

  private playParticle(request: EffectRequest = {}): void {
    const effect = this.#pools.get(request.name ?? '')?.get();
    if (!effect) {
      request.onEnd?.();
      return;
    }
    if (request.pos) effect.node.position = request.pos;
    effect.node.emit('play', request);
  }
}
