import { ScrollView, StyleSheet, View } from 'react-native';
import { supportChat } from '@/services/supportChat';
import { useScreenView } from '@/services/useScreenView';
import { HeadSheet } from '@/ui/HeadSheet';
import { PageContainer } from '@/ui/PageContainer';
import { PressableListItem } from '@/ui/PressableListItem';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { SupportDrawing } from './drawings';

const HelpButtons = () => (
  <PressableListItem
    label="Live chat"
    right={<SvgIcon name="Chat" size="lg" iconColour="darkPurple" />}
    accessibilityLabel="Help - contact support"
    onPress={() => void supportChat.openMessageComposer()}
  />
);

/** Where family members find help. */
export default function Support() {
  useScreenView('View Support - Navigation', () => ({}));
  return (
    <PageContainer>
      <ScrollView>
        <HeadSheet style={styles.head}>
          <View aria-hidden style={styles.image}>
            <SupportDrawing />
          </View>
          <ThemedText regular fontSize="h5">
            For assistance with the Orvane app, speak to our support team using the live chat button below. If
            you have questions about the care of your loved one please contact the care agency directly.
          </ThemedText>
        </HeadSheet>
        <HelpButtons />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  head: { gap: theme.space.med },
  image: { alignItems: 'center' },
});
