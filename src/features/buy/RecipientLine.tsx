import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {ZolvaText} from '@/design-system/ZolvaText';

/** Names the recipient on a page where one tap may pay, unless it is the default number. */
export function RecipientLine({recipient}: {recipient: string}) {
  if (recipient === useDefaultMsisdn()) return null;
  return (
    <View style={styles.line}>
      <ZolvaText bold align="center" customSize={16}>
        {`Purchasing for ${formatPhoneNumberWithSpacing(recipient)}`}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({line: {paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16}});
