import { orders } from './orders';

export const SurferWeddingTasksConfig = orders(`
  design-tool-4 | sewing-curtains-4 + garden-tool-4 | tree-apple-4 | plant-flower-4 |
  garden-statue-5 + garden-tool-5 extra | plant-flower-4 | tree-apple-4 + design-tool-4 | garden-tool-5 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-4 | tree-apple-4 |
  sewing-curtains-4 + plant-flower-4 | pinata-candy-4 | cabinet-transport-4 | sewing-curtains-4 |
  tree-apple-4 + garden-tool-4 | plant-flower-4 | garden-tool-5 | design-tool-6 + garden-statue-4 extra |
  design-food-4 | plant-flower-4 + tree-apple-4 | garden-tool-4 | sewing-curtains-4 |
  pinata-candy-4 + cabinet-transport-4 | tree-apple-4 | pinata-candy-4 |
  sewing-curtains-4 + garden-statue-4 | cabinet-transport-4 | garden-tool-5 | tree-apple-4 |
  sewing-curtains-4 + plant-flower-4 | pinata-candy-4 | garden-tool-4 | tree-apple-4 + sewing-curtains-5 |
  cabinet-transport-5 | pinata-candy-4 + plant-flower-4 | garden-tool-5 | garden-statue-4 |
  sewing-curtains-4 + cabinet-transport-3 + plant-flower-3 | pinata-candy-4 | garden-tool-4 |
  garden-statue-4 + design-food-4 | design-tool-4 | cleaning-tool-4 | toilet-paper-4 |
  garden-tool-4 + plant-flower-4 | tree-apple-4 | sewing-curtains-4 | toilet-paper-5 + design-tool-5 extra |
  garden-tool-4 | tree-apple-4 | plant-flower-4 | garden-tool-5 | garden-statue-4 + cleaning-detergent-4 |
  cleaning-tool-4 | plant-flower-4 | design-food-5 | design-tool-5 | pinata-candy-4 | cabinet-transport-5 |
  sewing-curtains-5 | pinata-candy-4 | design-tool-4 | tree-apple-4 + garden-tool-4 | plant-flower-4 |
  cabinet-transport-4 + design-tool-4 | tree-apple-4 | pinata-candy-4 | garden-tool-5 | sewing-curtains-4 |
  plant-flower-4 | tree-apple-4 | garden-statue-4 | garden-tool-5 | garden-tool-4 | tree-apple-4 |
  plant-flower-4 | crane-plumbing-4 | garden-statue-5 + garden-tool-5 extra | tree-apple-4 |
  plant-flower-4 + design-tool-4 | shop-furniture-4 | shop-storage-4 | crane-plumbing-4 + tree-apple-4 |
  shop-furniture-4 | design-food-4 | design-tool-4 + crane-plumbing-4 | tree-apple-4 | toilet-paper-4 |
  toilet-paper-4 | tree-apple-4 | garden-tool-4 | design-tool-4 |
  shop-furniture-6 + crane-plumbing-4 extra | shop-storage-4 | cleaning-tool-4 + plant-flower-4 |
  garden-tool-5 | crane-plumbing-4 | garden-statue-4 + tree-apple-4 | plant-flower-4 | garden-tool-4 |
  tree-apple-4 + toilet-paper-3 + crane-plumbing-3 | plant-flower-4 | shop-storage-4 | crane-plumbing-4 |
  tree-apple-4 | shop-furniture-4 | plant-flower-4 | garden-tool-6 + garden-statue-4 extra |
  crane-plumbing-4 | shop-furniture-5 | plant-flower-4 | garden-tool-4 | tree-apple-4 + garden-statue-4 |
  shop-storage-4 | crane-plumbing-4 | shop-furniture-4 + garden-tool-4 | cleaning-detergent-4 |
  cleaning-tool-4 | crane-plumbing-4 | plant-flower-4 + shop-furniture-3 + cleaning-tool-3 | garden-tool-4 |
  crane-plumbing-4 | garden-statue-5 + shop-furniture-5 extra | garden-tool-5 |
  shop-storage-4 + crane-plumbing-4 | plant-flower-4 | tree-apple-4 | garden-tool-4 + tree-apple-4 |
  shop-furniture-4 | plant-flower-4 | toilet-paper-4 + cleaning-tool-4 | tree-apple-4 |
  cleaning-detergent-4 | cleaning-tool-4 | toilet-paper-4 + garden-tool-4 | crane-plumbing-4 |
  plant-flower-4 | shop-furniture-6 + crane-plumbing-4 extra | toilet-paper-4 |
  shop-storage-4 + garden-tool-4 | cleaning-tool-4 | crane-plumbing-4 |
  tree-apple-4 + garden-statue-3 + garden-tool-3 | plant-flower-4 | garden-tool-5 |
  tree-apple-4 + garden-statue-4 | shop-storage-4 | shop-furniture-4 | crane-plumbing-4 | tree-apple-4 |
  garden-tool-5 | repair-tool-4 | plant-flower-5 + crane-plumbing-4 | tree-apple-4 |
  garden-tool-4 + repair-tool-4 | garden-statue-4 | shop-furniture-4 |
  toilet-paper-4 + crane-plumbing-3 + cleaning-tool-3 | toilet-paper-4 | shop-storage-4 |
  shop-furniture-4 + crane-plumbing-4 | cleaning-detergent-4 | cleaning-tool-4 | crane-plumbing-4 |
  cleaning-tool-4 + shop-furniture-3 + toilet-paper-3 | garden-tool-4 | crane-plumbing-4 |
  plant-flower-5 + tree-apple-4 | garden-tool-5 | garden-statue-4 + shop-furniture-4 | plant-flower-4 |
  tree-apple-4 | garden-tool-6 + garden-statue-4 extra | cleaning-tool-4 | toilet-paper-4 |
  plant-flower-4 + tree-apple-4 | garden-tool-5 | garden-statue-4
`);
