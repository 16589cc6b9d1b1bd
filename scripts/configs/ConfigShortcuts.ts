import { DI, type EventKey, type InstanceBuilderDI } from '@quorvane/corebits';
import { type ActionId, ProxyAction, type RunOptionsOf } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import { ConditionalConfigurator } from '#scripts/configurator/ConditionalConfigurator';
import { CompositeConfigurator, CompositeConfiguratorStrategy } from '#scripts/configurator/Configurator';
import {
  SetGeneralConfigConfigurator,
  type SetGeneralConfigOptions,
} from '#scripts/configurator/SetGeneralConfigConfigurator';
import { EventGameResolver } from '#scripts/meta/modules/events/EventGameResolver';
import type { EventName } from './event-games/EventNames';

/**
 * An action that runs when another one reaches `slot`. Options that the other one passes along override
 * `defaults`. The first form also takes an id that is only known while the game runs.
 */
export type CallerRow =
  | readonly [slot: EventKey, action: ActionId]
  | {
      [Id in ActionId]: readonly [slot: EventKey, action: Id, defaults?: RunOptionsOf<Id>];
    }[ActionId];

/** The follow-ups of an action; none by default. */
export const caller = (actions: readonly CallerRow[] = []): InstanceBuilderDI =>
  DI.from('ActionCaller', { actions });

/**
 * The options of a window action, checked against its type. A given option replaces the default as a whole.
 */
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

interface FriendsMessage {
  title?: TextKey;
  message: TextKey;
  /** Address of the picture. */
  image: string;
}

/** A message to friends, in the player's language. */
export const socialRequest = (data: FriendsMessage): InstanceBuilderDI =>
  DI.from('SocialRequest').addArgs(data);

/** Looks up the event only when it is needed. */
export const eventGameResolver = (eventName: EventName): InstanceBuilderDI =>
  DI.instance(EventGameResolver, DI.cfg('EventGameManager'), eventName);

interface AbTest {
  /** The remote value that names the player's group. */
  abTest: string;
  configurators: readonly { group: unknown; configurator: InstanceBuilderDI }[];
}

/**
 * Applies an experiment's changes for the player's group. Stops after the first entry that changes anything.
 * Not used yet.
 */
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

/** Lets an experiment change the general configuration. Not used yet. */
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
