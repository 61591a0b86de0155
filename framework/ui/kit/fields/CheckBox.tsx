import { View } from '@/framework/ui/kit/layout/View';
import { CheckBoxFrame, type CheckBoxProps } from './CheckBoxFrame';

const row = { defaultStyle: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginVertical: 5 } } as const;

/** A square or a circle, filled while it is ticked. */
export const CheckBox = (props: CheckBoxProps) => {
  const shape = props.circle ? 'Circle' : '';
  return (
    <CheckBoxFrame
      {...props}
      row={row}
      boxClassName={() => [`forms.checkBox.box${shape}`, props.isSelectable === false && 'forms.checkBox.boxDisabled']}
      mark={<View testID="checkBoxInnerView" className={`forms.checkBox.checkedBox${shape}`} />}
    />
  );
};
