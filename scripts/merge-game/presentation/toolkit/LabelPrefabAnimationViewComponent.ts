import {
  type Color,
  Component,
  component,
  type Label,
  type LabelOutline,
  record,
  WHITE,
} from '@quorvane/stage';

export class LabelColorSettings {
  colorKey = '';
  labelColor: Color = WHITE;
  outlineColor: Color = WHITE;

  constructor(fields: Partial<LabelColorSettings> = {}) {
    Object.assign(this, fields);
  }
}
record(LabelColorSettings);

/** The text of something that pops up over the board. */
@component('LabelPrefabAnimationViewComponent')
export class LabelPrefabAnimationViewComponent extends Component {
  _label: Label | null = null;
  _labelOutline: LabelOutline | null = null;
  _colorSettings: LabelColorSettings[] = [];

  setLabelValue(text: string): void {
    if (this._label) this._label.string = text;
  }

  /** Resources come as numbers, the settings have texts. */
  setColor(key: string | number): void {
    const colors = this._colorSettings.find(({ colorKey }) => colorKey === String(key));
    if (!colors) return;
    if (this._label) this._label.node.color = colors.labelColor;
    if (this._labelOutline) this._labelOutline.color = colors.outlineColor;
  }
}
