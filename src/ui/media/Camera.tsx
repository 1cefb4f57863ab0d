/*
 * Asks for camera access and shows either the viewfinder or a request to grant it. In the
 * viewfinder the shutter starts one shot at a time; a success is handed to `onSavePicture` and the
 * screen goes back, a failure is reported and shown while the screen stays open for another try.
 * The states for ready, taking and failed decide together what the shutter allows and what the
 * foot of the screen shows.
 */
import { useNavigation } from '@react-navigation/native';
import { CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { captureException } from '@/services/vendors/errorReporting';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { IconName } from '@/ui/drawings/iconPaths';
import type { KitProps } from '@/ui/kitProps';
import { PageContainer } from '@/ui/page/PageContainer';
import { useUpdateOrvaneStatusBar } from '@/ui/screen/useUpdateOrvaneStatusBar';
import { I18nText } from '@/ui/text/I18nText';
import { StatusBarConfigs, theme } from '@/ui/theme';
import { useIsOpen } from '@/ui/timing/useIsOpen';
import { Touchable } from '@/ui/touch/Touchable';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';
import { useCameraAccess } from './useCameraAccess';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

export interface CameraProps extends KitProps {
  /**
   * Called at most once for a shot, and before the screen goes back.
   */
  onSavePicture(picture: Picture): void;
}

/**
 * For expo-camera, where 0 compresses most and 1 keeps the most detail.
 */
const quality = 0.8;

/** A whole screen: it takes one picture, hands it over and goes back. */
export function Camera({ onSavePicture, ...rest }: CameraProps) {
  // In any state other than "granted" or "refused" only the black page shows.
  const { state, grant } = useCameraAccess();
  const setStatusBar = useUpdateOrvaneStatusBar();
  // The arrow returns what `setStatusBar` returns, which React takes as the effect's cleanup.
  // Braces around the body would drop it.
  useEffect(() => setStatusBar(StatusBarConfigs.black), [setStatusBar]);
  return (
    <PageContainer {...rest} backgroundColor="black">
      {state === 'granted' && <Viewfinder onSavePicture={onSavePicture} />}
      {state === 'refused' && <AccessRefused onGrant={grant} />}
    </PageContainer>
  );
}

/**
 * The promise of `onGrant` is not awaited; this view goes away when the access state changes in
 * `Camera`.
 */
function AccessRefused({ onGrant }: { onGrant(): Promise<void> }) {
  const { t } = useTranslation();
  return (
    <View style={styles.refused}>
      <I18nText i18n="camera.enable_camera_permission" color="white" textAlign="center" />
      <Button primary text={t('camera.grant_access')} clickHandler={() => void onGrant()} />
    </View>
  );
}

function Viewfinder({ onSavePicture }: Pick<CameraProps, 'onSavePicture'>) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const camera = useRef<CameraView>(null);
  const [hasFlash, setHasFlash] = useState(false);
  const [facesBack, setFacesBack] = useState(true);
  // The shutter stays disabled until the camera has reported that it is ready.
  const [isReady, setIsReady] = useState(false);
  // Blocks a second shot while one is pending, and turns the shutter's inside into a loading sign.
  const [isTaking, setIsTaking] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Read through `.current` after the wait, because a plain value would still be the one from when
  // the shutter was pressed.
  const isOpen = useIsOpen();
  // The next shot resets this to undefined, so a second failure in a row changes the text again
  // instead of leaving it the same.
  useAnnouncement(hasFailed ? t('camera.failed') : undefined);

  // Every way out passes through `finally`, the early return included, so the shutter cannot stay
  // busy once the shot has settled. An error thrown directly by `onSavePicture` is treated like a
  // failed shot: `goBack` is then not reached.
  const takePicture = async () => {
    setIsTaking(true);
    setHasFailed(false);
    try {
      // Gives undefined if no camera is mounted; the check below then ends the shot without an
      // error.
      const picture = await camera.current?.takePictureAsync({ quality, imageType: 'jpg' });
      // Whoever has left meanwhile wants neither the picture nor to be taken back another screen.
      if (!picture || !isOpen.current) return;
      // Only the three fields of `Picture` are passed on, whatever else the camera returns.
      onSavePicture({ uri: picture.uri, width: picture.width, height: picture.height });
      goBack();
    } catch (error) {
      captureException(error);
      setHasFailed(true);
    } finally {
      setIsTaking(false);
    }
  };

  // A plain function, not a component: a component defined in here would be a new type on each
  // render, and React would mount its buttons anew.
  const control = (icon: IconName, label: string, onPress: () => void) => (
    <IconButton
      icon={icon}
      accessibilityLabel={label}
      size="xl"
      color="white"
      onPress={onPress}
      style={styles.control}
    />
  );
  // The foot is positioned absolutely, so the controls and the failure message lie over the frame
  // and take no height from the picture.
  return (
    <View style={styles.screen}>
      <View style={styles.frame}>
        <CameraView
          ref={camera}
          ratio="16:9"
          facing={facesBack ? 'back' : 'front'}
          flash={hasFlash ? 'on' : 'off'}
          onCameraReady={() => setIsReady(true)}
          style={styles.picture}
        />
      </View>
      <View style={styles.foot}>
        {hasFailed ? (
          <View role="alert" style={styles.failure}>
            <I18nText i18n="camera.failed" color="white" textAlign="center" />
          </View>
        ) : null}
        <View style={styles.controls}>
          {control(hasFlash ? 'Flash' : 'FlashOff', t('spoken.camera_flash'), () => setHasFlash(!hasFlash))}
          <Touchable
            aria-label={t('spoken.take_picture')}
            aria-busy={isTaking}
            disabled={!isReady || isTaking}
            onPress={() => void takePicture()}
            style={styles.shutter}
          >
            {isTaking ? <LoadingIndicator color="black" /> : <View style={styles.release} />}
          </Touchable>
          {control('FlipCamera', t('spoken.camera_flip'), () => setFacesBack(!facesBack))}
        </View>
      </View>
    </View>
  );
}

const shutterSize = 76;
/**
 * Used twice: as the shutter's border and as the white gap inside it. The shutter is 76 wide, its
 * borders leave 76 - 2 * 4 = 68, and the release of 76 - 4 * 4 = 60 leaves 4 on each side.
 */
const ring = 4;

/**
 * `aspectRatio` is width over height, so 9 / 16 is the upright form of the camera's "16:9": a
 * picture 720 high is 405 wide, unless `maxWidth` caps it.
 */
const styles = StyleSheet.create({
  refused: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.lg,
    padding: theme.space.xl,
  },
  screen: { flex: 1 },
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { maxWidth: '100%', height: '100%', aspectRatio: 9 / 16 },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  failure: {
    marginHorizontal: theme.space.med,
    padding: theme.space.sm,
    borderRadius: theme.radii.card,
    backgroundColor: theme.colors.darkestRed,
  },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    padding: theme.space.lg,
  },
  control: {
    width: 56,
    height: 56,
    borderRadius: theme.radii.full,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  shutter: {
    width: shutterSize,
    height: shutterSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii.full,
    borderWidth: ring,
    borderColor: theme.colors.lightGray,
    backgroundColor: theme.colors.white,
  },
  release: {
    width: shutterSize - 4 * ring,
    height: shutterSize - 4 * ring,
    borderRadius: theme.radii.full,
    borderWidth: theme.borderWidths.double,
    borderColor: theme.colors.black,
  },
});
