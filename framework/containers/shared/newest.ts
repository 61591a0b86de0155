/**
 * For questions of which a later one replaces an earlier one. Each call begins one,
 * and what it gives back says whether that one is still the last.
 */
export const newest = () => {
  let last = 0;
  return () => {
    const mine = ++last;
    return () => mine === last;
  };
};

export type Newest = ReturnType<typeof newest>;
