import { Linking, StyleSheet } from 'react-native';
import { type EnvKey, textSetting } from '@/services/envConfig';
import { isProd } from '@/services/featureFlags';
import { supportChat } from '@/services/supportChat';
import { I18nText } from '@/ui/I18nText';
import { SvgIcon } from '@/ui/SvgIcon';
import { HelpButton } from './HelpButton';
import { ProfileSection } from './ProfileSection';

const showSurvey = (id: 'FEEDBACK_SURVEY_ID' | 'FEEDBACK_COMMUNITY_SURVEY_ID') => () => {
  const setting: EnvKey = isProd() ? id : `${id}_TEST`;
  void supportChat.showSurvey(textSetting(setting));
};

export const Feedback = () => (
  <ProfileSection title="profile_page.feedback.header">
    <I18nText i18n="profile_page.feedback.feedback_description" regular />
    <HelpButton onPress={showSurvey('FEEDBACK_SURVEY_ID')}>
      <I18nText i18n="profile_page.feedback.send_feedback" fontWeight="bold" style={styles.rowText} />
      <SvgIcon name="ChevronRight" />
    </HelpButton>
    <I18nText i18n="profile_page.feedback.join_us_description" regular />
    <HelpButton noBorder onPress={showSurvey('FEEDBACK_COMMUNITY_SURVEY_ID')}>
      <I18nText i18n="profile_page.feedback.join_us" fontWeight="bold" style={styles.rowText} />
      <SvgIcon name="ChevronRight" />
    </HelpButton>
  </ProfileSection>
);

export const Help = () => (
  <ProfileSection title="profile_page.help">
    <I18nText i18n="profile_page.inhouse_care_manager_help" regular />
    <HelpButton accessibilityLabel="Help - contact support" onPress={() => void supportChat.openMessenger()}>
      <I18nText i18n="profile_page.help_buttons.live_chat" />
      <SvgIcon name="Help" size="lg" iconColour="darkPurple" />
    </HelpButton>
    <HelpButton
      noBorder
      accessibilityLabel="Open privacy notice"
      onPress={() => void Linking.openURL(textSetting('PRIVACY_NOTICE_URL'))}
    >
      <I18nText i18n="profile_page.help_buttons.privacy_notice" />
      <SvgIcon name="SingleUser" size="lg" iconColour="darkPurple" />
    </HelpButton>
  </ProfileSection>
);

const styles = StyleSheet.create({ rowText: { flex: 1 } });
