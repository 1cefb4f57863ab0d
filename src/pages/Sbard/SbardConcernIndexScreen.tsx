/*
 * Lists the SBARD parts with their progress and lets the carer submit the handover. Everything
 * shown derives from the newest handover in the store: the ticks, the count and the note that it
 * is closed to correction. A tap on a row opens that part's page, which writes to the store and
 * comes back here. Submitting goes through a hook that knows how many parts are done, and then
 * opens the visit page.
 */
import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { mayBeCorrected } from '@/domain/corrections';
import { getTime } from '@/i18n/times/agencyTimes';
import { useSubmitOrAsk } from '@/modules/Escalation/useSubmitOrAsk';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getSbards, getSectionsCompletedCount } from '@/state/visit/sbardSelectors';
import { Button } from '@/ui/buttons/Button';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';
import { useClock } from '@/ui/timing/useClock';
import { SbardConcernScreen, sbardSections } from './sbardSections';

/** What is handed over to the next in charge, in five parts. It is sent with the visit. */
function SbardConcernIndexScreen() {
  const sbards = useSelector(getSbards);
  // Undefined until a first part has been recorded.
  const last = sbards.at(-1);
  // Zero disables the submit button; a count below the total is what the partial question is for.
  const completed = useSelector(getSectionsCompletedCount);
  // Evaluated against the clock, so the subtitle can change while the page stays open. A count
  // above zero has to mean that a last handover exists: this check guards both uses of `last!`,
  // here and in the subtitle. Once it is over, its ticks still show, because it is still the
  // newest.
  const isOver = useClock((now) => completed > 0 && !mayBeCorrected(last!.writtenAt, now));
  // Without a care recipient in the context the visit page gets an empty id.
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  // The partial question is the tail of a sentence that begins with the count: with one part done
  // it reads '1 of 5 sections of SBARD have been completed.' and goes on to ask. Changing its
  // opening words breaks that sentence.
  const submit = useSubmitOrAsk({
    name: 'SBARD',
    completed,
    total: sbardSections.length,
    partial: {
      title: 'SBARD is partially complete',
      question:
        'sections of SBARD have been completed. Are you sure you want to submit a partial SBARD escalation?',
    },
    onSubmit: () => void NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId }),
  });
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading
          showActiveVisitInfo
          title="Raise a concern using SBARD"
          subtitle={
            isOver
              ? `Written at ${getTime(last!.writtenAt)}. Fill in a part again to begin a new SBARD.`
              : null
          }
        />
        {sbardSections.map(({ field, title, icon }) => {
          // Blanks don't complete a part: '  ' trims to an empty string and stays 'Not yet
          // reported', while ' Walks alone. ' gets its tick.
          const isCompleted = !!last?.values[field]?.trim();
          return (
            <PressableListItem
              key={field}
              testID={`item_sbard_${field}`}
              accessibilityLabel="Select SBARD concern"
              icon={icon}
              isIconQuiet={!isCompleted}
              label={title}
              description={isCompleted ? 'Completed' : 'Not yet reported'}
              rightTick={isCompleted}
              onPress={() => void NavigationService.navigate(SbardConcernScreen[field])}
            />
          );
        })}
      </ScrollView>
      <Button
        primary
        floating
        testID="button-submit-sbard-concern"
        text="Submit SBARD"
        disabled={!completed}
        clickHandler={submit}
      />
    </PageContainer>
  );
}

export default withProfiler(SbardConcernIndexScreen, { name: 'MeasuredSbardConcernIndexScreen' });
