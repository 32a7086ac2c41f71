/*
 * Draws contacts one under another with a rule between neighbours. The mode is worked out once
 * here and shared by the rules and the rows, while `useSelection` turns the list's props into a
 * function that gives each row its own.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {firmRule, Rule} from '../foundation/Rule';
import {useSelection, type ChoiceListProps} from '../foundation/selection';
import {useMode} from '../foundation/useMode';
import {ZdsContactListOption, type ZdsContactListItem} from '../ZdsContactListOption';

export type {ZdsContactListItem};

export function ZdsContactList<Item extends ZdsContactListItem>(props: ChoiceListProps<Item>) {
  const mode = useMode(props.themeOverride);
  const rowOf = useSelection(props);

  return (
    <View role="list" aria-label={props.accessibilityLabel} testID={props.testId} style={styles.list}>
      {props.items.map((item, index) => (
        <Fragment key={item.id}>
          {index > 0 && <Rule colours={firmRule[mode]} style={styles.rule} />}
          <ZdsContactListOption {...rowOf(item)} themeOverride={mode} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The rule's margin of 8 equals the padding around each option, so the rules line up with the
 * edges of the rows' grounds.
 */
const styles = StyleSheet.create({
  list: {width: '100%', overflow: 'hidden'},
  rule: {marginHorizontal: 8},
});
