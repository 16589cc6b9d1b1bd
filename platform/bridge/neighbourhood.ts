import { type Publication, SocialAdapter, type SocialRequest, UserInfo } from '@quorvane/hostlink';
import { type Neighbour, neighbours } from '#platform/backend/neighbours';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { openCard } from './card';

interface Player {
  /** Id of the account by which the backend knows the player. */
  id: string;
  name?: string;
  photo?: string;
}

/** Stands in for a social network. The player's friends there are the backend's made-up neighbours. */
export class Neighbourhood extends SocialAdapter {
  static override readonly ADAPTER_TYPE = 'neighbourhood';

  constructor(
    private readonly player: Player,
    private readonly friends: readonly Neighbour[] = neighbours,
  ) {
    super();
  }

  override async getUserInfo(): Promise<UserInfo> {
    return new UserInfo(this.player);
  }

  override async getAppFriends(): Promise<UserInfo[]> {
    return this.friends.map((friend) => new UserInfo(friend));
  }

  /** Only returns whom to write to: the game then sends the message itself through the backend. */
  override async sendRequest(_request: SocialRequest, { ids }: { ids: string[] }): Promise<string[]> {
    return ids;
  }

  override share({ message = '' }: Publication): Promise<boolean> {
    const card = openCard({
      title: languageHelper.get('shareQuestion'),
      text: message,
      yes: languageHelper.get('share'),
      no: languageHelper.get('notNow'),
    });
    return card.answer;
  }
}
