/*
 * Shows groups of body sites, each with its name and note, where given, above its drawings.
 * getRenderPropsForBodySites makes the groups from the entries, and each group carries one
 * useInteraction that all its drawings share. Within a group a drawing is known by its sub-view
 * or, without one, by its view, so these must differ there. The test id is joined from the parts
 * that are present, which leaves no trailing dash without a sub-view.
 */
import { StyleSheet, View } from 'react-native';
import type { BodySiteEntry } from '@/domain/bodySites';
import { BodyMapSVG } from '@/ui/BodyMap/BodyMapSVG';
import { getRenderPropsForBodySites, makeUseInteraction } from '@/ui/BodyMap/bodySiteHighlight';
import { Entries } from '@/ui/lists/Entries';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** Where on the body a medicine goes, with its instructions. */
export const BodyMap = ({ bodySites }: { bodySites: BodySiteEntry[] }) => (
  <View style={styles.column}>
    <I18nText i18n="report_details.body_map" fontWeight="bold" />
    <Entries>
      {getRenderPropsForBodySites(bodySites, makeUseInteraction).map(
        ({ name, note, bodyMaps, useInteraction }, index) => (
          <View key={index}>
            {name ? <ThemedText>{name}</ThemedText> : null}
            {note ? (
              <ThemedText regular color="darkGray">
                {note}
              </ThemedText>
            ) : null}
            <View style={styles.drawings}>
              {bodyMaps.map(({ selectedView, selectedSubView }) => (
                <View
                  key={selectedSubView ?? selectedView}
                  testID={['body-map-observations', selectedView, selectedSubView].filter(Boolean).join('-')}
                >
                  <BodyMapSVG
                    selectedView={selectedView}
                    selectedSubView={selectedSubView}
                    useInteraction={useInteraction}
                    svgWrapperProps={{ style: styles.drawing }}
                  />
                </View>
              ))}
            </View>
          </View>
        ),
      )}
    </Entries>
  </View>
);

/**
 * A drawing has a fixed box, so two need a width of 220 plus the gap; where that is lacking, the
 * second wraps below.
 */
const styles = StyleSheet.create({
  drawing: { width: 110, height: 160 },
  column: { marginTop: theme.space.sm, gap: theme.space.xs },
  drawings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: theme.space.med },
});
