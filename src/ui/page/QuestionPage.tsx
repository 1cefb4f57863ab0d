import type { ReactNode } from 'react';
import { Button } from '@/ui/buttons/Button';
import { FormScrollView } from './FormScrollView';
import { PageContainer } from './PageContainer';
import { PageHeading, type PageHeadingProps } from './PageHeading';

interface Props extends Pick<PageHeadingProps, 'title' | 'subtitle' | 'question'> {
  /** Takes the answer; left out where the answer itself leads on. */
  button?: {
    text: string;
    accessibilityLabel: string;
    testID?: string;
    disabled?: boolean;
    onPress(): void;
  };
  /** Where it is answered. */
  children: ReactNode;
}

/** One question about the client of the visit. */
export const QuestionPage = ({ button, children, ...heading }: Props) => (
  <PageContainer>
    <FormScrollView hasHeader={!!button}>
      <PageHeading showActiveVisitInfo {...heading} />
      {children}
    </FormScrollView>
    {button ? (
      <Button
        primary
        floating
        text={button.text}
        accessibilityLabel={button.accessibilityLabel}
        testID={button.testID}
        disabled={button.disabled}
        clickHandler={button.onPress}
      />
    ) : null}
  </PageContainer>
);
