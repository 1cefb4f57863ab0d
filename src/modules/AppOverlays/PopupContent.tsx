import { PairedVisitPopupContent } from '@/modules/PairedVisit/PairedVisitPopupContent';
import type { PopupContent as Content } from '@/state/popup/popupTypes';

/** The store holds no elements, so a worker names what its popup shows. */
export function PopupContent({ content }: { content: Content }) {
  switch (content.kind) {
    case 'pairedVisit':
      return <PairedVisitPopupContent visitId={content.visitId} />;
  }
}
