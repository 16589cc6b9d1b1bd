import { Button, Component, component, NodeEvent, reportError } from '@quorvane/stage';
import { service } from '#scripts/common/services';

/** Reports taps on its node to analytics. */
@component('NodeAnalyticsComponent', { menu: 'Ruzid/Common/Components/NodeAnalyticsComponent' })
export class NodeAnalyticsComponent extends Component {
  _key = '';
  /** Tells things with the same key apart, such as offers. */
  _info = '';

  /** Subscribes before the button's own control, which blocks the button on a tap. */
  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_END, this.#report, this);
  }

  setKey(key: string): void {
    this._key = key;
  }

  setPostfix(text: string): void {
    this._key += text;
  }

  setInfo(text: string): void {
    this._info = text;
  }

  #report(): void {
    const button = this.getComponent(Button);
    if (button && !(button.interactable && button.enabled)) return;
    const { _key: key, _info: info } = this;
    const record = { key, ...(info && { info }), type: 'node', eventType: 'touchEnd' };
    service('AnalyticsHandler').handle(record).catch(reportError);
  }
}
