import { orders } from './orders';

export const CaptainJettyTasksConfig = orders(`
  design-tool-3 | toilet-paper-5 + tree-apple-4 | toilet-paper-5 | design-tool-3 | toilet-paper-5 |
  design-tool-3 | tree-apple-4 | tree-apple-4 | toilet-paper-5 | design-tool-3 |
  cleaning-detergent-5 + cleaning-tool-5 | tree-apple-4 | design-food-5 | plant-flower-4 | garden-tool-5

  design-tool-6 | toilet-paper-5 + garden-tool-5 | tree-apple-4 + design-tool-3 | cleaning-tool-3 |
  toilet-paper-5 | design-tool-3 | tree-apple-4 | cleaning-tool-3 | toilet-paper-5 | garden-tool-3 |
  tree-apple-4 | plant-flower-4 | garden-statue-4 + design-tool-3 | toilet-paper-4 |
  tree-apple-4 + plant-flower-3

  shop-furniture-3 | toilet-paper-5 + tree-apple-4 | toilet-paper-5 | shop-furniture-4 |
  tree-apple-4 + garden-tool-3 | toilet-paper-4 | tree-apple-4 + cleaning-tool-4 | garden-statue-4 |
  toilet-paper-4 + garden-tool-3 | tree-apple-4 | shop-furniture-6 | crane-plumbing-3 | plant-flower-5 |
  garden-tool-3 | garden-statue-5

  garden-tool-3 | toilet-paper-5 + garden-tool-6 | tree-apple-4 + garden-tool-3 | toilet-paper-4 |
  crane-plumbing-4 + tree-apple-3 | plant-flower-3 | toilet-paper-5 | tree-apple-4 | crane-plumbing-5 |
  shop-storage-3 | toilet-paper-5 + tree-apple-4 | shop-furniture-3 | crane-plumbing-4 + plant-flower-3 |
  garden-tool-3 | shop-furniture-5

  tree-apple-3 | toilet-paper-5 + garden-tool-4 | toilet-paper-5 | shop-storage-3 |
  tree-apple-4 + plant-flower-3 | toilet-paper-4 | tree-apple-4 + shop-storage-4 | crane-plumbing-3 |
  toilet-paper-4 + tree-apple-3 | garden-tool-4 | garden-statue-5 + plant-flower-4 | garden-tool-3 |
  garden-tool-5 + plant-flower-3 | shop-furniture-4 | crane-plumbing-5

  repair-tool-6 | shop-furniture-5 + toilet-paper-4 | shop-storage-4 + repair-tool-3 | repair-tool-3 |
  shop-furniture-5 | toilet-paper-4 | cleaning-tool-6 | toilet-paper-4 | cleaning-detergent-5 |
  cleaning-tool-3 | crane-plumbing-5 | toilet-paper-4 | shop-storage-4 + shop-furniture-3 |
  cleaning-tool-4 | crane-plumbing-4 + shop-furniture-3

  shop-furniture-3 | toilet-paper-5 | crane-plumbing-4 + repair-tool-3 | shop-furniture-4 |
  toilet-paper-4 + crane-plumbing-3 | cleaning-tool-3 | shop-furniture-5 + toilet-paper-4 |
  cleaning-tool-5 | repair-tool-4 + cleaning-detergent-3 | toilet-paper-3 |
  cleaning-tool-5 + crane-plumbing-4 | shop-furniture-3 | shop-storage-4 + cleaning-detergent-3 |
  crane-plumbing-3 | repair-lighting-4 + repair-tool-3
`);
