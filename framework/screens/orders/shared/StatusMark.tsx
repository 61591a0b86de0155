import { orderStatusOf } from '@/framework/containers/orders/status';
import { View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

export const StatusMark = ({ code, className }: { code?: string; className: ClassName }) => (
  <View className={className} defaultStyle={{ backgroundColor: orderStatusOf(code).colour }} />
);
