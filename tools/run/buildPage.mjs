import { checkSystem, install, makeContent } from './setup.mjs';

checkSystem();
await install();
await makeContent();

const { tsImport } = await import('tsx/esm/api');
const { buildPage } = await tsImport('./build.ts', import.meta.url);
await buildPage();
console.log('The page has been built in dist');
