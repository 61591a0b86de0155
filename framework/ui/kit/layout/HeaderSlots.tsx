import { useNavigation, useRoute } from '@react-navigation/core';
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import type { RouteParams } from '@/framework/core/navigation/routes';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { BasketButton } from '@/framework/ui/kit/buttons/BasketButton';
import { IconButton, type IconButtonProps } from '@/framework/ui/kit/buttons/IconButton';
import { Text } from '@/framework/ui/kit/text/Text';
import { View } from './View';

export type LeftContent = (renderButton: () => ReactNode) => ReactNode;
export type RightContent = (renderButton: (kind: 'search' | 'basket') => ReactNode, itemCount: number) => ReactNode;

type Measured = Pick<ViewProps, 'onLayout'>;

const useRouteParams = (): RouteParams & { routeName?: Translation | string } => useRoute().params ?? {};

const useLeftButton = (): Pick<IconButtonProps, 'icon' | 'label' | 'onPress'> => {
  const { goBack, openDrawer } = useNavigation<{ goBack: () => void; openDrawer?: () => void }>();
  const { isDrawerScreen, backButtonVisible, headerSettings } = useRouteParams();
  if (isDrawerScreen) return { icon: 'hamburger', label: texts().spokenOnly.MENU, onPress: openDrawer && (() => openDrawer()) };

  const isVisible = backButtonVisible !== false && !headerSettings?.excluded?.includes('left');
  return { icon: isVisible ? 'back-arrow' : '', label: texts().sidebar.BACK, onPress: () => goBack() };
};

export const Left = ({ content, onLayout }: Measured & { content?: LeftContent | null }) => {
  const button = useLeftButton();
  const renderButton = () =>
    button.onPress && (
      <IconButton
        {...button}
        testID={`headerLeftMenu-${button.icon}`}
        className="components.header.views.left.item"
        iconClassName="components.header.views.left.icon"
      />
    );
  return (
    <View className="components.header.views.left.container" onLayout={onLayout}>
      {content ? content(renderButton) : renderButton()}
    </View>
  );
};

export const Title = () => {
  const { title, routeName, safelyTranslation } = useRouteParams();
  return (
    <Text role="heading" className="components.header.views.body.title" numberOfLines={1} safelyTranslation={safelyTranslation}>
      {title ?? routeName ?? ''}
    </Text>
  );
};

/** Empty until the `padder` is known: by how much the right side is wider than the left. */
export const Body = ({ padder, children }: { padder: number | undefined; children: ReactNode }) => (
  <View
    className="components.header.views.body.container"
    defaultStyle={padder ? { [padder > 0 ? 'paddingLeft' : 'paddingRight']: Math.abs(padder) } : undefined}
  >
    {padder !== undefined && children}
  </View>
);

const SearchButton = () => {
  const navigation = useNavigation();
  const title = texts().search.PAGE_TITLE;
  return (
    <IconButton
      icon="search"
      label={title}
      className="components.header.views.right.item"
      iconClassName="components.header.views.right.icon"
      onPress={() => navigation.navigate('Search', { title })}
    />
  );
};

const renderRightButton = (kind: 'search' | 'basket') =>
  kind === 'search' ? <SearchButton key={kind} /> : <BasketButton key={kind} sheet="components.header.views.right" />;

export const Right = ({ content, itemCount, onLayout }: Measured & { content?: RightContent | null; itemCount: number }) => {
  const isExcluded = useRouteParams().headerSettings?.excluded?.includes('right');
  const { SEARCH_BUTTON } = ServiceContainer.get('themeConfig').header;
  return (
    <View className="components.header.views.right.container" onLayout={onLayout}>
      {content
        ? content(renderRightButton, itemCount)
        : !isExcluded && [SEARCH_BUTTON && renderRightButton('search'), renderRightButton('basket')]}
    </View>
  );
};
