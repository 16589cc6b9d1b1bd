import { type State, TutorialComponent, type World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { Sdks } from '#scripts/sdks/sdks';

export interface TutorialAnalyticsOptions {
  sdks: Pick<Sdks, 'analytics'>;
  world: World;
}

/** Reports how far players come in tutorials. */
export class TutorialAnalyticsActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: TutorialAnalyticsOptions) {
    super({});
  }

  override build(state: State | null): AnimationData[][] {
    const tutorial = this._getTutorial();
    if (state && tutorial) {
      const { key: tutorialName, currentStepIndex: tutorialStep } = tutorial;
      this._options.sdks.analytics.event('game:tutorial', { type: state.type, tutorialName, tutorialStep });
    }
    return [];
  }

  protected _getTutorial(): TutorialComponent | null {
    return this._options.world.getEnabledComponent(TutorialComponent.KEY);
  }
}
