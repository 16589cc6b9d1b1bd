import { orders } from './orders';

export const ChaletInsideTasksConfig = orders(`
  tree-apple-4 | toilet-paper-4 + plant-flower-4 | garden-tool-4 | plant-flower-4 |
  tree-apple-4 + toilet-paper-5 | repair-tool-4 | garden-tool-5 | plant-flower-4 | tree-apple-4 |
  toilet-paper-5 | repair-lighting-4 | repair-tool-4 | shop-furniture-5 | shop-storage-4 |
  crane-plumbing-4 | tree-apple-4 | toilet-paper-4 + tree-apple-4 | crane-plumbing-4 | repair-tool-4 |
  shop-furniture-5 + plant-flower-5 extra | garden-tool-4 | tree-apple-4 + garden-statue-4 |
  toilet-paper-4 | plant-flower-4 | garden-tool-5 | tree-apple-4 | crane-plumbing-4 |
  shop-furniture-4 + shop-storage-4 | garden-statue-4 | garden-tool-4 | tree-apple-4 |
  tree-apple-4 + crane-plumbing-4 | shop-furniture-4 | garden-tool-4 | plant-flower-5 + tree-apple-4 |
  garden-tool-5 | garden-statue-4 + crane-plumbing-4 | shop-furniture-4 | plant-flower-4 |
  shop-storage-4 + garden-tool-3 + crane-plumbing-3 | tree-apple-4 | shop-furniture-4 |
  cleaning-tool-4 + garden-statue-4 | garden-tool-5 | toilet-paper-4 | tree-apple-4 |
  toilet-paper-4 + crane-plumbing-4 | tree-apple-4 | garden-tool-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | tree-apple-4 | plant-flower-4 |
  garden-tool-5 | cleaning-tool-4 + garden-statue-3 + toilet-paper-3 | plant-flower-4 | crane-plumbing-4 |
  shop-furniture-5 | tree-apple-4 | shop-storage-4 | tree-apple-4 | toilet-paper-5 | crane-plumbing-4 |
  cleaning-tool-4 | plant-flower-5 + garden-tool-6 extra | tree-apple-4 | garden-statue-4 + garden-tool-4 |
  plant-flower-4 | shop-furniture-4 | tree-apple-4 | garden-statue-4 | crane-plumbing-4 |
  cleaning-tool-4 + repair-tool-4 | garden-tool-4 | tree-apple-4 | cabinet-transport-5 | pinata-candy-5 |
  sewing-curtains-4 | cleaning-tool-4 | shop-furniture-5 + cabinet-transport-5 extra | pinata-candy-4 |
  cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | toilet-paper-4 + shop-storage-4 |
  crane-plumbing-4 | cleaning-tool-4 | shop-furniture-4 + toilet-paper-3 + crane-plumbing-3 |
  sewing-curtains-4 | pinata-candy-4 | toilet-paper-4 |
  sewing-curtains-4 + cabinet-transport-3 + pinata-candy-3 | cleaning-tool-4 | toilet-paper-4 |
  sewing-curtains-5 + cabinet-transport-5 extra | pinata-candy-4 |
  crane-plumbing-4 + shop-furniture-3 + cabinet-transport-3 | sewing-curtains-4 | pinata-candy-4 |
  crane-plumbing-4 + shop-furniture-4 | shop-storage-4 | repair-lighting-4 |
  repair-tool-4 + pinata-candy-4 | shop-furniture-4 | toilet-paper-4 | cabinet-transport-4 |
  sewing-curtains-4 + pinata-candy-4 | crane-plumbing-4 | repair-tool-4 |
  cabinet-transport-6 + sewing-curtains-4 extra | pinata-candy-4 |
  shop-furniture-4 + toilet-paper-3 + cleaning-tool-3 | sewing-curtains-4 | pinata-candy-4 |
  toilet-paper-4 + cleaning-detergent-4 | cleaning-tool-4 | crane-plumbing-4 |
  shop-furniture-4 + toilet-paper-4 | shop-storage-4 | repair-tool-4 | sewing-curtains-4 |
  cleaning-tool-4 + crane-plumbing-4 | pinata-candy-4 | shop-furniture-4 |
  cabinet-transport-6 + sewing-curtains-4 extra | pinata-candy-4 | crane-plumbing-4 + shop-furniture-5 |
  shop-storage-4 | sewing-curtains-4 | toilet-paper-4 + cleaning-tool-4 | crane-plumbing-4 |
  toilet-paper-4 | pinata-candy-4 + cleaning-detergent-3 + cleaning-tool-3 | sewing-curtains-4 |
  toilet-paper-4 | crane-plumbing-4 | sewing-curtains-4 + shop-furniture-3 + pinata-candy-3 |
  cleaning-tool-4 | toilet-paper-4 | repair-lighting-5 + repair-tool-5 extra | repair-tool-4 |
  cleaning-tool-4 + toilet-paper-4 | shop-furniture-4 | cleaning-detergent-4 | repair-lighting-5 |
  repair-tool-6 extra | pinata-candy-4 | sewing-curtains-5 | cabinet-transport-4 | cleaning-tool-4 |
  repair-tool-5 | pinata-candy-4 + sewing-curtains-3 + cabinet-transport-3 | design-tool-4 | repair-tool-4 |
  shop-furniture-6 + crane-plumbing-4 extra | shop-storage-4 | pinata-candy-4 + sewing-curtains-4 |
  cabinet-transport-4 | crane-plumbing-4 | design-food-5 | design-tool-5 | pinata-candy-4 |
  sewing-curtains-4 + shop-storage-4 | crane-plumbing-4 | design-tool-4 | pinata-candy-4 |
  sewing-curtains-4 + design-tool-3 + cabinet-transport-3 | crane-plumbing-4 | shop-furniture-4 |
  sewing-curtains-5 + pinata-candy-4 | cabinet-transport-5 | design-tool-4 + crane-plumbing-4 |
  shop-furniture-5 | pinata-candy-4 | shop-storage-4 + cabinet-transport-3 + crane-plumbing-3 |
  sewing-curtains-4 | repair-tool-4 | repair-lighting-4 + repair-tool-4 | design-food-4 | design-tool-5 |
  pinata-candy-4 | crane-plumbing-4 + cabinet-transport-4 | repair-tool-4 | design-tool-4 |
  shop-furniture-5 + sewing-curtains-5 extra | cabinet-transport-5 | pinata-candy-4 + sewing-curtains-4 |
  crane-plumbing-4 | shop-furniture-4 | shop-storage-4 + pinata-candy-4 | sewing-curtains-4 |
  crane-plumbing-4 | design-tool-4 + design-food-4 | cabinet-transport-4 | repair-tool-4
`);
