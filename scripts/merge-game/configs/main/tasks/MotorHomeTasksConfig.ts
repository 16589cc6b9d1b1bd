import { orders } from './orders';

export const MotorHomeTasksConfig = orders(`
  toilet-paper-4 | tree-apple-4 | cleaning-tool-4 + tree-apple-4 + toilet-paper-3 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-4 | design-food-4 | toilet-paper-5 + tree-apple-4 + design-tool-4 |
  cleaning-detergent-4 | cleaning-tool-5 | plant-flower-4 | garden-tool-7 | garden-statue-4 |
  plant-flower-4 + garden-statue-4 + design-tool-3 | cleaning-detergent-4 | cleaning-tool-5

  toilet-paper-4 | tree-apple-4 | toilet-paper-5 + tree-apple-4 | cleaning-tool-4 | toilet-paper-5 |
  tree-apple-4 | garden-statue-6 + garden-tool-6 | garden-tool-5 | plant-flower-5 + garden-tool-5 |
  tree-apple-4 | plant-flower-5 + toilet-paper-5 | plant-flower-4 | cleaning-tool-5 | garden-tool-4 |
  cleaning-detergent-4 + plant-flower-4 + cleaning-tool-3

  tree-apple-4 | toilet-paper-6 + shop-furniture-5 | tree-apple-4 + cleaning-tool-4 + garden-tool-3 |
  tree-apple-4 | crane-plumbing-5 + shop-furniture-4 | shop-storage-4 | tree-apple-4 | plant-flower-4 |
  garden-tool-5 + shop-furniture-4 + garden-statue-3 | plant-flower-4 | garden-tool-6 + crane-plumbing-5 |
  shop-furniture-5 | shop-storage-5 + plant-flower-4 | crane-plumbing-4 | garden-statue-5 + garden-tool-4

  shop-furniture-5 | tree-apple-4 + garden-tool-5 | tree-apple-4 | shop-furniture-4 |
  tree-apple-4 + garden-statue-4 | garden-tool-4 | toilet-paper-6 + cleaning-tool-6 | cleaning-detergent-4 |
  tree-apple-4 + toilet-paper-4 | cleaning-tool-4 | garden-tool-5 + plant-flower-5 + cleaning-detergent-4 |
  cleaning-tool-4 | toilet-paper-5 + plant-flower-4 | cleaning-detergent-4 |
  cleaning-tool-5 + toilet-paper-4

  tree-apple-4 | tree-apple-4 + cleaning-tool-5 | tree-apple-4 + toilet-paper-4 | toilet-paper-4 |
  cleaning-tool-5 + tree-apple-4 | cleaning-detergent-4 | toilet-paper-6 + cleaning-tool-5 |
  crane-plumbing-4 | shop-furniture-5 | cleaning-detergent-4 |
  shop-storage-5 + crane-plumbing-5 + shop-furniture-5 | shop-furniture-4 |
  garden-statue-5 + garden-tool-5 | crane-plumbing-4 | garden-tool-4 + plant-flower-4 + shop-furniture-3

  repair-tool-5 | repair-tool-5 + cleaning-tool-5 + crane-plumbing-4 |
  toilet-paper-5 + cleaning-detergent-4 | cleaning-tool-4 | repair-tool-5 + toilet-paper-4 |
  shop-furniture-4 | crane-plumbing-5 + cleaning-tool-5 + cleaning-detergent-4 | toilet-paper-4 |
  shop-furniture-5 | cleaning-tool-4 | crane-plumbing-5 + shop-storage-5 + shop-furniture-5 |
  toilet-paper-4 | repair-lighting-5 | repair-tool-5 | cleaning-detergent-5

  cleaning-tool-6 | toilet-paper-6 + shop-furniture-5 | cleaning-tool-5 + repair-tool-4 + toilet-paper-3 |
  crane-plumbing-4 | cleaning-tool-5 + shop-furniture-4 | toilet-paper-4 |
  crane-plumbing-6 + shop-storage-5 | shop-furniture-5 | repair-lighting-5 + repair-tool-5 | repair-tool-5 |
  crane-plumbing-6 + shop-furniture-6 | shop-storage-4 | repair-lighting-5 | repair-tool-5 |
  cleaning-detergent-4 + toilet-paper-4 + cleaning-tool-3

  repair-tool-5 | shop-furniture-5 + toilet-paper-5 + crane-plumbing-4 | repair-tool-5 | shop-furniture-4 |
  cleaning-tool-4 + toilet-paper-4 + shop-storage-3 | shop-furniture-4 | cleaning-tool-6 + toilet-paper-5 |
  cleaning-detergent-4 | shop-storage-5 + shop-furniture-5 | crane-plumbing-4 |
  repair-tool-5 + repair-lighting-5 + crane-plumbing-4 | cleaning-detergent-4 | cleaning-tool-5 |
  toilet-paper-4 | crane-plumbing-5

  shop-furniture-5 | sewing-curtains-6 + pinata-candy-5 | cabinet-transport-5 + repair-tool-4 |
  pinata-candy-4 | crane-plumbing-5 + shop-furniture-5 | cabinet-transport-4 |
  pinata-candy-5 + sewing-curtains-5 + shop-furniture-4 | cabinet-transport-5 | crane-plumbing-5 |
  sewing-curtains-4 | repair-tool-5 + shop-furniture-5 + shop-storage-4 | crane-plumbing-4 |
  repair-lighting-5 + repair-tool-5 | pinata-candy-4 | shop-storage-5

  shop-furniture-5 | crane-plumbing-6 + shop-furniture-5 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-5 + shop-furniture-5 | pinata-candy-4 | cabinet-transport-6 + sewing-curtains-5 |
  repair-tool-4 | pinata-candy-5 + crane-plumbing-4 | sewing-curtains-4 |
  cabinet-transport-5 + repair-tool-5 + shop-storage-4 | sewing-curtains-4 |
  crane-plumbing-5 + shop-furniture-5 | shop-storage-4 | repair-lighting-5

  repair-tool-5 | shop-furniture-7 | crane-plumbing-5 | pinata-candy-4 |
  shop-storage-5 + sewing-curtains-4 | crane-plumbing-4 |
  pinata-candy-5 + cabinet-transport-5 + sewing-curtains-4 | crane-plumbing-4 |
  pinata-candy-4 + shop-furniture-4 + sewing-curtains-3 | repair-tool-4 |
  cabinet-transport-6 + pinata-candy-5 | sewing-curtains-4 | shop-furniture-5 + shop-storage-4 |
  crane-plumbing-4 | cabinet-transport-5
`);
