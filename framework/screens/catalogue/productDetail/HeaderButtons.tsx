import { shopAddress } from '@/framework/core/http/shopAddress';
import { Language, texts } from '@/framework/core/locale/language';
import type { RouteParams } from '@/framework/core/navigation/routes';
import { shareSheet } from '@/framework/core/platform/shareSheet';
import { IconButton, spoken } from '@/framework/ui/kit';

interface FavouriteProps {
  isFavourite: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const FavouriteButton = ({ isFavourite, ...button }: FavouriteProps) => (
  <IconButton
    {...button}
    testID="favouriteButton"
    icon={isFavourite ? 'favourite-full' : 'favourite-empty'}
    label={texts().sidebar.FAVOURITE}
    aria-pressed={isFavourite}
    className={[
      'productDetail.favouriteButton.buttonContainer',
      isFavourite && 'productDetail.favouriteButton.buttonContainerActive',
    ]}
    iconClassName={[
      'productDetail.favouriteButton.buttonContent',
      isFavourite && 'productDetail.favouriteButton.buttonContentActive',
    ]}
  />
);

export const ShareButton = ({ url, title }: { url: string; title: RouteParams['title'] }) => {
  const share = () => {
    const { SHARE_BRAND, SHARE_TITLE } = texts().shareProduct;
    const greeting = `${Language.translate(SHARE_BRAND)} ${Language.translate(SHARE_TITLE)}`;
    void shareSheet({ title: greeting, message: `${greeting}\n\n${spoken(title)}\n${shopAddress(url)}` });
  };
  return (
    <IconButton
      icon="share"
      label={texts().collection.SHARE_BUTTON}
      className="productDetail.shareButton.buttonContainer"
      iconClassName="productDetail.shareButton.buttonContent"
      onPress={share}
    />
  );
};
