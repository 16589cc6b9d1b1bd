import { orders } from './orders';

export const TreehouseTasksConfig = orders(`
  sewing-curtains-4 | repair-tool-5 + crane-plumbing-5 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 + cabinet-transport-3 + pinata-candy-3 | sewing-curtains-4 |
  repair-lighting-5 + repair-tool-5 | pinata-candy-4 | cabinet-transport-4 + repair-tool-4 |
  shop-furniture-4 | crane-plumbing-5 + shop-furniture-4 | shop-storage-4 |
  shop-furniture-4 + repair-tool-3 + sewing-curtains-3 | crane-plumbing-4 |
  shop-furniture-5 + shop-storage-3 + crane-plumbing-3

  shop-furniture-4 | crane-plumbing-5 + shop-furniture-5 | repair-tool-5 | shop-storage-4 |
  sewing-curtains-5 | cabinet-transport-5 | pinata-candy-5 + shop-furniture-5 | sewing-curtains-4 |
  cabinet-transport-5 | crane-plumbing-4 | pinata-candy-5 + sewing-curtains-5 | cabinet-transport-5 |
  shop-storage-5 | shop-furniture-5 | crane-plumbing-4 + pinata-candy-3 + sewing-curtains-3

  design-tool-6 | pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 + design-tool-5 |
  pinata-candy-4 | cabinet-transport-4 + sewing-curtains-4 | design-tool-4 |
  pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 | repair-lighting-4 + repair-tool-4 |
  cabinet-transport-4 | sewing-curtains-5 + design-food-5 | design-tool-5 |
  pinata-candy-4 + repair-tool-3 + repair-lighting-3 | design-food-4 | repair-tool-5

  design-tool-5 | sewing-curtains-5 + design-tool-5 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 + design-tool-4 | pinata-candy-4 | cabinet-transport-5 + sewing-curtains-5 |
  repair-tool-4 | design-food-5 | design-tool-5 | pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 |
  repair-lighting-5 | repair-tool-5 | cabinet-transport-4 + pinata-candy-4

  design-tool-5 | sewing-curtains-5 + cabinet-transport-4 | pinata-candy-4 + cabinet-transport-5 |
  sewing-curtains-4 | design-tool-5 | pinata-candy-4 | cabinet-transport-6 + sewing-curtains-4 |
  repair-tool-4 | pinata-candy-4 + design-food-4 | design-tool-4 | repair-lighting-5 + repair-tool-5 |
  repair-tool-4 | sewing-curtains-4 + design-tool-4 | repair-lighting-4 | repair-tool-5 + design-food-4

  garden-tool-6 | plant-flower-5 + tree-apple-4 | design-tool-5 | garden-tool-5 |
  plant-flower-4 + tree-apple-4 | sewing-curtains-4 | garden-tool-5 + tree-apple-4 | design-tool-4 |
  plant-flower-4 + garden-tool-3 + garden-statue-3 | tree-apple-4 | sewing-curtains-5 + pinata-candy-5 |
  plant-flower-4 | garden-statue-4 + sewing-curtains-4 | pinata-candy-4 |
  cabinet-transport-4 + garden-statue-3 + sewing-curtains-3

  garden-tool-5 | tree-apple-4 + garden-tool-5 | tree-apple-4 | plant-flower-4 |
  tree-apple-4 + garden-tool-3 + pinata-candy-3 | plant-flower-4 | garden-statue-5 + garden-tool-6 |
  plant-flower-4 | tree-apple-4 + sewing-curtains-3 + cabinet-transport-3 | pinata-candy-4 |
  design-food-6 + design-tool-6 | design-tool-5 | sewing-curtains-5 | cabinet-transport-4 |
  design-tool-5 + pinata-candy-4

  garden-tool-5 | tree-apple-4 + cabinet-transport-4 | plant-flower-4 + design-tool-4 | tree-apple-4 |
  sewing-curtains-4 + garden-tool-3 + pinata-candy-3 | tree-apple-4 | design-food-6 + design-tool-6 |
  design-tool-6 | plant-flower-4 + garden-tool-6 | garden-statue-4 | cabinet-transport-6 + pinata-candy-4 |
  sewing-curtains-4 | plant-flower-5 | tree-apple-4 | pinata-candy-5
`);
