/*
 * Shows the components that present shop data or a result: prices, offers, badges, a swiper, a box
 * and the success message. The data is written out here, so the page needs no answer from the
 * shop. One list of offers feeds both forms of the promotion text and the discount badge, which
 * makes them comparable.
 */
import { texts } from '@/framework/core/locale/language';
import { Box, DiscountBadge, Price, PromotionText, ShippingBadge, Success, Swiper, Text } from '@/framework/ui/components';
import { spoken, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { WPButton } from '@/src/components/WPButton';
import { LONG, Sample, Section } from '@/tests/gallery/Section';

/**
 * The swiper takes its height from here too, so a slide fills it exactly. `as const` keeps the
 * alignment words literal, as the style type asks.
 */
const picture = { height: 100, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.backgroundGray } as const;

export const Display = () => {
  const { SUCCESS_TITLE, SUCCESS_BUTTON } = texts().password;
  // The first offer carries a discounted price, the second nothing but a label, which has to be a
  // plain string and so goes through `spoken`.
  const offers = [{ label: 'Sepette %20', listing_kwargs: { discounted_total_price: '1039.92' } }, { label: spoken(LONG) }];

  // `WPButton` stands beside the section, not in it, so it isn't part of the scrolling content.
  return (
    <>
      <Section>
        <Sample name="Price">
          <Price price="1299.90" format={2} currency="try" />
          <Price price={12500} format={1} />
        </Sample>
        <Sample name="Offers">
          <PromotionText offers={offers} />
          <PromotionText offers={offers} screenType="ProductDetail" />
          <DiscountBadge product={{ offers, currency: 'try' }} />
        </Sample>
        <Sample name="Swiper and ShippingBadge">
          <Swiper
            height={picture.height}
            dot={<View className="components.imageViewer.dot" />}
            activeDot={<View className="components.imageViewer.dotActive" />}
            paginationStyle={{ bottom: 5 }}
          >
            {(['productDetail', 'productList'] as const).map((placement) => (
              <View key={placement} defaultStyle={picture}>
                <Text>{placement}</Text>
                <ShippingBadge style={placement} />
              </View>
            ))}
          </Swiper>
        </Sample>
        <Sample name="Box">
          <Box icon="circle-check" title={SUCCESS_TITLE} content={LONG} buttonText={SUCCESS_BUTTON} buttonOnPress={() => {}} />
        </Sample>
        <Sample name="Success">
          <Success condition successTitle={SUCCESS_TITLE} successContent={LONG} buttonText={SUCCESS_BUTTON} />
        </Sample>
      </Section>
      <WPButton />
    </>
  );
};
