import { orders } from './orders';

export const SheikhRoomTasksConfig = orders(`
  repair-tool-2 + design-food-3 | cabinet-transport-5 | plant-flower-3 | shop-storage-3 + design-tool-7 |
  cleaning-detergent-5 | repair-tool-3 | design-food-5 | plant-flower-3 + garden-statue-2 |
  toilet-paper-2 | plant-flower-5 | tree-apple-4 | plant-flower-5 | sewing-curtains-8 |
  design-tool-8 + shop-storage-3 | pinata-candy-4

  garden-tool-5 | cabinet-transport-6 | design-food-6 | plant-flower-4 | sewing-curtains-6 |
  shop-furniture-7 | repair-tool-6 | shop-furniture-6 | design-tool-10 | shop-furniture-7 |
  cleaning-tool-6 | design-food-4 + shop-storage-3 | cleaning-tool-5 | sewing-curtains-5 |
  cabinet-transport-5 + garden-tool-6 + cleaning-detergent-4

  crane-plumbing-2 | cleaning-tool-4 | design-tool-9 | pinata-candy-2 | cabinet-transport-5 |
  repair-lighting-2 + design-tool-7 + shop-storage-2 | sewing-curtains-8 | crane-plumbing-4 |
  repair-tool-4 | tree-apple-4 | design-tool-7 + sewing-curtains-6 + pinata-candy-4 |
  shop-furniture-2 + repair-tool-4 | sewing-curtains-6 + cabinet-transport-6 | plant-flower-3 |
  shop-storage-6

  sewing-curtains-7 | repair-tool-3 | garden-statue-5 | sewing-curtains-4 | cleaning-tool-6 |
  pinata-candy-4 + repair-lighting-5 | shop-storage-6 | cleaning-tool-7 + sewing-curtains-3 |
  garden-statue-3 | pinata-candy-5 + sewing-curtains-3 | shop-furniture-4 + repair-lighting-5 |
  shop-furniture-6 | pinata-candy-5 | cabinet-transport-5 | design-tool-7

  design-food-6 | tree-apple-4 | cleaning-tool-8 | sewing-curtains-5 |
  cabinet-transport-6 + repair-lighting-3 | shop-furniture-3 + garden-statue-2 | shop-furniture-7 |
  toilet-paper-4 | shop-furniture-6 + repair-lighting-3 | crane-plumbing-2 | repair-lighting-2 |
  design-food-5 + tree-apple-3 + shop-furniture-3 | cleaning-tool-8 | design-food-6 |
  shop-furniture-5 + repair-lighting-3

  pinata-candy-4 | design-food-3 + sewing-curtains-4 | plant-flower-4 + shop-storage-3 |
  shop-furniture-3 | garden-tool-8 | shop-furniture-3 + pinata-candy-5 |
  crane-plumbing-3 + design-food-3 | crane-plumbing-3 | shop-furniture-7 | plant-flower-5 |
  pinata-candy-4 | sewing-curtains-6 + crane-plumbing-2 | cleaning-detergent-5 |
  tree-apple-3 + repair-lighting-2 + cleaning-tool-6 | cleaning-tool-5

  cleaning-detergent-4 | cabinet-transport-6 | garden-statue-4 | sewing-curtains-6 | toilet-paper-3 |
  cleaning-tool-6 | garden-statue-3 | cabinet-transport-4 | garden-statue-5 | shop-furniture-7 |
  pinata-candy-5 | toilet-paper-3 + pinata-candy-3 + cabinet-transport-2 | toilet-paper-3 |
  pinata-candy-3 | pinata-candy-2
`);
