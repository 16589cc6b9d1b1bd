/** Resolves with the answer, or fails after `seconds`: outside services sometimes never answer. */
export async function withTimeout<T>(answer: Promise<T>, seconds: number, question: string): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`Timed out: ${question}`)), seconds * 1000);
  });
  try {
    return await Promise.race([answer, timeout]);
  } finally {
    clearTimeout(timer);
  }
}
