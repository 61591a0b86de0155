import { Children, isValidElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import { tabViewChange } from '@/framework/core/store/appEvents';
import { TouchableOpacity } from '@/framework/ui/kit/buttons/TouchableOpacity';
import { View } from '@/framework/ui/kit/layout/View';
import { Text } from '@/framework/ui/kit/text/Text';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { Pager } from './Pager';

interface TabBarProps {
  tabs: (Translation | string)[];
  activeTab: number;
  goToPage: (index: number) => void;
}

interface TabBarLook {
  className?: ClassName;
  bgColor?: string;
  txColor?: string;
  activeTxColor?: string;
  underLineClassName?: ClassName;
  /** Of a list only the first class counts. */
  textClassName?: ClassName;
}

interface Props extends TabBarLook {
  /** The pages, each with its title as the prop `tabLabel`. */
  children: ReactNode;
  initialPage?: number;
  renderTabBar?: (bar: TabBarProps) => ReactNode;
  /** Takes the place of the report to the store. */
  onChangeTab?: typeof tabViewChange;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexGrow: 0, flexShrink: 0, height: 50 },
  grow: { flexGrow: 1 },
  tab: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  underline: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 2 },
});

const TabBar = ({
  tabs,
  activeTab,
  goToPage,
  className,
  bgColor = 'transparent',
  txColor = '#000',
  activeTxColor = '#000',
  underLineClassName,
  textClassName,
}: TabBarProps & TabBarLook) => {
  const bar = useRef<ScrollView>(null);
  const [barWidth, setBarWidth] = useState(0);
  const [tabCentres] = useState<number[]>([]);
  // A tab that was reached by swiping may lie out of sight.
  useEffect(() => {
    bar.current?.scrollTo({ x: Math.max(0, (tabCentres[activeTab] ?? 0) - barWidth / 2) });
  }, [activeTab, barWidth, tabCentres]);

  return (
    <ScrollView
      ref={bar}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, { backgroundColor: bgColor }, getStyle(className)]}
      contentContainerStyle={styles.grow}
    >
      {tabs.map((label, index) => {
        const isActive = index === activeTab;
        return (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
            key={index}
            role="tab"
            aria-selected={isActive}
            defaultStyle={styles.tab}
            onLayout={({ nativeEvent: { layout } }) => {
              tabCentres[index] = layout.x + layout.width / 2;
            }}
            onPress={() => goToPage(index)}
          >
            <Text className={[textClassName].flat()[0]} hexColor={isActive ? activeTxColor : txColor} safelyTranslation>
              {label}
            </Text>
            {isActive && (
              <View
                defaultStyle={StyleSheet.flatten([
                  styles.underline,
                  { backgroundColor: activeTxColor },
                  getStyle(underLineClassName),
                ])}
              />
            )}
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
};

/** @edition Pages side by side under a bar of their titles. */
export const TabView = ({ children, initialPage = 0, renderTabBar, onChangeTab = tabViewChange, ...look }: Props) => {
  const [activeTab, setActiveTab] = useState(initialPage);
  const pages = Children.toArray(children).filter(isValidElement<{ tabLabel?: Translation | string }>);

  const goToPage = (index: number) => {
    if (index === activeTab) return;
    setActiveTab(index);
    onChangeTab({ prevTabIndex: activeTab, currentTabIndex: index });
  };

  const bar = { tabs: pages.map(({ props }) => props.tabLabel ?? ''), activeTab, goToPage };
  return (
    <View defaultStyle={styles.fill}>
      {renderTabBar ? renderTabBar(bar) : <TabBar {...look} {...bar} />}
      <Pager index={activeTab} onIndexChange={goToPage} defaultStyle={styles.grow}>
        {pages.map((page, index) => (
          <View key={page.key} role="tabpanel" aria-hidden={index !== activeTab} defaultStyle={styles.fill}>
            {page}
          </View>
        ))}
      </Pager>
    </View>
  );
};
