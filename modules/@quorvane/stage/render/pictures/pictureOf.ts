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
export function pictureOf(part: Component, view: NodeView): Picture | null {
  if (part instanceof Sprite) return new SpritePicture(part, view);
  if (part instanceof Label) return new LabelPicture(part, view);
  if (part instanceof RichText) return new RichTextPicture(part, view);
  if (part instanceof Skeleton) return new SkeletonPicture(part, view);
  if (part instanceof ParticleSystem) return new ParticlePicture(part, view);
  if (part instanceof Graphics) return new GraphicsPicture(part);
  if (part instanceof BlurBehind) return new BlurPicture(part, view.world.damage);
  return null;
}
