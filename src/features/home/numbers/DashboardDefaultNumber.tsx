import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {readUserSummary} from '@/core/session/userSummary';
import {DimmingPressable} from '@/design-system/theme/DimmingPressable';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {openLinkedNumbers} from './openLinkedNumbers';

/** The greeting and the default number at the top of home. */
export function DashboardDefaultNumber() {
  const {msisdn, userData} = useDataContext();
  const summary = readUserSummary();
  // The summary gets its name from the profile only after the drawing in which the profile arrives.
  const name = textOf(userData.data?.displayName ?? summary?.displayName);
  const number = formatPhoneNumberWithSpacing(msisdn);

  return (
    <View style={styles.block}>
      {summary && (
        <ZdsText size="MicroLight" numberOfLines={1} style={styles.greeting}>
          Helvo {name}
        </ZdsText>
      )}
      <DimmingPressable
        role="button"
        aria-label={`${number}, linked numbers`}
        hitSlop={8}
        onPress={() => openLinkedNumbers()}
        style={styles.row}>
        <ZdsText size="BodyBold" style={styles.number}>
          {number}
        </ZdsText>
        <ZdsIcon name="ChevronDown" size={24} />
      </DimmingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {paddingHorizontal: ZolvaConst.baseContainerSpacing, paddingTop: 8},
  greeting: {fontSize: 20, opacity: 0.64},
  row: {alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32},
  number: {fontSize: 18},
});
