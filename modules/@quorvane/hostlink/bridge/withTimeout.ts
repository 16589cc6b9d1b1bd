/** Seconds. Waiting in steps leaves out the time for which the phone is put away: the page stands still then. */
const STEP = 1;

/** Resolves with the answer, or fails after `seconds`: outside services sometimes never answer. */
export async function withTimeout<T>(answer: Promise<T>, seconds: number, question: string): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    const wait = (left: number): void => {
      timer = setTimeout(
        () => (left > STEP ? wait(left - STEP) : reject(new Error(`Timed out: ${question}`))),
        Math.min(left, STEP) * 1000,
      );
    };
    wait(seconds);
  });
  try {
    return await Promise.race([answer, timeout]);
  } finally {
    clearTimeout(timer);
  }
}
