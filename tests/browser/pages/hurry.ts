/** Milliseconds of the game between two frames. */
const FRAME = 50;

/** From now on time runs as fast as the machine can, and nobody sees anything. The page has to have a clock. */
export function hurry(): void {
  const clock = window.playClock!;
  clock.stop();
  const pass = () => {
    clock.pass(FRAME);
    setTimeout(pass);
  };
  pass();
}
