import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getFullname } from '@/domain/personNames';
import { readISO } from '@/i18n/dates';
import { BaseContent } from '@/modules/InProgressVisits/BaseContent';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

const Detail = ({ testID, text }: { testID: string; text: string }) => (
  <ThemedText testID={testID} regular fontSize="medium" color="darkGray" numberOfLines={1}>
    {text}
  </ThemedText>
);

/** Tells the client from the others in the house. */
export function CareRecipientContent({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const { image_url, nhs_number } = careRecipient;
  const dateOfBirth = readISO(careRecipient.date_of_birth)?.toFormat('dd/MM/yyyy');
  return (
    <View testID="care-recipient-content-wrapper" style={styles.row}>
      <BaseContent
        imageUrl={image_url}
        pictureSize={36}
        name={getFullname(careRecipient)}
        additionalInfo={
          dateOfBirth || nhs_number ? (
            <View style={styles.details}>
              {dateOfBirth ? (
                <Detail
                  testID="dob"
                  text={t('visit_page.care_recipient_banner.date_of_birth', { dateOfBirth })}
                />
              ) : null}
              {nhs_number ? <Detail testID="nhs-no" text={`NHS no: ${nhs_number}`} /> : null}
            </View>
          ) : null
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: theme.space.xs },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.sm },
});
