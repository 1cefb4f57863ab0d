import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ReviewPage } from '@/modules/ObservationRecords/ReviewPage';
import { NavigationService } from '@/navigation/navigationService';
import { useSubmission } from '@/ui/fields/Form';
import { WellbeingStackPages } from '../reportRoutes';
import { useFirstForm } from '../useFirstForm';

interface Props {
  /** The route on which a drink begins. */
  firstStep: string;
  isEmpty: boolean;
  children: ReactNode;
}

/** The drinks of the visit, below the steps that lead to the next one. */
export function DrinksReview({ firstStep, isEmpty, children }: Props) {
  const { t } = useTranslation();
  const { reopen } = useSubmission();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const addDrink = () => {
    // What was begun and not recorded has no part in the next one.
    reopen();
    navigation.navigate(firstStep);
  };
  useFirstForm(isEmpty, addDrink);
  return (
    <ReviewPage
      title={t('wellbeing_report.multiple_fluid_intake.submit_drinks')}
      subtitle={t('wellbeing_report.multiple_fluid_intake.have_you_finished')}
      extraWay={{
        text: t('wellbeing_report.multiple_fluid_intake.add_another_observation'),
        accessibilityLabel: t('spoken.add_fluid'),
        onPress: addDrink,
      }}
      ctaText={t('wellbeing_report.multiple_fluid_intake.submit_drinks_observation')}
      ctaAccessibilityLabel={t('spoken.submit_fluid')}
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isEmpty={isEmpty}
    >
      {children}
    </ReviewPage>
  );
}
