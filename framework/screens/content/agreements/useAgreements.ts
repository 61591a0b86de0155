import { ServiceContainer } from '@/framework/core/serviceContainer';
import { useWidgetContent } from '@/framework/screens/content/shared/useWidgetContent';
import { agreementListOf } from './agreementList';

export const useAgreements = () => {
  const { content, page } = useWidgetContent(ServiceContainer.get('integrationMaps').urls.KVKK_PDF, agreementListOf);
  return { agreements: content, page };
};

export type AgreementsScreen = ReturnType<typeof useAgreements>;
