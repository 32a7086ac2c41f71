import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {IconControl} from '../foundation/IconControl';
import {colour, stops} from '../foundation/tokens';
import {ink, useMode} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsInput, type ZdsInputProps} from '../ZdsInput';

/** The bar holds its query; the owner learns of it through `onChangeRawText`. */
type ZdsSearchBarProps = Omit<ZdsInputProps, 'value' | 'onChangeText' | 'search'>;

const darkBorder = 'rgba(255, 255, 255, 0.08)';
const looks = {
  light: {
    rest: {ground: ['rgba(238, 238, 238, 0.88)', 'rgba(234, 234, 234, 0.88)'], border: colour['pearl-16']},
    focused: {ground: ['#D4D9DB'], border: 'rgba(255, 255, 255, 0.40)'},
  },
  dark: {
    rest: {ground: ['rgba(73, 80, 88, 0.42)', 'rgba(56, 61, 66, 0.42)'], border: darkBorder},
    focused: {ground: stops.deepBlue, border: darkBorder},
  },
};

export function ZdsSearchBar(props: ZdsSearchBarProps) {
  const mode = useMode(props.themeOverride);
  const [query, setQuery] = useState('');
  const [isFocused, setFocused] = useState(false);
  const {ground, border} = looks[mode][isFocused ? 'focused' : 'rest'];
  const button = query
    ? {label: 'Clear search', icon: 'Close', part: 'clear', onPress: clear}
    : {label: 'Search', icon: 'Search', part: 'search', onPress: () => setFocused(true)};

  function clear() {
    setQuery('');
    props.onChangeRawText?.('');
  }

  return (
    <View style={[styles.bar, {borderColor: border}]}>
      <ZdsGradient {...downwards} colors={ground} style={StyleSheet.absoluteFill} />
      <View style={styles.input}>
        <ZdsInput
          {...props}
          search
          value={query}
          onChangeText={setQuery}
          onFocus={event => {
            setFocused(true);
            props.onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            props.onBlur?.(event);
          }}
        />
      </View>
      <IconControl
        dims
        label={button.label}
        icon={{name: button.icon, colour: ink[mode]}}
        testId={partId(props.testId, button.part)}
        onPress={button.onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 16,
    overflow: 'hidden',
  },
  input: {flex: 1},
});
