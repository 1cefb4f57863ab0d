import { lazy, Suspense } from 'react';
import type { PopupContent as Content } from '@/state/popup/popupTypes';

const PairedVisitPopupContent = lazy(() => import('@/modules/PairedVisit/PairedVisitPopupContent'));

/** The store holds no elements, so a worker names what its popup shows. */
export function PopupContent({ content }: { content: Content }) {
  switch (content.kind) {
    case 'pairedVisit':
      return (
        <Suspense fallback={null}>
          <PairedVisitPopupContent visitId={content.visitId} />
        </Suspense>
      );
  }
}
