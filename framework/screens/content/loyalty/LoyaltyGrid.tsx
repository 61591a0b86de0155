import { Fragment } from 'react';
import { texts } from '@/framework/core/locale/language';
import { BackgroundPicture } from '@/framework/screens/content/shared/BackgroundPicture';
import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Logo } from '@/framework/screens/shared/Logo';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, Header, HtmlText, TouchableOpacity, View } from '@/framework/ui/kit';
import { LoyaltyBanner } from './LoyaltyBanner';
import type { LoyaltyContent } from './loyaltyContent';
import type { LoyaltyScreen } from './useLoyalty';

type Look = 'loyaltyText' | `${'loyalty' | 'rose' | 'silver' | 'gold'}Title`;

const renderLogo = () => <Logo />;

const Html = ({ html, look = 'loyaltyText' }: { html: string | undefined; look?: Look }) =>
  !!html && <HtmlText content={html} className={`loyalty.gridElements.${look}`} />;

const Picture = ({ uri }: { uri: string | undefined }) =>
  !!uri && <BackgroundPicture uri={uri} className="loyalty.gridElements.loyaltyImg" />;

const Programme = (programme: LoyaltyContent['programme']) => (
  <View className="loyalty.gridElements.contentWrapper">
    <Picture uri={programme.image} />
    <Html html={programme.topTitle} look="loyaltyTitle" />
    <Html html={programme.topText} />
    {!!programme.bottomTitle && <Text className="loyalty.gridElements.loyaltyTitle">{programme.bottomTitle}</Text>}
    <Html html={programme.bottomText} />
    <Html html={programme.advantageTitle} look="loyaltyTitle" />
    <Html html={programme.advantageText} />
  </View>
);

export const LoyaltyGrid = ({ content, page, handleRegisterPress }: LoyaltyScreen) => (
  <Page
    className="loyalty.gridElements.container"
    {...page}
    header={<Header className="homePage.gridElements.header" bodyContent={renderLogo} rightContent={basketOnly} />}
  >
    {content && (
      <Content>
        <LoyaltyBanner {...content.banner} />
        <Programme {...content.programme} />
        <View className="loyalty.gridElements.bottomLoyaltyWrapper">
          {content.tiers.map(({ tier, title, image, text }) => (
            <Fragment key={tier}>
              <Html html={title} look={`${tier}Title`} />
              <Picture uri={image} />
              <Html html={text} />
            </Fragment>
          ))}
          {content.extras.map(({ place, image, text }) => (
            <Fragment key={place}>
              <Picture uri={image} />
              <Html html={text} />
            </Fragment>
          ))}
          <TouchableOpacity className="loyalty.gridElements.signUpButton" onPress={handleRegisterPress}>
            <Text className="loyalty.gridElements.signUpText">{texts().signUp.CARVELLE_MEMBER}</Text>
          </TouchableOpacity>
        </View>
      </Content>
    )}
  </Page>
);
