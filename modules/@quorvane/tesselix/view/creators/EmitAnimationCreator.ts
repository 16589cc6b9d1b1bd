import type { EmitRecord } from '../../engine';
import type { AnimationData } from '../game-actions';

/** Shows how one new item comes out of its generator. */
export class EmitAnimationCreator {
  create(_record: EmitRecord): AnimationData[] {
    throw new Error('Method not implemented');
  }
}
