import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { AgreementsGrid } from './AgreementsGrid';
import { useAgreements } from './useAgreements';

export const Agreements = ScreenFactory(AgreementsGrid, useAgreements);
