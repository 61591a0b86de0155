import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { RefundsGrid } from './RefundsGrid';
import { useRefunds } from './useRefunds';

export const Refunds = PersonalScreenFactory(RefundsGrid, useRefunds);
