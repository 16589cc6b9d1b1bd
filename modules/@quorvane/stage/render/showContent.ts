import type { Container } from 'pixi.js';
import { reportError } from '../frame';
import type { Component } from '../nodes';
import { Mask } from '../widgets';
import { MaskView } from './MaskView';
import type { NodeView } from './NodeView';
import { NO_PARTS, type Picture } from './pictures/Picture';
import { pictureOf } from './pictures/pictureOf';

/** Updates a view from its node's components. Returns false if there was and is nothing to see. */
export function showContent(view: NodeView): boolean {
  const hadContent = view.pictures.size > 0 || view.masking !== null;
  matchComponents(view);
  const { pictures, masking } = view;
  if (!hadContent && pictures.size === 0 && !masking) return false;

  const extras: Container[] = [];
  const shape = masking?.update();
  if (shape) extras.push(shape);
  let parts = NO_PARTS;
  for (const picture of pictures.values()) {
    try {
      picture.update();
    } catch (error) {
      // Faulty data must not keep the rest of the scene from being drawn.
      reportError(error);
    }
    parts = parts === NO_PARTS ? picture.parts : [...parts, ...picture.parts];
    if (picture.drawing) extras.push(picture.drawing);
  }
  view.show(parts, extras);
  masking?.apply();
  return true;
}

/** Creates and removes pictures and the mask, as the node's components have come and gone. */
function matchComponents(view: NodeView): void {
  const { pictures } = view;
  let newPictures: Map<Component, Picture> | null = null;
  let mask: Mask | null = null;
  let count = 0;
  for (const component of view.node.components) {
    // Even a disabled one: `MaskView` checks that itself.
    if (component instanceof Mask) mask = component;
    if (!component.enabled) continue;
    const picture = pictures.get(component) ?? pictureOf(component, view);
    if (!picture) continue;
    count++;
    if (pictures.has(component)) continue;
    newPictures ??= new Map();
    newPictures.set(component, picture);
  }
  if (newPictures || count < pictures.size) view.pictures = inOrder(view, newPictures);
  if (mask !== (view.masking?.mask ?? null)) {
    view.masking?.destroy();
    view.masking = mask && new MaskView(mask, view);
  }
}

/** Returns the pictures in the order of their components, without those that are gone or disabled. */
function inOrder(view: NodeView, fresh: Map<Component, Picture> | null): Map<Component, Picture> {
  const ordered = new Map<Component, Picture>();
  for (const component of view.node.components) {
    const picture = component.enabled ? (view.pictures.get(component) ?? fresh?.get(component)) : null;
    if (picture) ordered.set(component, picture);
  }
  for (const [component, picture] of view.pictures) if (!ordered.has(component)) picture.destroy();
  return ordered;
}
