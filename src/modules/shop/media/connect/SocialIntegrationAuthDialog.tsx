import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, useSheetRef } from '@/modules/common';
import { useSocialAuthDialogStore } from '../../stores/SocialAuthDialogStore';
import { ConnectionPage } from './ConnectionPage';

const fullHeight = ['100%'] as const;

/** Connects a social account. Opened by `SocialAuthDialogStore`, over whichever screen is in front. */
export function SocialIntegrationAuthDialog() {
  const { t } = useTranslation();
  const type = useSocialAuthDialogStore(({ bottomSheetSocialAuth }) => bottomSheetSocialAuth);
  const sheet = useSheetRef(type !== null);
  const dismiss = useSocialAuthDialogStore(({ dismissBottomSheetSocialAuth }) => dismissBottomSheetSocialAuth);

  return (
    <BottomSheet
      ref={sheet}
      snapPoints={fullHeight}
      isScrollable={false}
      // A stray touch mustn't throw away a half-finished sign-in.
      dragsByHandleOnly
      handleComponent={null}
      enablePanDownToClose={false}
      onDismiss={dismiss}
      aria-label={type ? t(`SocialIntegration:types.${type}`) : undefined}
    >
      <ConnectionPage />
    </BottomSheet>
  );
}
