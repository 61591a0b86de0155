import { orderStatusOf } from '@/framework/containers/orders/status';
import { View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

/** A status without a colour takes no room, or its label would seem indented for no reason. */
export const StatusMark = ({ code, className }: { code?: string; className: ClassName }) => {
  const { colour } = orderStatusOf(code);
  return colour ? <View className={className} defaultStyle={{ backgroundColor: colour }} /> : null;
};
