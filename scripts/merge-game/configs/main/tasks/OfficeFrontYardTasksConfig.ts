import { orders } from './orders';

export const OfficeFrontYardTasksConfig = orders(`
  design-tool-3

  design-tool-4

  design-tool-3

  design-tool-8 | design-tool-2

  design-food-3 | design-tool-4

  design-tool-3 | design-food-2 + design-tool-2 | design-tool-4

  design-tool-5 | design-food-3 | design-tool-3 = 13

  design-food-5 | design-tool-4 | design-tool-3 + design-food-2 | design-tool-5 | design-tool-2 |
  design-food-4 | design-tool-6
`);
