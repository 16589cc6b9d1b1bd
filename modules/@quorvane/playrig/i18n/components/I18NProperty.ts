import { record } from '@quorvane/stage';

/** The base of a component's settings for one language. */
@record
export class I18NProperty {
  constructor(public languageCode = '') {}
}
