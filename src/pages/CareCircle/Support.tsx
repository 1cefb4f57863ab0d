/*
 * Explains whom to ask for help and offers a row that opens the support chat. The texts are fixed
 * English strings, not looked up as translations. The page keeps no state; apart from recording
 * the view, it acts only when the row is pressed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { supportChat } from '@/services/vendors/supportChat';
import { useScreenView } from '@/services/vendors/useScreenView';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { SupportDrawing } from './drawings';

/**
 * The visible label names the channel, while the accessibility label tells a screen reader what
 * the row is for. Nothing here waits for the chat to open, which void makes explicit.
 */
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
  // The empty object means that the view is recorded without further properties.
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
