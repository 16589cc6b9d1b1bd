import { orders } from './orders';

export const HotelRoomTasksConfig = orders(`
  cleaning-detergent-5 | garden-statue-5 | shop-storage-5 | cleaning-tool-8 + toilet-paper-6 |
  repair-lighting-4 | garden-statue-5 | tree-apple-4 + repair-lighting-3 | shop-furniture-5 |
  repair-lighting-8 | shop-storage-5 | tree-apple-4 | shop-furniture-6 | repair-tool-7 + cleaning-tool-8 |
  shop-storage-7 | repair-lighting-5

  shop-furniture-7 | shop-storage-7 + plant-flower-5 | crane-plumbing-6 |
  shop-furniture-6 + design-food-5 | garden-statue-6 | shop-furniture-7 |
  crane-plumbing-4 + repair-lighting-4 | shop-storage-6 + cleaning-detergent-5 + pinata-candy-4 |
  pinata-candy-5 | tree-apple-3 | shop-furniture-5 | cleaning-detergent-4 + garden-tool-9 |
  design-food-6 + pinata-candy-5 | shop-furniture-9 | toilet-paper-6

  repair-tool-4 + plant-flower-5 | design-tool-10 | tree-apple-2 + shop-furniture-8 | repair-lighting-4 |
  toilet-paper-3 + repair-lighting-7 | cleaning-tool-6 | cleaning-tool-8 |
  garden-statue-6 + sewing-curtains-6 | cabinet-transport-4 + toilet-paper-2 | toilet-paper-3 |
  toilet-paper-6 | cabinet-transport-7 | shop-furniture-9 | cleaning-tool-7 + tree-apple-5 |
  toilet-paper-5

  shop-storage-6 | garden-statue-6 + cabinet-transport-5 | pinata-candy-5 | repair-tool-6 |
  sewing-curtains-7 | garden-tool-8 + crane-plumbing-4 | garden-tool-9 | crane-plumbing-3 |
  garden-statue-5 + sewing-curtains-7 | garden-tool-6 | cleaning-tool-7 | garden-tool-9 + design-food-5 |
  repair-lighting-4 | crane-plumbing-4 + toilet-paper-4 + shop-storage-6 | plant-flower-5

  repair-lighting-4 + repair-tool-5 | crane-plumbing-4 | repair-lighting-7 | garden-statue-5 |
  cleaning-tool-7 + repair-lighting-6 | design-tool-8 + toilet-paper-2 + design-food-6 | shop-storage-4 |
  garden-tool-9 | repair-tool-5 | crane-plumbing-4 | garden-tool-5 + toilet-paper-3 | garden-tool-8 |
  plant-flower-3 | garden-tool-7 | crane-plumbing-3 + garden-tool-9

  toilet-paper-6 + shop-furniture-5 | sewing-curtains-8 | sewing-curtains-8 | shop-storage-7 |
  garden-statue-7 | cabinet-transport-5 | shop-storage-5 | toilet-paper-7 |
  cleaning-tool-7 + shop-storage-6 + garden-statue-5 | repair-tool-8 | repair-tool-7 | garden-tool-6 |
  shop-storage-4 | tree-apple-5 + garden-tool-7 | tree-apple-3

  shop-storage-6 | design-tool-9 | crane-plumbing-4 | repair-lighting-4 | repair-tool-9 |
  toilet-paper-6 + design-tool-9 | pinata-candy-5 | cleaning-tool-10 | repair-tool-7 | toilet-paper-7 |
  cabinet-transport-9 | crane-plumbing-3 | repair-lighting-4 + toilet-paper-5 |
  cabinet-transport-6 + cleaning-tool-6 | cabinet-transport-7

  cleaning-tool-8 | repair-tool-7 | toilet-paper-4 | cleaning-detergent-5 | garden-tool-8 |
  repair-tool-7 + cabinet-transport-6 | cabinet-transport-4 + cleaning-detergent-5 + shop-storage-3 |
  crane-plumbing-5 | plant-flower-3 | shop-storage-5 + garden-tool-6 + garden-statue-4 | design-tool-9 |
  shop-storage-6 | shop-furniture-7 | repair-tool-8 | garden-tool-10

  garden-tool-7 | shop-furniture-8 | toilet-paper-7 | toilet-paper-4 + design-tool-8 | garden-tool-8 |
  toilet-paper-4 + pinata-candy-3 | shop-storage-6 | cabinet-transport-8 | crane-plumbing-4 |
  toilet-paper-7 | tree-apple-4 | toilet-paper-7 | repair-lighting-4 |
  repair-lighting-6 + shop-furniture-4 | repair-tool-5

  shop-storage-8 | sewing-curtains-8 | design-tool-8 | cleaning-tool-6 + tree-apple-5 | crane-plumbing-4 |
  shop-storage-8 | crane-plumbing-4 + toilet-paper-6 | plant-flower-4 + toilet-paper-3 | toilet-paper-7 |
  garden-tool-7 | cleaning-tool-7 | toilet-paper-7 | crane-plumbing-7 | shop-furniture-6 | shop-storage-5

  garden-statue-7 | design-tool-10 | repair-tool-7 | toilet-paper-3 | cabinet-transport-9 |
  garden-statue-5 + repair-tool-5 | toilet-paper-6 | shop-furniture-5 | toilet-paper-4 |
  repair-lighting-4 | design-tool-9 | crane-plumbing-4 + repair-lighting-7 | sewing-curtains-7 |
  garden-tool-6 + cleaning-detergent-4 + plant-flower-5 | shop-furniture-6 + cleaning-tool-5
`);
