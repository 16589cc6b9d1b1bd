import { FacebookInstantLauncher } from './FacebookInstantLauncher';

/** Lets the game show its own loading bar once the platform's loading screen is gone. */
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
