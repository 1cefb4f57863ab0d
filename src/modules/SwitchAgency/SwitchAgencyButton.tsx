/*
 * Switches to another agency. A press ends in one dispatch: of the popup about an obstacle if
 * there is one, else of the selection of the given agency, else of a popup that lists the
 * agencies.
 */
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import type { Agency } from '@/domain/user';
import type { TranslationKey } from '@/i18n/i18n';
import { selectAgency } from '@/state/oAuth/oAuthActions';
import { getSwitchObstaclePopup } from '@/state/oAuth/switchAgency';
import { showGenericPopup } from '@/state/popup/popupActions';
import type { RootState } from '@/state/rootState';
import { getAgenciesWithInfo } from '@/state/user/userSelectors';
import { Button } from '@/ui/buttons/Button';

interface Props {
  /** Switches to this one without asking. */
  agency?: Agency;
  text?: TranslationKey;
  /** Followed there. */
  link?: string;
}

export function SwitchAgencyButton({ agency, text = 'switch_agency.cta', link }: Props) {
  const { t } = useTranslation();
  // The store itself and not a selector: the state is read at the press, so the button need not be
  // drawn anew with each change and still acts on the current state.
  const { dispatch, getState } = useStore<RootState>();

  const askForAgency = () => {
    const agencies = getAgenciesWithInfo(getState());
    return showGenericPopup({
      title: t('switch_agency.cta'),
      subtitle: t('switch_agency.agency_count_container.agencies', { count: agencies.length }),
      showCancelIcon: true,
      dismissOnTouchOutside: true,
      actions: agencies.map((choice) => ({
        name: choice.name,
        type: choice.isCurrent ? 'chosen' : 'secondary',
        handle: (dispatchChoice) => {
          if (!choice.isCurrent) dispatchChoice(selectAgency(choice));
        },
      })),
    });
  };

  // The order counts: while an obstacle popup is returned, neither selectAgency nor askForAgency
  // is even called.
  const press = () =>
    dispatch(getSwitchObstaclePopup(getState()) ?? (agency ? selectAgency(agency, link) : askForAgency()));

  return (
    <Button secondary size="fullWidth" text={t(text)} clickHandler={press} testID="switch-agency-button" />
  );
}
