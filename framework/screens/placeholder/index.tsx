import type { RouteParams } from '@/framework/core/navigation/routes';
import { Text } from '@/framework/ui/components';
import { Container, Header } from '@/framework/ui/kit';

/** Stands for every screen that the app doesn't have yet: its title and the way back. */
export const Placeholder = ({ route }: { route: { name: string; params?: RouteParams } }) => (
  <Container>
    <Header
      bodyContent={() => (
        <Text role="heading" numberOfLines={1} className="components.header.views.body.title">
          {route.params?.title ?? route.name}
        </Text>
      )}
    />
  </Container>
);
