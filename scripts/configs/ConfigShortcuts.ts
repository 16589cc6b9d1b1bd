import { DI, type EventKey, type InstanceBuilderDI } from '@quorvane/corebits';
import { type ActionId, ProxyAction, type RunOptionsOf } from '@quorvane/playrig';
import { ConditionalConfigurator } from '../configurator/ConditionalConfigurator';
import { CompositeConfigurator, CompositeConfiguratorStrategy } from '../configurator/Configurator';
import {
  SetGeneralConfigConfigurator,
  type SetGeneralConfigOptions,
} from '../configurator/SetGeneralConfigConfigurator';
import { EventGameResolver } from '../meta/modules/events/EventGameResolver';
import type { EventName } from './event-games/EventNames';

/** What runs when an action reaches its slot. The last part is overlaid by what the action passes along. */
export type CallerRow =
  | readonly [slot: EventKey, action: ActionId]
  | {
      [Id in ActionId]: readonly [slot: EventKey, action: Id, defaults?: RunOptionsOf<Id>];
    }[ActionId];

/** Follow-ups of an action. Without a table it has none. */
export const caller = (actions: readonly CallerRow[] = []): InstanceBuilderDI =>
  DI.from('ActionCaller', { actions });

/** The options of a window action, checked against it. Given ones replace the usual ones whole. */
export const windowAction = <Options extends object>(options?: NoInfer<Options>): Options => ({
  windowManager: DI.cfg('WindowManager'),
  backdropManager: DI.cfg('BackdropManager'),
  windowsHelper: DI.cfg('WindowsHelper'),
  actionManager: DI.cfg('ActionManager'),
  backdropLoaderComponentResolver: DI.cfg('BackdropLoaderComponentResolver'),
  // Seconds.
  animations: { loaderDelay: 0.5, showDuration: 0.1, hideDuration: 0.1 },
  caller: caller(),
  rewardManager: DI.cfg('RewardManager'),
  ...options!,
});

/** The options of an action on the window that is open already. */
export const currentWindowAction = <Options extends object>(options?: NoInfer<Options>): Options => ({
  windowManager: DI.cfg('WindowManager'),
  windowsHelper: DI.cfg('WindowsHelper'),
  ...options!,
});

/** Runs another entry of the action table. */
export const proxyAction = <Id extends ActionId>(
  action: Id,
  actionOptions?: RunOptionsOf<Id>,
): InstanceBuilderDI =>
  DI.instance(ProxyAction, {
    action,
    actionOptions: actionOptions ?? {},
    actionManager: DI.cfg('ActionManager'),
  });

/** Finds the event when it is asked for. */
export const eventGameResolver = (eventName: EventName): InstanceBuilderDI =>
  DI.instance(EventGameResolver, DI.cfg('EventGameManager'), eventName);

interface AbTest {
  /** The remote value that says which group the player is in. */
  abTest: string;
  configurators: readonly { group: unknown; configurator: InstanceBuilderDI }[];
}

/** What an experiment changes for the player's group; the first that changes anything ends it. */
export const abTestConfigurator = ({ abTest, configurators }: AbTest): InstanceBuilderDI =>
  DI.instance(CompositeConfigurator, {
    strategy: CompositeConfiguratorStrategy.OneOf,
    configurators: configurators.map(({ group, configurator }) =>
      DI.instance(ConditionalConfigurator, {
        condition: DI.from('RemoteConfigStorageConfiguratorCondition', { key: abTest, value: group }),
        configurator,
      }),
    ),
  });

interface GeneralConfigAbTest extends Pick<AbTest, 'abTest'> {
  configs: readonly (SetGeneralConfigOptions & { group: unknown })[];
}

/** Lets an experiment change the general configuration. */
export const generalConfigAbTestConfigurator = ({
  abTest,
  configs,
}: GeneralConfigAbTest): InstanceBuilderDI =>
  abTestConfigurator({
    abTest,
    configurators: configs.map(({ group, set, allowNewKeys }) => ({
      group,
      configurator: DI.instance(SetGeneralConfigConfigurator, { set: DI.raw(set), allowNewKeys }),
    })),
  });
