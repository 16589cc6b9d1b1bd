import { orders } from './orders';

export const OfficeStudioTasksConfig = orders(`
  design-tool-4 | design-food-3 | design-tool-5 | design-food-2 + design-tool-3 | design-food-4 |
  design-tool-4 | design-food-3 + design-tool-4 | design-tool-6 extra | design-food-2 | design-tool-5 |
  design-food-4 | design-tool-3 | design-food-5 | design-tool-4 + design-food-2 | design-tool-5 |
  design-food-3 | design-tool-4 | design-food-4 + design-tool-3 | design-tool-6 extra | design-food-3 |
  design-tool-5 | design-food-4 | design-tool-4 + design-food-3 | design-food-5 | garden-tool-3 |
  design-tool-5 | garden-statue-2 | design-food-3 | garden-tool-4 | design-tool-4 | garden-statue-3 |
  garden-tool-3 + design-food-3 | design-tool-5 | garden-tool-5 | garden-statue-3 | design-food-4 |
  garden-tool-4 + design-tool-3 | design-tool-6 extra | cleaning-tool-3 | garden-tool-4 | design-food-3 |
  garden-statue-4 | cleaning-tool-4 | garden-tool-3 | cleaning-detergent-2 + design-tool-4 | garden-tool-5 |
  cleaning-tool-3 | design-food-4 | garden-statue-3 + cleaning-tool-3 | design-tool-5 | cleaning-detergent-3 |
  garden-tool-4 | cleaning-tool-5 | design-food-3 | garden-statue-3 | cleaning-tool-4 + garden-tool-3 |
  garden-tool-6 extra | design-tool-4 | cleaning-detergent-3 | design-food-5 | cleaning-tool-4 |
  garden-statue-4 | design-tool-5 | garden-tool-4 + cleaning-tool-3 | cleaning-detergent-4 | design-food-4 |
  garden-tool-5 | cleaning-tool-4 | garden-statue-3 + design-tool-3 | cleaning-tool-5 | design-food-3 |
  garden-tool-4 | cleaning-detergent-3 | design-tool-5 | garden-statue-4 | cleaning-tool-4
`);
