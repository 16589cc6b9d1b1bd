import { reportError } from './errors';

/** The phases of a frame, in order. */
export enum Phase {
  Start,
  Update,
  Schedules,
  Motion,
  /** Also clips and particles. */
  Skeletons,
  Layouts,
  /** For what needs the final positions of this frame. */
  AfterUpdate,
  Draw,
}

type FrameStep = (dt: number) => void;

const steps: FrameStep[][] = [[], [], [], [], [], [], [], []];
let frames = 0;
let running = false;

/** Runs a subsystem's step in every frame. Returns a function that removes it. */
export function addFrameStep(phase: Phase, step: FrameStep): () => void {
  steps[phase] = [...steps[phase], step];
  return () => {
    steps[phase] = steps[phase].filter((other) => other !== step);
  };
}

/** Increases with each frame. Timers and actions started during a frame wait for a higher number. */
export function frameNumber(): number {
  return frames;
}

/**
 * Runs one frame. The phases before `Layouts` are skipped while the game is paused. If one of them pauses it,
 * this applies from the next phase on.
 */
export function runFrame(dt: number, isPaused: () => boolean = () => false): void {
  if (running) throw new Error('A frame cannot run inside another one');
  frames++;
  running = true;
  try {
    for (let phase = Phase.Start; phase <= Phase.Draw; phase++) {
      if (phase >= Phase.Layouts || !isPaused()) runPhase(phase, dt);
    }
  } finally {
    running = false;
  }
}

function runPhase(phase: Phase, dt: number): void {
  const list = steps[phase];
  for (let i = 0; i < list.length; i++) {
    try {
      list[i](dt);
    } catch (error) {
      reportError(error);
    }
  }
}
