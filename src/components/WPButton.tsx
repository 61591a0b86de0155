import { Language, texts } from '@/framework/core/locale/language';
import { openOutside } from '@/framework/core/platform/openOutside';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useFields } from '@/framework/core/store/hooks';
import { Image, SafeAreaInsets, TouchableOpacity } from '@/framework/ui/kit';
import icon from './wp-icon.png';

const HIDDEN_ON = ['WebViewPages', 'WebViewVideo', 'Checkout', 'ZuventaCheckout'];
/** These have controls of their own where the button would stand. */
const RAISED_ON = ['ProductList', 'ProductDetail', 'FavouriteTab', 'Favourite'];
/** The fast checkout's bar grows by up to three lines and their margins while it shows a refusal. */
const REFUSAL_HEIGHT = 71;

/** Floats over the screens and opens the chat with customer service. */
export const WPButton = () => {
  const {
    currentPage = '',
    hasLanguage,
    showsRefusal,
  } = useFields(({ app, language, checkout }) => ({
    currentPage: app.currentPage,
    hasLanguage: language.init,
    showsRefusal: Boolean(checkout.providers.error.non_field_errors),
  }));
  const { bottom: inset } = SafeAreaInsets();
  if (!hasLanguage || HIDDEN_ON.includes(currentPage)) return null;

  return (
    <TouchableOpacity
      className={RAISED_ON.includes(currentPage) ? 'components.wpButton.optionalPages' : 'components.wpButton.button'}
      defaultStyle={{ marginBottom: inset + (showsRefusal ? REFUSAL_HEIGHT : 0) }}
      aria-label={Language.translate(texts().contact.CONTACT_US_STATIC.WHATSAPP_SERVICE.TITLE)}
      onPress={() => openOutside(ServiceContainer.get('integrationMaps').urls.WHATSAPP_URL)}
    >
      <Image source={icon} className="components.wpButton.image" />
    </TouchableOpacity>
  );
};
