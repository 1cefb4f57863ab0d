/*
 * Explains why the camera or the location is needed, and offers the system's settings or a way on
 * without the permission. The route's params bring the texts, the page to go back to and the
 * ready-made action that going on dispatches. For the camera, the page also asks the system itself
 * and keeps reading the answer until it is granted. Going on without permission ends that reading,
 * so the two ways out do not compete.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCameraPermissions } from 'expo-camera';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, Linking, ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { useBackButton } from '@/services/phone/useBackButton';
import AnalyticsService from '@/services/vendors/analytics';
import { captureException } from '@/services/vendors/errorReporting';
import { Button } from '@/ui/buttons/Button';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { theme } from '@/ui/theme';
import { Illustration } from './Illustration';
import { useLeaving } from './usePresenceCheck';

/**
 * These values are the `type` in the route's params, the keys of `defaults` and a part of the
 * analytics event's name.
 */
const PermissionsType = { camera: 'Camera', location: 'Location' } as const;

const defaults = {
  [PermissionsType.camera]: {
    image: 'camera',
    title: 'presence_verification.permission.camera',
    description: 'presence_verification.permission.camera_description',
    link: 'presence_verification.permission.camera_link',
  },
  [PermissionsType.location]: {
    image: 'locationPin',
    title: 'presence_verification.permission.location',
    description: 'presence_verification.permission.location_description',
    link: 'presence_verification.permission.location_link',
  },
} as const;

const readingIntervalInMs = 500;

/** Asks once, and returns to the screen before as soon as the camera is allowed, here or in the system's settings. */
function useCameraQuestion(isAsked: boolean) {
  // With `get` off, nothing is read on mount; `request` brings up the system's question. For a
  // location prompt both are off, so the camera is left alone.
  const [permission, , read] = useCameraPermissions({ get: false, request: isAsked });
  const isWaiting = useIsFocused() && isAsked;
  // Tied to waiting, so that a grant noticed while another screen has the focus, or after the
  // carer went on without it, does not navigate back.
  const isGranted = isWaiting && !!permission?.granted;
  useEffect(() => {
    if (isGranted) {
      NavigationService.goBack();
      return;
    }
    if (!isWaiting) return;
    // A change made in the system's settings is not announced to the hook, so it is read twice a
    // second, and only with the app in front. The cleanup stops the timer on blur, on a grant and
    // on unmount.
    const timer = setInterval(() => {
      if (AppState.currentState === 'active') read().catch(captureException);
    }, readingIntervalInMs);
    return () => clearInterval(timer);
  }, [isWaiting, isGranted, read]);
}

export default function PermissionPrompt({ route: { params } }: { route: PageRoute<'PermissionPrompt'> }) {
  const { type, description, continueWithoutPermissionText, onBackButtonPressed } = params;
  const { image, ...texts } = defaults[type];
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Leads to the page named in the params, not to the previous screen as a grant does.
  const goBack = () => NavigationService.navigate(onBackButtonPressed);
  const [hasContinued, setHasContinued] = useState(false);
  useCameraQuestion(type === PermissionsType.camera && !hasContinued);
  useLeaving(hasContinued, goBack);
  useBackButton(goBack);

  return (
    <PageContainer hasLip>
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<Illustration name={image} />}
          title={t(texts.title)}
          subtitle={description || t(texts.description)}
        >
          <Button
            primary
            size="fullWidth"
            text={t('presence_verification.permission.update')}
            clickHandler={() => {
              void AnalyticsService.track(`Update ${type} settings - Secure Check In`);
              Linking.openSettings().catch(captureException);
            }}
          />
        </EmptyState>
      </ScrollView>
      <LinkButton
        text={continueWithoutPermissionText || t(texts.link)}
        clickHandler={() => {
          // A second tap must not dispatch the proof again.
          if (hasContinued) return;
          // Set before the dispatch: it ends the camera question and tells useLeaving that the
          // carer is on the way out.
          setHasContinued(true);
          dispatch(params.onContinueWithoutPermissionAction);
        }}
        style={styles.footer}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  footer: { marginHorizontal: theme.space.med, marginBottom: theme.space.xl },
});
