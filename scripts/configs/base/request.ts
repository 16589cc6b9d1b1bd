/** The machine's own; looked up at each call, because tests and platforms replace it. */
export const request: typeof fetch = (...args) => fetch(...args);
