import { orders } from './orders';

export const DetectiveRoomTasksConfig = orders(`
  toilet-paper-3 | repair-tool-9 | repair-tool-7 + sewing-curtains-8 | cleaning-detergent-5 |
  garden-statue-5 | design-tool-8 + toilet-paper-2 | cabinet-transport-4 + crane-plumbing-5 |
  cleaning-tool-8 + design-food-6 + design-tool-7 | crane-plumbing-3 + pinata-candy-3 | tree-apple-5 |
  sewing-curtains-8 | repair-lighting-5 | tree-apple-2 | design-tool-10 + garden-tool-7 | design-tool-10

  repair-tool-7 | garden-tool-9 | garden-tool-10 | garden-tool-9 | garden-tool-7 + shop-storage-5 |
  repair-tool-6 + toilet-paper-4 | design-tool-10 | shop-furniture-6 + toilet-paper-6 | shop-furniture-6 |
  plant-flower-4 + cleaning-tool-9 | cleaning-tool-8 + garden-statue-4 | toilet-paper-3 |
  sewing-curtains-7 + cabinet-transport-4 | cabinet-transport-4 + plant-flower-5 | cleaning-detergent-5

  crane-plumbing-7 | tree-apple-2 | garden-tool-8 | plant-flower-3 | crane-plumbing-5 + cleaning-tool-5 |
  repair-tool-8 + toilet-paper-2 | cabinet-transport-9 | toilet-paper-6 + cabinet-transport-6 |
  cabinet-transport-9 | shop-furniture-5 | garden-tool-9 | crane-plumbing-3 + shop-storage-3 |
  toilet-paper-4 | cleaning-detergent-5 + repair-tool-8 | shop-storage-4

  repair-tool-6 | repair-tool-6 | crane-plumbing-3 | shop-furniture-6 |
  cabinet-transport-4 + shop-furniture-4 | toilet-paper-4 | garden-tool-8 |
  garden-statue-5 + tree-apple-3 | shop-storage-8 | crane-plumbing-4 |
  crane-plumbing-3 + tree-apple-2 + garden-tool-8 | garden-statue-7 | pinata-candy-5 | garden-statue-5 |
  tree-apple-4

  garden-tool-8 | pinata-candy-5 | repair-lighting-4 | garden-tool-9 + cleaning-tool-8 | repair-tool-7 |
  tree-apple-3 + toilet-paper-2 | shop-furniture-9 | repair-tool-8 | repair-lighting-6 + tree-apple-2 |
  toilet-paper-7 | garden-tool-6 + crane-plumbing-6 | design-food-6 + shop-storage-4 | crane-plumbing-5 |
  cleaning-tool-10 | cleaning-tool-10

  shop-furniture-7 | repair-tool-4 + repair-lighting-4 | pinata-candy-4 |
  repair-lighting-3 + cabinet-transport-5 | cleaning-tool-10 | repair-tool-7 + cleaning-tool-5 |
  garden-tool-9 | garden-statue-6 | design-tool-9 | cleaning-detergent-5 + toilet-paper-2 |
  crane-plumbing-3 | repair-lighting-4 | toilet-paper-4 + garden-statue-7 |
  crane-plumbing-3 + garden-statue-6 | sewing-curtains-7

  shop-furniture-5 | pinata-candy-5 | repair-lighting-5 + design-food-5 | repair-tool-7 + tree-apple-2 |
  crane-plumbing-5 + cleaning-tool-9 | pinata-candy-4 + design-tool-10 | repair-lighting-4 |
  crane-plumbing-7 | crane-plumbing-7 | cabinet-transport-6 + repair-lighting-2 + pinata-candy-5 |
  tree-apple-3 + sewing-curtains-6 | tree-apple-4 | garden-tool-5 + pinata-candy-5 + plant-flower-2 |
  design-tool-10 + repair-lighting-4 | cabinet-transport-8

  pinata-candy-5 + repair-lighting-7 | repair-tool-7 | cleaning-tool-10 | shop-furniture-7 |
  crane-plumbing-6 | shop-storage-6 | shop-furniture-5 | cleaning-tool-8 | shop-storage-4 |
  cleaning-detergent-5 | garden-statue-5 + repair-lighting-7 | shop-storage-8 | repair-lighting-6 |
  repair-lighting-7 + shop-furniture-6 | garden-tool-10

  cleaning-tool-7 | repair-lighting-5 | tree-apple-4 | shop-storage-8 | shop-furniture-8 |
  crane-plumbing-3 | shop-furniture-6 | repair-lighting-5 + cabinet-transport-6 + shop-storage-5 |
  garden-statue-6 | repair-lighting-8 | crane-plumbing-6 | toilet-paper-4 | cleaning-tool-7 |
  toilet-paper-7 | cleaning-detergent-5

  garden-tool-9 | shop-furniture-7 | repair-lighting-5 + cleaning-tool-6 |
  cleaning-detergent-4 + cleaning-tool-8 | shop-storage-7 | tree-apple-3 + design-food-6 |
  design-tool-10 | tree-apple-4 | cleaning-tool-9 | shop-furniture-7 + crane-plumbing-3 |
  toilet-paper-3 + design-tool-10 | pinata-candy-5 | crane-plumbing-5 + plant-flower-2 | design-tool-8 |
  garden-statue-7
`);
