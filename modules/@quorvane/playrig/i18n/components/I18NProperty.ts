import { record } from '@quorvane/stage';

/** The base of what a component may hold for each language. */
@record
export class I18NProperty {
  constructor(public languageCode = '') {}
}
