import { BackgroundPicture } from '@/framework/screens/content/shared/BackgroundPicture';
import { Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import type { LoyaltyContent } from './loyaltyContent';

/** The content gives the framed text no target, so it isn't announced as a button. */
export const LoyaltyBanner = ({ image, text, buttonText }: LoyaltyContent['banner']) =>
  !!image && (
    <BackgroundPicture uri={image} className="loyalty.gridElements.bannerImg">
      {!!text && <Text className="loyalty.gridElements.bannerText">{text}</Text>}
      {!!buttonText && (
        <View className="loyalty.gridElements.bannerButtonWrapper">
          <Text className="loyalty.gridElements.bannerButtonText">{buttonText}</Text>
        </View>
      )}
    </BackgroundPicture>
  );
