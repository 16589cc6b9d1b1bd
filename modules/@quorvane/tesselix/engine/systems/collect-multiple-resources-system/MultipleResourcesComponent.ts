import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { ResourceAmount } from '../collect-resource-system/CollectSystem';

/** By the names of the resources, or a plain list. */
export type ResourceCollection = Readonly<Record<string, ResourceAmount>> | readonly ResourceAmount[];

/** What its owner is worth. */
export class MultipleResourcesComponent extends Component {
  static override readonly KEY: ComponentKey<MultipleResourcesComponent> = ComponentKeys.multipleResources;

  readonly resources: ResourceCollection;

  constructor({ resources = {} }: { resources?: ResourceCollection } = {}) {
    super();
    this.resources = resources;
  }
}
