/*
 * Takes the carer's note about one body site and writes it to the shared concern form. The site
 * and view come from the route, and the site's snomed_uri is the key under which its entry is
 * found in body_sites. Typing changes local state alone; store, reached from the keyboard or from
 * the button, puts the entry into the form and then leads to the body map. Once something has been
 * typed, the header's back button asks before the text is dropped.
 */
import {
  CommonActions,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { createElement, useLayoutEffect, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { bodyMapTextKey, bodySitesById } from '@/i18n/texts/bodyMap';
import { useAskToDiscard } from '@/modules/NoteTaking/useAskToDiscard';
import type { PageRoute } from '@/navigation/routeParams';
import { bodyMapViewsIcons } from '@/ui/BodyMap/bodyMapViewIcons';
import { Button } from '@/ui/buttons/Button';
import { TextInput } from '@/ui/fields/TextInput';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ConcernScreen, type ConcernValues } from './concernForm';

/** Closes every picker, however many views were opened from one another, and shows the sites that were added. */
function openBodyMap(picker: NavigationProp<ParamListBase>) {
  // The routes to change belong to the navigator around the picker, hence the parent. Without a
  // parent nothing is dispatched.
  picker.getParent()?.dispatch((state) => {
    // Every picker route goes, not just the top one. For example, [TYPE_SELECTION, BODY_MAP,
    // LOCATE_BODY_SITE, LOCATE_BODY_SITE] becomes [TYPE_SELECTION, BODY_MAP].
    const steps = state.routes.filter(({ name }) => name !== ConcernScreen.LOCATE_BODY_SITE);
    // Decides whether the map must be added. When the picker was opened from some other step, the
    // remaining routes end with that step and the map goes on top of it; when they end with the
    // map, a second one would cost the carer an extra step back.
    const isOpen = steps.at(-1)?.name === ConcernScreen.BODY_MAP;
    const routes = isOpen ? steps : [...steps, { name: ConcernScreen.BODY_MAP }];
    // The index has to be set anew because the old one counted the pickers: with two routes left
    // it is 1. The kept routes are passed on as the same objects, so their screens stay what they
    // were.
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state);
  });
}

/**
 * A component of its own because useAskToDiscard is a hook, which could not be called in the
 * headerLeft callback. The press is handed to the question, which decides whether it goes ahead.
 */
function DiscardButton({ onPress }: { onPress(): void }) {
  const ask = useAskToDiscard();
  return <HeaderBackButton onPress={() => ask(onPress)} />;
}

/** The note about one site. */
export function BodySiteDescription() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const {
    view,
    selectedSite,
    isEditingBodySiteNote = false,
  } = useRoute<PageRoute<'BodySiteDescription'>>().params;
  const { getValues, setValue } = useFormContext<ConcernValues>();
  // Entries are compared by this URI and not by selectedSite. It is undefined for a site that
  // bodySitesById does not hold.
  const body_site = bodySitesById[selectedSite]?.snomed_uri;
  // A site that is looked up again still has its note.
  const [storedNote] = useState(
    () => getValues('body_sites')?.find((entry) => entry.body_site === body_site)?.note ?? '',
  );
  // Follows the typing for the button and for store. The field itself is uncontrolled and takes
  // storedNote just as its starting value, which is why that value is read once and kept.
  const [note, setNote] = useState(storedNote);
  // Turns true at the first edit and never back, even when the old text is typed again.
  const [isChanged, setIsChanged] = useState(false);

  // The navigator's own back button stays in place until the first edit. Further keystrokes leave
  // isChanged as it is, so they do not set the header again.
  useLayoutEffect(() => {
    if (!isChanged) return;
    // A note opened for editing leads back to the body map, while a newly chosen site leads one
    // screen back within the picker.
    const leave = () => (isEditingBodySiteNote ? openBodyMap(navigation) : navigation.goBack());
    navigation.setOptions({ headerLeft: () => <DiscardButton onPress={leave} /> });
  }, [isChanged, isEditingBodySiteNote, navigation]);

  const store = () => {
    // An entry without a URI could not be found again, so nothing is stored and the screen stays.
    if (!body_site) return;
    const entry = { body_site, note };
    // Read at the moment of storing, so that the new list is built on what the form holds now.
    const sites = getValues('body_sites') ?? [];
    // Keeps one entry for each site. With A and B stored, a new note for A gives A, B with A
    // replaced in its place, and a note for C gives A, B, C. ConcernBodyMap relies on this when it
    // uses body_site as key and for removal.
    const isKnown = sites.some((site) => site.body_site === body_site);
    setValue(
      'body_sites',
      isKnown ? sites.map((site) => (site.body_site === body_site ? entry : site)) : [...sites, entry],
    );
    // Comes after setValue, so the map finds the new entry in the form when it shows.
    openBodyMap(navigation);
  };

  const icon = bodyMapViewsIcons[view];
  const name = t(bodyMapTextKey(selectedSite));
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <HeadSheet style={styles.head}>
          {icon ? createElement(icon) : null}
          <View style={styles.texts}>
            <PageTitle>{name}</PageTitle>
            <ThemedText regular color="darkGray">
              {t('wellbeing_report.body_map_description.give_details')}
            </ThemedText>
          </View>
        </HeadSheet>
        <TextInput
          multiline
          aria-label={name}
          placeholder={t('wellbeing_report.note_taking_screen.add_notes')}
          defaultValue={storedNote}
          onChangeText={(text) => {
            setNote(text);
            setIsChanged(true);
          }}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          onSubmitEditing={store}
          style={styles.note}
        />
      </FormScrollView>
      <Button
        primary={!!note}
        secondary={!note}
        floating
        testID="Next"
        text={t(
          note
            ? 'wellbeing_report.add_body_map.next'
            : 'wellbeing_report.add_body_map.description.continue_without',
        )}
        accessibilityLabel={t('wellbeing_report.add_body_map.description.next.accessibility_label')}
        clickHandler={store}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
  note: { flexGrow: 1, minHeight: theme.space.textAreaHeight, marginHorizontal: theme.space.med },
});
