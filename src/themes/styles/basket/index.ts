import type { Sheets } from '@/framework/ui/styles';
import { lines } from './lines';
import { page } from './page';
import { removal } from './removal';
import { sums } from './sums';
import { views } from './views';

export const basket = { ...page, ...lines, ...removal, ...sums, views } satisfies Sheets;
