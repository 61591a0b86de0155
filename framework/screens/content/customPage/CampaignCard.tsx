import { FittedImage } from '@/framework/screens/shared/FittedImage';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { Campaign } from './campaignGroups';
import { LinkLabel } from './LinkLabel';

interface Props {
  campaign: Campaign;
  onReadMore: (campaign: Campaign) => void;
  navigateTo: (campaign: Campaign) => void;
}

/** The same in every language. */
const READ_MORE = 'Devamını Oku';
/** The two buttons lie one above the other, so each press area grows away from the other. */
const READ_MORE_SLOP = { top: 24, bottom: 4 };
const LINK_SLOP = { top: 4, bottom: 10 };

export const CampaignCard = ({ campaign, onReadMore, navigateTo }: Props) => {
  const { image, title, description, button_link, button_text } = campaign;
  const { title_color = Colors.black, description_color = Colors.black, next_button_color = Colors.black } = campaign;
  return (
    <View role="group" aria-label={title} className="custom.spacing.mr10">
      <View className="customPage.campaigns.imageContainer">
        <FittedImage uri={image} expectedRatio={3 / 2} className="customPage.campaigns.image" />
        <Text className="customPage.campaigns.infoTitle" defaultStyle={{ color: title_color }}>
          {title}
        </Text>
        <Text numberOfLines={3} className="customPage.campaigns.infoText" defaultStyle={{ color: description_color }}>
          {description}
        </Text>
        <TouchableOpacity hitSlop={READ_MORE_SLOP} onPress={() => onReadMore(campaign)}>
          <Text className="customPage.campaigns.continueButton" defaultStyle={{ color: next_button_color }}>
            {READ_MORE}
          </Text>
        </TouchableOpacity>
        {!!button_link && (
          <TouchableOpacity
            aria-label={button_text ?? title}
            className="customPage.campaigns.shopButton"
            hitSlop={LINK_SLOP}
            onPress={() => navigateTo(campaign)}
          >
            <LinkLabel campaign={campaign} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
};
