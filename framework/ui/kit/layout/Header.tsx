import { memo, type ReactNode } from 'react';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useFields } from '@/framework/core/store/hooks';
import type { State } from '@/framework/core/store/types';
import type { ClassName } from '@/framework/ui/styles';
import { Body, Left, type LeftContent, Right, type RightContent, Title } from './HeaderSlots';
import { useCentredBody } from './useCentredBody';
import { View } from './View';

const pickShopper = ({ basket, auth }: State) => ({ basket: basket.basket, user: auth.auth.user });
type Shopper = ReturnType<typeof pickShopper>;

export interface HeaderProps {
  /** These three take the place of a whole slot. */
  left?: (shopper: Shopper) => ReactNode;
  body?: (shopper: Shopper) => ReactNode;
  right?: (shopper: Shopper) => ReactNode;
  /** These three fill a slot, which keeps its place and look. */
  leftContent?: LeftContent;
  bodyContent?: (user: Shopper['user']) => ReactNode;
  rightContent?: RightContent;
  excludeLeft?: boolean;
  excludeRight?: boolean;
  autoCenterBody?: boolean;
  className?: ClassName;
}

const nothing = () => null;

/** The bar at the top of a screen: the way back, the route's title, search and basket. */
export const Header = memo(function Header({
  left,
  body,
  right,
  leftContent,
  bodyContent,
  rightContent,
  excludeLeft,
  excludeRight,
  autoCenterBody,
  className = 'components.header.container.header',
}: HeaderProps) {
  const shopper = useFields(pickShopper);
  const centres = autoCenterBody || ServiceContainer.get('themeConfig').header.ALIGN_BODY_CONTENT;
  const { padder, onLeftLayout, onRightLayout } = useCentredBody(centres && !left && !right);
  const itemCount = shopper.basket?.totalQuantity ?? 0;
  return (
    <View testID="headerContainer" className={className}>
      {left ? left(shopper) : <Left content={excludeLeft ? nothing : leftContent} onLayout={onLeftLayout} />}
      {body ? body(shopper) : <Body padder={padder}>{bodyContent ? bodyContent(shopper.user) : <Title />}</Body>}
      {right ? (
        right(shopper)
      ) : (
        <Right content={excludeRight ? nothing : rightContent} itemCount={itemCount} onLayout={onRightLayout} />
      )}
    </View>
  );
});
