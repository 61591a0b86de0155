import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Container, Content, Header, ScrollView, View } from '@/framework/ui/kit';
import { CampaignCard } from './CampaignCard';
import { DetailModal } from './DetailModal';
import { useCampaigns } from './useCampaigns';

export const Campaigns = () => {
  const { groups, page, detail, setDetail, navigateTo } = useCampaigns();
  if (!groups) return <Page {...page} />;

  return (
    <Container className="customPage.campaigns.container">
      <Content className="custom.spacing.pb10">
        <View className="customPage.campaigns.header">
          <Header excludeRight />
        </View>
        {groups.map(({ key, title, campaigns }) => (
          <View key={key}>
            {campaigns.length > 0 && !!title && (
              <Text role="heading" className="customPage.campaigns.groupTitle">
                {title}
              </Text>
            )}
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              {campaigns.map((campaign) => (
                <CampaignCard key={campaign.place} campaign={campaign} onReadMore={setDetail} navigateTo={navigateTo} />
              ))}
            </ScrollView>
          </View>
        ))}
      </Content>
      {detail && <DetailModal item={detail} onClose={() => setDetail(undefined)} navigateTo={navigateTo} />}
    </Container>
  );
};
