import { orders } from './orders';

export const WilliamCafeTasksConfig = orders(`
  pinata-candy-4 | sewing-curtains-6 + cabinet-transport-5 |
  repair-tool-4 + pinata-candy-4 + cabinet-transport-3 | pinata-candy-4 |
  sewing-curtains-5 + cabinet-transport-5 | sewing-curtains-4 | pinata-candy-5 + design-tool-5 |
  cabinet-transport-4 | repair-tool-5 | design-food-4 | repair-lighting-6 + repair-tool-6 | repair-tool-5 |
  design-tool-5 | design-food-4 | repair-lighting-5

  repair-tool-6 | pinata-candy-5 + cabinet-transport-5 | sewing-curtains-5 | repair-tool-4 |
  pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 |
  repair-tool-5 + pinata-candy-5 + cabinet-transport-4 | sewing-curtains-4 |
  design-tool-4 + design-food-4 + repair-lighting-3 | design-tool-4 | repair-tool-6 + design-food-5 |
  design-tool-5 | repair-lighting-5 + design-tool-5 | design-food-4 |
  sewing-curtains-4 + repair-lighting-4 + pinata-candy-3

  design-tool-5 | tree-apple-4 + sewing-curtains-5 | cabinet-transport-5 + plant-flower-4 + pinata-candy-3 |
  tree-apple-4 | design-tool-5 | tree-apple-4 | pinata-candy-5 + sewing-curtains-5 + cabinet-transport-5 |
  tree-apple-4 | pinata-candy-4 + sewing-curtains-4 + cabinet-transport-3 | plant-flower-4 |
  design-food-5 + design-tool-5 + pinata-candy-4 | garden-tool-4 | design-food-5 + design-tool-6 |
  garden-statue-4 | garden-tool-5 + plant-flower-4

  garden-tool-5 | tree-apple-4 + plant-flower-5 + design-tool-4 | sewing-curtains-5 | cabinet-transport-5 |
  tree-apple-4 + pinata-candy-4 | sewing-curtains-4 | tree-apple-4 + cabinet-transport-5 | pinata-candy-4 |
  sewing-curtains-5 | cabinet-transport-5 | tree-apple-4 | pinata-candy-4 |
  garden-tool-5 + garden-statue-4 | sewing-curtains-4 | design-tool-5 + pinata-candy-4

  tree-apple-4 | pinata-candy-5 | tree-apple-4 + sewing-curtains-4 + cabinet-transport-3 | tree-apple-4 |
  garden-statue-5 | garden-tool-5 | cabinet-transport-6 + sewing-curtains-5 | pinata-candy-4 |
  garden-tool-5 | tree-apple-4 | sewing-curtains-6 + pinata-candy-5 | cabinet-transport-4 | design-tool-5 |
  design-food-4 | pinata-candy-5

  cleaning-tool-6 | toilet-paper-6 + tree-apple-4 | tree-apple-4 + cleaning-tool-4 | toilet-paper-4 |
  tree-apple-4 + toilet-paper-4 + cleaning-tool-3 | garden-tool-4 |
  tree-apple-4 + plant-flower-5 + toilet-paper-4 | design-food-4 | design-tool-5 + plant-flower-4 |
  garden-tool-4 | garden-statue-5 + garden-tool-5 + design-food-4 | design-tool-4 |
  garden-statue-5 + garden-tool-6 | plant-flower-4 | design-tool-5 + design-food-4

  garden-tool-5 | tree-apple-4 | plant-flower-5 + toilet-paper-4 | garden-tool-4 |
  tree-apple-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | design-tool-7 | design-food-5 |
  plant-flower-5 + garden-tool-6 | garden-statue-4 | tree-apple-4 | plant-flower-4 |
  design-food-5 + design-tool-4 | garden-statue-4 | cleaning-detergent-5 + cleaning-tool-6

  garden-tool-5 | tree-apple-4 + toilet-paper-5 | cleaning-tool-5 | tree-apple-4 | tree-apple-4 |
  toilet-paper-4 | plant-flower-5 + garden-tool-6 | garden-statue-4 | toilet-paper-5 + plant-flower-4 |
  garden-tool-5 | tree-apple-4 + garden-statue-5 | plant-flower-4 | garden-tool-5 + cleaning-tool-4 |
  design-tool-4 | design-food-5 + design-tool-5

  tree-apple-4 | garden-tool-6 + shop-furniture-5 | crane-plumbing-4 + tree-apple-4 + toilet-paper-3 |
  tree-apple-4 | crane-plumbing-5 | shop-furniture-4 | cleaning-tool-7 | cleaning-detergent-4 |
  toilet-paper-5 + crane-plumbing-4 | shop-furniture-4 | tree-apple-4 + toilet-paper-5 |
  cleaning-detergent-4 | shop-storage-5 + shop-furniture-5 | garden-statue-4 | cleaning-detergent-5

  cleaning-tool-5 | tree-apple-4 + toilet-paper-5 | tree-apple-4 + cleaning-tool-4 + shop-furniture-3 |
  toilet-paper-4 | tree-apple-4 + toilet-paper-4 + crane-plumbing-3 | shop-furniture-4 |
  tree-apple-4 + toilet-paper-5 + crane-plumbing-4 | plant-flower-4 | garden-tool-5 + garden-statue-4 |
  crane-plumbing-4 | plant-flower-5 + garden-tool-5 | garden-statue-4 | shop-furniture-5 | shop-storage-4 |
  garden-tool-5

  tree-apple-4 | crane-plumbing-6 + shop-furniture-5 | toilet-paper-5 + cleaning-tool-5 | tree-apple-4 |
  shop-furniture-4 + toilet-paper-4 + crane-plumbing-3 | tree-apple-4 | shop-storage-6 + shop-furniture-6 |
  crane-plumbing-4 | tree-apple-4 + shop-furniture-5 | toilet-paper-4 | cleaning-tool-6 + crane-plumbing-5 |
  cleaning-detergent-4 | plant-flower-5 + garden-tool-4 | garden-statue-4 | cleaning-detergent-5
`);
