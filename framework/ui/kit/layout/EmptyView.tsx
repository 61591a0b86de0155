import { Text } from '@/framework/ui/kit/text/Text';
import { Container } from './Container';
import { Header } from './Header';

interface Props {
  moduleName: string;
}

const MARGIN = { margin: 10 };

export const UnsupportedModule = ({ moduleName }: Props) =>
  moduleName ? (
    <Text role="alert" align="center" hexColor="red" defaultStyle={MARGIN} safelyTranslation>
      {`${moduleName} plugin is not installed.`}
    </Text>
  ) : null;

/** Stands in for a screen whose plug-in this edition lacks. */
export const EmptyView = ({ moduleName }: Props) => (
  <Container>
    <Header excludeRight />
    <UnsupportedModule moduleName={moduleName} />
  </Container>
);
