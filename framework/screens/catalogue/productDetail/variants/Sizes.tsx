import type { Product } from '@/framework/containers/productDetail/records';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { GroupFrame } from './GroupFrame';
import { optionButton, type SelectorProps, stateOf } from './selector';

const ON_PAGE = 'productDetail.views.variants.sizes';

interface Props extends SelectorProps {
  sheet: typeof ON_PAGE | `productDetail.variants.${'sizes' | 'defaultVariant'}`;
  chosen?: string;
  /** A button's test id is this and its product's key. */
  buttonID?: string;
}

const LabelButtons = ({ sheet, chosen, buttonID, ...selector }: Props) => (
  <GroupFrame data={selector.data} sheet={sheet} chosen={chosen} testID={selector.testID}>
    <View className={`${sheet}.buttonsContainer`}>
      {selector.data.options.map((option) => {
        const state = stateOf(option);
        return (
          <TouchableOpacity
            key={option.value}
            {...optionButton(selector, option)}
            testID={buttonID && `${buttonID}${option.pk}`}
            hitSlop={2}
            className={[`${sheet}.buttonContainer`, `${sheet}.buttonContainer${state}`]}
          >
            <Text
              className={[
                `${sheet}.buttonText`,
                state === 'Disabled' && `${sheet}.buttonTextDisabled`,
                state === 'Selected' && sheet !== ON_PAGE && `${sheet}.buttonTextSelected`,
              ]}
            >
              {option.label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  </GroupFrame>
);

/** On the page the title names the product's own size, which may be spelt unlike the option. */
export const Sizes = ({ product, ...selector }: SelectorProps & { product?: Product }) =>
  selector.status === 'modal' ? (
    <LabelButtons {...selector} sheet="productDetail.variants.sizes" buttonID="size-variant-button-" />
  ) : (
    <LabelButtons {...selector} sheet={ON_PAGE} chosen={product?.attributes.size} />
  );

export const DefaultVariant = (selector: SelectorProps) => (
  <LabelButtons {...selector} sheet="productDetail.variants.defaultVariant" buttonID="color-variant-button-" />
);
