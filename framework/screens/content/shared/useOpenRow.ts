import { useState } from 'react';

/** Which row of a collapsible list is open, by its position. At most one is. */
export const useOpenRow = () => {
  const [openRow, setOpenRow] = useState<number>();
  return { openRow, toggle: (row: number) => setOpenRow(row === openRow ? undefined : row) };
};
