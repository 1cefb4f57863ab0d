/*
 * Draws one section of a client's page as a scrolling column in which headings and cards take
 * turns. Every subsection adds exactly two children, heading first, so three subsections fill the
 * places 0 to 5 and the headings stick at 0, 2 and 4; a third child per subsection would break
 * that sum. The rows arrive already worded, and ItemRenderer decides for each one whether it is
 * shown as it is or by a component that is given the recipient's id.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';
import type { Subsection } from './aboutMe';
import { FactList, Facts } from './FactList';
import { KeyContacts, type LoadedContacts } from './KeyContacts';
import { MedicalHistory } from './MedicalHistory';

interface Props {
  subsections: readonly Subsection[];
  recipient: CareRecipientRecord;
  keyContacts: LoadedContacts;
}

/**
 * What every row is given besides itself, so that Section can hand on the rest of its props
 * unchanged.
 */
interface RowProps extends Omit<Props, 'subsections'> {
  item: Subsection['rows'][number];
}

/**
 * The named rows are told apart by their string before anything else. What is left by type is a
 * Fact, so a further name in LoadedRow needs its own branch here.
 */
function ItemRenderer({ item, recipient, keyContacts }: RowProps) {
  if (item === 'medical_history') return <MedicalHistory recipientId={recipient.id} />;
  if (item === 'key_contacts') return <KeyContacts recipientId={recipient.id} keyContacts={keyContacts} />;
  return <Facts facts={[item]} />;
}

/** Each heading stays in sight while what belongs to it goes by. */
export const Section = ({ subsections, ...people }: Props) => (
  <ScrollView
    // Hardly anything on it can be pressed, so a keyboard scrolls the page itself.
    tabIndex={0}
    stickyHeaderIndices={subsections.map((_, index) => 2 * index)}
    contentContainerStyle={styles.page}
  >
    {subsections.flatMap(({ id, title, rows }) => [
      <View key={`${id} head`} style={styles.ground}>
        <View style={styles.head}>
          <Heading fontSize="h5">{title}</Heading>
        </View>
      </View>,
      <View key={id} style={styles.body}>
        <FactList>
          {rows.map((item, index) => (
            <ItemRenderer key={index} item={item} {...people} />
          ))}
        </FactList>
      </View>,
    ])}
  </ScrollView>
);

const { card } = theme.radii;

/**
 * The ground's padding and the body's margin are the same width, so that heading and card line up
 * at their sides and read as one card.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: theme.space.med },
  // Hides what goes by behind the round corners.
  ground: { paddingHorizontal: theme.space.med, backgroundColor: theme.colors.lightestPurple },
  head: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.colors.lightGray,
    borderTopLeftRadius: card,
    borderTopRightRadius: card,
  },
  body: {
    marginHorizontal: theme.space.med,
    marginBottom: theme.space.sm,
    padding: theme.space.med,
    backgroundColor: theme.colors.white,
    borderBottomLeftRadius: card,
    borderBottomRightRadius: card,
    boxShadow: theme.shadow,
  },
});
