export { type Backing, MemoryBacking } from './Backing';
export { storage } from './storage';
export { tabNotes } from './tabNotes';
