import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Container, Icon, Spinner, View } from '@/framework/ui/kit';
import type { RedirectorPageScreen } from './useRedirectorPage';

const steps = {
  notification: { icon: 'bell', title: 'NOTIFICATION_TITLE', description: 'NOTIFICATION_DESCRIPTION' },
  location: { icon: 'pin', title: 'LOCATION_TITLE', description: 'LOCATION_DESCRIPTION' },
} as const;

export const RedirectorPageGrid = ({ step, goOn }: RedirectorPageScreen) => {
  if (!step) return <Spinner transparent color="black" />;
  const { icon, title, description } = steps[step];
  const { redirector } = texts();

  return (
    <Container className="redirectorPage.gridElements.container">
      <View className="redirectorPage.gridElements.top">
        <Icon name={icon} className="redirectorPage.gridElements.icon" />
      </View>
      <View className="redirectorPage.gridElements.bottom">
        <Text role="heading" className="redirectorPage.gridElements.title">
          {redirector[title]}
        </Text>
        <Text className="redirectorPage.gridElements.description">{redirector[description]}</Text>
        <Button
          className="redirectorPage.gridElements.button"
          textClassName="redirectorPage.gridElements.buttonText"
          text={redirector.CONTINUE}
          onPress={goOn}
        />
      </View>
    </Container>
  );
};
