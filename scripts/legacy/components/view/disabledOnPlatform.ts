import { Component, component } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import {
  type BuildPlatform,
  APP_BUILD_PLATFORM as platforms,
} from '#scripts/configs/general/platformConfigConstants';

/** Hides its node on the platforms that are set. Not used yet. */
@component('disabledOnPlatform')
export class disabledOnPlatform extends Component {
  fb = false;
  fbWeb = false;
  ok = false;
  other = false;
  vk = false;
  website = false;

  override onLoad(): void {
    const unwanted: (BuildPlatform | false)[] = [
      this.fb && platforms.FBInstant,
      this.fbWeb && platforms.FBWeb,
      this.ok && platforms.Odnoklassniki,
      this.other && platforms.Other,
      this.vk && platforms.Vkontakte,
      this.website && platforms.Website,
    ];
    if (unwanted.includes(config.currentPlatform)) this.node.active = false;
  }
}
