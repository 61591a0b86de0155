/*
 * Shows the side menu around a home page that also holds the menu's parts on their own.
 */
import { useEffect } from 'react';
import { actionsOf } from '@/framework/core/store/hooks';
import { Container, Header } from '@/framework/ui/kit';
import { Account, DrawerHeader, DrawerNavigator, Footer } from '@/src/components/Sidebar';
import { Sample } from '@/tests/gallery/Section';

const Home = () => (
  <Container>
    <Header bodyContent={() => null} />
    <Sample name="Parts for other side menus">
      <DrawerHeader navigation={{ closeDrawer: () => {} }} />
      <Account isLogin={{ firstName: 'Ayşe', lastName: 'Demir' }} />
      <Footer />
    </Sample>
  </Container>
);

export const SideMenu = () => {
  // Runs once, on mounting. `void` drops the promise, as an effect may return nothing but a
  // clean-up function.
  useEffect(() => void actionsOf('menu').fetchMenu(), []);
  return <DrawerNavigator home={Home} />;
};
