import { SceneHolder } from '@quorvane/playrig';
import { make, type Node } from '@quorvane/stage';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';

/** Gives nodes names by which lessons can point at them. */
export const targets = (places: Readonly<Record<string, Node>>): TargetComponent =>
  make(TargetComponent, {
    _holders: Object.entries(places).map(([name, place]) => new SceneHolder(name, place)),
  });
