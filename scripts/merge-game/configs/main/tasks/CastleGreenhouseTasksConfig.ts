import { orders } from './orders';

export const CastleGreenhouseTasksConfig = orders(`
  shop-furniture-4 | cleaning-tool-5 | toilet-paper-4 | crane-plumbing-4 |
  cleaning-detergent-5 + toilet-paper-5 extra | cleaning-tool-5 | design-tool-4 + shop-furniture-4 |
  tree-apple-4 | garden-tool-5 | plant-flower-4 + toilet-paper-4 | tree-apple-4 | garden-tool-4 |
  garden-statue-4 + plant-flower-4 | cleaning-tool-4 | tree-apple-4 | toilet-paper-4 |
  garden-tool-4 + tree-apple-4 | plant-flower-4 | cleaning-tool-4 | toilet-paper-6 + garden-tool-4 extra |
  cleaning-detergent-4 | cleaning-tool-4 + garden-statue-4 | crane-plumbing-4 | shop-furniture-4 |
  tree-apple-4 + garden-tool-5 | plant-flower-4 | garden-statue-4 | crane-plumbing-4 + tree-apple-4 |
  garden-tool-5 | plant-flower-4 | tree-apple-4 | cleaning-tool-4 + garden-tool-4 | crane-plumbing-4 |
  shop-furniture-4 | shop-storage-6 + shop-furniture-6 extra | shop-furniture-5 |
  crane-plumbing-4 + plant-flower-3 + cleaning-tool-3 | garden-statue-4 | garden-tool-4 |
  crane-plumbing-4 + shop-furniture-3 + tree-apple-3 | plant-flower-4 | garden-tool-5 |
  garden-statue-4 + crane-plumbing-4 | design-food-4 | design-tool-4 | garden-tool-5 |
  crane-plumbing-4 + plant-flower-4 | tree-apple-4 | shop-furniture-4 |
  design-tool-6 + crane-plumbing-4 extra | tree-apple-4 | plant-flower-4 + shop-furniture-4 |
  garden-tool-4 | design-food-4 | crane-plumbing-4 + tree-apple-4 | garden-statue-4 | cleaning-tool-4 |
  cleaning-detergent-4 + toilet-paper-4 | cleaning-tool-4 | toilet-paper-4 | crane-plumbing-4 |
  shop-furniture-5 | cleaning-tool-4 | toilet-paper-4 | garden-tool-5 + crane-plumbing-5 extra |
  toilet-paper-4 | cleaning-tool-4 + tree-apple-3 + shop-storage-3 | cleaning-detergent-4 | toilet-paper-4 |
  cleaning-tool-4 + garden-statue-4 | garden-tool-4 | plant-flower-4 | plant-flower-4 + tree-apple-4 |
  garden-statue-4 | garden-tool-5 | tree-apple-4 | garden-tool-4 + cleaning-tool-4 | plant-flower-4 |
  toilet-paper-4 | tree-apple-4 + toilet-paper-4 | cleaning-tool-4 | cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 | crane-plumbing-5 | shop-furniture-4 | shop-storage-4 |
  garden-tool-4 + cleaning-tool-3 + shop-furniture-3 | toilet-paper-4 | crane-plumbing-4 |
  shop-furniture-5 | toilet-paper-4 + cleaning-tool-3 + crane-plumbing-3 | shop-storage-4 |
  shop-furniture-4 | garden-statue-6 + garden-tool-6 extra | garden-tool-6 extra | plant-flower-5 |
  tree-apple-4 | cleaning-tool-4 | plant-flower-4 + tree-apple-4 | garden-tool-4 | crane-plumbing-4 |
  toilet-paper-4 + plant-flower-3 + tree-apple-3 | repair-tool-4 | repair-lighting-4 | plant-flower-4 |
  repair-tool-4 + garden-tool-3 + tree-apple-3 | shop-furniture-4 | plant-flower-4 |
  tree-apple-4 + crane-plumbing-5 | shop-furniture-4 | garden-tool-4 + shop-storage-3 + tree-apple-3 |
  crane-plumbing-4 | shop-furniture-5 | toilet-paper-5 | cleaning-tool-4 | shop-storage-4 | tree-apple-4 |
  repair-tool-4 | toilet-paper-4
`);
