import { texts } from '@/framework/core/locale/language';
import { MenuTitle } from '@/framework/screens/content/shared/MenuTitle';
import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Page } from '@/framework/screens/shared/Page';
import { Content, Header } from '@/framework/ui/kit';
import { AgreementItem } from './AgreementItem';
import type { AgreementsScreen } from './useAgreements';

export const AgreementsGrid = ({ agreements, page }: AgreementsScreen) => (
  <Page className="menu.gridElements.container" header={<Header rightContent={basketOnly} />} {...page}>
    {agreements && (
      <Content>
        <MenuTitle title={texts().agreements.AGREEMENTS} />
        {agreements.map((agreement) => (
          <AgreementItem key={agreement.name} agreement={agreement} />
        ))}
      </Content>
    )}
  </Page>
);
