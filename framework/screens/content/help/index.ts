import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { HelpGrid } from './HelpGrid';
import { useHelp } from './useHelp';

export const Help = ScreenFactory(HelpGrid, useHelp);
