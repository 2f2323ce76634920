/*
 * Decides from the link's status and type what the top of the editor shows. An archived link gets
 * plain texts, with neither state nor message. Any other link gets the fields for its type,
 * followed by its state and the one message that `selectMessage` picks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { LinkType } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';
import { LinkMessageComponent } from '@/modules/links/shared/messages/LinkMessageComponent';
import { MessageHelpers } from '@/modules/links/shared/messages/linkMessages';
import { StateMessage } from '@/modules/links/shared/messages/StateMessage';
import { requiresUrl } from '@/modules/links/shared/rules/linkRules';
import { Spacing } from '@/theme/Sizes';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CollectionTitleInput } from './CollectionTitleInput';
import { CommerceProductTitle } from './CommerceProductTitle';
import { fieldStyles } from './fieldStyles';
import { HeaderTitleInput } from './HeaderTitleInput';
import { LinkTitleInput } from './LinkTitleInput';
import { LinkUrlInput } from './LinkUrlInput';

type Props = { link: Link };

/** The top of the editor: the link's fields, its schedule and its most important message. */
export function LinkBlock({ link }: Props) {
  return (
    <View style={styles.block}>
      {link.status === LinkStatus.Archived ? (
        <ReadOnlyFields link={link} />
      ) : (
        <>
          <Fields link={link} />
          <StateMessage modifiers={link.modifiers} />
          <LinkMessageComponent
            message={MessageHelpers.selectMessage(link)}
            linkId={link.id}
            containerStyle={styles.message}
            showIcon
          />
        </>
      )}
    </View>
  );
}

/**
 * Types without a line of their own share the last return. When a new URL moves a link from one
 * such type to another, React therefore keeps the mounted inputs with their text and focus, as
 * long as `requiresUrl` gives the same answer for both types. A type with its own component mounts
 * a new field instead.
 */
function Fields({ link }: Props) {
  if (link.type === LinkType.CommerceProduct) return <CommerceProductTitle link={link} />;
  if (link.type === LinkType.Header) return <HeaderTitleInput link={link} />;
  if (link.type === LinkType.Group) return <CollectionTitleInput link={link} />;
  return (
    <>
      <LinkTitleInput link={link} />
      {requiresUrl(link) && <LinkUrlInput link={link} />}
    </>
  );
}

/**
 * Apart from the URL, this makes no difference between types: an archived collection shows its
 * title without the link count, and an archived header isn't centred. The URL can be selected for
 * copying but not edited.
 */
function ReadOnlyFields({ link }: Props) {
  const textStyles = useThemedStyleSheet(fieldStyles);
  return (
    <>
      <Text role="heading" numberOfLines={1} style={textStyles.title}>
        {link.title}
      </Text>
      {requiresUrl(link) && (
        <Text selectable numberOfLines={1} style={[textStyles.detail, styles.url]}>
          {link.url}
        </Text>
      )}
    </>
  );
}

/**
 * Holds spacing and alignment only, so it needs no theme. Fonts and colours come from
 * `fieldStyles`, which must be read through the hook.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SM },
  url: { marginVertical: Spacing.SMD },
  message: { alignSelf: 'stretch', paddingVertical: Spacing.SM, paddingLeft: Spacing.SM },
});
