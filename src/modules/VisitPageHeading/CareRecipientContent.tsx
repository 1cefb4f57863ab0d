/*
 * Shows who a client is: the name, with the date of birth and the NHS number where the record has
 * them. The values are worked out once and then go into one of two layouts. A low window gets a
 * single wrapping row of texts; otherwise BaseContent lays them out with a picture. Both use the
 * same test IDs, so tests find the parts in either.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getNhsNumber } from '@/domain/nhsNumber';
import { getFullname } from '@/domain/personNames';
import { readISO } from '@/i18n/times/dates';
import { writeDate } from '@/i18n/times/writeDate';
import { BaseContent } from '@/modules/InProgressVisits/BaseContent';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/**
 * Kept to one line. A label replaces the text for screen readers; without one the text itself is
 * read.
 */
const Detail = ({ testID, text, label }: { testID: string; text: string; label?: string }) => (
  <ThemedText testID={testID} aria-label={label} regular fontSize="medium" color="darkGray" numberOfLines={1}>
    {text}
  </ThemedText>
);

interface Props {
  careRecipient: CareRecipientRecord;
  /** For a page that has no other title. */
  isTitle?: boolean;
}

/** Tells the client from the others in the house; in a low window in as few lines as that takes. */
export function CareRecipientContent({ careRecipient, isTitle }: Props) {
  const { t } = useTranslation();
  const { image_url } = careRecipient;
  const number = getNhsNumber(careRecipient);
  // A date that gives nothing here leaves dateOfBirth and born empty too, so both layouts drop
  // that detail.
  const birth = readISO(careRecipient.date_of_birth);
  const dateOfBirth = birth && writeDate(birth, 'birthDate');
  // The bare date saves room in the low layout, where this full wording is still read aloud as its
  // label. The other layout shows the full wording.
  const born = dateOfBirth && t('visit_page.care_recipient_banner.date_of_birth', { dateOfBirth });
  const nhsNumber = number ? (
    <Detail testID="nhs-no" text={t('visit_page.care_recipient_banner.nhs_number', { number })} />
  ) : null;
  // Read before the branch although only the low layout uses it: hooks must run in the same order
  // on every render, also when the window changes its height.
  const titleSize = useTitleSize();
  const Name = isTitle ? PageTitle : ThemedText;
  if (useIsLow()) {
    return (
      <View testID="care-recipient-content-wrapper" style={[styles.row, styles.details]}>
        <Name fontSize={isTitle ? titleSize : 'p'} fontWeight="bold">
          {getFullname(careRecipient)}
        </Name>
        {dateOfBirth ? <Detail testID="dob" text={dateOfBirth} label={born} /> : null}
        {nhsNumber}
      </View>
    );
  }
  return (
    <View testID="care-recipient-content-wrapper" style={styles.row}>
      <BaseContent
        imageUrl={image_url}
        pictureSize={isTitle ? 56 : 36}
        name={getFullname(careRecipient)}
        isTitle={isTitle}
        additionalInfo={
          dateOfBirth || number ? (
            <View style={styles.details}>
              {born ? <Detail testID="dob" text={born} /> : null}
              {nhsNumber}
            </View>
          ) : null
        }
      />
    </View>
  );
}

/**
 * The low layout combines both styles: its parts wrap onto further lines, and the baseline keeps a
 * large name level with the smaller details.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: theme.space.xs },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: theme.space.sm },
});
