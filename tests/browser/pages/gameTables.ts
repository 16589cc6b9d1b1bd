import { AdDIConfig } from '#scripts/configs/AdDIConfig';
import { AnimationsDIConfig } from '#scripts/configs/AnimationsDIConfig';
import { AppDefaultsDIConfig } from '#scripts/configs/AppDefaultsDIConfig';
import { AssetsDIConfig } from '#scripts/configs/AssetsDIConfig';
import { BaseDIConfig } from '#scripts/configs/base/BaseDIConfig';
import { CharactersDIConfig } from '#scripts/configs/CharactersDIConfig';
import { ConfiguratorsDIConfig } from '#scripts/configs/ConfiguratorsDIConfig';
import { RewardsDIConfig } from '#scripts/configs/RewardsDIConfig';
import { RoomsDIConfig } from '#scripts/configs/RoomsDIConfig';
import { WindowsDIConfig } from '#scripts/configs/WindowsDIConfig';
import { ShopDIConfig } from '#scripts/shop/ShopDIConfig';

/** What the game's windows and shop need. A page adds its own scene, and replaces some of these. */
export const gameTables = {
  ...BaseDIConfig,
  ...AppDefaultsDIConfig,
  ...AssetsDIConfig,
  ...AnimationsDIConfig,
  ...CharactersDIConfig,
  ...RoomsDIConfig,
  ...WindowsDIConfig,
  ...ConfiguratorsDIConfig,
  ...RewardsDIConfig,
  ...AdDIConfig,
  ...ShopDIConfig,
};
