import { useNavigation } from '@react-navigation/core';
import { useEffect } from 'react';
import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';

/** A failure that the edition has a message for is told once, and then the shopper is led back. */
export const useListErrorAlert = (message: string | undefined) => {
  const navigation = useNavigation();
  useEffect(() => {
    if (!message) return;
    const { PL_FETCH_ERROR_TITLE, PL_FETCH_ERROR_BUTTON } = texts().product;
    const leave = () => {
      actionsOf('productList').resetError();
      dispatch(hideAlert());
      navigation.goBack();
    };
    const buttons = [{ text: Language.translate(PL_FETCH_ERROR_BUTTON), onPress: leave }];
    dispatch(showAlert({ title: Language.translate(PL_FETCH_ERROR_TITLE), description: message, buttons }));
  }, [message, navigation]);
};
