import type { EmitRefusal, State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';

export interface OnEmitValidatorActionOptions {
  /** The code of the refusal that it answers. */
  validatorError: EmitRefusal['code'];
  builder: GameActionBuilder;
}

/** Answers one reason for which a generator gave nothing. */
export class OnEmitValidatorActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: OnEmitValidatorActionOptions) {
    super({});
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const { validatorError, builder } = this._options;
    const refusals = (states[0]?.data ?? []) as readonly EmitRefusal[];
    return refusals.some(({ code }) => code === validatorError) ? builder.build(...states) : [];
  }
}
