import { useActionSheet } from '@expo/react-native-action-sheet';
import { useEffect, useEffectEvent } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import { spoken } from '@/framework/ui/kit';

interface Props {
  title: Translation;
  message: Translation | string;
  options: Translation[];
  destructiveButtonIndex: number;
  cancelButtonIndex: number;
  /** Without an index the sheet was dismissed. */
  onPress: (index?: number) => void;
}

/** Shows the system's action sheet once, when it is first rendered. */
export const ActionSheet = ({ title, message, options, onPress, ...indexes }: Props) => {
  const { showActionSheetWithOptions } = useActionSheet();
  const answer = useEffectEvent(onPress);
  const show = useEffectEvent(() =>
    showActionSheetWithOptions(
      { ...indexes, title: spoken(title), message: spoken(message), options: options.map(spoken) },
      answer,
    ),
  );
  useEffect(() => show(), []);
  return null;
};
