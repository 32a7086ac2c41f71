import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ZolvaCard, type CardPressEvent} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {openLinkedNumbers} from './openLinkedNumbers';

/** The low tile of the applet grid that names the default number. */
export function AppletWidget_DefaultNumber() {
  const number = formatPhoneNumberWithSpacing(useDefaultMsisdn());
  const [isPressed, setIsPressed] = useState(false);

  function handlePress(event: CardPressEvent) {
    setIsPressed(event === 'hitState');
    if (event === 'card') openLinkedNumbers({isDefaultNumberDisabled: true});
  }

  return (
    <View style={styles.frame}>
      <ZolvaCard cardStyle2 bodyWidth minHeight={70} onPress={handlePress}>
        <View style={styles.row}>
          <ZolvaIcon icon="Password" customSize={36} hitState={isPressed} />
          <View style={styles.texts}>
            <ZolvaText upperCase customSize={12} hitState={isPressed}>
              {"You're Viewing"}
            </ZolvaText>
            <ZolvaText bold textShadow customSize={12} hitState={isPressed}>
              {number}
            </ZolvaText>
          </View>
          <ZolvaIcon icon="ChevronRight" hitState={isPressed} />
        </View>
      </ZolvaCard>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {minHeight: 80},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1, flexDirection: 'row', gap: 6},
});
