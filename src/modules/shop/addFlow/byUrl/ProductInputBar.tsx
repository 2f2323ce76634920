/*
 * Keeps the raw text and its validity apart from the URL that the parent holds. Submitting and
 * pasting both end in the same check, which either marks the field or passes the URL up.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ClipboardButton, FloatingInput, Icon } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { UnsafeUrlErrorMessage } from './UnsafeUrlErrorMessage';
import { validateUrl } from './validateUrl';

type Props = {
  /** The service refuses the URL that was entered last. */
  isUnsafe: boolean;
  /**
   * Receives the result of `validateUrl`, not the text as typed.
   */
  onEnter: (url: string) => void;
  onClear: () => void;
};

/** The field for a product's URL. It holds the text; only a complete URL is entered. */
export function ProductInputBar({ isUnsafe, onEnter, onClear }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Set when text is entered, not while typing, so the mark stays until the next valid entry or a
  // clear.
  const [isInvalid, setIsInvalid] = useState(false);

  function enter(entered: string) {
    const url = validateUrl(entered);
    setIsInvalid(!url);
    if (!url) return;
    Keyboard.dismiss();
    onEnter(url);
  }

  // Hands the copied text over directly, because `text` still has its old value until the next
  // render. An empty clipboard is ignored rather than marked as invalid.
  function paste(copied: string) {
    if (copied === '') return;
    setText(copied);
    enter(copied);
  }

  function clear() {
    setText('');
    setIsInvalid(false);
    onClear();
  }

  // The local error takes precedence: after an unsafe URL, entering `blue mug` shows the message
  // for invalid text, although `isUnsafe` still holds for the earlier URL.
  return (
    <FloatingInput
      label={t('Shop:add.product.enterUrl')}
      value={text}
      onChange={setText}
      onSubmitEditing={() => enter(text)}
      isInvalid={isInvalid || isUnsafe}
      invalidMessage={isInvalid ? t('Shop:catalog.invalidUrlMessage') : undefined}
      invalidMessageComponent={isInvalid ? undefined : <UnsafeUrlErrorMessage />}
      rightIcon={
        text === '' ? (
          <ClipboardButton buttonType="link" title={t('Shop:add.product.pasteClipboard')} onFetchCopiedText={paste} />
        ) : (
          <Pressable role="button" aria-label={t('Global:clearSearch')} {...hitSlopProps(14)} onPress={clear}>
            <Icon name="close" size={16} />
          </Pressable>
        )
      }
      autoFocus
      autoCapitalize="none"
      keyboardType={urlKeyboardType}
      textContentType="URL"
      returnKeyType="search"
    />
  );
}
