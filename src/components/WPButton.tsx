import { Language, texts } from '@/framework/core/locale/language';
import { openOutside } from '@/framework/core/platform/openOutside';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useFields } from '@/framework/core/store/hooks';
import { Image, TouchableOpacity } from '@/framework/ui/kit';
import icon from './wp-icon.png';

const HIDDEN_ON = ['WebViewPages', 'Checkout'];
/** These have controls of their own where the button would stand. */
const RAISED_ON = ['ProductList', 'ProductDetail'];

/** Floats over the screens and opens the chat with customer service. */
export const WPButton = () => {
  const { currentPage = '', hasLanguage } = useFields(({ app, language }) => ({
    currentPage: app.currentPage,
    hasLanguage: language.init,
  }));
  if (!hasLanguage || HIDDEN_ON.includes(currentPage)) return null;

  return (
    <TouchableOpacity
      className={RAISED_ON.includes(currentPage) ? 'components.wpButton.optionalPages' : 'components.wpButton.button'}
      aria-label={Language.translate(texts().contact.CONTACT_US_STATIC.WHATSAPP_SERVICE.TITLE)}
      onPress={() => openOutside(ServiceContainer.get('integrationMaps').urls.WHATSAPP_URL)}
    >
      <Image source={icon} className="components.wpButton.image" />
    </TouchableOpacity>
  );
};
