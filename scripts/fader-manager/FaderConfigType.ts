import type { Color } from '@quorvane/stage';

/** A condition for choosing a look. Without `value`, it only matches a search without one. */
export interface FaderShowCondition {
  type: 'default' | 'scene' | 'room' | 'event';
  /** The name of the scene or the event, or the id of the room. */
  value?: string | number;
}

/** A picture or a prefab, by its path in the bundle of the curtain. */
export type FaderAvailableResourceType =
  { image: string; prefab?: never } | { prefab: string; image?: never };

export type FaderContentType = FaderAvailableResourceType & {
  strategy: 'fader-assets';
  color?: Readonly<Color>;
  /** From 0 to 255. */
  opacity?: number;
};

export interface FaderConfigContentType {
  background?: FaderContentType;
  foreground?: FaderContentType;
  /** Lies between the other two. */
  foregroundShadow?: FaderContentType;
}

/** How the curtain looks. */
export interface FaderConfigType {
  /** All must hold; a look without any is never chosen. */
  conditions: readonly FaderShowCondition[];
  content: FaderConfigContentType;
  /** False makes the fade immediate. */
  animation?: { enableFadeIn?: boolean; enableFadeOut?: boolean };
  style?: { labelLoading?: { color?: Readonly<Color>; outlineColor?: Readonly<Color> } };
}
