import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { SearchGrid } from './SearchGrid';
import { useSearch } from './useSearch';

export const Search = ScreenFactory(SearchGrid, useSearch);
