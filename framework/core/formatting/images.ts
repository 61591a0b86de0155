const FILE_NAME = /[^/('"\\]+(?=\.(?:jpg|png|jpeg|gif))/i;

/** Where the shop's picture service keeps a picture at this size; the empty text for a kind of file that it doesn't size. */
export const thumbnailImageUrl = (address?: string | null, width?: number, height?: number, suffix = '_cropTop') => {
  if (!address || !FILE_NAME.test(address)) return '';
  const mark = width ? `_size${width}${height ? `x${height}` : ''}${suffix}` : '';
  return address.replace(FILE_NAME, (name) => name + mark);
};

/** A picture's size when its width ("w") or its height ("h") is to be `size`. */
export const imageResize = (width: number, height: number, size: number, mode: 'w' | 'h') => {
  const ratio = width / height;
  return mode === 'w' ? { ratio, width: size, height: size / ratio } : { ratio, width: size * ratio, height: size };
};
