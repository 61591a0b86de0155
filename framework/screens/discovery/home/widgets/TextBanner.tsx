import { fieldsOf } from '@/framework/containers/widgets/content';
import { Text } from '@/framework/ui/components';
import { Colors } from '@/framework/ui/tokens';
import type { WidgetProps } from './WidgetProps';

export const TextBanner = ({ widgetData }: WidgetProps) => {
  const {
    label,
    label_color: color = Colors.primary,
    background_color: backgroundColor = Colors.background,
    font_family: fontFamily,
  } = fieldsOf<'label' | 'label_color' | 'background_color' | 'font_family'>(widgetData);
  return (
    <Text
      role={label ? 'heading' : undefined}
      className="homePage.widgets.textBanner.label"
      defaultStyle={{ color, backgroundColor, ...(fontFamily && { fontFamily }) }}
    >
      {label}
    </Text>
  );
};
