import {StyleSheet, View} from 'react-native';
import {settings} from '@/core/settings';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {openOutside} from '../openOutside';

const ROWS = [{itemIcon: 'Email', title: 'eMail us', subTitle: settings.FEEDBACK_EMAIL}];

export function FeedBackScreen() {
  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} pageTitle="App Feedback">
      <View style={styles.page}>
        <ZolvaHeading size="small" paddingBottom={false}>
          Enjoying the app?
        </ZolvaHeading>
        <ZolvaText customSize={16}>Share your thoughts on your experience so far!</ZolvaText>
        <ZolvaText customSize={16}>
          Let us know what you like, what can be improved, or if you have any suggestions on new features. Your feedback
          is valuable in helping us make the Orvane App even better.
        </ZolvaText>
        <View style={styles.row}>
          <ZolvaListView
            items={ROWS}
            parentStyleCard
            clearHitState
            onPress={() => openOutside(`mailto:${settings.FEEDBACK_EMAIL}`)}
          />
        </View>
      </View>
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({page: {gap: 16, padding: 16}, row: {marginTop: 8}});
