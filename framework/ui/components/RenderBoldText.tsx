import { Language } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import type { ClassName } from '@/framework/ui/styles';
import { Text } from './Text';
import { TextLink } from './TextLink';

interface Props {
  text: Translation;
  /** Called by a press on any of the bold spans. */
  clickableText: () => void;
  defaultTextStyle?: ClassName;
  boldTextStyle?: ClassName;
}

/** `split` puts the bold parts at odd indexes. */
const BOLD_SPAN = /\{%b(.*?)%b\}/;

/** A sentence whose spans "{%b…%b}" stand out and can be pressed. */
export const RenderBoldText = ({ text, clickableText, defaultTextStyle, boldTextStyle }: Props) => (
  <Text className={defaultTextStyle}>
    {Language.translate(text)
      .split(BOLD_SPAN)
      .map((part, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a sentence never change places
          <TextLink key={place} className={boldTextStyle} onPress={clickableText}>
            {part}
          </TextLink>
        ) : (
          part
        ),
      )}
  </Text>
);
