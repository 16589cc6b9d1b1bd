export * from './build';
export { Component } from './Component';
export { Change, markChanged, takeChanges } from './changes';
export { cloneNode, record } from './clone';
export * from './groups';
export { Node } from './Node';
export {
  type AbstractComponentClass,
  type ComponentClass,
  component,
  componentByName,
  componentName,
} from './registry';
export { findNode } from './running';
