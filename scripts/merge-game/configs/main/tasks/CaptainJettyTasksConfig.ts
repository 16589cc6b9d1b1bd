import { orders } from './orders';

export const CaptainJettyTasksConfig = orders(`
  shop-storage-5 | design-food-5 | shop-furniture-7 | sewing-curtains-5 |
  repair-tool-5 + plant-flower-3 + design-food-6 | garden-statue-4 |
  repair-tool-5 + crane-plumbing-3 + shop-furniture-6 | design-food-5 + design-tool-7 + plant-flower-4 |
  repair-tool-4 | shop-furniture-6 | shop-furniture-5 + shop-storage-4 | crane-plumbing-4 |
  plant-flower-3 | design-tool-8 | tree-apple-3

  plant-flower-5 | shop-storage-4 + crane-plumbing-2 + garden-statue-6 | repair-tool-4 | garden-statue-6 |
  garden-tool-7 | repair-tool-5 | design-tool-6 | design-food-5 | cleaning-tool-8 | design-tool-10 |
  design-tool-6 | crane-plumbing-3 | shop-storage-5 | cabinet-transport-6 | pinata-candy-5

  garden-tool-8 | cleaning-tool-8 | pinata-candy-3 + cleaning-tool-4 | design-tool-10 |
  repair-tool-4 + cleaning-tool-5 | shop-furniture-4 + design-tool-6 | sewing-curtains-5 |
  sewing-curtains-6 | design-tool-6 | cabinet-transport-7 | cabinet-transport-6 |
  design-tool-7 + cleaning-detergent-3 | repair-lighting-3 + pinata-candy-3 | cleaning-tool-5 |
  shop-furniture-6 + crane-plumbing-3

  shop-storage-5 | garden-tool-6 + repair-tool-5 | cleaning-detergent-5 | garden-statue-7 |
  sewing-curtains-7 + garden-tool-5 | cleaning-tool-6 | design-tool-6 | garden-tool-7 | garden-statue-6 |
  design-tool-7 + garden-statue-5 | garden-tool-5 + sewing-curtains-5 | cleaning-detergent-5 |
  plant-flower-5 | garden-tool-7 | pinata-candy-4 + repair-tool-4 + garden-tool-5

  shop-storage-3 + tree-apple-4 | shop-furniture-6 + design-tool-5 | design-tool-7 | plant-flower-3 |
  crane-plumbing-2 | cleaning-tool-6 + crane-plumbing-4 | garden-statue-5 | cleaning-tool-8 |
  repair-tool-5 + cabinet-transport-3 | tree-apple-3 + cleaning-tool-6 |
  shop-furniture-5 + cleaning-detergent-4 | repair-tool-3 + pinata-candy-3 + shop-storage-3 |
  plant-flower-4 | toilet-paper-3 | garden-statue-7

  shop-furniture-4 | cabinet-transport-5 | sewing-curtains-8 | pinata-candy-5 | shop-furniture-4 |
  pinata-candy-4 | plant-flower-4 | crane-plumbing-3 | crane-plumbing-2 | design-tool-8 |
  cleaning-detergent-3 + shop-storage-4 | garden-tool-7 | cleaning-tool-8 |
  repair-lighting-3 + tree-apple-3 | cabinet-transport-3 + cleaning-detergent-4

  pinata-candy-4 + cabinet-transport-2 + repair-tool-5 | pinata-candy-3 |
  garden-statue-4 + shop-storage-2 + design-food-5 | cleaning-tool-8 | crane-plumbing-4 |
  repair-tool-5 + sewing-curtains-7 | sewing-curtains-6 | repair-lighting-4 |
  design-food-4 + plant-flower-2 + repair-tool-6 | toilet-paper-5 | pinata-candy-3 |
  cleaning-tool-5 + pinata-candy-4 + design-tool-7 | repair-lighting-3 | shop-furniture-7 |
  shop-furniture-7
`);
