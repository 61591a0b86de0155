import { appServices } from '@/framework/screens/app/appServices';
import { Container, Spinner } from '@/framework/ui/kit';
import type { InitialScreen } from './useInitial';

export const InitialGrid = ({ startsServices, onInitEnd }: InitialScreen) => (
  <Container>
    <Spinner transparent color="black" />
    {startsServices && <appServices.Language onInitEnd={onInitEnd} />}
    {startsServices && <appServices.Currency />}
  </Container>
);
