/*
 * Draws the top of a card: its icon, its title and, in a panel, a chevron at the far end. Without
 * a panel the parts are returned loose, so they stack in the parent's column; with one they share
 * a row. While the card loads, each part keeps its place but shows a view with a loading style
 * instead of its icon or text.
 */
import {StyleSheet, View, type TextStyle} from 'react-native';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {FormatText} from '../FormatText';
import {mutedInkOf} from '../theme/colors';
import {ZolvaIcon} from '../ZolvaIcon';
import {largeStepOf} from './cardLayout';
import {Loose} from './Loose';
import type {CardPartProps} from './parts';
import type {Card} from './readCard';
import {getLoadingStyle} from './skeleton';

export function CardHeader(part: CardPartProps) {
  const {card} = part;
  // An icon meant for the centre of the card is skipped here, along with any dynamic content
  // beside it.
  const content = (
    <>
      {!!(card.icon || card.iconDynamicConent) && !card.blurCenterIcon && <IconBlock {...part} />}
      {!!card.title && <Title {...part} />}
    </>
  );

  // The chevron exists only inside a panel, so `iconAction` has no effect on a card without one.
  if (!card.headerPanel) return content;
  return (
    <View style={styles.panel}>
      {content}
      {!!card.iconAction && <Chevron {...part} />}
    </View>
  );
}

function IconBlock({card, look}: CardPartProps) {
  // A micro card has a fixed icon of 20, which neither `iconSize` nor large content changes.
  const size = card.microCard ? 20 : card.iconSize + largeStepOf(card);
  // Only an icon that stacks above a text needs space below it. In a panel the title stands beside
  // the icon.
  const isAboveText = !card.headerPanel && !!(card.title || card.subTitle);

  return (
    <View
      style={[
        !!card.iconDynamicConent && styles.spread,
        isAboveText && styles.aboveText,
        !!card.headerPanel && styles.panelIcon,
      ]}>
      <View style={getLoadingStyle('icon', {card, look})}>
        {!card.contentLoading && <ZolvaIcon icon={card.icon} customSize={size} customColor={look.iconColor} />}
      </View>
      <Loose>{card.iconDynamicConent}</Loose>
    </View>
  );
}

function Title({card, look}: CardPartProps) {
  // One bar replaces the whole title row, including `title1` and the title's icon.
  if (card.contentLoading) return <View style={getLoadingStyle('title', {card, look})} />;

  // A `titleFontSize` of 0 counts as not set and gives 29 for large content or 12 otherwise.
  // `flexShrink` makes a long title wrap instead of pushing its icon out of the row.
  const text: TextStyle = {
    flexShrink: 1,
    color: look.titleColor,
    fontFamily: titleFaceOf(card),
    fontSize: card.titleFontSize || (card.largeContent ? 29 : 12),
    textTransform: card.titleUppercase ? 'uppercase' : 'none',
    paddingHorizontal: card.headerPanel ? 8 : 0,
  };

  return (
    <View style={[styles.spread, styles.title]}>
      <Text style={text}>
        {card.title}
        {card.title1Bold ? (
          <FormatText styles={['extraBold']} colorFixed={mutedInkOf(look.isDark)}>
            {card.title1}
          </FormatText>
        ) : (
          card.title1
        )}
      </Text>
      <ZolvaIcon icon={card.titleIcon} customSize={16} customColor={look.titleColor} />
    </View>
  );
}

/**
 * Light wins if a card asks for both light and bold.
 */
function titleFaceOf({titleLight, titleBold}: Card) {
  if (titleLight) return OrvaneSans.light;
  return titleBold ? OrvaneSans.extraBold : OrvaneSans.regular;
}

function Chevron({card, look}: CardPartProps) {
  // Large content takes the size of the main icon; other cards have a separate size for the
  // chevron.
  const size = card.largeContent ? card.iconSize : card.iconActionSize;
  return (
    <View style={styles.chevron}>
      <View style={getLoadingStyle('chevron', {card, look})}>
        {!card.contentLoading && (
          <ZolvaIcon icon="ChevronRight" customSize={size} customColor={mutedInkOf(look.isDark)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 12,
    paddingBottom: 14,
    paddingLeft: 6,
    paddingRight: 16,
  },
  panelIcon: {marginLeft: 10},
  spread: {flexDirection: 'row', justifyContent: 'space-between'},
  aboveText: {marginBottom: 8},
  title: {flexShrink: 1},
  chevron: {flexGrow: 1, alignItems: 'flex-end', marginRight: -4},
});
