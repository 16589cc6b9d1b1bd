import { orders } from './orders';

/** Not used yet: the game doesn't have this room, so `mainTasks` leaves the list out. */
export const StudioTerraceTasksConfig = orders(`
  cabinet-transport-5 | shop-storage-3 | garden-tool-8 + plant-flower-3 |
  shop-storage-4 + repair-lighting-3 | crane-plumbing-4 + tree-apple-3 + design-tool-6 |
  cleaning-detergent-3 | garden-tool-6 | garden-statue-6 | sewing-curtains-5 | garden-tool-8 |
  shop-furniture-7 + repair-tool-4 | garden-statue-5 | sewing-curtains-6 + repair-lighting-3 |
  cleaning-detergent-5 | sewing-curtains-4

  shop-storage-3 | toilet-paper-4 | tree-apple-2 + shop-storage-3 | garden-statue-5 | design-food-4 |
  tree-apple-4 | shop-furniture-6 + tree-apple-2 | shop-furniture-6 | cleaning-tool-8 + crane-plumbing-4 |
  sewing-curtains-6 | repair-lighting-5 + design-tool-8 | crane-plumbing-5 |
  design-tool-8 + sewing-curtains-6 + garden-statue-4 | cabinet-transport-5 | cleaning-tool-5

  cabinet-transport-6 | garden-tool-6 | design-tool-9 + design-food-4 | toilet-paper-4 |
  toilet-paper-4 + design-tool-6 | garden-statue-7 + design-tool-9 | repair-tool-7 + cabinet-transport-6 |
  shop-storage-4 | design-food-5 | crane-plumbing-6 + garden-statue-7 + sewing-curtains-5 |
  repair-lighting-5 | shop-furniture-4 | repair-tool-6 | repair-lighting-4 | garden-statue-4

  toilet-paper-4 | garden-statue-7 | shop-furniture-6 | garden-tool-7 + design-tool-7 |
  cabinet-transport-6 | crane-plumbing-6 + garden-statue-7 | repair-tool-6 | cleaning-detergent-3 |
  garden-statue-7 + cabinet-transport-5 + design-tool-6 | cabinet-transport-5 + sewing-curtains-5 |
  cleaning-tool-8 | tree-apple-4 | garden-tool-6 + shop-storage-3 | shop-furniture-4 | shop-furniture-7

  toilet-paper-4 + shop-furniture-5 | shop-furniture-7 + design-tool-7 | shop-storage-6 | garden-tool-6 |
  crane-plumbing-5 | cleaning-detergent-4 | design-tool-8 + design-food-5 |
  shop-storage-6 + cabinet-transport-6 + toilet-paper-3 | cabinet-transport-7 | shop-storage-4 |
  repair-lighting-5 | repair-tool-7 | repair-lighting-4 | repair-tool-7 + cleaning-detergent-4 |
  repair-tool-5

  plant-flower-4 + cleaning-tool-6 | cabinet-transport-6 | design-tool-8 | repair-tool-7 |
  cabinet-transport-4 | repair-tool-6 + cleaning-detergent-3 | sewing-curtains-6 + cleaning-detergent-4 |
  shop-furniture-6 | design-tool-6 | tree-apple-2 + cleaning-detergent-4 + garden-tool-5 | toilet-paper-4 |
  cabinet-transport-7 + garden-tool-7 | tree-apple-2 | repair-tool-4 | toilet-paper-5
`);
