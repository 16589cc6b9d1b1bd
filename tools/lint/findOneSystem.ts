const ONE_SYSTEM = [
  // Windows starts only programs, and these are scripts for its shell.
  /\b(?:spawn|execFile)(?:Sync)?\(\s*['"`](?:npm|npx)\b/,
  /['"`/]\.bin\b/,
  // Windows writes these names in its own way: `filesBelow` does not.
  /readdirSync\([^;]*recursive: true/,
];

/** What runs here and fails on another system. */
export function findOneSystem(file: string, text: string): string[] {
  if (file === 'tools/run/filesBelow.ts' || file.startsWith('tools/lint/')) return [];
  return ONE_SYSTEM.flatMap((pattern) => text.match(pattern)?.[0] ?? []).map((found) => `${file}: ${found}`);
}
