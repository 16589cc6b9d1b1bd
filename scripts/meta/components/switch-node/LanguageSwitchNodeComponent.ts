// Not used yet.

import { component, record, storage } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { NodeCaseComponent, positionIn, SwitchNodeComponent } from './SwitchNodeComponent';

const positionOf = (locale: string): number | undefined =>
  positionIn(config.general.availableLanguagesLocales, locale);

@record
export class LanguageNodeCaseComponent extends NodeCaseComponent {
  constructor(
    key: number = positionOf(config.general.defaultLanguageLocale) ?? 0,
    node: NodeCaseComponent['node'] = null,
  ) {
    super(key, node);
  }
}

/** Picks a node by the language that the player has chosen. */
@component('LanguageSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Language' })
export class LanguageSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: LanguageNodeCaseComponent[] = [];

  protected override _getCurrentCaseKey(): number | undefined | null {
    const locale = storage.get('language');
    return locale ? positionOf(locale) : null;
  }
}
