/** Up to so many pieces, the shopper is warned that they may be gone. */
const FEW = 2;

/** The state class of a store's stock figure. */
export const stockColour = (stock: number) => (stock > FEW ? 'green' : 'ginger');
