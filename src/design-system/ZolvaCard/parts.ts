/*
 * Gives the parts of a card one shared shape for their properties.
 */
import type {CardLook} from './cardLook';
import type {Card} from './readCard';
import type {CardPressEvent} from './types';

export type CardPartProps = {card: Card; look: CardLook};
export type ReportingPartProps = CardPartProps & {report: (part: CardPressEvent) => void};
