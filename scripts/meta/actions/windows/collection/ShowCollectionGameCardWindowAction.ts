import { WindowComponent } from '@quorvane/playrig';
import { CollectionGameCardInfoLayoutComponent } from '../../../windows/collection/CollectionGameCardInfoLayoutComponent';
import type { CardContent } from '../../../windows/collection/CollectionGameCardLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions, CardContent {}

export class ShowCollectionGameCardWindowAction extends BaseWindowAction<Options> {
  protected override _configureWindow(window: WindowComponent): void {
    const { eventGame, card } = this.options;
    const layout = window.getLayout('content', CollectionGameCardInfoLayoutComponent);
    layout?.setContent({ eventGame, card });
    window.events.once(WindowComponent.EVENT_SHOWN, () => layout?.show());
  }
}
