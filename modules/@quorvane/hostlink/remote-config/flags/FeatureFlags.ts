import { isIn, placeOf, type Range, rangesFor } from './buckets';
import { type Condition, meets } from './conditions';

/** The first rule that applies to a player decides. Field names are the flag service's. */
interface Rule {
  condition?: Condition;
  /** Other flags that must have certain values; an unmet "gate" switches the whole feature off. */
  parentConditions?: readonly { id: string; condition: Condition; gate?: boolean }[];
  /** Keeps experiments apart: the player must be in one of the ranges of every filter. */
  filters?: readonly { seed: string; ranges: readonly Range[]; attribute?: string; hashVersion?: number }[];
  /** The older form of a filter: id, from, to. The seed is the id after two underscores. */
  namespace?: readonly [string, number, number];
  /** The attribute that decides a player's position in the ranges. */
  hashAttribute?: string;
  /** The method that computes the position: 1 or 2. */
  hashVersion?: number;
  /** Another seed gives the players other positions. By default, it is the name of the flag or experiment. */
  seed?: string;
  /** The share of players, from 0 to 1, to whom the rule applies. */
  coverage?: number;

  /** The value for every player that the rule covers. */
  force?: unknown;
  /** The positions of these players. Replaces `coverage`. */
  range?: Range;

  /** The possible values of an experiment, which the following fields describe. */
  variations?: readonly unknown[];
  /** The experiment's name in reports, by default the flag's. */
  key?: string;
  /** The share of players for each variation. */
  weights?: readonly number[];
  /** The positions for each variation. Replaces `weights` and `coverage`. */
  ranges?: readonly Range[];
  /** By variation. With `passthrough`, its players go on to the next rule. */
  meta?: readonly { passthrough?: boolean }[];
}

interface Feature {
  defaultValue?: unknown;
  rules?: readonly Rule[];
}

export type Features = Readonly<Record<string, Feature>>;

/** An experiment in which the player now takes part. */
export interface Experiment {
  key: string;
  variationId: number;
}

/** Evaluates feature flags for one player, entirely on the device. */
export class FeatureFlags {
  private features: Features = {};
  private attributes: Readonly<Record<string, unknown>> = {};
  private readonly reported = new Set<string>();

  /** `onExposure` is called when the player first gets a certain variation of an experiment. */
  constructor(private readonly onExposure: (experiment: Experiment) => void) {}

  setFeatures(features: Features): void {
    this.features = features;
  }

  setAttributes(attributes: object): void {
    this.attributes = { ...attributes };
  }

  /**
   * Null if the flag is unknown, has no value, is switched off by another flag or is in `parentKeys`, the
   * flags that wait for this one.
   */
  evaluate(key: string, parentKeys: readonly string[] = []): unknown {
    const feature = Object.hasOwn(this.features, key) ? this.features[key]! : null;
    if (!feature || parentKeys.includes(key)) return null;
    for (const rule of feature.rules ?? []) {
      const unmet = rule.parentConditions?.find(
        ({ id, condition }) => !meets({ value: this.evaluate(id, [...parentKeys, key]) }, condition),
      );
      if (unmet?.gate) return null;
      if (unmet || !this.concerns(rule)) continue;
      const value = 'force' in rule ? this.forcedValue(rule, key) : this.experimentValue(rule, key);
      if (value !== undefined) return value;
    }
    return feature.defaultValue ?? null;
  }

  private concerns({ condition, filters, namespace, hashAttribute }: Rule): boolean {
    if (condition && !meets(this.attributes, condition)) return false;
    if (filters) {
      return filters.every(({ seed, ranges, attribute, hashVersion = 2 }) => {
        const place = this.place(seed, attribute, hashVersion);
        return place !== null && ranges.some((range) => isIn(place, range));
      });
    }
    if (!namespace) return true;
    const [id, from, to] = namespace;
    const place = this.place(`__${id}`, hashAttribute);
    return place !== null && isIn(place, [from, to]);
  }

  /** Undefined if the rule doesn't cover the player. */
  private forcedValue(rule: Rule, key: string): unknown {
    const { force, range, coverage, seed = key, hashAttribute, hashVersion } = rule;
    if (!range && coverage === undefined) return force;
    const place = this.place(seed, hashAttribute, hashVersion);
    // Otherwise a coverage of 0 would include the players at position 0.
    if (place === null || (!range && coverage === 0)) return undefined;
    return (range ? isIn(place, range) : place <= coverage!) ? force : undefined;
  }

  /** Undefined if the player isn't in the experiment, or takes part but goes on to the next rule. */
  private experimentValue(rule: Rule, feature: string): unknown {
    const {
      variations = [],
      key = feature,
      seed = key,
      hashAttribute,
      hashVersion,
      coverage,
      weights,
    } = rule;
    const place = this.place(seed, hashAttribute, hashVersion);
    if (place === null || variations.length < 2) return undefined;
    const ranges = rule.ranges ?? rangesFor(variations.length, coverage, weights);
    const variationId = ranges.findIndex((range) => isIn(place, range));
    if (variationId < 0) return undefined;
    this.report({ key, variationId }, hashAttribute);
    return rule.meta?.[variationId]?.passthrough ? undefined : variations[variationId];
  }

  /** Null when the player lacks the attribute. */
  private place(seed: string, attribute = 'id', version = 1): number | null {
    const userKey = this.attributes[attribute || 'id'];
    return userKey ? placeOf(seed, String(userKey), version) : null;
  }

  private report(experiment: Experiment, attribute = 'id'): void {
    const who = this.attributes[attribute];
    const mark = JSON.stringify([attribute, who, experiment.key, experiment.variationId]);
    if (this.reported.has(mark)) return;
    this.reported.add(mark);
    try {
      this.onExposure(experiment);
    } catch (error) {
      console.error('Experiment not reported:', error);
    }
  }
}
