import { ContentWindowLayoutComponent } from '@quorvane/playrig';
import { componentByName, make, type Node } from '@quorvane/stage';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';
import { ribbon } from '../ribbon';

/** A ribbon whose title follows the player's language. */
export function gameHeader(...look: Parameters<typeof ribbon>): Node {
  const header = ribbon(...look);
  const title = header.child('title')!;
  // Some tests run without the component that shows the game's texts.
  if (componentByName('languageTranslator')) title.addComponent('languageTranslator');
  header.removeComponent(header.getComponent(ContentWindowLayoutComponent)!);
  return header.attach(make(HeaderWindowLayoutComponent, { _title: localisedLabelOn(title) }));
}
