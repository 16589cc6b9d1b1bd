const ONE_SYSTEM = [
  // Windows can only start programs directly, but these are scripts for its shell.
  /\b(?:spawn|execFile)(?:Sync)?\(\s*['"`](?:npm|npx)\b/,
  /['"`/]\.bin\b/,
  // These names have backslashes on Windows. `filesBelow` avoids this.
  /readdirSync\([^;]*recursive: true/,
];

/** Returns code that works on this system but fails on another. */
export function findUnportableCode(file: string, text: string): string[] {
  if (file === 'tools/run/filesBelow.ts' || file.startsWith('tools/lint/')) return [];
  return ONE_SYSTEM.flatMap((pattern) => text.match(pattern)?.[0] ?? []).map((found) => `${file}: ${found}`);
}
