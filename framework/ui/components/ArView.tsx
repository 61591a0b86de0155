import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { hitSlopFor, Icon, Image, Modal, SafeAreaView, spoken, TouchableOpacity, View, WebView } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import badge from './ar-badge.png';

interface ArProduct {
  sku: string;
}

const CLOSE_ICON_SIZE = 18;
const AROUND_CLOSE_ICON = hitSlopFor({ width: CLOSE_ICON_SIZE, height: CLOSE_ICON_SIZE });
/** The badge lies on a picture's lower edge, and leaves what is below that edge its own presses. */
const ABOVE_BADGE = { top: 20 };

/** The shop marks such a product with exactly this text. Its AR page is named after the `sku`. */
export const hasArModel = ({ sku, attributes }: ArProduct & { attributes: { arAvailable?: string | null } }) =>
  attributes.arAvailable === 'True' && Boolean(sku);

/** Without the viewport a phone would lay the frame out at a desktop's width. */
const framePage = ({ sku }: ArProduct) => {
  const url = `${ServiceContainer.get('integrationMaps').urls.BASE_URL_AR}${encodeURIComponent(sku)}.html`;
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0 } iframe { display: block }</style>
<iframe src="${url}" width="100%" height="100%" frameborder="0" scrolling="no" allow="fullscreen;xr-spatial-tracking"></iframe>`;
};

export const ArBadge = ({ className, onPress }: { className: ClassName; onPress: () => void }) => (
  <TouchableOpacity aria-label={spoken(texts().spokenOnly.AR_VIEW)} className={className} hitSlop={ABOVE_BADGE} onPress={onPress}>
    <Image source={badge} className="components.arView.image" />
  </TouchableOpacity>
);

/** The product's page on the AR host, for as long as this is mounted. */
export const ArSheet = ({ product, onClose }: { product: ArProduct; onClose: () => void }) => (
  <Modal transparent animationType="slide" aria-label={spoken(texts().spokenOnly.AR_VIEW)} onRequestClose={onClose}>
    <SafeAreaView>
      <View className="components.arView.modalContent">
        <TouchableOpacity
          aria-label={spoken(texts().currency.CLOSE)}
          className="components.arView.closeIcon"
          hitSlop={AROUND_CLOSE_ICON}
          onPress={onClose}
        >
          <Icon name="close" size={CLOSE_ICON_SIZE} color="#fff" />
        </TouchableOpacity>
        <View className="components.arView.webViewWrapper">
          <WebView
            aria-label={spoken(texts().spokenOnly.AR_VIEW)}
            className="components.arView.webView"
            source={{ html: framePage(product) }}
          />
        </View>
      </View>
    </SafeAreaView>
  </Modal>
);

/** Badge and sheet in one. A recycled tile takes only the badge, and leaves the sheet to its screen. */
export const ArView = ({
  product,
  arBadgeWrapper = 'productDetail.arView.arBadge',
}: {
  product: ArProduct;
  arBadgeWrapper?: ClassName;
}) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ArBadge className={arBadgeWrapper} onPress={() => setOpen(true)} />
      {isOpen && <ArSheet product={product} onClose={() => setOpen(false)} />}
    </>
  );
};
