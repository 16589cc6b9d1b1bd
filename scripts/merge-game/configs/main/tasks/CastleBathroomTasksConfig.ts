import { orders } from './orders';

export const CastleBathroomTasksConfig = orders(`
  crane-plumbing-4 + garden-tool-9 | toilet-paper-7 |
  shop-storage-4 + shop-furniture-4 + garden-statue-4 | shop-furniture-5 + shop-storage-5 |
  design-tool-8 | plant-flower-5 | repair-tool-7 | shop-storage-5 | cleaning-tool-7 |
  cabinet-transport-8 + design-tool-8 | tree-apple-3 | garden-statue-7 + cabinet-transport-4 |
  repair-tool-6 | repair-tool-8 | crane-plumbing-6

  cabinet-transport-9 | sewing-curtains-7 | repair-lighting-8 | shop-storage-7 | shop-storage-7 |
  plant-flower-3 + garden-statue-7 | repair-lighting-7 | cabinet-transport-6 |
  plant-flower-5 + garden-tool-8 | garden-statue-5 | repair-tool-8 | tree-apple-4 | design-tool-9 |
  toilet-paper-6 | repair-lighting-5

  toilet-paper-4 | shop-storage-7 | design-food-5 + shop-furniture-4 | repair-tool-6 | repair-tool-7 |
  plant-flower-3 | cleaning-tool-8 | design-food-6 + design-tool-8 + sewing-curtains-5 | cleaning-tool-6 |
  repair-tool-8 | toilet-paper-4 | crane-plumbing-5 | plant-flower-4 | toilet-paper-6 | garden-tool-8

  shop-storage-4 | repair-tool-7 | tree-apple-4 | tree-apple-2 | crane-plumbing-5 | crane-plumbing-6 |
  shop-storage-6 | shop-storage-6 | shop-storage-2 + plant-flower-3 + tree-apple-2 | crane-plumbing-7 |
  toilet-paper-6 + shop-storage-6 | garden-statue-4 + crane-plumbing-5 | tree-apple-3 |
  garden-statue-4 + design-food-5 | toilet-paper-7

  design-tool-9 | repair-lighting-6 | repair-tool-7 | design-tool-9 + shop-storage-3 + garden-statue-6 |
  pinata-candy-4 | toilet-paper-6 | tree-apple-3 | garden-tool-9 | tree-apple-2 | sewing-curtains-7 |
  plant-flower-4 | cleaning-tool-9 | repair-tool-8 | pinata-candy-5 |
  garden-tool-6 + repair-lighting-6 + shop-furniture-5

  repair-lighting-8 | design-food-6 | shop-storage-8 | plant-flower-3 | cleaning-tool-6 |
  design-tool-7 + sewing-curtains-7 | design-food-6 | tree-apple-2 | shop-furniture-6 | pinata-candy-5 |
  design-tool-9 | shop-furniture-7 | tree-apple-4 + garden-tool-5 | plant-flower-3 | shop-storage-6

  tree-apple-3 | garden-statue-7 + cabinet-transport-7 | shop-storage-6 |
  sewing-curtains-5 + toilet-paper-6 | crane-plumbing-7 | shop-storage-8 |
  design-tool-7 + shop-storage-6 + toilet-paper-5 | design-food-6 | toilet-paper-7 | cleaning-tool-9 |
  crane-plumbing-4 | shop-furniture-5 + shop-storage-6 | shop-storage-4 | garden-tool-6 |
  cabinet-transport-7

  cleaning-detergent-5 + garden-tool-5 | garden-statue-7 | toilet-paper-6 + tree-apple-5 |
  repair-tool-6 + garden-statue-6 | shop-storage-4 | sewing-curtains-6 | sewing-curtains-6 |
  repair-lighting-7 | plant-flower-4 | garden-tool-6 | cabinet-transport-7 | shop-furniture-8 |
  garden-statue-7 + design-tool-7 | crane-plumbing-4 | crane-plumbing-6

  repair-lighting-8 | repair-lighting-8 | repair-tool-5 | toilet-paper-7 | toilet-paper-3 |
  tree-apple-4 + repair-tool-5 + sewing-curtains-8 | plant-flower-5 | shop-storage-3 + crane-plumbing-6 |
  garden-statue-7 | cabinet-transport-6 | sewing-curtains-5 + plant-flower-2 | plant-flower-3 |
  design-tool-10 + cabinet-transport-4 + garden-tool-8 | shop-furniture-8 | cabinet-transport-5

  sewing-curtains-8 | repair-tool-6 + pinata-candy-4 | shop-furniture-8 | repair-tool-7 |
  garden-tool-8 + toilet-paper-5 + repair-tool-7 | toilet-paper-7 | pinata-candy-5 | garden-tool-9 |
  plant-flower-3 | toilet-paper-5 | cabinet-transport-9 | tree-apple-3 + garden-statue-4 |
  cleaning-tool-9 + design-food-5 | repair-lighting-7 | design-tool-9
`);
