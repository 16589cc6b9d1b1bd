import { type Color, color } from '@quorvane/stage';
import type { FaderConfigType, FaderContentType } from './FaderConfigType';

export interface FaderRoomEntry {
  roomId: number;
  /** The people in front: a picture in `images/foreground/characters`. */
  icon?: string;
  /** A picture in `images`. If omitted, the background is plain. */
  background?: string;
  backgroundColor?: string;
  /** An empty string means none. */
  foregroundShadow?: string;
  foregroundShadowColor?: string;
  labelColor?: string;
  labelOutlineColor: string;
}

const WHITE = '#ffffff';
const colors = new Map<string, Readonly<Color>>();

function getColor(hex: string): Readonly<Color> {
  const known = colors.get(hex) ?? color(hex);
  colors.set(hex, known);
  return known;
}

function image(path: string, hex?: string): FaderContentType {
  return { strategy: 'fader-assets', image: `images/${path}`, color: hex ? getColor(hex) : undefined };
}

/** Returns how the curtain looks while this room is loaded. */
function createRoomConfig({
  roomId,
  icon,
  background = 'background/pixel_white',
  backgroundColor = WHITE,
  foregroundShadow = 'foreground_background/gradient_low',
  foregroundShadowColor = WHITE,
  labelColor = WHITE,
  labelOutlineColor,
}: FaderRoomEntry): FaderConfigType {
  return {
    conditions: [{ type: 'room', value: roomId }],
    content: {
      background: image(background, backgroundColor),
      foreground: icon ? image(`foreground/characters/${icon}`) : undefined,
      foregroundShadow: foregroundShadow ? image(foregroundShadow, foregroundShadowColor) : undefined,
    },
    style: { labelLoading: { color: getColor(labelColor), outlineColor: getColor(labelOutlineColor) } },
  };
}

export const FaderManagerUIConfigUtils = { getColor, image, createRoomConfig };
