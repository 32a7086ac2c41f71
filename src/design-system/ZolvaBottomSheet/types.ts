import type {ReactNode} from 'react';
import type {ContentIcon} from '@/design-tokens/enumerations';
import type {PulseProps} from '../CoachMarks/PulseHint';
import type {ZolvaAlertProps} from '../ZolvaAlert';
import type {IconName} from '../ZolvaIcon';

/** A screen reader names the sheet by its title, or else by this. */
export type SheetName = {title: string | undefined} | {'aria-label': string};

export type ZolvaBottomSheetProps = PulseProps & {
  testID?: string;
  'aria-label'?: string;
  open?: boolean;
  /** Whenever the sheet closes itself it calls `onDismiss` and then this, with false. */
  setOpen?: (open: boolean) => void;
  onDismiss?: () => void;
  /** Off: only the owner closes the sheet; everything that would close it calls `onDismissDisabled`. */
  dismissible?: boolean;
  onDismissDisabled?: () => void;
  /** Also lies above the sheets and drawers that open after it. */
  staysOnTop?: boolean;
  /** The sheet's share of the window's height. */
  minHeightPercent?: number;
  /** How far a sheet with a footer grows before its content has to scroll. */
  maxHeightPercent?: number;

  /** Off: no top row. */
  renderButtons?: boolean;
  showCloseButton?: boolean;
  closeButtonText?: string;
  closeButtonTextPress?: () => void;
  /** An icon in place of the close link, while the sheet is dismissible. */
  showCloseIcon?: boolean;
  closeIcon?: IconName;
  actionText?: string;
  /** The action link calls `actionTextPress`, then `onAction`, and then closes the sheet unless told not to. */
  actionTextPress?: () => void;
  onAction?: () => void;
  onActionEventClose?: boolean;

  customTopContent?: ReactNode;
  contentIcon?: ContentIcon;
  iconCustomLeftMargin?: number;
  title?: string;
  subTitle?: ReactNode;
  children?: ReactNode;
  scrollEnabled?: boolean;
  scrollViewBounce?: boolean;
  /** Off: the children reach the sheet's sides. */
  paddingContent?: boolean;

  /** Both footer buttons call their handler and close the sheet 50 ms later. */
  bottomButtonText?: string;
  onBottomButtonPress?: () => void;
  bottomButtonTextMarginBottom?: number;
  bottomButtonTextSecondary?: string;
  /** An outlined button in place of an underlined link. */
  bottomButtonTextSecondaryBorder?: boolean;
  bottomButtonTextSecondaryPress?: () => void;
  bottomCustomContent?: ReactNode;
  bottomSpace?: boolean;

  /** Shows for ten seconds, and again for each new record. */
  alert?: ZolvaAlertProps;
  /** Shows a loader, empties the top row and disables the footer buttons. */
  loadingIndicator?: boolean;
  loadingIndicatorFullScreen?: boolean;
};
