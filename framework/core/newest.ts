/**
 * For requests or links that replace each other. Each call starts tracking one, and returns a check that is false once a newer
 * one has made it stale.
 */
export const newest = () => {
  let last = 0;
  return () => {
    const mine = ++last;
    return () => mine === last;
  };
};

export type Newest = ReturnType<typeof newest>;
