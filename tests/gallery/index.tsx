/*
 * Serves the gallery as a stack with a single screen, chosen by the page's address: the section
 * named there, or the list of contents if the name is absent or unknown. A press in that list
 * rewrites the address and so reloads the page, which starts the section with new state.
 */
import { useState } from 'react';
import { CurrencyService } from '@/framework/core/locale/currency';
import { Language } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Text } from '@/framework/ui/components';
import { Container, Content, TouchableOpacity } from '@/framework/ui/kit';
import { createStack, stackProps } from '@/src/router/createStack';
import { sections } from './sections';

const Stack = createStack();
const asked = new URLSearchParams(location.search);

const open = (section: string) => {
  // `asked` still holds the other parameters, so the language survives the change: `?language=en`
  // becomes `?language=en&section=Fields`.
  asked.set('section', section);
  location.search = `${asked}`;
};

const Contents = () => (
  <Container>
    <Content>
      {Object.keys(sections).map((section) => (
        <TouchableOpacity key={section} role="link" className="forms.picker.itemWrapper" onPress={() => open(section)}>
          <Text>{section}</Text>
        </TouchableOpacity>
      ))}
    </Content>
  </Container>
);

/** Stands in for the app's router in the gallery's build: `/gallery/?section=Fields&language=en`. */
export const Router = () => {
  // In the app the start-up screen chooses these two.
  useState(() => {
    // A state initialiser runs during the first render, before the section below renders and asks
    // for its texts. An effect would come too late for that.
    ServiceContainer.add('language', Language.getLanguage(Language.getAll(), asked.get('language') ?? ''));
    ServiceContainer.add('currency', CurrencyService.getDefaultCurrency());
  });

  return (
    <Stack.Navigator {...stackProps}>
      <Stack.Screen name="Gallery" component={sections[asked.get('section') ?? ''] ?? Contents} />
    </Stack.Navigator>
  );
};
