/*
 * Lays out the gallery's pages: a scrolling page holds samples, and a sample prints its name as a
 * heading above its children. The name is also the group's accessible label, so two samples on one
 * page shouldn't share it.
 */
import type { ReactNode } from 'react';
import { Text } from '@/framework/ui/components';
import { Container, Content, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';

/**
 * Passed whole where a component takes words by language; `LONG.en` or `spoken(LONG)` serves where
 * a plain string is needed.
 */
export const LONG = {
  tr: 'Bu satıra sığmayacak kadar uzun olan ve bu yüzden alt satıra geçmesi ya da kısaltılması gereken bir metin',
  en: 'A text that is far too long for this line, and that has to wrap onto the next one or be cut short',
};

/** A scrolling page of samples. */
export const Section = ({ children }: { children: ReactNode }) => (
  <Container>
    <Content>{children}</Content>
  </Container>
);

const frame = { paddingHorizontal: 20, paddingVertical: 15, gap: 10, borderBottomWidth: 1, borderColor: Colors.lightGray };

/** One component in its states. Tests find it as the group of this name. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View role="group" aria-label={name} defaultStyle={frame}>
    <Text role="heading" size="h6" hexColor={Colors.grayDarkVariant}>
      {name}
    </Text>
    {children}
  </View>
);
