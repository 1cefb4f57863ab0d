/*
 * Lets the reader choose a first and a last day for the log. The days in force arrive as route
 * params, the choice is kept in local state, and the button sends it to the log page as params
 * again. Until then the log keeps the days it has.
 */
import { useRoute } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { Button } from '@/ui/buttons/Button';
import { DatePickerFilter } from '@/ui/dates/DatePickerFilter';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { theme } from '@/ui/theme';

/** The days whose reports the log shows. */
function FilterModal() {
  const { t } = useTranslation();
  const { params } = useRoute<PageRoute<'FilterModal'>>();
  // The params only set the starting value; after the first render the picker's changes count.
  const [begin, setBegin] = useState(params?.beginFilterDate);
  const [end, setEnd] = useState(params?.endFilterDate);
  useScreenView('View Filter - Log', () => ({}));

  // Sets both days at each call: a call with only a first day clears the last, and one without
  // arguments, as for clearing the filter, empties both.
  const change = (first?: DateTime, last?: DateTime) => {
    // Widened to whole days. From 3 to 5 May runs from 3 May 00:00 to 5 May 23:59:59.999, so the
    // afternoon of the last day is included, and one day chosen twice covers that day.
    setBegin(first?.startOf('day'));
    setEnd(last?.endOf('day'));
  };
  // Without days both are named all the same: they replace those that the log still has.
  const apply = () =>
    NavigationService.navigate(MainStackScreen.LOG_PAGE, { beginFilterDate: begin, endFilterDate: end });
  return (
    <PageContainer hasLip>
      <FormScrollView hasHeader contentContainerStyle={styles.content}>
        <DatePickerFilter
          beginFilterDate={begin}
          endFilterDate={end}
          onChange={change}
          clearFilterDate={() => change()}
        />
      </FormScrollView>
      <Button
        primary
        floating
        text={t('filter_modal.modal_button.apply_filters')}
        accessibilityLabel={t('spoken.apply_filters')}
        clickHandler={apply}
      />
    </PageContainer>
  );
}

export default withProfiler(FilterModal, { name: 'FilterModal' });

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.space.med, paddingTop: theme.space.xs },
});
