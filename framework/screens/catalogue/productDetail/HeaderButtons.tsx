import { texts } from '@/framework/core/locale/language';
import type { RouteParams } from '@/framework/core/navigation/routes';
import { shareProduct } from '@/framework/screens/catalogue/shared/shareProduct';
import { IconButton } from '@/framework/ui/kit';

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

export const ShareButton = ({ url, title }: { url: string; title: RouteParams['title'] }) => (
  <IconButton
    icon="share"
    label={texts().collection.SHARE_BUTTON}
    className="productDetail.shareButton.buttonContainer"
    iconClassName="productDetail.shareButton.buttonContent"
    onPress={() => shareProduct(title, url)}
  />
);
