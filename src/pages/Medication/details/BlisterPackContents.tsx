import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { routeOf } from '../prescription';

function SingleMedicationInfo({ medication }: { medication: MedicationTaskInstance }) {
  const { product, dose_size, dose_range, note } = medication;
  return (
    <View style={styles.texts}>
      <ThemedText fontSize="h5" color="black">
        {product.full_name}
      </ThemedText>
      <ThemedText fontWeight="bold" color={theme.neutral[5]}>
        {dose_size}
      </ThemedText>
      {[dose_range?.text, routeOf(medication), note].map((text, index) =>
        text ? (
          <ThemedText key={index} regular color="darkGray">
            {text}
          </ThemedText>
        ) : null,
      )}
    </View>
  );
}

/** The medicines of a pack, in order. */
export function BlisterPackContents({ medications }: { medications: readonly MedicationTaskInstance[] }) {
  const { t } = useTranslation();
  return (
    <Card head={{ text: t('medication.blister_pack_contents.contents_of_blister_pack') }}>
      <View style={styles.list}>
        {medications.map((medication, index) => (
          <View key={medication.id} style={styles.row}>
            <ThemedText fontSize="h5" fontWeight="bold" color={theme.neutral[5]} style={styles.number}>
              {`${index + 1}.`}
            </ThemedText>
            <SingleMedicationInfo medication={medication} />
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: theme.space.med },
  row: { flexDirection: 'row', gap: theme.space.sm },
  number: { minWidth: 18 },
  texts: { flex: 1 },
});
