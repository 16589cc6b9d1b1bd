/** Returns whether the built-in database's answer reports a panic. */
export function holdsPanic(answer: Uint8Array): boolean;
