import { orders } from './orders';

export const SurferWeddingTasksConfig = orders(`
  tree-apple-4 | sewing-curtains-5 + pinata-candy-5 | cabinet-transport-5 + tree-apple-4 |
  sewing-curtains-4 | pinata-candy-4 + cabinet-transport-4 | tree-apple-4 |
  sewing-curtains-5 + cabinet-transport-5 | pinata-candy-4 | plant-flower-4 + garden-tool-4 |
  cabinet-transport-5 | design-tool-6 + plant-flower-4 | pinata-candy-4 | design-food-4 + garden-tool-4 |
  plant-flower-4 | garden-statue-4 + sewing-curtains-4

  pinata-candy-4 | garden-tool-6 + sewing-curtains-4 | garden-statue-5 | plant-flower-4 |
  garden-tool-5 + tree-apple-3 + pinata-candy-3 | plant-flower-4 | tree-apple-4 + garden-tool-4 |
  cabinet-transport-4 | plant-flower-4 + tree-apple-4 | design-food-4 | design-tool-6 + sewing-curtains-4 |
  cabinet-transport-5 | pinata-candy-5 | design-food-4 | sewing-curtains-4 + cabinet-transport-4

  toilet-paper-4 | tree-apple-4 + garden-tool-5 | garden-statue-4 + toilet-paper-4 | garden-tool-4 |
  cleaning-tool-4 + cleaning-detergent-3 + design-food-3 | garden-tool-4 |
  cleaning-tool-6 + toilet-paper-4 | design-tool-4 | cleaning-detergent-4 + cleaning-tool-4 |
  toilet-paper-4 | design-food-6 + design-tool-6 | design-tool-5 | plant-flower-5 | tree-apple-4 |
  tree-apple-4

  design-tool-5 | tree-apple-4 + garden-tool-4 | toilet-paper-4 + plant-flower-4 | design-tool-4 |
  garden-tool-4 + garden-statue-4 | tree-apple-4 | garden-tool-6 + plant-flower-5 | garden-statue-4 |
  tree-apple-4 + garden-tool-4 | plant-flower-4 | garden-statue-5 + tree-apple-4 | design-tool-4 |
  plant-flower-4 + design-food-3 + cleaning-detergent-3 | toilet-paper-4 | cleaning-tool-4 + toilet-paper-4

  garden-tool-6 | tree-apple-4 + garden-tool-5 | plant-flower-4 + tree-apple-4 | garden-statue-4 |
  garden-tool-5 + plant-flower-4 | garden-tool-6 | tree-apple-4 + garden-statue-4 | plant-flower-4 |
  toilet-paper-4 + cleaning-tool-4 | tree-apple-4 | garden-statue-5 + toilet-paper-5 | cleaning-tool-4 |
  cleaning-detergent-4 + design-tool-4 | plant-flower-4 | cleaning-tool-4 + toilet-paper-4

  garden-tool-6 | tree-apple-4 + cleaning-tool-5 | toilet-paper-4 + garden-tool-5 | tree-apple-4 |
  crane-plumbing-4 + shop-furniture-4 | toilet-paper-4 | tree-apple-4 + cleaning-tool-4 | garden-tool-4 |
  shop-storage-4 + shop-furniture-3 + cleaning-detergent-3 | toilet-paper-4 |
  cleaning-tool-5 + crane-plumbing-5 | shop-furniture-5 | cleaning-detergent-4 + shop-storage-4 |
  plant-flower-4 | garden-statue-5

  garden-tool-6 | toilet-paper-5 + plant-flower-5 | tree-apple-4 | garden-tool-4 | cleaning-tool-5 |
  tree-apple-4 | shop-furniture-5 + garden-tool-5 | tree-apple-4 | cleaning-tool-4 + cleaning-detergent-4 |
  plant-flower-4 | crane-plumbing-5 + shop-furniture-4 | garden-tool-4 | plant-flower-4 + shop-storage-4 |
  shop-furniture-4 | crane-plumbing-4 + shop-furniture-3 + shop-storage-3

  shop-furniture-5 | tree-apple-4 + crane-plumbing-4 | garden-tool-5 | shop-furniture-4 |
  plant-flower-4 + tree-apple-3 + crane-plumbing-3 | tree-apple-4 | garden-statue-5 + garden-tool-5 |
  crane-plumbing-4 | shop-furniture-5 + shop-storage-4 | tree-apple-4 | cleaning-tool-6 + toilet-paper-4 |
  crane-plumbing-4 | garden-tool-4 + cleaning-detergent-3 + toilet-paper-3 | plant-flower-4 |
  garden-statue-5

  repair-tool-5 | shop-furniture-6 + shop-storage-4 | repair-tool-5 + toilet-paper-4 | crane-plumbing-4 |
  cleaning-detergent-4 + cleaning-tool-3 + toilet-paper-3 | repair-tool-4 |
  crane-plumbing-5 + shop-furniture-4 | toilet-paper-4 |
  cleaning-tool-4 + crane-plumbing-3 + shop-storage-3 | toilet-paper-4 |
  shop-furniture-5 + repair-lighting-5 | repair-tool-5 |
  shop-storage-4 + crane-plumbing-3 + shop-furniture-3 | cleaning-detergent-4 |
  cleaning-tool-5 + repair-lighting-4

  repair-tool-5 | toilet-paper-5 + repair-tool-5 | crane-plumbing-4 + cleaning-tool-4 | toilet-paper-4 |
  repair-tool-4 + crane-plumbing-4 | shop-furniture-5 | cleaning-tool-6 + toilet-paper-4 |
  crane-plumbing-4 | shop-furniture-4 + cleaning-detergent-4 | toilet-paper-4 |
  shop-storage-5 + shop-furniture-5 | crane-plumbing-4 |
  cleaning-detergent-4 + cleaning-tool-3 + shop-furniture-3 | shop-storage-4 |
  cleaning-detergent-4 + cleaning-tool-3 + repair-tool-3

  shop-furniture-5 | toilet-paper-5 + cleaning-tool-5 | crane-plumbing-4 + shop-furniture-5 |
  toilet-paper-4 | cleaning-tool-4 + crane-plumbing-3 + shop-furniture-3 | toilet-paper-4 |
  cleaning-tool-6 + crane-plumbing-4 | cleaning-detergent-4 | toilet-paper-4 + crane-plumbing-4 |
  repair-lighting-4 | repair-tool-5 + shop-storage-5 | shop-furniture-6 | repair-lighting-5 |
  repair-tool-5 | repair-tool-5 + shop-storage-4

  shop-furniture-6 | crane-plumbing-5 + sewing-curtains-5 |
  cabinet-transport-5 + shop-furniture-3 + crane-plumbing-3 | pinata-candy-4 |
  sewing-curtains-4 + shop-furniture-4 | crane-plumbing-4 | pinata-candy-5 + cabinet-transport-5 |
  sewing-curtains-4 | crane-plumbing-5 | repair-tool-4 | pinata-candy-5 + cabinet-transport-5 |
  sewing-curtains-4 | shop-storage-4 + shop-furniture-5 | pinata-candy-4 | repair-lighting-5
`);
