import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Dialog, IconButton, ScrollView, TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { Campaign } from './campaignGroups';
import { modalMaxHeight } from './campaignMetrics';
import { LinkLabel } from './LinkLabel';

interface Props {
  item: Campaign;
  onClose: () => void;
  navigateTo: (campaign: Campaign) => void;
}

/** One campaign with its whole description, for as long as it is mounted. */
export const DetailModal = ({ item, onClose, navigateTo }: Props) => {
  const { title, description = '', button_link, button_text } = item;
  const { title_color = Colors.black, description_color = Colors.black, button_color = Colors.black } = item;
  const followLink = () => {
    navigateTo(item);
    onClose();
  };

  return (
    <Dialog
      label={title ?? ''}
      animationType="none"
      veilClassName="customPage.detailModal.container"
      className="customPage.detailModal.content"
      onClose={onClose}
    >
      <View defaultStyle={{ flexShrink: 1, height: description.length / 2 > modalMaxHeight ? modalMaxHeight : undefined }}>
        <ScrollView className="customPage.detailModal.contentContainer">
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className="customPage.detailModal.closeButton"
            iconClassName="customPage.detailModal.closeIcon"
            onPress={onClose}
          />
          {!!title && (
            <Text role="heading" className="customPage.detailModal.title" defaultStyle={{ color: title_color }}>
              {title}
            </Text>
          )}
          <View className="customPage.detailModal.infoContainer">
            {!!description && (
              <Text className="customPage.detailModal.description" defaultStyle={{ color: description_color }}>
                {description}
              </Text>
            )}
          </View>
          {!!button_link && (
            <TouchableOpacity
              aria-label={button_text ?? title}
              className="customPage.detailModal.buttonWrapper"
              defaultStyle={{ borderColor: button_color }}
              onPress={followLink}
            >
              <LinkLabel campaign={item} />
            </TouchableOpacity>
          )}
        </ScrollView>
      </View>
    </Dialog>
  );
};
