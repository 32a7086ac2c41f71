/*
 * Draws the part of a card below its header: subtitle, body text and children, under a divider if
 * the header is a panel. While the card loads, the same structure stays in place. The two texts
 * take on a loading style, and the children are hidden beneath a placeholder that covers their
 * area.
 */
import {StyleSheet, View} from 'react-native';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {ZolvaDivider} from '../ZolvaDivider';
import {largeStepOf} from './cardLayout';
import {Loose} from './Loose';
import type {CardPartProps} from './parts';
import {getLoadingStyle, skeletonColorOf} from './skeleton';

export function CardBody(part: CardPartProps) {
  const {card, look} = part;
  const {title, subTitle, body, children, headerPanel} = card;
  const isLoading = !!card.contentLoading;
  // Added to both font sizes, so subtitle and body grow together and stay 2 apart.
  const step = largeStepOf(card);

  return (
    <>
      {!!headerPanel && <ZolvaDivider cardContext horizontalPadding={16} />}
      <View style={!!headerPanel && card.padding && styles.underPanel}>
        {!!subTitle && (
          <View style={[!!title && !isLoading && styles.following, getLoadingStyle('subTitle', part)]}>
            <Text
              numberOfLines={isLoading ? 1 : undefined}
              style={{fontFamily: OrvaneSans.extraBold, fontSize: 14 + step, color: look.textColor}}>
              {subTitle}
            </Text>
          </View>
        )}
        {!!body && (
          <View style={[!!subTitle && !isLoading && styles.following, getLoadingStyle('body', part)]}>
            <Text style={{fontFamily: OrvaneSans.light, fontSize: 12 + step, color: look.textColor}}>{body}</Text>
          </View>
        )}
        {!!children && (
          <View>
            <View aria-hidden={isLoading} style={isLoading && styles.unseen}>
              <Loose>{children}</Loose>
            </View>
            {isLoading && <Placeholder {...part} />}
          </View>
        )}
      </View>
    </>
  );
}

/**
 * Stands in for the children while they load. It fills the view around them, and as they stay
 * mounted though unseen, they keep their state and still determine the height.
 */
function Placeholder(part: CardPartProps) {
  const {padding, contentLoadingChildrenList: isList} = part.card;
  // A list is hinted at by two lines of 20 with a gap of 16. Anything else gets one block that
  // stretches over the whole area.
  const bar = [styles.bar, isList ? styles.line : styles.block, {backgroundColor: skeletonColorOf(part)}];

  // Brings its own padding of 16 only when the card has none, so that the bars do not touch the
  // card's edge.
  return (
    <View style={[styles.placeholder, !padding && styles.padded, !!isList && styles.list]}>
      <View style={bar} />
      {!!isList && <View style={bar} />}
    </View>
  );
}

/**
 * `unseen` also switches off touches, because a view with opacity 0 could otherwise still be
 * tapped.
 */
const styles = StyleSheet.create({
  underPanel: {padding: 16},
  following: {marginTop: 8},
  unseen: {opacity: 0, pointerEvents: 'none'},
  placeholder: {...StyleSheet.absoluteFill, gap: 16},
  list: {marginTop: 12},
  padded: {padding: 16},
  bar: {width: '98%', borderRadius: 16},
  line: {height: 20},
  block: {flex: 1},
});
