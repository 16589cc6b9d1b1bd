import type { Component } from '../../nodes';
import { ParticleSystem } from '../../particles';
import { Skeleton } from '../../skeleton';
import { BlurBehind, Graphics, Label, RichText, Sprite } from '../../widgets';
import { BlurPicture } from '../blur/BlurPicture';
import type { NodeView } from '../NodeView';
import { GraphicsPicture } from './GraphicsPicture';
import { LabelPicture } from './LabelPicture';
import { ParticlePicture } from './ParticlePicture';
import type { Picture } from './Picture';
import { RichTextPicture } from './RichTextPicture';
import { SkeletonPicture } from './SkeletonPicture';
import { SpritePicture } from './SpritePicture';

/** Returns a new picture for a component, or null for a type that has none. */
export function pictureOf(component: Component, view: NodeView): Picture | null {
  if (component instanceof Sprite) return new SpritePicture(component, view);
  if (component instanceof Label) return new LabelPicture(component, view);
  if (component instanceof RichText) return new RichTextPicture(component, view);
  if (component instanceof Skeleton) return new SkeletonPicture(component, view);
  if (component instanceof ParticleSystem) return new ParticlePicture(component, view);
  if (component instanceof Graphics) return new GraphicsPicture(component);
  if (component instanceof BlurBehind) return new BlurPicture(component, view.world.damage);
  return null;
}
