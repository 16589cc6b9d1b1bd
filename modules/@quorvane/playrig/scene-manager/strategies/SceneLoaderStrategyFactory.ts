import { AbstractFactory } from '@quorvane/corebits';
import type { SceneLoaderStrategy } from './SceneLoaderStrategy';

export class SceneLoaderStrategyFactory extends AbstractFactory<SceneLoaderStrategy> {}
