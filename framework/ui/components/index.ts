export { Agreements } from './Agreements';
export { ArBadge, ArSheet, ArView, hasArModel } from './ArView';
export { BasketBadge } from './BasketBadge';
/** @edition */
export { Box } from './Box';
export { CheckBox } from './CheckBox';
export { DiscountBadge } from './DiscountBadge';
export { Input } from './Input';
export { PdfDocument } from './PdfDocument';
/** @edition */
export { Picker } from './Picker';
export { Price } from './Price';
/** @edition */
export { PromotionText } from './PromotionText';
export { RenderBoldText } from './RenderBoldText';
/** @edition */
export { ShippingBadge, ShippingBadgeValue } from './ShippingBadge';
export { SmsVerification } from './SmsVerification';
export { SplitInput } from './SplitInput';
export { Success, SuccessModal } from './Success';
export { Swiper } from './Swiper';
export { Text } from './Text';
export { TextLink } from './TextLink';
