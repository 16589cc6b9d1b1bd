import { SocialService } from '@quorvane/hostlink';
import { Message, MessageLimits, type MessageRequest } from '@quorvane/playrig';
import { neighbours } from '#platform/backend/neighbours';
import { Neighbourhood } from '#platform/bridge/neighbourhood';
import type { PlayerSummary } from '#scripts/chart/ServerChartService';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

const ME = 'anna-1962';
/** To how many friends the player can send the same message at once. */
const MOST_RECEIVERS = 5;

/** Returns services that know this many friends, without a backend. Offline, the first `getLimits` fails. */
export function friends(count: number, isOffline = false) {
  let failures = isOffline ? 1 : 0;
  const friendly = neighbours.slice(0, count);
  const me = { id: ME, name: 'Anna', photo: 'resources/characters/Doravi/icons/Doravi-1' };
  const socialService = new SocialService([new Neighbourhood(me, friendly)]);
  socialService.setCurrentAdapter(Neighbourhood.ADAPTER_TYPE);

  let letters = friendly
    .slice(0, 4)
    .map(({ id: userFrom }, index) => ({
      userFrom,
      userTo: ME,
      type: index === 1 ? 'requestEnergy' : 'sendEnergy',
    }))
    .map((letter) => new Message(letter));
  const sent: MessageRequest[] = [];
  const messageService = {
    getMessages: async () => letters,
    async getLimits(types: readonly string[], users: readonly string[]) {
      if (failures-- > 0) throw new Error('No connection');
      const left = (type: string) =>
        users.filter(
          (user) => !sent.some((message) => message.type === type && message.users.includes(user)),
        );
      const limits = types.map((type) => [
        type,
        { messageCount: Math.min(MOST_RECEIVERS, left(type).length), users: left(type) },
      ]);
      return new MessageLimits(Object.fromEntries(limits));
    },
    async send(request: MessageRequest) {
      sent.push(request);
    },
    async read({ type, users }: MessageRequest) {
      letters = letters.filter((letter) => letter.type !== type || !users.includes(letter.userFrom));
    },
  };
  /** The chart has an order of its own. */
  const getFriendsChart = async (ids: readonly string[]): Promise<PlayerSummary[]> =>
    [...ids].reverse().map((id, position) => ({
      _id: id,
      id,
      position,
      resources: { [resourcesEnum.experienceLevel]: 28 - 3 * position },
    }));
  return { socialService, messageService, chartService: { getFriendsChart } };
}
