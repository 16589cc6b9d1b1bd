import { orders } from './orders';

export const MotorHomeTasksConfig = orders(`
  tree-apple-5 | crane-plumbing-5 + garden-tool-6 | shop-furniture-6 | repair-tool-7 | crane-plumbing-5 |
  garden-statue-5 | repair-lighting-8 | cabinet-transport-6 | sewing-curtains-6 | tree-apple-2 |
  shop-storage-2 + toilet-paper-5 + garden-tool-7 | tree-apple-2 | cabinet-transport-5 |
  pinata-candy-5 + shop-storage-7 | shop-storage-7

  plant-flower-5 + garden-tool-7 | toilet-paper-5 | tree-apple-4 + cleaning-tool-7 | cleaning-tool-8 |
  pinata-candy-5 | cleaning-tool-9 | garden-tool-7 | toilet-paper-5 | toilet-paper-5 | crane-plumbing-7 |
  cabinet-transport-7 | repair-tool-6 | crane-plumbing-7 | repair-tool-5 | cleaning-detergent-5

  design-food-6 + garden-tool-7 + toilet-paper-4 | design-tool-9 + cleaning-tool-7 + garden-statue-7 |
  crane-plumbing-5 | crane-plumbing-3 | garden-statue-7 + tree-apple-3 | design-food-6 | design-food-6 |
  toilet-paper-7 | garden-statue-7 | design-tool-7 + cleaning-tool-6 + crane-plumbing-3 | design-tool-8 |
  design-tool-10 + shop-storage-7 | toilet-paper-6 | repair-lighting-7 + garden-statue-7 |
  garden-statue-4 + shop-storage-2 + cabinet-transport-4

  tree-apple-3 | garden-tool-7 | garden-statue-7 + cleaning-tool-5 | toilet-paper-7 | garden-tool-6 |
  design-tool-10 + garden-statue-4 | shop-furniture-5 | pinata-candy-5 |
  sewing-curtains-8 + plant-flower-4 | repair-lighting-5 | crane-plumbing-5 + repair-tool-6 |
  pinata-candy-4 | toilet-paper-7 | cabinet-transport-6 + shop-furniture-6 + shop-storage-5 |
  shop-furniture-5

  cleaning-tool-8 | repair-tool-8 + plant-flower-4 | cabinet-transport-6 | crane-plumbing-6 |
  garden-tool-6 | garden-tool-7 | cabinet-transport-7 | garden-statue-5 | design-tool-10 |
  shop-furniture-5 | toilet-paper-6 | cleaning-tool-5 + garden-tool-6 | toilet-paper-7 | repair-tool-9 |
  garden-statue-7 + repair-tool-8

  crane-plumbing-3 | crane-plumbing-2 + shop-storage-3 + toilet-paper-3 |
  garden-statue-5 + shop-storage-3 | shop-furniture-9 | shop-furniture-6 | plant-flower-4 |
  repair-lighting-4 | cabinet-transport-7 + design-food-5 | plant-flower-4 | cleaning-detergent-5 |
  plant-flower-2 + cleaning-tool-8 | crane-plumbing-4 | shop-furniture-8 | garden-statue-7 |
  cleaning-detergent-5

  repair-lighting-2 + toilet-paper-5 + cleaning-tool-7 | tree-apple-4 | cleaning-tool-5 + plant-flower-3 |
  cleaning-tool-10 | garden-tool-9 | cabinet-transport-8 | design-food-6 + repair-tool-6 | garden-tool-8 |
  sewing-curtains-7 | cleaning-tool-6 | design-tool-8 | garden-statue-5 + plant-flower-5 |
  repair-lighting-8 | crane-plumbing-3 | shop-furniture-4 + design-tool-8

  repair-lighting-6 | garden-statue-6 | repair-tool-8 |
  repair-tool-4 + shop-storage-4 + shop-furniture-6 | repair-tool-5 + sewing-curtains-7 |
  tree-apple-2 + shop-furniture-4 + repair-tool-7 | design-food-6 | shop-storage-5 | tree-apple-3 |
  shop-storage-7 | crane-plumbing-3 | tree-apple-3 + shop-furniture-5 | garden-tool-7 | shop-storage-8 |
  shop-storage-6

  cleaning-tool-10 | design-tool-8 | toilet-paper-4 | repair-tool-5 | shop-furniture-9 |
  crane-plumbing-7 | tree-apple-4 | cabinet-transport-5 | design-tool-7 + garden-tool-8 | tree-apple-4 |
  repair-lighting-8 | shop-storage-5 | crane-plumbing-3 | crane-plumbing-5 | design-tool-9

  toilet-paper-4 | crane-plumbing-3 + cabinet-transport-4 |
  garden-tool-7 + sewing-curtains-5 + pinata-candy-2 | sewing-curtains-8 | crane-plumbing-5 |
  repair-tool-8 | shop-storage-8 | garden-tool-5 + shop-storage-5 | garden-tool-6 | design-food-6 |
  garden-tool-10 | garden-tool-9 | shop-storage-7 | repair-tool-7 | design-tool-10

  toilet-paper-4 | cabinet-transport-6 | cabinet-transport-7 | pinata-candy-5 | cabinet-transport-7 |
  cleaning-tool-6 | shop-storage-6 | cabinet-transport-5 | cabinet-transport-9 | garden-tool-10 |
  toilet-paper-6 | cabinet-transport-4 + shop-storage-7 | shop-furniture-9 | repair-lighting-4 |
  shop-storage-4
`);
