import { useState } from 'react';
import { Image } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { PlainPicture } from '@/framework/ui/platform/PlainPicture';
import { type ClassName, getStyle } from '@/framework/ui/styles';

interface Props {
  uri: string;
  className: ClassName;
  /** For a file far larger than its box: Android then decodes it at the size shown. */
  resizeMethod?: 'resize';
}

/** The picture for the cells of a recycling list: as large as its class says, whatever happens, and cheap to exchange. */
export const CellImage = ({ uri, className, resizeMethod }: Props) => {
  const [broken, setBroken] = useState<string>();
  if (broken && broken !== uri) setBroken(undefined);

  const style = getStyle(className);
  return uri && uri !== broken ? (
    // Without the key a reused cell shows its last picture until this one has come.
    <PlainPicture key={uri} uri={uri} style={style} resizeMethod={resizeMethod} onError={() => setBroken(uri)} />
  ) : (
    <Image testID="errorImage" source={ServiceContainer.get('themeConfig').images.NO_IMAGE} style={style} />
  );
};
