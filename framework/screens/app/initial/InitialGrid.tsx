import { appServices } from '@/framework/screens/app/appServices';
import { Container, Spinner } from '@/framework/ui/kit';
import type { InitialScreen } from './useInitial';

export const InitialGrid = ({ hasToken, onInitEnd }: InitialScreen) => (
  <Container>
    <Spinner transparent color="black" />
    {hasToken && <appServices.Language onInitEnd={onInitEnd} />}
    {hasToken && <appServices.Currency />}
  </Container>
);
