import { FacebookInstantLauncher } from './FacebookInstantLauncher';

/** The game's own progress shows once the platform's loading screen is gone. */
export class HMFacebookInstantLauncher extends FacebookInstantLauncher {
  private isCompleted = false;

  override async complete(): Promise<void> {
    await super.complete();
    this.isCompleted = true;
  }

  override hasLoadingProgress(): boolean {
    return this.isCompleted;
  }
}
