/*
 * Shows who takes part in one visit, with name, progress and phone number. The exported component
 * finds the visit in the store by its id, leaves out carers of whom neither name nor number is
 * known, and gives each of the others a row. A visit that the store does not hold shows nothing.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { internationalNumber } from '@/domain/phoneNumbers';
import type { VisitCaregiver } from '@/domain/scheduledVisits';
import { isPairedVisit } from '@/domain/visitCarers';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import type { TranslationKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { getScheduledVisit } from '@/state/visits/visitsSelectors';
import { PhoneNumberText } from '@/ui/buttons/PhoneNumberText';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** Who has been there already need not be waited for, and her work not be done again. */
const progress: Partial<Record<VisitStatus, TranslationKey>> = {
  [VisitStatus.IN_PROGRESS]: 'global.in_progress',
  [VisitStatus.COMPLETED]: 'global.done',
};

function Carer({ carer, isPaired }: { carer: VisitCaregiver; isPaired: boolean }) {
  const { t } = useTranslation();
  const { user, interaction_type } = carer;
  // Asks for the status of a visit that has this carer alone, so the answer does not mix in the
  // others. A status without an entry in `progress` gives undefined, and the row has no progress
  // line.
  const status = progress[getVisitStatus({ caregivers: [carer] }, user.id)];
  // An interaction type goes before pairing: a carer who has one gets that icon in a paired visit,
  // too. With neither, the icon's place stays empty.
  const icon = interaction_type ? 'InteractionCarer' : isPaired ? 'Users' : undefined;
  const involvement = interaction_type ? ` (${interaction_type.label})` : '';
  return (
    <View style={styles.carer}>
      <View style={styles.icon}>{icon ? <SvgIcon name={icon} iconColour="darkGray" /> : null}</View>
      <View style={styles.texts}>
        <ThemedText fontWeight="bold">{getFullname(user) + involvement}</ThemedText>
        {status ? (
          <ThemedText regular color="darkGray">
            {t(status)}
          </ThemedText>
        ) : null}
        {user.phone_number ? <PhoneNumberText number={internationalNumber(user)} /> : null}
      </View>
    </View>
  );
}

/** Who shares the visit, and how to reach them. */
export function PairedVisitPopupContent({ visitId }: { visitId: string }) {
  const { t } = useTranslation();
  const visit = useSelector((state: RootState) => getScheduledVisit(state, visitId));
  // Has to stay below the hooks, since React needs the same hooks called on every render, whether
  // or not the visit is there.
  if (!visit) return null;
  // Judged by the whole visit and not by the filtered list, so a carer left out below does not
  // change the icons of the rest.
  const isPaired = isPairedVisit(visit);
  // Of a visit that the office gave to somebody else meanwhile, the phone knows the carer's own id alone.
  const carers = visit.caregivers?.filter(({ user }) => getFullname(user) || user.phone_number);
  return (
    <>
      <ThemedText regular>{t('visit_list_item.paired_visit_popup.make_sure_you_attend')}</ThemedText>
      {carers?.map((carer) => (
        <Carer key={carer.user.id} carer={carer} isPaired={isPaired} />
      ))}
    </>
  );
}

/**
 * The fixed width of `icon` keeps the names in one column, even in rows without an icon.
 */
const styles = StyleSheet.create({
  carer: { flexDirection: 'row', gap: theme.space.sm, minHeight: theme.touchTarget },
  icon: { width: theme.iconSizes.md, paddingTop: theme.space.xxxs },
  texts: { flex: 1, gap: theme.space.xxs },
});
