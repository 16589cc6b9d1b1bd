import { orders } from './orders';

export const JunkyardTasksConfig = orders(`
  toilet-paper-4 | shop-furniture-5 + cleaning-tool-4 | repair-tool-4 | shop-storage-4 |
  cabinet-transport-7 extra | pinata-candy-4 | sewing-curtains-5 | pinata-candy-4 | sewing-curtains-4 |
  shop-furniture-4 + toilet-paper-4 + crane-plumbing-3 | pinata-candy-4 | sewing-curtains-4 |
  repair-lighting-5 | repair-tool-5 | crane-plumbing-4 | repair-tool-5 |
  sewing-curtains-5 + pinata-candy-4 | crane-plumbing-4 | sewing-curtains-4 |
  repair-tool-6 + pinata-candy-5 extra | repair-lighting-4 | shop-furniture-5 + sewing-curtains-4 |
  shop-storage-4 | pinata-candy-4 | cleaning-tool-5 | toilet-paper-4 | cleaning-detergent-4 |
  shop-furniture-5 + crane-plumbing-4 | toilet-paper-4 | shop-storage-4 | sewing-curtains-4 |
  pinata-candy-4 + crane-plumbing-4 + cleaning-tool-3 | toilet-paper-4 | toilet-paper-4 |
  sewing-curtains-5 + pinata-candy-5 + cabinet-transport-4 extra | cleaning-tool-4 |
  shop-furniture-5 + crane-plumbing-4 | shop-storage-4 | cabinet-transport-4 | cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 | sewing-curtains-4 + shop-furniture-4 + crane-plumbing-3 |
  cleaning-tool-4 | toilet-paper-4 | toilet-paper-4 | pinata-candy-5 | sewing-curtains-4 |
  cabinet-transport-4 | repair-tool-7 extra | repair-lighting-5 |
  pinata-candy-4 + sewing-curtains-4 + cabinet-transport-3 | toilet-paper-4 | cleaning-tool-4 |
  crane-plumbing-5 + shop-furniture-4 | repair-lighting-4 | sewing-curtains-4 | shop-storage-5 |
  crane-plumbing-4 | shop-furniture-5 | crane-plumbing-4 | shop-furniture-5 | cabinet-transport-4 |
  pinata-candy-4 | toilet-paper-6 + cleaning-tool-5 extra | crane-plumbing-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | sewing-curtains-4 |
  repair-lighting-4 + repair-tool-4 + crane-plumbing-3 | cabinet-transport-4 | sewing-curtains-4 |
  pinata-candy-5 | repair-tool-4 | cleaning-detergent-4 | sewing-curtains-4 | cabinet-transport-5 |
  pinata-candy-4 | sewing-curtains-4 | design-tool-6 + design-food-5 extra | cabinet-transport-4 |
  pinata-candy-5 + sewing-curtains-4 | design-tool-4 | crane-plumbing-4 | shop-furniture-5 |
  shop-storage-4 | crane-plumbing-4 | repair-lighting-5 + repair-tool-5 extra | repair-tool-4 |
  sewing-curtains-4 | repair-tool-4 | sewing-curtains-5 | cabinet-transport-5 | pinata-candy-4 |
  crane-plumbing-5 + shop-furniture-5 + sewing-curtains-4 extra | cabinet-transport-4 |
  pinata-candy-4 + crane-plumbing-4 + design-tool-3 | sewing-curtains-4 | repair-tool-4 |
  shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 | pinata-candy-4 | design-food-5 |
  design-tool-5 | design-tool-5 | crane-plumbing-4 | design-tool-5 + shop-furniture-4 | sewing-curtains-4 |
  cabinet-transport-5 | pinata-candy-5 + repair-lighting-5 extra | repair-tool-5 |
  sewing-curtains-4 + repair-tool-4 + pinata-candy-3 | cabinet-transport-4 | crane-plumbing-4 |
  shop-furniture-5 + sewing-curtains-4 | repair-tool-4 | design-food-4 |
  design-tool-4 + crane-plumbing-4 + shop-storage-3 | repair-lighting-4 | repair-tool-5 | crane-plumbing-4 |
  repair-tool-4 + sewing-curtains-4 + cabinet-transport-3 | pinata-candy-4 | pinata-candy-4 |
  repair-tool-7 extra | repair-lighting-5 | sewing-curtains-5 | cabinet-transport-4 | design-tool-4 |
  shop-furniture-5 | crane-plumbing-4 | shop-storage-4 | repair-lighting-5 + repair-tool-4 |
  pinata-candy-4 | cabinet-transport-4 | crane-plumbing-4 | sewing-curtains-5 | pinata-candy-4 |
  cabinet-transport-4 | repair-tool-5 + repair-lighting-5 + sewing-curtains-4 extra | repair-tool-5 |
  pinata-candy-5 + cabinet-transport-4 | crane-plumbing-4 | shop-furniture-4 |
  shop-storage-5 + shop-furniture-5 extra | repair-tool-4 | crane-plumbing-4 |
  repair-lighting-5 + repair-tool-5 extra | shop-furniture-4 | shop-storage-4 | repair-tool-5 |
  tree-apple-4 + garden-tool-4 + plant-flower-3 | sewing-curtains-4 | repair-tool-4 |
  tree-apple-4 + garden-tool-5 + garden-statue-4 extra | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-4 + pinata-candy-3 extra | plant-flower-4 | garden-tool-5 |
  garden-statue-5 + sewing-curtains-4 | cabinet-transport-4 | plant-flower-4 |
  tree-apple-4 + pinata-candy-4 | repair-lighting-4 | repair-tool-5 | tree-apple-4 |
  plant-flower-4 + garden-tool-4 + repair-tool-3 | sewing-curtains-4 | tree-apple-4 |
  cabinet-transport-6 + pinata-candy-5 extra | sewing-curtains-4 | garden-tool-5 + repair-tool-4 |
  garden-statue-4 | pinata-candy-4 | tree-apple-4 + sewing-curtains-4 | plant-flower-4 | garden-tool-5 |
  garden-statue-5 + garden-tool-5 extra | design-food-4 | design-tool-4 | plant-flower-4 | garden-tool-5 |
  design-tool-4 | sewing-curtains-4 | cabinet-transport-6 + pinata-candy-5 extra | pinata-candy-4 |
  sewing-curtains-5 + plant-flower-4 | tree-apple-4 | tree-apple-4 | pinata-candy-5 | sewing-curtains-4 |
  repair-lighting-4 | repair-tool-5 + tree-apple-4 | design-tool-4 | sewing-curtains-4
`);
