import { useFocusEffect } from '@react-navigation/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Category, Product, SearchGroup } from '@/framework/containers/search/records';
import { productListToDetailParams } from '@/framework/core/navigation/helpers';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

const LIST = '/list/';
/** The pause in typing after which the shop is asked. */
const SEARCH_DELAY = 400;
/** The screen slides in before the keyboard rises. */
const FOCUS_DELAY = 600;

const NO_GROUPS: SearchGroup[] = [];

export const useSearch = ({ navigation, route }: ScreenProps<'Search'>) => {
  const { search } = actionsOf('search');
  const { groups = NO_GROUPS } = useFields(({ search }) => ({ groups: search.results.groups }));

  const searchKey = route.params?.searchKey;
  useEffect(() => {
    if (searchKey) void search(searchKey);
  }, [search, searchKey]);

  const input = useRef<TextInput>(null);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
      return () => {
        clearTimeout(timer);
        input.current?.blur();
      };
    }, []),
  );

  const [text, setText] = useState('');
  const delay = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(delay.current), []);
  const onChangeText = (typed: string) => {
    setText(typed);
    clearTimeout(delay.current);
    delay.current = setTimeout(() => void search(typed), SEARCH_DELAY);
  };

  const onSubmit = () =>
    navigation.navigate('ProductList', { url: LIST, title: text, filters: [{ search_text: text }], safelyTranslation: true });

  const openCategory = useCallback(
    ({ id, label }: Category) =>
      navigation.navigate('ProductList', { url: `${LIST}?category_ids=${id}`, title: label, safelyTranslation: true }),
    [navigation],
  );
  const openProduct = useCallback(
    ({ url, label, isCombine }: Product) =>
      navigation.navigate(productListToDetailParams(isCombine), productPageParams({ url, name: label })),
    [navigation],
  );

  return { input, text, searchKey, groups: text ? groups : NO_GROUPS, onChangeText, onSubmit, openCategory, openProduct };
};

export type SearchScreen = ReturnType<typeof useSearch>;
