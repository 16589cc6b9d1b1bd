/** Offers a newer version of the game from inside the game. */
export class AppUpdateManager {
  constructor(private readonly isUpdateAvailable = true) {}

  async hasAppUpdate(): Promise<boolean> {
    return this.isUpdateAvailable;
  }

  async runAppUpdate(): Promise<void> {
    console.log('Success app update');
  }
}
