/*
 * Shows the body map drawings by themselves, picked by what follows "#" in the address. The
 * address is read at the start and again at each hashchange, so going to another drawing needs no
 * reload. A view gives one drawing whose presses come back as text; any other address is looked up
 * as a body site.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import type { BodyMapViewType } from '../../src/domain/bodySites';
import { bodySitesById, isView } from '../../src/i18n/texts/bodyMap';
import '../../src/i18n/i18n';
import { addFamilies } from '../../src/i18n/tables/en';
import { pageFamilies } from '../../src/i18n/tables/enOfPages';
import { BodyMapSVG } from '../../src/ui/BodyMap/BodyMapSVG';
import { getRenderPropsForBodySites, makeUseInteraction } from '../../src/ui/BodyMap/bodySiteHighlight';

/**
 * Drops the "#" and undoes the escapes: "#Heel%20left" gives "Heel left".
 */
const address = () => decodeURIComponent(window.location.hash.slice(1));

// Runs as the module loads, so the texts are in place before the first render.
addFamilies(pageFamilies);

/** For the address "#view:front" the drawing of that view, which tells what is pressed; for a site's all that show it. */
function Drawings() {
  const [shown, setShown] = useState(address);
  const [pressed, setPressed] = useState('');
  useEffect(() => {
    const show = () => setShown(address());
    window.addEventListener('hashchange', show);
    return () => window.removeEventListener('hashchange', show);
  }, []);

  if (isView(shown)) {
    return (
      <>
        <Text testID="pressed">{pressed}</Text>
        <BodyMapSVG
          selectedView={shown as BodyMapViewType}
          useInteraction={(region) => ({
            opacity: 0,
            visibility: 'hidden',
            // The pressed region ends up in the text above the drawing, where a test can read it.
            onPress: () => setPressed(region),
          })}
        />
      </>
    );
  }
  const entries = [{ body_site: bodySitesById[shown]?.snomed_uri ?? '' }];
  return (
    <ScrollView>
      {getRenderPropsForBodySites(entries, makeUseInteraction).flatMap(({ bodyMaps, useInteraction }) =>
        bodyMaps.map((picture) => (
          <BodyMapSVG key={picture.selectedSubView} {...picture} useInteraction={useInteraction} />
        )),
      )}
    </ScrollView>
  );
}

registerRootComponent(Drawings);
