/*
 * Styles the placeholders of a loading card. `getLoadingStyle` joins the colours and radius of the
 * card with the fixed measures of one kind of element, and gives nothing once loading is over.
 */
import type {ViewStyle} from 'react-native';
import type {CardPartProps} from './parts';

/**
 * These are spread last and so win: an icon keeps its radius of 50 whatever the radius of the
 * card.
 */
const sizes = {
  icon: {width: 30, height: 30, borderRadius: 50, paddingHorizontal: 0},
  title: {width: 100, height: 20},
  subTitle: {alignSelf: 'flex-start', minWidth: '25%', minHeight: 20, paddingHorizontal: 8},
  body: {paddingHorizontal: 8},
  chevron: {width: 30, height: 20},
} satisfies Record<string, ViewStyle>;

export const skeletonColorOf = ({card, look}: CardPartProps) =>
  card.contentLoadingBgColor ?? (look.isDark ? '#505050' : '#cbcbcb');

/** The grey box in which an element waits while the card loads. */
export function getLoadingStyle(kind: keyof typeof sizes, {card, look}: CardPartProps): ViewStyle | undefined {
  if (!card.contentLoading) return undefined;
  // In a header panel this colour is tried first, then the general loading colour, then the grey
  // of the theme.
  const panelColor = card.headerPanel ? card.contentLoadingHeaderPanelBgColor : undefined;
  return {
    backgroundColor: panelColor ?? skeletonColorOf({card, look}),
    borderRadius: look.radius,
    overflow: 'hidden',
    paddingHorizontal: card.padding ? 0 : 16,
    ...(card.headerPanel ? {marginLeft: 8} : {marginBottom: 10}),
    ...sizes[kind],
  };
}
