import { DI } from '@quorvane/corebits';
import { SocialService } from '@quorvane/hostlink';
import { neighbours } from '#platform/backend/neighbours';
import { deviceId } from '#platform/bridge/deviceId';
import { Neighbourhood } from '#platform/bridge/neighbourhood';
import AppDI from '#scripts/AppDI';
import { RoomScreenshotModule } from '#scripts/meta/modules/social/RoomScreenshotModule';

/** The player has friends in a social network, and shows them photos. With `&alone` he has none yet. */
const friends = new URLSearchParams(location.search).has('alone') ? [] : neighbours;
const socialService = new SocialService([new Neighbourhood({ id: await deviceId(), name: 'Anna' }, friends)]);
socialService.setCurrentAdapter(Neighbourhood.ADAPTER_TYPE);
AppDI.setSingleton('SocialService', socialService);
AppDI.register('RemoteConfigDefaults', DI.from('RemoteConfigDefaultsTemplate', { viralModuleEnabled: true }));
AppDI.register(
  'RoomScreenshotModule',
  DI.singleton(RoomScreenshotModule, { defaultConfig: { enabled: true, crystalsReward: 10 } }),
);
// Imported last, as the game takes its services when it starts.
await import('#platform/page/main');
