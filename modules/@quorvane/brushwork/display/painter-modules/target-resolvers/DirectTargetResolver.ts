import type { Vector2D } from '../../../engine/utils/Vector2D';
import { type TargetQuery, TargetResolver } from './TargetResolver';

/** Targets the pixel under the pointer. */
export class DirectTargetResolver extends TargetResolver {
  override getTargets({ logicPoint }: TargetQuery): readonly Vector2D[] {
    return [logicPoint];
  }
}
