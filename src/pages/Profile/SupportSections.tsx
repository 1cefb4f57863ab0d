/*
 * Renders two blocks of the profile page, one asking for feedback and one offering help. The
 * feedback buttons open surveys in the support chat, with the survey's id taken from the text
 * settings. The help buttons open the chat's messenger and the privacy notice, whose address is a
 * setting too.
 */
import { i18n } from '@/i18n/i18n';
import { type EnvKey, textSetting } from '@/services/envConfig';
import { openUrl } from '@/services/phone/openUrl';
import { isProd } from '@/services/vendors/featureFlags';
import { supportChat } from '@/services/vendors/supportChat';
import { I18nText } from '@/ui/text/I18nText';
import { HelpButton } from './HelpButton';
import { ProfileSection } from './ProfileSection';

/**
 * Returns the press handler, so the environment and the setting are looked up at the tap, not at
 * render.
 */
const showSurvey = (id: 'FEEDBACK_SURVEY_ID' | 'FEEDBACK_COMMUNITY_SURVEY_ID') => () => {
  // Outside production 'FEEDBACK_SURVEY_ID' turns into 'FEEDBACK_SURVEY_ID_TEST', so each survey
  // needs both keys in EnvKey.
  const setting: EnvKey = isProd() ? id : `${id}_TEST`;
  void supportChat.showSurvey(textSetting(setting));
};

export const Feedback = () => (
  <ProfileSection title="profile_page.feedback.header">
    <I18nText i18n="profile_page.feedback.feedback_description" regular />
    <HelpButton text="profile_page.feedback.send_feedback" onPress={showSurvey('FEEDBACK_SURVEY_ID')} />
    <I18nText i18n="profile_page.feedback.join_us_description" regular />
    <HelpButton text="profile_page.feedback.join_us" onPress={showSurvey('FEEDBACK_COMMUNITY_SURVEY_ID')} />
  </ProfileSection>
);

export const Help = () => (
  <ProfileSection title="profile_page.help">
    <I18nText i18n="profile_page.inhouse_care_manager_help" regular />
    <HelpButton
      text="profile_page.help_buttons.live_chat"
      icon="Help"
      accessibilityLabel={i18n.t('spoken.help')}
      onPress={() => void supportChat.openMessenger()}
    />
    <HelpButton
      text="profile_page.help_buttons.privacy_notice"
      icon="SingleUser"
      accessibilityLabel={i18n.t('spoken.privacy_notice')}
      onPress={() => void openUrl(textSetting('PRIVACY_NOTICE_URL'))}
    />
  </ProfileSection>
);
