import type { ReactNode } from 'react';
import type { Variant } from '@/framework/containers/productDetail/records';
import { Language, texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

type PageSheet = `productDetail.views.variants.${'colors' | 'sizes'}`;
type PlainSheet = `productDetail.variants.${'colors' | 'sizes' | 'defaultVariant'}`;

interface Props {
  data: Variant;
  sheet: PageSheet | PlainSheet;
  /** What the page's title names as chosen. The plain title takes the group's own word for it. */
  chosen?: string;
  testID?: string;
  children: ReactNode;
}

const CHOSEN_CLASS = {
  'productDetail.views.variants.colors': 'productDetail.views.variants.colors.selectedColor',
  'productDetail.views.variants.sizes': 'productDetail.views.variants.sizes.selectedSize',
} as const;

const isPageSheet = (sheet: string): sheet is PageSheet => sheet in CHOSEN_CLASS;

const Title = ({ data: { title, selectedVariantLabel }, sheet, chosen }: Omit<Props, 'children'>) => {
  const selectedTitle = `${Language.translate(texts().product.SELECTED_VARIANT)} ${title}`.trim();
  return isPageSheet(sheet) ? (
    <View className={`${sheet}.titleWrapper`}>
      <Text className={`${sheet}.title`}>{chosen ? selectedTitle : title}</Text>
      {chosen ? <Text className={CHOSEN_CLASS[sheet]}>{`: ${chosen}`}</Text> : null}
    </View>
  ) : (
    <>
      <Text className={`${sheet}.title`}>{selectedVariantLabel ? `${selectedTitle}: ${selectedVariantLabel}` : title}</Text>
      <View className={`${sheet}.titleSeperator`} />
    </>
  );
};

/** A group's title above its buttons, and under them the reminder that it still wants a choice. */
export const GroupFrame = ({ data, sheet, chosen, testID, children }: Props) => (
  <View testID={testID} role="radiogroup" aria-label={data.title} className={`${sheet}.container`}>
    <Title data={data} sheet={sheet} chosen={chosen} />
    {children}
    {data.validation && (
      <View className={`${sheet}.validationTextContainer`}>
        <Text role="alert" className={`${sheet}.validationText`}>
          {texts().product.REQUIRED_VARIANT}
        </Text>
      </View>
    )}
  </View>
);
