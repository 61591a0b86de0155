import { View } from '@/framework/ui/kit';
import type { ZoomOptions } from './options';

export const Dot = ({ isActive, options, testID }: { isActive?: boolean; options: ZoomOptions; testID?: string }) => {
  const { dotClassName = 'components.imageViewer.dot', dotClassNameActive = 'components.imageViewer.dotActive' } = options;
  return <View testID={testID} className={isActive ? dotClassNameActive : dotClassName} />;
};
