import { ViewKitDIConfig } from '#scripts/meta/components/ViewKitDIConfig';
import { ActionsDIConfig } from './ActionsDIConfig';
import { AnalyticsDIConfig } from './AnalyticsDIConfig';
import { EventsDIConfig } from './EventsDIConfig';
import { GamesDIConfig } from './GamesDIConfig';
import { LegacyDIConfig } from './LegacyDIConfig';
import { PaymentDIConfig } from './PaymentDIConfig';
import { PlatformDIConfig } from './PlatformDIConfig';
import { ScenesDIConfig } from './ScenesDIConfig';
import { SettingsDIConfig } from './SettingsDIConfig';
import { SocialDIConfig } from './SocialDIConfig';
import { UserDIConfig } from './UserDIConfig';

/** Services that the whole game shares. Later tables in `AppDI.ts` replace some of them. */
export const BaseDIConfig = {
  ...EventsDIConfig,
  ...LegacyDIConfig,
  ...ViewKitDIConfig,
  ...PlatformDIConfig,
  ...PaymentDIConfig,
  ...AnalyticsDIConfig,
  ...UserDIConfig,
  ...ActionsDIConfig,
  ...GamesDIConfig,
  ...ScenesDIConfig,
  ...SettingsDIConfig,
  ...SocialDIConfig,
};
