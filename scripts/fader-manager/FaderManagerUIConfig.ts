import { SceneName } from '#scripts/scene-manager/SceneName';
import type { FaderConfigType } from './FaderConfigType';
import { FaderManagerUIConfigUtils } from './FaderManagerUIConfigUtils';
import { FaderManagerUIRoomConfig } from './FaderManagerUIRoomConfig';

const { getColor, image } = FaderManagerUIConfigUtils;

/** The curtain's looks. `FaderManagerController.lookFor` chooses one for each scene change. */
export const FaderManagerUIConfig: readonly FaderConfigType[] = [
  {
    conditions: [{ type: 'default' }],
    content: { background: image('startScreen') },
    animation: { enableFadeIn: false },
    style: { labelLoading: { outlineColor: getColor('#007000') } },
  },
  {
    conditions: [{ type: 'scene', value: SceneName.BoardGame }],
    content: {
      background: image('background/pixel_white', '#3691EA'),
      foreground: image('foreground/characters/rooms/1'),
      foregroundShadow: image('foreground_background/gradient_low', '#ffffff'),
    },
    animation: { enableFadeIn: false },
    style: { labelLoading: { color: getColor('#ffffff'), outlineColor: getColor('#00509A') } },
  },
  ...FaderManagerUIRoomConfig,
];
