import type {ReactNode} from 'react';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {QueryView, type Query} from '@/shell/QueryView';
import {Section, SectionTitle} from './parts';

type ReceivedSectionProps = {
  title: string;
  /** Tells whether the number receives anything. */
  status: Query<unknown>;
  failed: {title: string; button?: string};
  isReceiving: boolean;
  children: ReactNode;
};

/** What another number shares with this one, closed by a divider. Nothing while nobody does. */
export function ReceivedSection({title, status, failed, isReceiving, children}: ReceivedSectionProps) {
  const section = isReceiving && (
    <>
      <Section>
        <SectionTitle size={16}>{title}</SectionTitle>
        {children}
      </Section>
      <ZolvaDivider />
    </>
  );
  return (
    <QueryView query={status} failed={failed}>
      {() => section}
    </QueryView>
  );
}
