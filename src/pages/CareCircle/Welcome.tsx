/*
 * Greets a family member by name and leads on to the page about live care reports, or to the
 * support chat if the name is not theirs. The person comes from the user state and the loved one
 * from the care recipients in the store; OnboardingTemplate does the drawing.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getFirstname, getFullname } from '@/domain/personNames';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { supportChat } from '@/services/vendors/supportChat';
import { useScreenView } from '@/services/vendors/useScreenView';
import { getAllRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import { getUser } from '@/state/user/userSelectors';
import { WelcomeDrawing } from './drawings';
import { OnboardingTemplate } from './OnboardingTemplate';

/** To a family member who opens the app for the first time. */
export default function Welcome() {
  const { t } = useTranslation();
  const { familyMember } = useSelector(getUser);
  const recipients = useSelector(getAllRecipients);
  useScreenView('orvane Welcome (Care Circle) - Onboarding', () => ({}));
  // A recipient's name is used only when there is exactly one. With none or with two, getFirstname
  // gets undefined and 'your loved one' as the fallback.
  const lovedOne = getFirstname(recipients.length === 1 ? recipients[0] : undefined, 'your loved one');
  // Neither call is awaited, so the chat opens without waiting for the event to be tracked.
  const reportStranger = () => {
    void AnalyticsService.track('Not Me (Care Circle) - Onboarding');
    void supportChat.openMessageComposer();
  };
  return (
    <OnboardingTemplate
      image={<WelcomeDrawing />}
      titleText={`Welcome ${getFirstname(familyMember)}`}
      bodyText={`We know how important ${lovedOne}’s wellbeing is to you. That’s why we’re here to support you every step of the way.`}
      primaryButtonText={t('global.continue')}
      primaryButtonClickHandler={() =>
        NavigationService.navigate(MainStackScreen.LIVE_CARE_REPORTS_ONBOARDING)
      }
      linkButtonText={`I'm not ${getFullname(familyMember)}`}
      linkButtonClickHandler={reportStranger}
    />
  );
}
