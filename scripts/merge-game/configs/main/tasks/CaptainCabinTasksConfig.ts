import { orders } from './orders';

export const CaptainCabinTasksConfig = orders(`
  garden-tool-5 | toilet-paper-3 | shop-furniture-4 |
  cabinet-transport-5 + garden-statue-3 + pinata-candy-2 | design-food-6 + garden-tool-4 | design-tool-7 |
  garden-tool-5 + design-tool-8 | shop-furniture-4 + repair-lighting-4 | design-tool-10 |
  design-food-4 + cleaning-detergent-3 | toilet-paper-5 | cleaning-detergent-5 | crane-plumbing-5 |
  toilet-paper-4 + shop-furniture-7 | garden-statue-5

  shop-furniture-5 | garden-tool-7 | sewing-curtains-6 | cleaning-detergent-3 + design-food-4 |
  garden-statue-6 + shop-storage-5 + cleaning-tool-3 |
  sewing-curtains-3 + shop-storage-4 + repair-lighting-4 | garden-tool-7 |
  sewing-curtains-7 + cleaning-tool-6 | plant-flower-4 | crane-plumbing-5 | design-tool-10 |
  repair-lighting-2 + crane-plumbing-4 | garden-statue-6 | shop-furniture-4 | repair-tool-6

  tree-apple-4 | repair-tool-7 | repair-lighting-5 | design-tool-9 + pinata-candy-4 | cleaning-tool-9 |
  cabinet-transport-7 | plant-flower-5 | design-food-6 + repair-lighting-3 | garden-statue-7 |
  shop-storage-4 | repair-tool-2 + cleaning-tool-5 + tree-apple-3 | sewing-curtains-6 + plant-flower-4 |
  repair-tool-8 | pinata-candy-4 | cabinet-transport-5

  crane-plumbing-3 | shop-furniture-6 | cleaning-tool-4 + crane-plumbing-2 |
  design-tool-8 + shop-storage-3 | design-tool-8 | shop-storage-2 + repair-tool-6 | plant-flower-4 |
  design-food-6 | cabinet-transport-5 | toilet-paper-4 + repair-lighting-2 |
  design-tool-9 + pinata-candy-4 | crane-plumbing-5 | toilet-paper-4 | shop-furniture-7 + plant-flower-2 |
  repair-tool-7 + shop-storage-2

  pinata-candy-5 | cleaning-tool-9 | sewing-curtains-7 | cleaning-tool-6 + cleaning-detergent-3 |
  shop-storage-5 + repair-tool-3 | cabinet-transport-4 + garden-tool-4 | toilet-paper-2 + tree-apple-4 |
  plant-flower-2 | garden-tool-7 | shop-storage-5 | garden-tool-9 |
  plant-flower-2 + garden-tool-3 + cleaning-tool-7 | cleaning-detergent-5 |
  shop-storage-2 + garden-tool-8 | garden-tool-8

  design-tool-9 | shop-storage-5 + shop-furniture-6 + pinata-candy-4 |
  garden-statue-6 + sewing-curtains-4 | cleaning-detergent-3 + garden-tool-5 | cleaning-detergent-5 |
  repair-tool-4 + plant-flower-3 | repair-tool-4 | design-tool-6 + garden-tool-8 | tree-apple-2 |
  crane-plumbing-4 | garden-statue-6 | repair-lighting-5 + cabinet-transport-4 | garden-tool-8 |
  garden-tool-6 | cleaning-tool-9

  toilet-paper-5 | repair-tool-3 + toilet-paper-2 |
  cleaning-detergent-4 + toilet-paper-4 + repair-tool-2 | garden-tool-7 |
  sewing-curtains-8 + repair-tool-7 | cleaning-detergent-4 | cabinet-transport-6 |
  cleaning-tool-6 + garden-tool-5 | garden-statue-4 + sewing-curtains-5 |
  toilet-paper-4 + cleaning-tool-8 | cleaning-detergent-4 | cleaning-tool-6 | cabinet-transport-6 |
  repair-lighting-5 | pinata-candy-4
`);
