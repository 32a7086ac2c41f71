import {StyleSheet, View} from 'react-native';
import {useSelection, type ChoiceListProps} from '../foundation/selection';
import {useMode} from '../foundation/useMode';
import {ZdsSelectOption, type ZdsSelectorItem} from '../ZdsSelectOption';

export type {ZdsSelectorItem};

export function ZdsSelector<Item extends ZdsSelectorItem>(props: ChoiceListProps<Item>) {
  const mode = useMode(props.themeOverride);
  const rowOf = useSelection(props);

  return (
    <View role="list" aria-label={props.accessibilityLabel} testID={props.testId} style={styles.list}>
      {props.items.map((item, index) => (
        <ZdsSelectOption
          key={item.id}
          {...rowOf(item)}
          firstChild={index === 0}
          lastChild={index === props.items.length - 1}
          themeOverride={mode}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {width: '100%', borderRadius: 24, overflow: 'hidden', boxShadow: '0px 2px 48px rgba(0, 0, 0, 0.1)'},
});
