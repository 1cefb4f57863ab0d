import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { Mascot } from '@/ui/drawings/Mascot';
import type { KitProps } from '@/ui/kitProps';
import { EmptyStatesTemplate } from './EmptyStatesTemplate';
import { KitSlotsContext } from './KitSlotsContext';

export interface WrongAgencyNotificationProps extends KitProps {
  /** Absent when the carer does not work for the agency. */
  agency?: { id: string; name: string };
  /** What the page is for, opened after a switch. */
  link?: string;
}

/** Stands in for a page that belongs to another agency than the one signed in to. */
export function WrongAgencyNotification({ agency, link, ...rest }: WrongAgencyNotificationProps) {
  const { t } = useTranslation();
  const { SwitchAgencyButton } = useContext(KitSlotsContext);
  const agencyName = agency?.name ?? t('notifications.unknown_agency');
  return (
    <EmptyStatesTemplate
      {...rest}
      image={<Mascot mood="think" />}
      title={t('notifications.other_agency_title', { agencyName })}
      subtitle={
        agency
          ? SwitchAgencyButton && (
              <SwitchAgencyButton
                agency={agency}
                link={link}
                text="notifications.notifications_error_switch_branch"
              />
            )
          : t('notifications.other_agency_subtitle')
      }
    />
  );
}
