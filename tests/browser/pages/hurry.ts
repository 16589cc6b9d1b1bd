/** Milliseconds of game time between two frames. */
const FRAME = 50;

/** Lets time run as fast as the machine can, without drawing. The page must have a clock. */
export function hurry(): void {
  const clock = window.playClock!;
  clock.stop();
  const pass = () => {
    clock.pass(FRAME);
    setTimeout(pass);
  };
  pass();
}
