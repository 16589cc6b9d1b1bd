import { orders } from './orders';

export const CatCafeTasksConfig = orders(`
  sewing-curtains-4 | pinata-candy-5 | shop-furniture-4 | crane-plumbing-4 |
  shop-storage-6 + shop-furniture-7 extra | sewing-curtains-4 |
  shop-furniture-5 + crane-plumbing-4 + pinata-candy-3 extra | repair-tool-4 | sewing-curtains-4 |
  design-tool-5 + crane-plumbing-4 | repair-lighting-4 | repair-tool-4 |
  design-food-5 + design-tool-5 extra | crane-plumbing-4 | sewing-curtains-4 | crane-plumbing-4 |
  crane-plumbing-5 | design-tool-4 | sewing-curtains-4 |
  shop-furniture-5 + pinata-candy-5 + cabinet-transport-4 extra | crane-plumbing-4 | sewing-curtains-5 |
  repair-tool-4 | pinata-candy-4 | design-tool-5 + cabinet-transport-4 | sewing-curtains-4 |
  crane-plumbing-4 | design-food-4 + design-tool-4 + repair-tool-3 | shop-furniture-4 | shop-storage-4 |
  crane-plumbing-4 | shop-furniture-5 | crane-plumbing-4 | sewing-curtains-4 |
  design-tool-5 + pinata-candy-5 + cabinet-transport-5 extra | crane-plumbing-4 |
  sewing-curtains-5 + design-food-4 | design-tool-4 | pinata-candy-4 |
  cabinet-transport-5 + shop-storage-4 | shop-furniture-4 | crane-plumbing-4 | repair-tool-5 |
  repair-lighting-4 | design-food-4 | design-tool-5 | crane-plumbing-5 + shop-furniture-4 |
  sewing-curtains-4 | pinata-candy-4 | cabinet-transport-5 + crane-plumbing-5 + shop-furniture-4 extra |
  sewing-curtains-4 | pinata-candy-4 + design-tool-4 + crane-plumbing-3 | shop-storage-4 |
  sewing-curtains-4 | shop-furniture-5 | repair-tool-4 | pinata-candy-4 |
  repair-lighting-4 + repair-tool-4 + sewing-curtains-3 | design-food-4 | design-tool-5 | design-tool-4 |
  sewing-curtains-5 + pinata-candy-4 | cabinet-transport-4 | repair-tool-4 |
  crane-plumbing-5 + shop-furniture-5 + sewing-curtains-4 extra | pinata-candy-4 | cabinet-transport-5 |
  crane-plumbing-4 | shop-storage-4 | shop-furniture-5 + repair-tool-4 | repair-lighting-4 |
  pinata-candy-4 | shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 | repair-tool-4 |
  tree-apple-4 | tree-apple-4 | plant-flower-4 | garden-tool-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | pinata-candy-4 | tree-apple-4 | repair-tool-4 |
  plant-flower-4 | garden-tool-5 | sewing-curtains-4 | garden-statue-4 | pinata-candy-5 | plant-flower-4 |
  garden-tool-5 | tree-apple-4 | sewing-curtains-5 | pinata-candy-4 | tree-apple-4 |
  garden-tool-5 + plant-flower-5 + garden-statue-4 extra | garden-tool-5 |
  tree-apple-4 + sewing-curtains-4 | plant-flower-4 | garden-statue-4 | garden-tool-5 | pinata-candy-4 |
  cabinet-transport-4 | tree-apple-4 + plant-flower-4 + sewing-curtains-3 | design-tool-4 | design-food-4 |
  tree-apple-4 | design-tool-5 | tree-apple-4 | garden-tool-4 |
  sewing-curtains-5 + pinata-candy-5 + cabinet-transport-4 extra | tree-apple-4 | garden-statue-5 |
  garden-tool-5 | sewing-curtains-4 | cabinet-transport-5 + pinata-candy-4 | tree-apple-4 | plant-flower-4 |
  garden-tool-5 + garden-statue-4 | plant-flower-4 | design-food-4
`);
