export function holdsPanic(answer: Uint8Array): boolean;
