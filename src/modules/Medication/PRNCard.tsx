import { MedicationCard, type MedicationCardProps } from './MedicationCard';

const longestSubtitle = 50;

const shorten = (text: string) =>
  text.length > longestSubtitle ? `${text.slice(0, longestSubtitle).trim()}…` : text;

type Props = Pick<
  MedicationCardProps,
  'title' | 'subtitle' | 'count' | 'isAmongTasks' | 'onSelected' | 'testID' | 'accessibilityLabel' | 'style'
>;

/** A medicine that is taken as needed. It can always be given once more, so its card never looks recorded. */
export const PRNCard = ({ subtitle, ...card }: Props) => (
  <MedicationCard {...card} subtitle={subtitle && shorten(subtitle)} />
);
