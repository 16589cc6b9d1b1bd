import { pause } from '#scripts/common/waits';
import { ViralModule, type ViralOptions } from './ViralModule';

interface MockViralOptions extends ViralOptions {
  usersAmount?: number;
  /** The player's place in the chart, from 0. */
  selfPosition?: number;
}

/** Milliseconds that a social network takes to answer. */
const NETWORK_DELAY = 500;

/**
 * Invents friends, to try out the interface without a social network. No message reaches them. Not used yet.
 */
export class MockViralModule extends ViralModule {
  private readonly usersAmount: number;
  private readonly selfPosition: number;

  constructor({ usersAmount = 20, selfPosition = 2, ...options }: MockViralOptions) {
    super(options);
    this.usersAmount = usersAmount;
    this.selfPosition = selfPosition;
  }

  protected override async requestUsers(): Promise<void> {
    this.users.clear();
    for (let position = 0; position < this.usersAmount; position++) {
      const isSelf = position === this.selfPosition;
      const id = isSelf ? this.playerId : String(position);
      const name = isSelf ? 'Self Name' : `Friend Name ${position}`;
      this.users.set(id, { id, name, level: this.usersAmount - position, position, socialId: '' });
    }
  }

  protected override async sendSocialRequest(type: string, socialId: string): Promise<readonly string[]> {
    await pause(NETWORK_DELAY);
    return super.sendSocialRequest(type, socialId);
  }
}
