import type { ReactNode } from 'react';
import { Container, Content, Header, Spinner, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { LoadFailure } from './LoadFailure';

interface Props {
  className?: ClassName;
  /** By default the back arrow and the route's title. */
  header?: ReactNode;
  /** With it the children scroll, in a `Content` of this class. Without it they fill the page as they are. */
  contentClassName?: ClassName;
  /** Stays in place under the content. */
  footer?: ReactNode;
  /** Veils content and footer with a spinner. The header stays usable. */
  pending?: boolean;
  /** A message takes the place of content and footer: their load has failed, and there is nothing to show. */
  failed?: boolean;
  children?: ReactNode;
}

const PLAIN_HEADER = <Header excludeRight />;

/** The frame of a screen. */
export const Page = ({ className, header = PLAIN_HEADER, contentClassName, footer, pending, failed, children }: Props) => {
  const content = contentClassName ? <Content className={contentClassName}>{children}</Content> : children;
  return (
    <Container className={className}>
      {header}
      <View className="custom.layout.flexOne">
        {failed ? (
          <LoadFailure />
        ) : (
          <>
            {content}
            {footer}
          </>
        )}
        {pending && <Spinner transparent />}
      </View>
    </Container>
  );
};
