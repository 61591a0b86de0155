/** How many tiles stand side by side. The names of their classes end in it. */
export type Columns = 1 | 2;

/** The size at which a tile asks for its pictures, and how many colours it has room for. */
export const TILE = {
  1: { imageWidth: 500, imageHeight: 750, swatches: 10 },
  2: { imageWidth: 400, imageHeight: 500, swatches: 5 },
} as const;
