import type { World } from '../../entities/World';

/** Keeps charges in step with what happened in the pass. */
export class ChargeHandler {
  handle(_world: World): void {}
}
