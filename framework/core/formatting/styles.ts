/** @edition A list of style records as one; later members win. */
export const styleCombine = (style: object | object[]): object => (Array.isArray(style) ? Object.assign({}, ...style) : style);

/** @edition The styles of a table by their names, "title bold", followed by the extra one. */
export const buildStyle = <Style>(table: Record<string, Style>, names: string | undefined, extra?: Style) =>
  names ? [...names.split(' ').map((name) => table[name]), ...(extra ? [extra] : [])] : undefined;

/** @edition "#rrggbb00" */
export const isTransparent = (colour: unknown) => typeof colour === 'string' && colour.length === 9 && colour.endsWith('00');
