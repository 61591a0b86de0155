import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { hitSlopFor, Icon, TouchableOpacity } from '@/framework/ui/kit';
import { getStyle } from '@/framework/ui/styles';
import { Fonts } from '@/framework/ui/tokens';

const FOLDED_LINES = 3;
const DESCRIPTION = 'landingPageDetail.gridElements.description';

const linesIn = (height: number) =>
  Math.round(height / (StyleSheet.flatten(getStyle(DESCRIPTION)).lineHeight ?? Fonts.lineHeight.regular));

/** First laid out whole and measured by its height, since `onTextLayout` never fires in the browser. */
export const FoldedDescription = ({ text }: { text: string }) => {
  const [isLong, setLong] = useState(false);
  const [isUnfolded, setUnfolded] = useState(false);
  const isFolded = isLong && !isUnfolded;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (linesIn(nativeEvent.layout.height) > FOLDED_LINES) setLong(true);
  };

  return (
    <>
      <Text className={DESCRIPTION} numberOfLines={isFolded ? FOLDED_LINES : undefined} onLayout={measure}>
        {text}
      </Text>
      {isFolded && (
        <TouchableOpacity
          className="landingPageDetail.gridElements.showMoreWrapper"
          hitSlop={hitSlopFor({ height: 16 })}
          onPress={() => setUnfolded(true)}
        >
          <Text className="landingPageDetail.gridElements.showMoreText">{texts().account.SHOW_MORE}</Text>
          <Icon name="next-arrow" className="landingPageDetail.gridElements.showMoreIcon" />
        </TouchableOpacity>
      )}
    </>
  );
};
