import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { mayCloseWithoutAsking } from '@/services/openForms';
import { showGenericPopup } from '@/state/popup/popupActions';
import { useOpenForm } from '@/ui/Form';

/** Ticks look as if they were recorded: whoever leaves the page with some that are not is asked first. */
export function useUnsavedTicks(areUnsaved: boolean) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useOpenForm(() => areUnsaved);
  usePreventRemove(areUnsaved, ({ data: { action } }) => {
    if (mayCloseWithoutAsking()) {
      navigation.dispatch(action);
      return;
    }
    dispatch(
      showGenericPopup({
        title: t('wellbeing_report.back_button.go_back_warning'),
        confirmText: t('wellbeing_report.back_button.go_back'),
        dismissText: t('global.cancel'),
        isHarmful: true,
        onConfirm: () => navigation.dispatch(action),
      }),
    );
  });
}
