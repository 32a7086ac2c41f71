import {DeadEndPage} from '@/shell/DeadEndPage';

/** What a step of a purchase shows when a link has opened it without a bundle. */
export function NoBundlePage({title}: {title: string}) {
  return (
    <DeadEndPage
      title={title}
      pageErrorIcon="Info"
      pageErrorIconInfo
      pageErrorTitle="You haven't chosen a bundle yet."
      pageErrorSubTitle="Choose one under Recharge."
    />
  );
}
