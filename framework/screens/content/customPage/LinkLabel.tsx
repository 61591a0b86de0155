import { Text } from '@/framework/ui/components';
import { Icon } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { Campaign } from './campaignGroups';

const shrinks = { flexShrink: 1 };

/** The text and the arrow of a campaign's link button. */
export const LinkLabel = ({ campaign: { button_text, button_text_color: color = Colors.black } }: { campaign: Campaign }) => (
  <>
    <Text size="h6" align="center" hexColor={color} defaultStyle={shrinks}>
      {button_text}
    </Text>
    <Icon name="chevron-right" size={12} color={color} className="customPage.campaigns.shopButtonIcon" />
  </>
);
