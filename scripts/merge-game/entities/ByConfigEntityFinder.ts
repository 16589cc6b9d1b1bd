import { type Entity, EntityFinder, type EntityQuery, TaskPartComponent } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { MergeItemDefinition } from '#scripts/legacy/components/services/MergeItemDefinition';

/** Only the first bound that is set and not 0 counts. */
export interface LevelBound {
  lt?: number;
  lte?: number;
  gt?: number;
  gte?: number;
}

export interface ConfigEntityQuery extends EntityQuery {
  line?: string;
  /** Templates that the item's definition must name. */
  templates?: string[];
  level?: LevelBound;
  /** Whether an order that is shown asks for the item. */
  isWanted?: boolean;
}

type Test = (entity: Entity, definition: MergeItemDefinition | undefined) => boolean;

const isWithin = (level: number, { lt, lte, gt, gte }: LevelBound): boolean => {
  if (lt) return level < lt;
  if (lte) return level <= lte;
  if (gt) return level > gt;
  return Boolean(gte) && level >= gte!;
};

/** Also finds items by their configuration. */
export class ByConfigEntityFinder extends EntityFinder {
  protected override _getPredicate(query: ConfigEntityQuery): (entity: Entity) => boolean {
    const tests = this._getTests(query);
    // Old tutorials rely on only the first test being applied.
    const usedTests = query.compositeComponentsCondition ? tests : tests.slice(0, 1);
    return (entity) => {
      if (query.type && query.type !== entity.type) return false;
      const definition =
        usedTests.length > 0 ? service('mergeHelper').getMergeItemConfig(entity.type) : undefined;
      return usedTests.every((test) => test(entity, definition));
    };
  }

  /** The tests that the query asks for, most important first. */
  private _getTests(query: ConfigEntityQuery): Test[] {
    const {
      enabledComponents = [],
      disabledComponents = [],
      templates = [],
      level = {},
      line,
      isWanted,
    } = query;
    const tests: Test[] = [];
    if (enabledComponents.length > 0) {
      tests.push((entity) => this._isEntityHasEnabledComponents(entity, enabledComponents));
    }
    if (disabledComponents.length > 0) {
      tests.push((entity) => this._isEntityHasDisabledComponents(entity, disabledComponents));
    }
    if (templates.length > 0) {
      tests.push((_entity, definition) => templates.every((template) => Boolean(definition?.[template])));
    }
    if (Object.keys(level).length > 0) {
      tests.push((_entity, definition) => isWithin(definition?.level ?? Number.NaN, level));
    }
    if (line) tests.push((_entity, definition) => definition?.entityLine === line);
    if (isWanted !== undefined) {
      tests.push(
        (entity) => (entity.getEnabledComponent(TaskPartComponent.KEY)?.isActive ?? false) === isWanted,
      );
    }
    return tests;
  }
}
