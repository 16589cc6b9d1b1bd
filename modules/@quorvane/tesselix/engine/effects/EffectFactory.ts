import { AbstractFactory } from '@quorvane/corebits';
import type { Effect } from './Effect';

export class EffectFactory extends AbstractFactory<Effect> {}
