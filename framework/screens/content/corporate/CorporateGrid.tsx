import { BackgroundPicture } from '@/framework/screens/content/shared/BackgroundPicture';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, HtmlText, Icon, View } from '@/framework/ui/kit';
import type { CorporateScreen } from './useCorporate';

const SHEET = 'account.corporate.gridElements';

export const CorporateGrid = ({ content, page }: CorporateScreen) => (
  <Page className={`${SHEET}.container`} {...page}>
    {content && (
      <Content className={`${SHEET}.content`}>
        {!!content.image && (
          <BackgroundPicture uri={content.image} className={`${SHEET}.image`}>
            {!!content.imageTitle && <Text className={`${SHEET}.imageTitle`}>{content.imageTitle}</Text>}
          </BackgroundPicture>
        )}
        <View className={`${SHEET}.statsContainer`}>
          {content.figures.map(({ icon, count, label }) => (
            <View key={icon} className={`${SHEET}.statsItem`}>
              <View className={`${SHEET}.circle`} />
              <Icon name={icon} className={`${SHEET}.icon`} />
              <View className={`${SHEET}.statsInfoWrapper`}>
                {!!count && <Text className={`${SHEET}.count`}>{count}</Text>}
                <Text className={`${SHEET}.statsText`}>{label}</Text>
              </View>
            </View>
          ))}
        </View>
        {!!content.html && (
          <View className={`${SHEET}.htmlWrapper`}>
            <HtmlText content={content.html} className={`${SHEET}.htmlContentStyle`} boldClassName={`${SHEET}.htmlContentBold`} />
          </View>
        )}
      </Content>
    )}
  </Page>
);
