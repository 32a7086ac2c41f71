import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blur} from '../foundation/Blur';
import {ChoiceMark, useChoiceRow, type ChoiceRowProps} from '../foundation/ChoiceRow';
import type {ChoiceItem} from '../foundation/selection';
import {colour, stops} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';
import {slanting, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

export type ZdsSelectorItem = ChoiceItem & {title: string; description?: string; leftIconName?: string; tag?: string};

type ZdsSelectOptionProps = ChoiceRowProps<ZdsSelectorItem> & {firstChild?: boolean; lastChild?: boolean};

const faintWhite = 'rgba(255, 255, 255, 0.08)';
const looks = {
  light: {
    rest: {card: [faintWhite], border: colour['pearl-16'], text: '#FFFFFF', icon: '#FFFFFF'},
    hit: {card: ['rgba(255, 255, 255, 0.40)'], text: '#000000', icon: '#000000'},
    disabled: {
      card: ['#DDDFE2'],
      border: colour['pearl-32'],
      text: 'rgba(8, 40, 56, 0.40)',
      icon: 'rgba(8, 40, 56, 0.40)',
    },
    releasingBorder: colour['pearl-32'],
  },
  dark: {
    rest: {card: stops.lightGrey, border: colour['pearl-32'], text: '#000000', icon: '#000000'},
    hit: {card: stops.black, text: '#FFFFFF', icon: '#FFCB05'},
    disabled: {
      card: [colour['raven-16']],
      border: faintWhite,
      text: 'rgba(176, 184, 184, 0.40)',
      icon: 'rgba(176, 184, 184, 0.40)',
    },
    releasingBorder: colour['pearl-16'],
  },
};

// Two lines of text are at most 30 high and three at least 42. A browser does not report line counts.
const TALL_TEXTS = 36;

export function ZdsSelectOption(props: ZdsSelectOptionProps) {
  const {item, selected, firstChild, lastChild, themeOverride: mode = 'light'} = props;
  const {pressed, isHit, touch} = useChoiceRow(props);
  const [isTall, setTall] = useState(false);
  const {rest, hit, disabled, releasingBorder} = looks[mode];
  const look = item.disabled ? disabled : {...rest, ...(isHit && hit)};
  const borderColor = isHit && selected && pressed ? releasingBorder : look.border;

  return (
    <Touchable {...touch} style={[styles.option, {borderColor}, firstChild && styles.first, lastChild && styles.last]}>
      {(mode === 'light' || item.disabled) && <Blur mode={mode} amount={28} />}
      <ZdsGradient {...slanting} colors={look.card} style={styles.card}>
        {item.leftIconName ? (
          <View style={[styles.icon, isTall && styles.iconAtTop]}>
            <ZdsIcon name={item.leftIconName} size={26} colour={look.icon} />
          </View>
        ) : null}
        <View style={styles.texts} onLayout={event => setTall(event.nativeEvent.layout.height > TALL_TEXTS)}>
          <ZdsText size="MicroLight" style={[styles.title, {color: look.text}]}>
            {item.title}
          </ZdsText>
          {item.description ? (
            <ZdsText size="MicroLight" style={[styles.description, {color: look.text}]}>
              {item.description}
            </ZdsText>
          ) : null}
        </View>
        <View style={styles.right}>
          {item.tag ? (
            <ZdsText size="MicroSRegular" style={styles.tag}>
              {item.tag}
            </ZdsText>
          ) : null}
          <ChoiceMark {...props} mode={mode} colour={look.text} />
        </View>
      </ZdsGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: {borderWidth: 1, overflow: 'hidden'},
  first: {borderTopLeftRadius: 24, borderTopRightRadius: 24},
  last: {borderBottomLeftRadius: 24, borderBottomRightRadius: 24},
  card: {flexDirection: 'row', alignItems: 'center', padding: 16},
  icon: {marginRight: 16},
  iconAtTop: {alignSelf: 'flex-start', marginTop: -2},
  texts: {flex: 1, gap: 4},
  title: {fontSize: 14, lineHeight: 14},
  description: {lineHeight: 12},
  right: {flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 12},
  tag: {padding: 4, borderRadius: 4, backgroundColor: colour['pearl-32'], color: colour['raven-64']},
});
