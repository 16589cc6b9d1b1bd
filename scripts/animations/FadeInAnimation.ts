import { type FadeOptions, FadeToAnimation } from './FadeToAnimation';

export class FadeInAnimation extends FadeToAnimation {
  constructor(options: FadeOptions) {
    super({ ...options, fadeTo: 255 });
  }
}
