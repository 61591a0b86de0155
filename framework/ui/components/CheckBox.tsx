import { CheckBoxFrame, type CheckBoxProps, Icon } from '@/framework/ui/kit';

/** A small box that shows a tick: consents and selections. */
export const CheckBox = (props: CheckBoxProps) => {
  const shape = props.circle ? 'Circle' : '';
  return (
    <CheckBoxFrame
      {...props}
      row={{ className: 'forms.checkBox.checkWithIconContainer' }}
      boxClassName={(checked) =>
        props.isSelectable === false
          ? [`forms.checkBox.box${shape}`, 'forms.checkBox.boxDisabled']
          : [`forms.checkBox.boxWithIcon${shape}`, checked && `forms.checkBox.checkedBoxWithIcon${shape}`]
      }
      mark={props.isSelectable !== false && <Icon name="check" className="forms.checkBox.checkIcon" />}
    />
  );
};
