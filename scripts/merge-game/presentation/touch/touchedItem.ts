import {
  type Entity,
  Input,
  type InputState,
  type State,
  type StateKey,
  type World,
} from '@quorvane/tesselix/engine';

export interface TouchAnswerOptions {
  world: World;
  /** Nothing is shown in passes that have one of them. */
  skipOnStates?: readonly StateKey[];
}

export interface TouchedItem {
  item: Entity;
  type: 'raw' | 'drop' | 'drag';
}

const TOUCHES = [Input.TYPE_RAW, Input.TYPE_DROP, Input.TYPE_DRAG] as const;

/** What lies under the finger, or where it let go. */
export function touchedItem(
  state: State<Partial<InputState>> | null,
  { world, skipOnStates = [] }: TouchAnswerOptions,
): TouchedItem | null {
  const input = state?.data?.input?.currentInput;
  const type = TOUCHES.find((touch) => touch === input?.type);
  const item = input?.data.cell?.getEntity();
  if (!type || !item || skipOnStates.some((key) => world.hasState(key))) return null;
  return { item, type };
}
