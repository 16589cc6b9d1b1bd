import type { Component } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { EntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';

/** Shown by the view of an item that the dragged one could go to. */
interface GlowHint extends Component {
  /** 0 to 1. */
  setIntensity(intensity: number): void;
}

export const setMergeGlow = (entity: Entity, intensity: number): void => {
  const node = viewNodeOf(entity);
  if (!node?.isValid) return;
  const decorator = node.getComponent(EntityViewComponent)?.getDecorator('mergeHintGlowAnim');
  decorator?.getComponent<GlowHint>('GlowMergeHintAnimComponent')?.setIntensity(intensity);
};
