export const textStatuses = {
  secondary: { regular: { font: 'secondary' }, bold: { font: 'secondary', bold: true } },
};
