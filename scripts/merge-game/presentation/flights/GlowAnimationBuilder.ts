import type { Node } from '@quorvane/stage';
import type { Entity, State } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { DelayAnimation, SequenceAnimation } from '#scripts/animations/sequences';
import { ScaleAnimation } from '#scripts/animations/simpleMotions';
import type { FoundEntities } from '../../entities/FindEntitySystem';
import { playEffect } from '../items/effects';
import { restingScale } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';

const PULSE_SCALES = [1.06, 0.96, 1.04, 1, 1.02, 1];
const PULSE_STEP_SECONDS = 0.16;
/** Seconds between the two pulses. */
const PAUSE = 2.04;
const GLOW_COUNT = 3;

/** Shows the player which generators give the item they are looking for. */
export class GlowAnimationBuilder extends GameActionBuilder {
  /** The type of search that this answers, and the decorator that it plays. */
  static readonly TYPE = 'findEntityGlowAnim';

  override build(state: State<Partial<FoundEntities>> | null): AnimationData[][] {
    const { type, entities = [] } = state?.data ?? {};
    if (type !== GlowAnimationBuilder.TYPE) return [];
    return entities.map((item) => [new AnimationData(null, new FunctionAnimation(() => shine(item)))]);
  }
}

async function shine(item: Entity): Promise<void> {
  const node = itemNode(item);
  await Promise.all([glow(item), node && pulse(node)]);
}

/** Repeats the glow, so that a player who looks elsewhere notices it. */
async function glow(item: Entity): Promise<void> {
  for (let time = 0; time < GLOW_COUNT; time++)
    await playEffect(item, GlowAnimationBuilder.TYPE, 'animation');
}

function pulse(targetNode: Node): Promise<void> {
  const baseScale = restingScale(targetNode);
  const beat = PULSE_SCALES.map(
    (scale) => new ScaleAnimation({ targetNode, scaleTo: scale * baseScale, duration: PULSE_STEP_SECONDS }),
  );
  return new SequenceAnimation([...beat, new DelayAnimation({ targetNode, duration: PAUSE }), ...beat]).run();
}
