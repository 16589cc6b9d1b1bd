import { orders } from './orders';

export const JunkyardTasksConfig = orders(`
  shop-furniture-5 | shop-storage-6 | pinata-candy-4 + toilet-paper-5 |
  repair-tool-7 + sewing-curtains-6 | cleaning-tool-8 + shop-storage-3 | repair-lighting-8 |
  cabinet-transport-6 | pinata-candy-4 | toilet-paper-3 + cabinet-transport-7 |
  shop-furniture-4 + toilet-paper-2 | shop-furniture-7 + garden-tool-7 + shop-storage-4 |
  crane-plumbing-2 + toilet-paper-5 | design-tool-10 | design-tool-10 | toilet-paper-4

  shop-storage-7 | sewing-curtains-8 | shop-furniture-5 | shop-furniture-6 + cleaning-tool-6 |
  design-food-6 | toilet-paper-4 | cabinet-transport-8 + garden-tool-9 | design-tool-9 | tree-apple-2 |
  garden-statue-7 + repair-lighting-5 | toilet-paper-4 + plant-flower-4 | repair-lighting-5 |
  design-tool-8 | shop-storage-4 | tree-apple-4 + garden-statue-5

  cleaning-tool-10 | repair-lighting-3 + shop-storage-4 | plant-flower-3 + tree-apple-5 |
  tree-apple-3 + shop-storage-4 + garden-tool-5 | shop-storage-7 | design-tool-10 | cleaning-tool-10 |
  garden-tool-10 | toilet-paper-7 | garden-statue-6 | sewing-curtains-8 + garden-statue-7 |
  cabinet-transport-4 + repair-lighting-7 | cleaning-tool-9 + shop-furniture-8 | design-tool-9 |
  garden-statue-4 + design-tool-9

  garden-tool-6 | garden-statue-7 | garden-tool-6 | toilet-paper-6 | garden-tool-9 | garden-statue-7 |
  design-tool-9 + repair-tool-8 | toilet-paper-5 | cleaning-tool-6 + cabinet-transport-5 |
  toilet-paper-6 | garden-statue-7 | cabinet-transport-5 | pinata-candy-5 | cabinet-transport-8 |
  garden-tool-8

  garden-tool-10 | plant-flower-4 | tree-apple-2 | garden-tool-6 | sewing-curtains-8 |
  toilet-paper-2 + tree-apple-2 | tree-apple-4 + sewing-curtains-7 | garden-tool-10 |
  toilet-paper-3 + shop-storage-7 | design-tool-8 | sewing-curtains-8 + toilet-paper-5 | tree-apple-4 |
  shop-furniture-8 | pinata-candy-5 | garden-tool-7 + garden-statue-4 + toilet-paper-3

  toilet-paper-5 | garden-tool-10 | repair-lighting-5 | shop-storage-4 | cabinet-transport-5 |
  shop-storage-4 | design-tool-8 + repair-lighting-3 | design-food-6 + design-tool-8 |
  shop-furniture-4 + garden-tool-6 | cleaning-detergent-5 | cleaning-tool-6 | tree-apple-5 |
  crane-plumbing-7 | shop-storage-7 | cleaning-detergent-5

  plant-flower-4 + cleaning-tool-8 | shop-furniture-7 | toilet-paper-4 | repair-tool-6 | toilet-paper-5 |
  shop-furniture-6 | shop-furniture-9 | shop-storage-7 | toilet-paper-5 | shop-storage-8 |
  shop-storage-6 | crane-plumbing-4 + design-food-6 | plant-flower-4 | repair-tool-5 + shop-furniture-7 |
  cabinet-transport-7 + sewing-curtains-7

  garden-tool-8 | crane-plumbing-7 | toilet-paper-4 + garden-tool-9 | cleaning-tool-10 |
  cabinet-transport-4 + cleaning-detergent-4 | cabinet-transport-6 | tree-apple-3 + shop-storage-4 |
  cleaning-tool-8 | plant-flower-5 | shop-storage-8 | pinata-candy-4 + crane-plumbing-3 |
  repair-lighting-8 | garden-statue-5 | garden-statue-7 + shop-furniture-7 | toilet-paper-7

  shop-storage-5 + cabinet-transport-7 + repair-lighting-4 | cleaning-tool-8 |
  toilet-paper-3 + crane-plumbing-4 + shop-furniture-7 |
  pinata-candy-3 + shop-storage-4 + repair-lighting-5 | toilet-paper-4 + repair-lighting-4 |
  cabinet-transport-8 + repair-lighting-5 | sewing-curtains-6 | garden-tool-7 | pinata-candy-5 |
  garden-tool-6 | garden-statue-7 | shop-storage-5 + sewing-curtains-7 | plant-flower-5 | shop-storage-4 |
  garden-tool-6

  toilet-paper-6 | repair-tool-8 + sewing-curtains-6 | repair-lighting-6 |
  repair-tool-5 + plant-flower-5 | garden-tool-6 | tree-apple-2 | shop-storage-5 |
  shop-furniture-5 + design-tool-9 | design-food-5 + plant-flower-4 + toilet-paper-3 | shop-storage-4 |
  repair-tool-7 | cleaning-tool-5 + crane-plumbing-4 | shop-storage-4 | shop-furniture-6 |
  cabinet-transport-9

  shop-storage-6 | sewing-curtains-8 + pinata-candy-4 + design-tool-7 | garden-tool-9 + plant-flower-4 |
  toilet-paper-7 | crane-plumbing-5 | sewing-curtains-7 | toilet-paper-6 | shop-storage-5 |
  design-food-5 + repair-lighting-3 | pinata-candy-5 | shop-storage-7 | toilet-paper-5 + repair-tool-6 |
  cabinet-transport-7 | toilet-paper-3 + shop-storage-2 + design-tool-8 | toilet-paper-5 + garden-tool-7
`);
