/*
 * Shows a strip with two ways to a downloaded update: the underlined text installs it straight
 * away, while the info icon first asks a question built by `updateOffer`. Both end in the same
 * `install`, so the click is tracked whichever way the carer takes. The page decides whether the
 * banner is there at all; the banner itself does not look at the update's state.
 */
import { useTranslation } from 'react-i18next';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAsk } from '@/modules/Questions/useAsk';
import AnalyticsService from '@/services/vendors/analytics';
import { installUpdate, updateOffer } from '@/state/appUpdate/appUpdateSteps';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

/**
 * Handed to `updateOffer` as a callback as well as called from the text, so it takes no arguments
 * and relies on nothing from the component.
 */
async function install() {
  // Awaited, so that the event has been dealt with before the installation begins.
  await AnalyticsService.trackV2('Update available banner clicked');
  await installUpdate();
}

/** Offers the update that has been downloaded. */
export function CodePushUpdateBanner() {
  const { t } = useTranslation();
  const ask = useAsk();
  // The empty dependency list ties the event to mounting: renders that follow, for instance after
  // a change of language, do not count as another showing.
  useEffect(() => {
    AnalyticsService.trackV2('Update available banner shown');
  }, []);

  return (
    <View style={styles.banner}>
      <SvgIcon name="ArrowDown" size="lg" iconColour={theme.brand[4]} />
      <View style={styles.texts}>
        <I18nText i18n="code_push_update.title" />
        <Touchable onPress={() => void install()} style={styles.target}>
          <I18nText i18n="code_push_update.tap_install" color="secondary" fontWeight="bold" underline />
        </Touchable>
      </View>
      <Touchable
        aria-label={t('spoken.info')}
        onPress={() => ask(updateOffer(install))}
        style={[styles.target, styles.info]}
      >
        <SvgIcon name="Info" size="lg" iconColour={theme.brand[4]} />
      </Touchable>
    </View>
  );
}

/**
 * `target` gives the text and the icon the minimum touch size in both directions, however small
 * their content. `info` then pushes the icon to the right edge of its wider target, in line with
 * the banner's padding. `texts` may wrap, so a long translation moves the link below the title
 * instead of squeezing it.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    margin: theme.space.med,
    paddingHorizontal: 14,
    paddingVertical: theme.space.xxs,
    backgroundColor: theme.brand[0],
    borderRadius: theme.radii.card,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.xs },
  target: { minWidth: theme.touchTarget, minHeight: theme.touchTarget, justifyContent: 'center' },
  info: { alignItems: 'flex-end' },
});
