import { orders } from './orders';

export const SurferIslandTasksConfig = orders(`
  repair-lighting-5 | shop-storage-4 | plant-flower-5 | tree-apple-4 | repair-tool-5 |
  cabinet-transport-6 | garden-tool-7 | tree-apple-3 | cleaning-detergent-5 |
  design-food-4 + cabinet-transport-2 + repair-tool-2 | tree-apple-3 | toilet-paper-3 + design-food-4 |
  plant-flower-2 | cleaning-detergent-3 + design-food-6 | crane-plumbing-3

  garden-statue-4 + cleaning-tool-5 | design-tool-9 + shop-furniture-5 | repair-tool-4 + cleaning-tool-7 |
  cleaning-detergent-4 | design-tool-8 + cabinet-transport-5 | garden-tool-5 |
  design-tool-8 + sewing-curtains-5 | shop-furniture-5 + cleaning-tool-5 + repair-lighting-2 |
  repair-lighting-4 | plant-flower-3 + sewing-curtains-4 | sewing-curtains-6 | toilet-paper-3 |
  shop-storage-3 | sewing-curtains-4 + tree-apple-2 | cleaning-detergent-4

  tree-apple-5 | design-tool-8 | design-food-6 | shop-furniture-5 + pinata-candy-2 | shop-storage-6 |
  garden-statue-4 + garden-tool-3 + shop-furniture-3 | pinata-candy-3 + cleaning-tool-4 + design-food-3 |
  repair-lighting-5 | crane-plumbing-3 + plant-flower-2 | shop-storage-2 + sewing-curtains-5 |
  design-tool-9 + garden-tool-5 | cabinet-transport-4 | design-tool-9 | shop-storage-6 | garden-tool-5

  garden-statue-4 | tree-apple-2 | cleaning-tool-7 + cabinet-transport-2 + pinata-candy-4 |
  plant-flower-2 + repair-lighting-2 | cabinet-transport-3 + sewing-curtains-4 |
  shop-furniture-4 + repair-tool-5 | crane-plumbing-5 | tree-apple-3 + cabinet-transport-5 |
  shop-furniture-3 + tree-apple-3 | garden-tool-8 | toilet-paper-2 | pinata-candy-4 | toilet-paper-5 |
  repair-lighting-2 + toilet-paper-2 | shop-furniture-6

  sewing-curtains-7 | pinata-candy-5 + shop-storage-4 | sewing-curtains-7 + garden-statue-4 |
  repair-lighting-6 | design-tool-9 + repair-tool-3 | tree-apple-3 | toilet-paper-3 | repair-lighting-3 |
  cabinet-transport-3 + repair-lighting-2 | repair-lighting-3 | cabinet-transport-5 |
  crane-plumbing-2 + design-tool-5 + shop-storage-3 | sewing-curtains-7 | repair-tool-4 | toilet-paper-3

  garden-tool-6 + plant-flower-4 | cleaning-detergent-4 | crane-plumbing-2 | cleaning-detergent-5 |
  design-food-6 | plant-flower-4 | sewing-curtains-6 | plant-flower-4 | cleaning-tool-8 | design-tool-10 |
  shop-storage-4 + repair-tool-3 | cleaning-detergent-5 | sewing-curtains-5 | garden-tool-8 |
  garden-tool-8

  repair-tool-7 | garden-tool-5 + cabinet-transport-6 | crane-plumbing-2 | crane-plumbing-4 |
  pinata-candy-4 | sewing-curtains-6 | sewing-curtains-6 | crane-plumbing-4 | plant-flower-5 |
  garden-statue-7 | repair-lighting-6 | garden-tool-8 | plant-flower-2 | shop-storage-3 |
  cabinet-transport-4

  garden-statue-4 | cleaning-tool-5 | crane-plumbing-3 | plant-flower-4 | toilet-paper-5 |
  toilet-paper-5 | pinata-candy-5 | plant-flower-2 |
  shop-furniture-3 + cabinet-transport-4 + repair-tool-2 | pinata-candy-4 |
  shop-storage-3 + cleaning-detergent-4 | shop-furniture-4 + plant-flower-4 |
  repair-lighting-3 + cleaning-tool-5 | repair-lighting-3 + tree-apple-3 |
  shop-storage-3 + repair-lighting-2 + sewing-curtains-6
`);
