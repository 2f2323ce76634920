/** The kit's public exports. Files inside the kit import each other directly. */
export { Dialog } from '@/core/handles/dialog';
export { Toast } from '@/core/handles/toast';
export { StatusBar } from '@/theme/StatusBar';
export { ActionSheetButton } from './components/actionSheet/ActionSheetButton';
export { ActionSheetCancelButton } from './components/actionSheet/ActionSheetCancelButton';
export { ActionSheetDisclaimer } from './components/actionSheet/ActionSheetDisclaimer';
export { ActionSheetHeader } from './components/actionSheet/ActionSheetHeader';
export { ActionSheetWrapperScreen } from './components/actionSheet/ActionSheetScreen';
export { ActionSheetSelect } from './components/actionSheet/ActionSheetSelect';
export { PromptActionSheet } from './components/actionSheet/PromptActionSheet';
export { PromptActionSheetButton } from './components/actionSheet/PromptActionSheetButton';
export { useActionSheet } from './components/actionSheet/useActionSheet';
export { useConfirmActionSheet } from './components/actionSheet/useConfirmActionSheet';
export { useDeleteActionSheet } from './components/actionSheet/useDeleteActionSheet';
export { usePictureActionSheet } from './components/actionSheet/usePictureActionSheet';
export { ActivityIndicator } from './components/ActivityIndicator';
export { Alert } from './components/Alert';
export { AnimatedButton } from './components/AnimatedButton';
export { Anchor } from './components/Anchor';
export { BackButton } from './components/BackButton';
export { Badge } from './components/Badge';
export { BottomSheet } from './components/bottomSheet/BottomSheet';
export { BottomSheetModalWrapper, type BottomSheetHandle } from './components/bottomSheet/BottomSheetModalWrapper';
export { BottomSheetScrollView } from './components/bottomSheet/BottomSheetScrollView';
export { useSheetRef } from './components/bottomSheet/useSheetRef';
export { SheetDragArea } from './components/bottomSheet/SheetDragArea';
export { SheetFrame } from './components/bottomSheet/SheetFrame';
export { SheetHeader } from './components/bottomSheet/SheetHeader';
export { Button } from './components/Button';
export { Checkbox } from './components/Checkbox';
export { CheckedText } from './components/CheckedText';
export { Collapsible } from './components/Collapsible';
export { CloseButton } from './components/CloseButton';
export { ClipboardButton } from './components/ClipboardButton';
export { OptionList } from './components/controls/OptionList';
export { RadioButton } from './components/controls/RadioButton';
export { RadioMark } from './components/controls/RadioMark';
export { adjustableProps } from './components/controls/adjustableProps';
export { RangeSlider } from './components/controls/RangeSlider';
export { RefreshControl } from './components/controls/RefreshControl';
export { RowWithToggle } from './components/controls/RowWithToggle';
export { Switch, SwitchSizeValues } from './components/controls/Switch';
export { DeleteButton } from './components/DeleteButton';
export { DialogProvider } from './components/DialogProvider';
export { Dot } from './components/Dot';
export { DragHandle } from './components/DragHandle';
export { DragGrip } from './components/DragList/DragGrip';
export { DragList } from './components/DragList/DragList';
export { applyMove, type Move, type Place } from './components/DragList/dragRules';
export { EllipsisButton } from './components/EllipsisButton';
export { ErrorWrapper } from './components/fields/ErrorWrapper';
export { FloatingInput } from './components/fields/FloatingInput';
export { InlineInput } from './components/fields/InlineInput';
export { Input } from './components/fields/Input';
export { LabelContainer } from './components/fields/LabelContainer';
export { MultilineInput } from './components/fields/MultilineInput';
export { TitleInput } from './components/fields/TitleInput';
export { SearchInput } from './components/fields/SearchInput';
export { useInput } from './components/fields/useInput';
export { FloatingAnimation } from './components/FloatingAnimation';
export { combineLoads } from './components/frames/combineLoads';
export { EnteringRow, EntranceContext, useEntrance } from './components/frames/Entrance';
export { FooterFrame } from './components/frames/FooterFrame';
export { KeyboardFrame } from './components/frames/KeyboardFrame';
export { ListBusyContext, useIsListBusy } from './components/frames/listBusy';
export { ListFrame } from './components/frames/ListFrame';
export { ScreenFooter } from './components/frames/ScreenFooter';
export { ScreenFrame } from './components/frames/ScreenFrame';
export { ScrollAreaContext, useScrollArea } from './components/frames/ScrollArea';
export { SectionFrame } from './components/frames/SectionFrame';
export { useListScrollOffset } from './components/frames/useListScrollOffset';
export { useLoadState, type LoadState, type RefreshableLoad } from './components/frames/useLoadState';
export { useTabRow } from './components/frames/useTabRow';
export { useTopOfResults } from './components/frames/useTopOfResults';
export { usePullToRefresh } from './components/frames/usePullToRefresh';
export { useWaiting } from './components/frames/useWaiting';
export { Haptics } from './components/Haptics';
export { Header } from './components/headers/Header';
export { HeaderBack } from './components/headers/HeaderBack';
export { HeaderCancel } from './components/headers/HeaderCancel';
export { HeaderDone } from './components/headers/HeaderDone';
export { HeaderHelpLink } from './components/headers/HeaderHelpLink';
export { HeaderTextButton } from './components/headers/HeaderTextButton';
export { HeaderTitle } from './components/headers/HeaderTitle';
export { HelpLink } from './components/headers/HelpLink';
export { NavigationHeader } from './components/headers/NavigationHeader';
export { ShareButton } from './components/headers/ShareButton';
export { IconButton } from './components/IconButton';
export { InfoChip } from './components/InfoChip';
export { closeLayers, hasOpenLayers } from './components/layers/closeLayers';
export { ScreenClosingGuard } from './components/layers/ClosingGuard';
export { Hideable } from './components/layers/Hideable';
export { AppLayerHost, ScreenLayerHost } from './components/layers/LayerHosts';
export {
  useHoldIfVisible,
  usePressHold,
  usePressHoldOnChange,
  usePressHoldOnResize,
} from './components/layers/usePressHold';
export { useRouteCover } from './components/layers/useRouteCover';
export { LinearGradient } from './components/loaders/LinearGradient';
export { LoadingCorvaIndicator } from './components/loaders/LoadingCorvaIndicator';
export { LoadingOverlay } from './components/loaders/LoadingOverlay';
export {
  LoadingOverlayStore,
  useLoadingOverlayStore,
  withLoadingOverlay,
} from './components/loaders/LoadingOverlayStore';
export { LoadingView } from './components/loaders/LoadingView';
export { MenuListItem } from './components/MenuListItem';
export { Message } from './components/Message';
export { ComingSoon } from './components/messages/ComingSoon';
export { CongratulationsMessage } from './components/messages/CongratulationsMessage';
export { CountdownTimer } from './components/messages/CountdownTimer';
export { ErrorBoundary } from './components/messages/ErrorBoundary';
export { FullScreenError } from './components/messages/FullScreenError';
export { NotFound } from './components/messages/NotFound';
export { ModalDialog } from './components/ModalDialog';
export { ModalHeader } from './components/ModalHeader';
export { ModalStatusBar } from './components/ModalStatusBar';
export { ModifierConfigOverlay } from './components/ModifierConfigOverlay';
export { NoResults } from './components/NoResults';
export { ColorPicker } from './components/pickers/ColorPicker';
export { DateInput } from './components/pickers/DateInput';
export { ListPicker } from './components/pickers/ListPicker';
export { PickerTitle } from './components/pickers/PickerTitle';
export { SelectableInput } from './components/pickers/SelectableInput';
export { TimezonePicker } from './components/pickers/TimezonePicker';
export { PictureCropperProvider } from './components/pictureCropper/PictureCropperProvider';
export { PopupMenu, type MenuAction } from './components/popups/PopupMenu';
export { TooltipOverlay } from './components/popups/TooltipOverlay';
export { PressableHighlight } from './components/PressableHighlight';
export { ProfilePicture } from './components/ProfilePicture/ProfilePicture';
export { RenderAfterInteractions } from './components/RenderAfterInteractions';
export { type ScrollablePanConfig } from './components/ScrollablePanConfig';
export { SkeletonLoader } from './components/SkeletonLoader';
export { StackedThumbnails } from './components/StackedThumbnails';
export { closeOpenRow } from './components/SwipeRow/openRow';
export { SwipeRow } from './components/SwipeRow/SwipeRow';
export { TabBarButton } from './components/tabBar/TabBarButton';
export { TabStyleContext, tabStyleOf } from './components/tabBar/tabTables';
export { TextCycler } from './components/TextCycler';
export { ToastProvider } from './components/ToastProvider';
export { Tooltip } from './components/Tooltip';
export { UngroupButton } from './components/UngroupButton';
export { profilePreviewHeaders } from './components/webView/profilePreviewHeaders';
export { RefreshableWebView } from './components/webView/RefreshableWebView';
export { WebPage } from './components/webView/WebPage';
export {
  convertToDisplayDate,
  convertToDisplayDateWithoutTimestamp,
  convertToDisplayDateWithTimezone,
} from './dates/displayDate';
export { deviceTimezone, instantOfWallClock, wallClockAt, formatOffset, zoneOffset } from './dates/zones';
export { EXPRESS_LINK, PRIORITY_LINK } from './helpLinks';
export { type SaveResult } from './forms/formOptions';
export { type FormMessages } from './forms/messages';
export { isSame } from './forms/values';
export { showLostInput } from './forms/showLostInput';
export { useChoice } from './forms/useChoice';
export { useForm } from './forms/useForm';
export { useTextField } from './forms/useTextField';
export { useText } from './forms/useText';
export { useUnsavedWorkGuard } from './forms/useUnsavedWorkGuard';
export { withReason } from './forms/withReason';
export { BrandIcon } from './icons/BrandIcon';
export { brandLogos } from './icons/brandLogos';
export { Icon } from './icons/Icon';
export { type IconName } from './icons/iconTable';
export { Bird } from './illustrations/Bird';
export { CorvaMark } from './illustrations/CorvaMark';
export { Illustration } from './illustrations/Illustration';
export { LoadingCorvaView } from './illustrations/LoadingCorvaView';
export { markGeometry } from './illustrations/markGeometry';
export { getPalette, usePalette, type Palette } from './illustrations/palette';
export { Wordmark } from './illustrations/Wordmark';
export { useCloseScreen } from './screens/closeRoute';
export { modal, sheet, titled, untitled, withBack, withDone, withHelp } from './screens/headerOptions';
export { createScreenStack } from './screens/createScreenStack';
export { lazyScreen } from './screens/lazyScreen';
export { LogOutButton } from './screens/LogOutButton';
export { MessagePage } from './screens/MessagePage';
export { ModalScreen } from './screens/ModalScreen';
export { SheetScreen } from './screens/SheetScreen';
export { QueryScreen } from './screens/QueryScreen';
export { useBackAction } from './screens/useBackAction';
export { useSubPage } from './screens/useSubPage';
export {
  screen,
  type AnyScreenProps,
  type AnyScreenRecord,
  type ScreenGroup,
  type ScreenOptions,
  type ScreenProps,
} from './screens/screenRecords';
export { buttonProps, withTabButton, withTabHeader } from './screens/tabOptions';
export { tab, type AnyTabRecord, type TabProps } from './screens/tabRecords';
export { matchesHandle, matchesSearchTerm } from './search/matchesSearchTerm';
export { useAllPages } from './search/useAllPages';
export { useFuzzySearch } from './search/useFuzzySearch';
export { useIsMounted } from './useIsMounted';
