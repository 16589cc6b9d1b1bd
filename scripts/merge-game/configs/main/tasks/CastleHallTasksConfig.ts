import { orders } from './orders';

export const CastleHallTasksConfig = orders(`
  pinata-candy-5 | pinata-candy-5 | pinata-candy-3 + repair-tool-7 | cleaning-tool-7 | crane-plumbing-4 |
  sewing-curtains-6 + repair-tool-8 | crane-plumbing-5 + tree-apple-3 | shop-furniture-9 | design-tool-9 |
  pinata-candy-3 + cabinet-transport-8 | toilet-paper-4 | garden-tool-7 | cleaning-tool-10 |
  sewing-curtains-7 | cleaning-detergent-5

  cabinet-transport-6 | repair-tool-4 + shop-furniture-5 | pinata-candy-5 | repair-lighting-4 |
  garden-statue-5 | shop-furniture-6 | cleaning-tool-8 | repair-tool-6 | repair-tool-4 + cleaning-tool-8 |
  cabinet-transport-4 + garden-tool-7 | toilet-paper-6 | toilet-paper-5 | shop-storage-7 |
  cabinet-transport-7 | cabinet-transport-7

  toilet-paper-6 | repair-lighting-5 | garden-tool-6 + pinata-candy-5 |
  repair-lighting-3 + shop-furniture-4 | design-tool-10 | tree-apple-4 + cabinet-transport-6 |
  shop-furniture-7 | tree-apple-5 | design-tool-9 + plant-flower-5 + cleaning-tool-5 | plant-flower-5 |
  crane-plumbing-4 | plant-flower-4 | sewing-curtains-7 + cabinet-transport-4 | shop-storage-4 |
  repair-lighting-6

  crane-plumbing-5 | toilet-paper-5 | shop-storage-7 | cleaning-detergent-4 + sewing-curtains-5 |
  garden-statue-4 + repair-tool-4 | shop-furniture-5 | pinata-candy-4 | shop-furniture-8 | design-food-6 |
  toilet-paper-5 | crane-plumbing-2 + plant-flower-5 | sewing-curtains-6 | repair-tool-5 | garden-tool-9 |
  sewing-curtains-8

  garden-statue-7 + repair-tool-8 | cabinet-transport-9 | repair-lighting-6 | tree-apple-4 |
  garden-tool-9 | design-food-6 | design-food-6 + cleaning-detergent-4 |
  repair-lighting-6 + toilet-paper-5 | garden-tool-9 + shop-furniture-8 | cabinet-transport-5 |
  garden-statue-6 + repair-tool-7 | toilet-paper-3 + garden-tool-7 + repair-lighting-5 |
  sewing-curtains-7 | pinata-candy-5 + shop-storage-5 | sewing-curtains-6

  pinata-candy-5 | shop-storage-4 | tree-apple-4 | shop-furniture-8 | shop-furniture-5 |
  shop-furniture-6 | plant-flower-3 | tree-apple-4 + repair-tool-4 | garden-statue-7 | crane-plumbing-5 |
  tree-apple-2 | toilet-paper-4 + repair-lighting-3 | repair-lighting-4 |
  crane-plumbing-4 + shop-furniture-5 + tree-apple-3 | crane-plumbing-4 + garden-statue-4

  garden-statue-7 | pinata-candy-3 + tree-apple-5 | tree-apple-4 | cleaning-tool-8 | shop-storage-5 |
  tree-apple-2 | garden-statue-5 | shop-furniture-5 + design-tool-8 |
  repair-tool-6 + repair-lighting-5 + garden-statue-4 | toilet-paper-6 | toilet-paper-4 |
  design-tool-10 + toilet-paper-6 | design-tool-6 + crane-plumbing-2 + repair-tool-7 |
  cabinet-transport-4 + plant-flower-3 | toilet-paper-5

  repair-tool-7 | design-tool-9 | toilet-paper-5 | garden-statue-6 | tree-apple-2 |
  plant-flower-5 + tree-apple-3 | crane-plumbing-3 | cabinet-transport-9 |
  repair-lighting-4 + garden-statue-4 | cabinet-transport-4 + crane-plumbing-3 |
  plant-flower-4 + shop-furniture-8 | cleaning-tool-8 | garden-tool-8 | garden-tool-10 | garden-statue-5

  cleaning-tool-10 | garden-statue-5 | shop-furniture-7 |
  cleaning-tool-5 + plant-flower-3 + design-tool-9 | repair-lighting-7 | crane-plumbing-5 |
  plant-flower-3 + shop-furniture-6 | shop-furniture-6 | repair-lighting-4 | design-tool-8 |
  repair-tool-5 + sewing-curtains-5 | toilet-paper-4 + cleaning-detergent-4 |
  repair-tool-7 + shop-furniture-4 + repair-lighting-3 | cleaning-detergent-5 | shop-furniture-6

  design-tool-7 + design-food-5 | cleaning-tool-9 | shop-storage-4 | sewing-curtains-7 | toilet-paper-3 |
  garden-tool-6 + cleaning-detergent-5 | design-tool-8 | cleaning-tool-9 + design-tool-10 |
  shop-furniture-6 + crane-plumbing-2 | shop-furniture-8 | plant-flower-4 |
  garden-tool-7 + pinata-candy-3 | pinata-candy-3 + design-food-6 |
  repair-lighting-5 + shop-storage-4 + cabinet-transport-6 | crane-plumbing-5

  crane-plumbing-7 | pinata-candy-5 | design-food-6 + cabinet-transport-6 + shop-storage-5 |
  shop-furniture-5 | tree-apple-3 | sewing-curtains-7 + crane-plumbing-2 | pinata-candy-5 |
  cleaning-detergent-4 + design-tool-8 | toilet-paper-7 | shop-furniture-9 | cleaning-tool-8 |
  toilet-paper-6 | toilet-paper-4 | garden-statue-5 | design-tool-10
`);
