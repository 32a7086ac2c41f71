import {StyleSheet, View} from 'react-native';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {TermsAndConditionContent} from '@/features/login';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';

export function TermsAndConditionsScreen() {
  const insets = useSafeInsets();
  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} pageTitle="Orvane App Terms and Conditions" scrollEnabled={false}>
      <View style={[styles.page, {paddingBottom: insets.bottom}]}>
        <TermsAndConditionContent />
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
