/** @edition */
export { useRecyclingState } from '@shopify/flash-list';
export { useSafeAreaInsets as SafeAreaInsets } from 'react-native-safe-area-context';
export { Switch } from '@/framework/ui/platform/Switch';
export type { PageMessage, PageState } from '@/framework/ui/platform/WebView';
export { BasketButton } from './buttons/BasketButton';
export { Button, type ButtonProps } from './buttons/Button';
export { hitSlopFor } from './buttons/hitSlop';
export { IconButton, type IconButtonProps } from './buttons/IconButton';
export { TouchableOpacity, type TouchableOpacityProps } from './buttons/TouchableOpacity';
export { CheckBox } from './fields/CheckBox';
export { CheckBoxFrame, type CheckBoxProps } from './fields/CheckBoxFrame';
export { DatePicker } from './fields/DatePicker';
export { Input, type InputProps } from './fields/Input';
export { Picker, type PickerProps } from './fields/Picker';
export { PickerList } from './fields/PickerList';
export { RadioGroup } from './fields/RadioGroup';
export { TextField } from './fields/TextField';
export { type PickerEntry, type PickerOptions, usePicker } from './fields/usePicker';
export { messagesOf, Validation, type ValidationMessages } from './fields/Validation';
export { hasMessages } from './fields/validated';
export { Container } from './layout/Container';
export { Content } from './layout/Content';
export { EmptyView, /** @edition */ UnsupportedModule } from './layout/EmptyView';
export { ErrorBoundary } from './layout/ErrorBoundary';
export { showFirstMessage } from './layout/firstMessage';
export { Header, type HeaderProps } from './layout/Header';
export { SafeArea, SafeAreaView } from './layout/SafeArea';
/** @edition */
export { SortByOrder } from './layout/SortByOrder';
export { View, type ViewProps } from './layout/View';
export { CellImage } from './media/CellImage';
export { asGlyphName, type GlyphName } from './media/glyphs';
export { Icon } from './media/Icon';
export { Image, type ImageProps } from './media/Image';
export { Spinner } from './media/Spinner';
export { usePixelSize } from './media/usePixelSize';
export { WebView, type WebViewProps } from './media/WebView';
/** @edition */
export { BottomSheet, type BottomSheetHandle } from './overlays/BottomSheet';
export { Dialog } from './overlays/Dialog';
export { Modal } from './overlays/Modal';
/** @edition */
export { ModalComponent } from './overlays/ModalComponent';
/** @edition */
export { ModalView } from './overlays/ModalView';
export { QuestionSheet, type QuestionSheetClasses, type QuestionSheetProps } from './overlays/QuestionSheet';
export { SheetBody, type SheetBodyClasses } from './overlays/SheetBody';
export { useBackKey } from './overlays/useBackKey';
/** @edition */
export { useDialog } from './overlays/useDialog';
export { FlatList, type FlatListHandle, type FlatListProps } from './scrolling/FlatList';
/** @edition */
export { KeyboardScrollView } from './scrolling/KeyboardScrollView';
export { Pager } from './scrolling/Pager';
export { RecyclingList, type RecyclingListHandle, type RecyclingListProps } from './scrolling/RecyclingList';
export { ScrollView } from './scrolling/ScrollView';
/** @edition */
export { TabView } from './scrolling/TabView';
export type { Viewed } from './scrolling/useViewedItems';
export { /** @edition */ HtmlContent, HtmlText } from './text/HtmlContent';
export { openHtmlLink } from './text/openHtmlLink';
export { spoken } from './text/spoken';
export { Text, type TextContent, type TextProps } from './text/Text';
export { useAnnouncement } from './text/useAnnouncement';
export { useLatest } from './useLatest';
