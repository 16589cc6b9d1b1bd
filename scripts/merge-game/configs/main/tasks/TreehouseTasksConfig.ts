import { orders } from './orders';

export const TreehouseTasksConfig = orders(`
  sewing-curtains-4 | repair-tool-5 | pinata-candy-4 | crane-plumbing-4 |
  shop-furniture-6 + shop-storage-4 extra | sewing-curtains-4 | crane-plumbing-4 + repair-lighting-4 |
  repair-tool-4 | shop-storage-4 | shop-furniture-4 + crane-plumbing-4 | cabinet-transport-4 |
  design-tool-4 | repair-lighting-5 | repair-tool-5 | crane-plumbing-4 | repair-tool-5 |
  crane-plumbing-4 + repair-tool-4 | design-food-4 | design-tool-4 |
  cabinet-transport-6 + pinata-candy-4 extra | sewing-curtains-4 | sewing-curtains-4 + design-tool-4 |
  design-food-4 | pinata-candy-4 | crane-plumbing-4 + shop-furniture-3 + design-tool-3 | shop-storage-4 |
  shop-furniture-4 | crane-plumbing-4 + sewing-curtains-3 + design-tool-3 | shop-storage-4 |
  shop-furniture-5 | crane-plumbing-4 | shop-furniture-5 | repair-tool-4 | pinata-candy-4 |
  sewing-curtains-5 + crane-plumbing-4 | pinata-candy-4 |
  design-tool-4 + cabinet-transport-3 + sewing-curtains-3 | repair-tool-4 | repair-lighting-4 |
  pinata-candy-4 + crane-plumbing-3 + sewing-curtains-3 | repair-tool-4 | shop-furniture-4 |
  design-tool-4 + design-food-4 | shop-storage-4 | crane-plumbing-4 | crane-plumbing-4 |
  shop-furniture-4 + design-tool-3 + sewing-curtains-3 | pinata-candy-4 | cabinet-transport-4 |
  crane-plumbing-5 + shop-furniture-5 extra | sewing-curtains-4 | pinata-candy-4 + cabinet-transport-4 |
  design-tool-4 | shop-furniture-4 | sewing-curtains-4 + shop-storage-4 | pinata-candy-4 |
  crane-plumbing-4 | design-food-5 | design-tool-5 | design-tool-5
`);
