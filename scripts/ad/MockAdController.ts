/** For a kind of ad that this build doesn't show. */
export class MockAdController {
  async showAd(): Promise<boolean> {
    return false;
  }
}
