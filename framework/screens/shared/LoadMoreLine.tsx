import type { Translation } from '@/framework/core/locale/Translation';
import { Text } from '@/framework/ui/components';
import { Spinner, TouchableOpacity } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  /** The URL of the next page; empty on the last one. */
  next: string | null | undefined;
  pending: boolean;
  text: Translation | string;
  className: ClassName;
  textClassName: ClassName;
  onPress: () => void;
}

/** The link under a list that loads its next page, and the spinner in its place meanwhile. */
export const LoadMoreLine = ({ next, pending, text, className, textClassName, onPress }: Props) => {
  if (pending) return <Spinner containerClassName="custom.spacing.mt30" />;
  if (!next) return null;
  return (
    <TouchableOpacity className={className} hitSlop={10} onPress={() => onPress()}>
      <Text className={textClassName}>{text}</Text>
    </TouchableOpacity>
  );
};
