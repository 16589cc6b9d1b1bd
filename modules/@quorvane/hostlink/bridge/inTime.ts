/** The answer, or a failure when none comes: outside parties sometimes forget to answer. */
export async function inTime<T>(answer: Promise<T>, seconds: number, question: string): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`No answer to ${question}`)), seconds * 1000);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(timer);
  }
}
