import { fieldsOf, pictureOf } from '@/framework/containers/widgets/content';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';

/** A line that the shop's editors put under every product's price. */
export const ProductOpportunity = () => {
  const { data, loading } = useWidgetFetch(ServiceContainer.get('integrationMaps').urls.PRODUCT_OPPORTUNITY_WIDGET);
  // An empty strip keeps its place, so that a late response doesn't push colours and sizes away from under the finger.
  if (loading)
    return (
      <View className="productDetail.opportunity.container">
        <View className="productDetail.opportunity.imageWrapper" />
      </View>
    );
  if (!data?.data?.attributes) return null;

  const uri = pictureOf(data, 'opportunity_image');
  return (
    <View className="productDetail.opportunity.container">
      {uri ? (
        <View className="productDetail.opportunity.imageWrapper">
          <Image source={{ uri }} className="productDetail.opportunity.image" />
        </View>
      ) : null}
      <View className="productDetail.opportunity.textContainer">
        <Text className="productDetail.opportunity.text" numberOfLines={2}>
          {fieldsOf<'opportunity_text'>(data).opportunity_text}
        </Text>
      </View>
    </View>
  );
};
