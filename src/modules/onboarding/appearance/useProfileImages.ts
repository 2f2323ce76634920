/*
 * Keeps the list of profile pictures, saves the chosen one to the page and reports progress and
 * errors for the tiles. A preset is first copied to the creator's storage, an uploaded picture
 * already has its address, and the initials save an empty one. Choices can overlap, so each
 * carries a number, and after a wait it goes on only if it is still the latest and the account is
 * the same. Tiles and uploads go through the same choose function, and so obey the same order.
 */
import { useRef, useState } from 'react';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppearance } from '@/modules/appearance/shared/useAppearance';
import { useAppearanceStore } from '@/modules/appearance/shared/useAppearanceStore';
import { Toast, usePictureActionSheet } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { newChoice, type Choice } from '@/services/media/choices';
import { authorizedFetch } from '@/services/uploads/authorizedFetch';
import { Uploader } from '@/services/uploads/Uploader';
import { ProfileImageBlue, ProfileImageGreen, ProfileImagePurple } from './presetImages';

export type ProfileImage = {
  /**
   * Used as list key and to match the selected and saving tiles, so it has to be unique in the
   * list.
   */
  id: string;
  /** Without one, the tile shows the page's initials. */
  url?: string;
  /** Its picture belongs to the app, and is copied into the creator's storage when it is chosen. */
  isPreset?: boolean;
};

export const initials: ProfileImage = { id: 'profile-initials' };

const startImages: readonly ProfileImage[] = [
  initials,
  { id: 'profile-image-blue', url: ProfileImageBlue, isPreset: true },
  { id: 'profile-image-green', url: ProfileImageGreen, isPreset: true },
  { id: 'profile-image-purple', url: ProfileImagePurple, isPreset: true },
];

/**
 * Four start images and three uploads make seven. With the seventh in the list, adding is no
 * longer offered.
 */
const MAX_IMAGES = startImages.length + 3;

const otherError = 'onboardingAppearanceSelection:addImage.error.default';
const errorTexts: Readonly<Record<string, TextKey>> = {
  image_not_supported: 'onboardingAppearanceSelection:addImage.error.imageNotSupported',
  image_too_large: 'onboardingAppearanceSelection:addImage.error.imageTooLarge',
  invalid_permissions: 'onboardingAppearanceSelection:addImage.error.invalidPermissions',
};

/** The profile pictures to choose from, and the saving of the chosen one. */
export function useProfileImages() {
  const { t } = useTranslation();
  const { updateMulti } = useAppearance();
  const [images, setImages] = useState(startImages);
  // The store decides whether there is a picture at all. Without one the initials are selected,
  // whatever was saved here before.
  const hasPicture = useAppearanceStore(({ state }) => state.profilePictureUrl !== '');
  // Empty until a save succeeds in this hook. A page that came with its own picture therefore
  // shows no tile as selected at first.
  const [savedId, setSavedId] = useState<string>();
  const [savingId, setSavingId] = useState<string>();
  const [error, setError] = useState<TextKey>();
  // A ref, because a running choose must see the newest number and not the one from its own
  // render.
  const latestChoice = useRef<Choice>(0);

  /** Saves the picture, unless another is chosen while this one is still being uploaded or copied. */
  async function choose({ id, url = '', isPreset }: ProfileImage, choice = newChoice()): Promise<void> {
    // An upload may bring a number older than a tile pressed in the meantime. It then stops here,
    // before it touches any state.
    if (choice < latestChoice.current) return;
    latestChoice.current = choice;
    const isLatest = () => choice === latestChoice.current;
    // Starts watching before the first wait, so that an account change during the copy is noticed.
    const hasAccountChanged = watchAccount();
    setSavingId(id);
    setError(undefined);
    try {
      const storedUrl = isPreset ? await copyToStorage(url) : url;
      // Checked after the copy. If blue is chosen and then green while blue is being copied, blue
      // ends here and is never saved.
      if (!isLatest() || hasAccountChanged()) return;
      // The mark moves only when the update reports success. Otherwise the earlier one stays.
      if (await updateMulti({ profilePictureUrl: storedUrl }, choice)) setSavedId(id);
    } catch (failure) {
      CrashReporting.captureError(
        new Error(`Onboarding Appearance Selection: Failed to upload image to UGC: ${String(failure)}`),
      );
      // A failure is always reported to monitoring, but shown only if it belongs to the latest
      // choice and the same account.
      if (isLatest() && !hasAccountChanged()) {
        setError(otherError);
        // The creator may have gone on to the next screen.
        Toast.show({ type: 'error', message: t(otherError), timeToDismiss: 3000 });
      }
    }
    // An older save that ends late must not stop the spinner of a newer tile.
    if (isLatest()) setSavingId(undefined);
  }

  const { showActionSheet, isBusy } = usePictureActionSheet({
    purpose: 'profilePicture',
    headerText: t('onboardingAppearanceSelection:addImage.heading'),
    async onSuccess(url, choice) {
      // The list's length makes the id: with the four start images the first upload gets number 4,
      // the next one 5.
      const image = { id: `uploaded-profile-image-${images.length}`, url };
      setImages([...images, image]);
      // Passes on the number that came with the upload instead of taking a new one, so a later
      // press on a tile wins. The picture stays in the list either way.
      await choose(image, choice);
    },
    onError(key) {
      CrashReporting.captureError(new Error(`Onboarding Appearance Selection:${key}`));
      // Keys without a text of their own get the general one.
      setError(errorTexts[key] ?? otherError);
    },
  });

  return {
    images,
    selectedId: hasPicture ? savedId : initials.id,
    savingId,
    errorText: error && t(error),
    choose,
    add: images.length < MAX_IMAGES ? showActionSheet : undefined,
    isAdding: isBusy,
  };
}

/**
 * Resolves to the address of the copy, which is what the page stores in place of the preset's own.
 */
const copyToStorage = (url: string): Promise<string> =>
  new Uploader({ clientOptions: { authorisedFetch: authorizedFetch } }).uploadFromUrl(url);
