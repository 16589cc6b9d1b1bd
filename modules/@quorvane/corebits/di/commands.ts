import { type AnyClass, type AnyFunction, isPlainRecord, type PlainRecord } from '../types';
import { InstanceObjectDI, InstanceRawDI } from './markers';

/** The result of running a recipe's commands. */
export interface Construction {
  args: unknown[];
  ctor?: AnyClass | AnyFunction;
  singleton?: boolean;
  /** `ctor` is called as a plain function, and its result is the object. */
  closure?: boolean;
}

export type RecipeCommand =
  | { type: 'setValue'; options: { property: keyof Construction; value: unknown } }
  | { type: 'setArgValue'; options: { index: number; value: unknown; merge: boolean } }
  | { type: 'addArgs'; options: { args: readonly unknown[] } };

/** `isRecipe` is a parameter because importing `InstanceBuilderDI` here would make an import cycle. */
export function runCommands(
  commands: readonly RecipeCommand[],
  isRecipe: (value: unknown) => boolean,
): Construction {
  const construction: Construction = { args: [] };
  for (const command of commands) {
    switch (command.type) {
      case 'setValue':
        // Copied, since later commands change `args`, and the recipe can run again.
        Object.assign(construction, { [command.options.property]: copyOneLevel(command.options.value) });
        break;
      case 'setArgValue': {
        const { index, value, merge } = command.options;
        const current = construction.args[index];
        // An argument that is a recipe can't be replaced or merged with.
        if (isRecipe(current)) break;
        construction.args[index] = merge ? overlay(current, value) : value;
        break;
      }
      case 'addArgs':
        construction.args.push(...command.options.args);
        break;
      default:
        throw new Error(`Unknown command ${(command as { type: unknown }).type}`);
    }
  }
  return construction;
}

export function copyOneLevel(value: unknown): unknown {
  if (Array.isArray(value)) return [...value];
  return isPlainRecord(value) ? { ...value } : value;
}

/** Merges records. Any other value replaces the current one; `undefined` keeps it. */
function overlay(current: unknown, value: unknown): unknown {
  if (value === undefined) return current;
  if (!isPlainRecord(value)) return value;
  return { ...entriesOf(current), ...value };
}

function entriesOf(value: unknown): PlainRecord {
  if (isPlainRecord(value)) return value;
  if (value instanceof InstanceObjectDI) return value.value;
  if (value instanceof InstanceRawDI && isPlainRecord(value.value)) return wrapEntries(value.value);
  return {};
}

/** Marks each entry as raw, so that the record itself can be merged with others. */
export function wrapEntries(record: PlainRecord): PlainRecord {
  const copy: PlainRecord = { ...record };
  for (const name of Reflect.ownKeys(copy) as string[]) copy[name] = new InstanceRawDI(copy[name]);
  return copy;
}
