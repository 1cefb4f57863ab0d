/*
 * Shows the writing step of a general note and keeps its photo list in the surrounding form. A
 * photo is added through the camera screen, or directly from a test picture during end-to-end
 * tests. Deleting one only takes it out of the form; a recorded file stays until GeneralFlow
 * submits the edit.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { NavigationService } from '@/navigation/navigationService';
import envConfig from '@/services/envConfig';
import { withProfiler } from '@/services/vendors/withProfiler';
import { addPhoto } from './addPhoto';
import type { GeneralValues } from './GeneralFlow';
import { GeneralObservationScreen } from './generalRoutes';
import { takeTestPicture } from './takeTestPicture';

function Note() {
  const { t } = useTranslation();
  const form = useFormContext<GeneralValues>();
  const media = useWatch<GeneralValues, 'media'>({ name: 'media' }) ?? [];
  const takePicture = async () => {
    // The picture is awaited before addPhoto runs, so addPhoto reads the list as it is then and
    // not as this render saw it.
    if (envConfig.E2E_TESTING) addPhoto(form, await takeTestPicture());
    else NavigationService.navigate(GeneralObservationScreen.CAMERA);
  };
  return (
    <NoteTakingScreen
      required
      heading={{
        title: t('wellbeing_report.general_note.what_else'),
        subtitle: t('wellbeing_report.general_note.write_general_comments'),
      }}
      buttonTitle="wellbeing_report.general_note.add_notes_to_report"
      hasImageUpload
      images={media}
      onAddImage={() => void takePicture()}
      onDeleteImage={({ uri }) =>
        form.setValue(
          'media',
          media.filter((photo) => photo.uri !== uri),
        )
      }
    />
  );
}

export const GeneralNote = withProfiler(Note, { name: 'GeneralNote' });
