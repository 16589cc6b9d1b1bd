import { orders } from './orders';

export const SurferTerraceTasksConfig = orders(`
  shop-furniture-6 | repair-lighting-5 + cleaning-tool-5 | toilet-paper-4 | shop-furniture-7 |
  cleaning-tool-7 + crane-plumbing-2 | plant-flower-3 + garden-tool-6 | cleaning-tool-8 |
  shop-storage-4 + cabinet-transport-4 | repair-lighting-6 | shop-storage-3 + tree-apple-5 |
  plant-flower-4 | shop-storage-6 + repair-tool-7 | repair-lighting-2 + design-tool-8 | garden-tool-8 |
  cabinet-transport-5

  repair-lighting-4 + plant-flower-3 | garden-statue-7 | shop-storage-4 | garden-tool-7 | toilet-paper-6 |
  repair-lighting-6 | garden-statue-6 | design-tool-10 | design-food-5 + tree-apple-4 | shop-furniture-8 |
  garden-tool-6 | repair-lighting-6 | cabinet-transport-5 | shop-storage-5 |
  cleaning-detergent-3 + crane-plumbing-5 + tree-apple-2

  garden-statue-7 + garden-tool-5 + design-food-4 | cleaning-detergent-5 | garden-tool-6 |
  crane-plumbing-4 + cleaning-detergent-3 + cleaning-tool-5 | shop-furniture-4 + cleaning-detergent-5 |
  shop-storage-3 + shop-furniture-6 | repair-tool-7 + design-tool-9 | crane-plumbing-4 + pinata-candy-5 |
  pinata-candy-4 | shop-storage-7 | shop-furniture-6 | repair-lighting-3 |
  garden-tool-5 + sewing-curtains-8 | sewing-curtains-8 | garden-tool-6

  tree-apple-2 + design-tool-10 | shop-storage-5 | cabinet-transport-6 | pinata-candy-5 | plant-flower-4 |
  cleaning-tool-5 + garden-statue-7 | crane-plumbing-5 + garden-tool-4 + design-food-4 | pinata-candy-5 |
  garden-statue-7 | shop-furniture-7 + cleaning-detergent-5 | shop-storage-6 | cabinet-transport-8 |
  plant-flower-3 + sewing-curtains-8 | repair-lighting-2 + shop-storage-2 | toilet-paper-5

  design-tool-7 + repair-lighting-4 | tree-apple-5 | garden-statue-5 | sewing-curtains-6 | design-tool-7 |
  shop-furniture-8 | crane-plumbing-3 | pinata-candy-4 | tree-apple-3 | shop-furniture-7 |
  crane-plumbing-4 + cleaning-tool-5 | shop-storage-7 | plant-flower-4 | shop-storage-6 |
  sewing-curtains-7

  garden-tool-6 + tree-apple-2 | shop-furniture-7 + shop-storage-2 | plant-flower-3 | pinata-candy-5 |
  toilet-paper-3 | pinata-candy-2 + sewing-curtains-4 + garden-statue-6 | tree-apple-5 |
  sewing-curtains-7 | shop-furniture-5 | shop-storage-3 + repair-lighting-5 | garden-tool-7 |
  crane-plumbing-4 | design-tool-9 | shop-furniture-7 | sewing-curtains-6

  plant-flower-3 + shop-storage-5 | crane-plumbing-3 |
  cleaning-tool-6 + plant-flower-2 + cabinet-transport-7 | cleaning-tool-7 |
  shop-storage-2 + toilet-paper-4 | sewing-curtains-6 | shop-furniture-7 |
  repair-tool-5 + shop-storage-3 | cleaning-tool-8 | crane-plumbing-5 + shop-storage-3 |
  design-tool-7 + sewing-curtains-7 | shop-storage-4 | design-food-6 | repair-lighting-4 |
  cabinet-transport-6

  garden-statue-6 | design-food-4 + plant-flower-5 + cleaning-tool-6 | cabinet-transport-8 |
  cleaning-tool-8 + design-tool-9 | design-tool-7 + pinata-candy-2 |
  cabinet-transport-5 + garden-tool-5 + shop-furniture-4 | garden-statue-7 + toilet-paper-4 |
  garden-statue-6 | plant-flower-4 | cabinet-transport-8 | sewing-curtains-7 | repair-lighting-7 |
  toilet-paper-6 | design-tool-8 | cleaning-tool-5 + sewing-curtains-8

  cabinet-transport-8 | garden-tool-6 + crane-plumbing-3 | toilet-paper-5 + cleaning-detergent-4 |
  repair-lighting-6 | design-tool-8 | pinata-candy-3 | shop-furniture-8 | garden-statue-6 |
  garden-tool-7 | crane-plumbing-2 + cleaning-tool-7 | sewing-curtains-6 | garden-tool-8 |
  cleaning-tool-7 + plant-flower-4 | sewing-curtains-5 + plant-flower-3 |
  cleaning-tool-6 + sewing-curtains-6

  cabinet-transport-5 | toilet-paper-5 | cleaning-detergent-5 | garden-tool-7 | design-food-6 |
  crane-plumbing-6 | shop-furniture-7 + plant-flower-2 | crane-plumbing-4 | repair-lighting-4 |
  cleaning-detergent-4 + repair-lighting-3 | garden-statue-6 | repair-lighting-4 | design-food-6 |
  shop-storage-6 | garden-statue-5 + garden-tool-8 + toilet-paper-3

  repair-lighting-4 | crane-plumbing-5 | tree-apple-2 | plant-flower-3 | repair-lighting-6 |
  cleaning-tool-7 | repair-lighting-4 | repair-tool-7 |
  tree-apple-2 + repair-lighting-4 + cabinet-transport-3 | cabinet-transport-4 + shop-storage-3 |
  repair-tool-6 | cabinet-transport-4 + toilet-paper-2 + cleaning-detergent-4 |
  crane-plumbing-4 + garden-tool-5 + shop-furniture-5 | repair-tool-6 | repair-tool-6 + sewing-curtains-5

  repair-lighting-3 | pinata-candy-3 | garden-tool-8 | toilet-paper-5 |
  cabinet-transport-7 + crane-plumbing-5 | garden-statue-5 | repair-lighting-7 | shop-furniture-7 |
  design-food-6 | toilet-paper-3 + garden-statue-5 + shop-furniture-7 | cabinet-transport-5 |
  garden-statue-5 | repair-lighting-7 | cabinet-transport-6 | garden-tool-7
`);
