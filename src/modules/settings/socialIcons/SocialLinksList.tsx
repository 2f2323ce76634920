/*
 * Lists the social link fields by label: the featured ones and then all of them, or just the
 * matches during a search. Without a search a featured platform therefore has two fields. The
 * first render is kept short, and a deferred one adds the rest.
 */
import { memo, useDeferredValue, useEffect, useMemo } from 'react';
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { SocialLinkIconConfig } from '@/modules/appearance/shared/socialIcons/socialLinkIconsConfig';
import { EnteringRow, EntranceContext, matchesHandle, NoResults, useEntrance } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SocialLinksItem } from './SocialLinksItem';

type Props = { fields: readonly SocialLinkIconConfig[]; searchTerm: string };

/**
 * Limits the main list only. The featured fields come on top of these.
 */
const firstScreenful = 8;

/** The fields of all platforms by name, or of those that the search finds. */
export const SocialLinksList = memo(function SocialLinksList({ fields, searchTerm }: Props) {
  const { t } = useTranslation();
  // Sorts a copy, because `sort` works in place and the array belongs to the caller.
  const sorted = useMemo(() => [...fields].sort((one, other) => one.label.localeCompare(other.label)), [fields]);
  // The screen opens with the fields that fit. The others follow in the background.
  const isComplete = useDeferredValue(true, false);
  const entrance = useEntrance();
  // Runs after the first commit. The arrow hands React the result of `end()` as cleanup, so that
  // has to be a function or undefined.
  useEffect(() => entrance.end(), [entrance]);

  // A term of nothing but spaces counts as no search, and both groups stay.
  const isSearch = searchTerm.trim() !== '';
  const found = sorted.filter(({ label }) => matchesHandle(label, searchTerm));
  // Has to stay below the hooks, which must run on every render.
  if (found.length === 0) return <NoResults searchTerm={searchTerm} />;
  return (
    <EntranceContext value={entrance.isRunning}>
      {!isSearch && (
        <Fields title={t('Settings:socialLinkScreen.featured')} fields={sorted.filter(({ featured }) => featured)} />
      )}
      <Fields
        title={isSearch ? undefined : t('Settings:socialLinkScreen.all')}
        fields={isComplete ? found : found.slice(0, firstScreenful)}
      />
    </EntranceContext>
  );
});

/**
 * A platform may be in both groups: keys need to be unique only among siblings, and each group
 * maps its own.
 */
function Fields({ title, fields }: { title?: string; fields: readonly SocialLinkIconConfig[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <>
      {title !== undefined && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {fields.map((field, index) => (
        <EnteringRow key={field.name} index={index} interval={50}>
          <SocialLinksItem {...field} />
        </EnteringRow>
      ))}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create({ title: { ...ThemedFonts.SubH2, marginTop: Spacing.SM } });
