import { orders } from './orders';

export const SurferIslandTasksConfig = orders(`
  shop-furniture-5 | crane-plumbing-4 + toilet-paper-4 | tree-apple-4 | crane-plumbing-4 |
  toilet-paper-5 + shop-furniture-4 | toilet-paper-4 | tree-apple-4 + garden-tool-6 extra | plant-flower-5 |
  garden-statue-4 | crane-plumbing-4 + tree-apple-4 | garden-tool-5 | plant-flower-4 |
  garden-statue-4 + crane-plumbing-3 + tree-apple-3 | toilet-paper-4 | plant-flower-4 | toilet-paper-4 |
  toilet-paper-5 | crane-plumbing-4 | tree-apple-4 | garden-tool-6 + plant-flower-4 extra | toilet-paper-4 |
  crane-plumbing-4 + garden-statue-4 | tree-apple-4 | plant-flower-4 | garden-tool-5 | toilet-paper-4 |
  garden-statue-4 | tree-apple-4 + plant-flower-4 | repair-lighting-4 | repair-tool-4 | toilet-paper-4 |
  tree-apple-4 + plant-flower-4 | toilet-paper-4 | garden-statue-4 | garden-tool-6 + tree-apple-4 extra |
  plant-flower-4 | toilet-paper-4 + garden-statue-4 | garden-tool-4 | repair-tool-4 |
  plant-flower-4 + tree-apple-3 + toilet-paper-3 | garden-tool-4 | repair-lighting-4 |
  repair-tool-4 + tree-apple-4 | crane-plumbing-4 | shop-furniture-4 | toilet-paper-4 |
  tree-apple-4 + shop-furniture-3 + crane-plumbing-3 | repair-tool-4 | toilet-paper-4 |
  plant-flower-5 + garden-tool-5 extra | garden-statue-4 | garden-tool-5 + toilet-paper-4 | plant-flower-4 |
  tree-apple-4 | shop-storage-4 + garden-statue-3 + shop-furniture-3 | crane-plumbing-4 | tree-apple-4 |
  toilet-paper-4 + garden-tool-3 + plant-flower-3 | repair-tool-4 | tree-apple-4 | toilet-paper-4 |
  tree-apple-4 + garden-tool-3 + plant-flower-3 | toilet-paper-4 | shop-furniture-4 |
  tree-apple-4 + garden-tool-5 | garden-statue-5 | plant-flower-5 | toilet-paper-4 | tree-apple-4 |
  garden-tool-5 + garden-statue-4 | plant-flower-4 | toilet-paper-4 | repair-lighting-5 | repair-tool-5 |
  repair-tool-5
`);
