import { type KeyboardEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FacetChoice } from '@/framework/containers/productList/records';
import { getPriceWithCurrency } from '@/framework/core/formatting';
import { Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { getStyle, type Style } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { pluginRegistry } from '@/plugins';
import { type PriceRange, priceScale } from './priceRange';

interface Props {
  name: string;
  choices: FacetChoice[];
  /** Resolves to whether the range now applies. */
  onRelease: (range: PriceRange) => Promise<boolean>;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];
const ACTION_OF_KEY: Record<string, string> = {
  ArrowRight: 'increment',
  ArrowUp: 'increment',
  ArrowLeft: 'decrement',
  ArrowDown: 'decrement',
};
const TRACK_LENGTH = Metrics.screenWidth - 60;
const LABEL_WIDTH = 70;

/** The upper label keeps clear of the screen's edge, and rises a line where it would run into the lower one. */
const upperLabelPlace = ([low, high]: PriceRange, top: number): Style => {
  const along = (amount: number) => (amount / top) * TRACK_LENGTH;
  const inwards = Math.min(0, along(top - high) - LABEL_WIDTH / 2 + 15);
  return { left: inwards, top: along(high - low) + inwards < LABEL_WIDTH ? -16 : 0 };
};

const asRange = ([low = 0, high = 0]: number[]): PriceRange => [low, high];

export const PriceRangeSlider = ({ name, choices, onRelease }: Props) => {
  const scale = priceScale(choices);
  const [moved, setMoved] = useState<PriceRange>();
  if (!scale) return null;

  const { Slider } = pluginRegistry.VoreltSlider;
  const { top, step, start, amountsOf } = scale;
  const range = moved ?? start;
  const labels = amountsOf(range).map((amount) => getPriceWithCurrency(amount));

  const release = async (next: PriceRange) => {
    if (!(await onRelease(next))) setMoved(undefined);
  };

  /** Screen readers and the arrow keys move a thumb band by band. */
  const nudge = (thumb: number, action: string) => {
    const next = asRange(
      range.map((bound, place) => (place === thumb ? bound + (action === 'increment' ? step : -step) : bound)),
    );
    if (next[0] < 0 || next[1] > top || next[0] >= next[1]) return;
    setMoved(next);
    void release(next);
  };

  const keyboard = (thumb: number) => ({
    tabIndex: 0 as const,
    onKeyDown(event: KeyboardEvent) {
      const action = ACTION_OF_KEY[event.key];
      if (!action) return;
      event.preventDefault();
      nudge(thumb, action);
    },
  });

  return (
    <View className="productList.views.priceRangeFilter.container">
      <Slider
        minimumValue={0}
        maximumValue={top}
        step={step}
        value={range}
        onValueChange={(values) => setMoved(asRange(values))}
        onSlidingComplete={(values) => release(asRange(values))}
        minimumTrackTintColor={Colors.primary}
        maximumTrackTintColor={Colors.gray}
        trackStyle={StyleSheet.flatten(getStyle('productList.views.priceRangeFilter.track'))}
        renderThumbComponent={(thumb) => (
          <View
            accessible
            role="slider"
            aria-label={name}
            aria-valuemin={0}
            aria-valuemax={top}
            aria-valuenow={range[thumb]}
            {...keyboard(thumb)}
            aria-valuetext={labels[thumb]}
            accessibilityActions={ACTIONS}
            onAccessibilityAction={({ nativeEvent }) => nudge(thumb, nativeEvent.actionName)}
            className="productList.views.priceRangeFilter.thumb"
          />
        )}
        renderAboveThumbComponent={(thumb) => (
          <View
            className="productList.views.priceRangeFilter.rangeLabelContainer"
            defaultStyle={thumb ? upperLabelPlace(range, top) : null}
          >
            <Text className="productList.views.priceRangeFilter.rangeLabel">{labels[thumb]}</Text>
          </View>
        )}
      />
    </View>
  );
};
